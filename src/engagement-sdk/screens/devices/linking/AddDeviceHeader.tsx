/*
 * Shows a title, an introduction and a paragraph ending in a privacy link, which opens a drawer
 * with the full text. The drawer's visibility is the only state, and it lives here, so screens
 * that show the header needn't know about it.
 */
import { useState } from "react";
import { View } from "react-native";
import { BodyCopy, BodyCopyWithLinks, BottomDrawer, H1 } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";

/** What the list of trackers is for, and what becomes of their data. */
export function AddDeviceHeader() {
  const labels = useContent().deviceIntegration;
  const styles = useStyles().devices.addDevice;
  // Starts closed. The link carries true as its linkData and has this setter as its press handler,
  // while closing the drawer sets false.
  const [isPrivacyShown, setPrivacyShown] = useState(false);
  // The "tag:privacy" put at the end of the paragraph marks where the link goes and must match the
  // tag in the links list; the drawer is drawn beside the text and shown by the flag.
  return (
    <>
      <H1 aria-level={2} maxFontSizeMultiplier={1.5} styleOverrides={styles.headerH1} testID={labels.addDeviceTitle}>
        {labels.addDeviceTitle}
      </H1>
      <BodyCopy>{labels.addDevicePageBody}</BodyCopy>
      <View style={styles.privacyParagraph}>
        <BodyCopyWithLinks
          links={[{ linkData: true, tag: "privacy", text: labels.addDevicePrivacyLink }]}
          onPressLink={setPrivacyShown}
          text={`${labels.addDevicePrivacyParagraph}tag:privacy`}
        />
      </View>
      <BottomDrawer
        body={labels.privacyBody}
        heading={labels.privacyHeader}
        onClosePressed={() => setPrivacyShown(false)}
        showing={isPrivacyShown}
        title={labels.privacyTitle}
      />
    </>
  );
}

/*
 * Draws one row of the tracker list, with the name, an optional tagline and a switch that shows
 * the connection's isConnected. The row keeps no copy of that value, so a press only hands the
 * connection to the parent, and the switch moves once the parent renders the row with a changed
 * connection. A row whose switch is disabled also looks up its health store by type, and gets an
 * info button that opens and closes a tooltip below it.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { IconNames, SkerlTooltip, SwitchWithLabel, useColorScheme } from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useEngagementSdk, useStyles } from "../../../core/hooks";
import type { Connection } from "../../../model/devices/Connection";
import { getSpecialDevice } from "../../../view-models/devices/health-stores/specialDevices";
import { IconButton } from "../shared/IconButton";
import { useDeviceWords } from "../words";

interface Props {
  connection: Connection;
  onPress: (connection: Connection) => void;
}

/** A tracker's switch. A linked health store can't be switched off here, and says where it can. */
export function AddDeviceItem({ connection, onPress }: Props) {
  const { displayName, isConnected, shouldDisableSwitch, tagline, type } = connection;
  const engagement = useEngagementSdk();
  const labels = useContent().deviceIntegration;
  const { about } = useDeviceWords();
  const styles = useStyles().devices.addDevice;
  const { primary } = useColorScheme();
  // Local to the row, so several rows can have a tooltip open at the same time. The tooltip needs
  // linkedStore as well, so it also goes away when the switch is no longer disabled.
  const [isTooltipShown, setTooltipShown] = useState(false);
  // An enabled switch skips the lookup, so even a health store then gets no icon. A disabled one
  // whose type getSpecialDevice doesn't know stays without icon and tooltip too.
  const linkedStore = shouldDisableSwitch ? getSpecialDevice(engagement, type) : undefined;

  return (
    <>
      <View>
        <SwitchWithLabel
          disabled={shouldDisableSwitch}
          onPress={() => onPress(connection)}
          style={styles.itemContainer}
          styleOverrides={{ container: styles.switchWithLabel.container }}
          value={isConnected}
        >
          <View style={[styles.itemWrapper, linkedStore && styles.itemWrapperBesideIcon]}>
            <View style={styles.itemTextWrapper}>
              <Text maxFontSizeMultiplier={1.6} style={styles.itemText}>
                {displayName}
              </Text>
            </View>
            {tagline ? (
              <Text maxFontSizeMultiplier={1.6} style={[styles.tagline, styles.taglineWrapper]}>
                {tagline}
              </Text>
            ) : null}
          </View>
        </SwitchWithLabel>
        {/* Beside the switch, not in it: a screen reader can't reach a button inside another. */}
        {linkedStore && (
          <IconButton
            iconStyle={[styles.itemTooltipIcon, { color: primary }]}
            label={sprintf(about, displayName)}
            name={IconNames.INFO}
            onPress={() => setTooltipShown(!isTooltipShown)}
            style={styles.itemTooltipButton}
          />
        )}
      </View>
      {linkedStore && isTooltipShown && (
        <SkerlTooltip
          body={linkedStore.getTooltipBody(labels)}
          onPressClose={() => setTooltipShown(false)}
          style={styles.tooltip}
          title={labels.specialDeviceTooltipTitle}
        />
      )}
      <View style={styles.itemBottomLine} />
    </>
  );
}

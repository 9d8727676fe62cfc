/*
 * Draws the dashboard's tracking card: a heading with two icon buttons, one row for each metric
 * category, a button to add a device, and a drawer that explains the card. The summary passes
 * whole to the rows, and each picks its own value from it. The only state kept here is whether the
 * drawer is open; reloading is left to the parent through `onRefresh`.
 */
import { useState } from "react";
import { View } from "react-native";
import { BottomDrawer, ButtonType, H4, IconNames } from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useStyles } from "../../../core/hooks";
import { allMetricCategories } from "../../../model/devices/MetricCategory";
import type { SummaryData } from "../../../model/devices/SummaryData";
import { CenteredButton } from "../shared/CenteredButton";
import { IconButton } from "../shared/IconButton";
import { useDeviceWords } from "../words";
import { TrackedMetricView } from "./TrackedMetricView";
import { useCardActions } from "./useCardActions";

export function HealthTrackingCard({ onRefresh, summaryData }: { onRefresh: () => void; summaryData: SummaryData }) {
  const labels = useContent().deviceIntegration;
  const words = useDeviceWords();
  const styles = useStyles().devices.healthTrackingCard;
  // The add button passes "HealthTrackerCard" to the handler, so that it can tell this card from
  // the invitation, which passes its own name.
  const { dscOnInfoClicked, onAddDeviceClicked } = useCardActions();
  const [isInfoShown, setInfoShown] = useState(false);

  // Shared by the heading and the info icon, so both open the drawer and both report it. Closing
  // only resets the state and reports nothing.
  const showInfo = () => {
    setInfoShown(true);
    dscOnInfoClicked();
  };

  // Rows come from the fixed list of categories, not from the summary, so a category without a
  // value keeps its place. The drawer stays mounted and is switched by `showing`.
  return (
    <View style={styles.card}>
      <View style={styles.headlineWrapper}>
        <H4 aria-level={2} maxFontSizeMultiplier={1.5} onPress={showInfo} style={styles.cardHeadline}>
          {labels.activityTrackingCardHeading}
        </H4>
        <IconButton
          iconStyle={styles.refreshIcon}
          label={sprintf(words.about, labels.activityTrackingCardHeading)}
          name={IconNames.INFO}
          onPress={showInfo}
          style={styles.infoButton}
        />
        <IconButton iconStyle={styles.refreshIcon} label={words.refresh} name={IconNames.REFRESH} onPress={onRefresh} />
      </View>
      {allMetricCategories.map((category) => (
        <TrackedMetricView category={category} key={category} summaryData={summaryData} />
      ))}
      <View style={styles.buttonContainer}>
        <CenteredButton
          onPress={() => onAddDeviceClicked("HealthTrackerCard")}
          text={labels.addDeviceOrApp}
          type={ButtonType.LARGE_SECONDARY_ACTIVE}
        />
      </View>
      <BottomDrawer
        body={labels.deviceSourceTooltipBody}
        onClosePressed={() => setInfoShown(false)}
        showing={isInfoShown}
        title={labels.deviceSourceTooltipTitle}
      />
    </View>
  );
}

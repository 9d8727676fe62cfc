/*
 * Lays out everything about one category on a scrolling page and keeps two bits of local state:
 * which metric is shown and how often the tracker was changed. The rest comes from the
 * "devicesLanding" view model, which DevicesLandingScreen loads and also reads. The chart loads
 * through its own view model, so it is drawn whatever the landing state is, while the links and
 * the list of devices wait for "ready".
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { BodyCopy, IconNames, SubsectionHeader } from "../../../../components";
import { useContent, useFeatures, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { type MetricCategory, metricTypesInCategory } from "../../../model/devices/MetricCategory";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { AllDevicesCard } from "../cards/AllDevicesCard";
import { ProgressGraphView } from "../charts/ProgressGraphView";
import { DeviceError } from "../shared/DeviceError";
import { IconButton } from "../shared/IconButton";
import { ManageDevicesLink } from "../shared/ManageDevicesLink";
import { PageLink } from "../shared/PageLink";
import { Spinner } from "../shared/Spinner";
import { useDeviceWords } from "../words";
import { HistoricDataDrawer } from "./HistoricDataDrawer";
import { RewardActivityLink } from "./RewardActivityLink";
import { TrackingPreferences } from "./TrackingPreferences";

/** One tab: a metric's chart, the tracker that feeds it, and all that are linked. */
export function CategoryPage({ category }: { category: MetricCategory }) {
  const [viewModel, state] = useViewModel("devicesLanding");
  const labels = useContent().deviceIntegration;
  const words = useDeviceWords();
  const { dateRangeSelector, devices } = useStyles();
  const hidesMissingSteps = useFeatures(EngagementFeatures.DISABLE_MISSING_STEPS_MESSAGE);
  // May hold more than one metric, and depends on the nutrition feature; the arrows that step
  // through it appear only then.
  const metrics = metricTypesInCategory(category, useFeatures(EngagementFeatures.NUTRITION_TRACKER));
  const [index, setIndex] = useState(0);
  // Serves as the key of ProgressGraphView. A new number makes React discard the old graph with
  // its state and mount another, which fetches again.
  const [trackerChanges, setTrackerChanges] = useState(0);

  // Falls back to the first metric if the index lies outside the list, as it would if the list
  // became shorter after the member had paged ahead.
  const metric = metrics[index] ?? metrics[0];
  const ready = state.status === "ready" ? state : undefined;
  // False while loading or after an error as well, so the "no devices" text also checks for ready
  // before it claims that there are none.
  const hasTrackers = Boolean(ready?.connectionsData.hasConnectedDevices());

  // The count goes up only after the choice has been sent; raised earlier, the chart could fetch
  // the values of the previous tracker.
  const chooseTracker = async (deviceType: string) => {
    await viewModel.setDeviceForMetric(metric, deviceType);
    setTrackerChanges((count) => count + 1); // the chart begins anew, with the values of that tracker
  };

  // Looks one step beyond either end of the list to find out if there is a metric to go to. At
  // index 0 the left arrow asks for metrics[-1], which is undefined, so it is disabled; the right
  // arrow is disabled on the last metric in the same way.
  const arrow = (to: number, name: IconNames, label: string, style: object) => (
    <IconButton
      disabled={!metrics[to]}
      iconStyle={dateRangeSelector.light[metrics[to] ? "enabledCaret" : "disabledCaret"]}
      label={label}
      name={name}
      onPress={() => setIndex(to)}
      style={style}
    />
  );

  // TrackingPreferences is given its choices without a check for ready, since it draws nothing for
  // an empty list. A retry after an error loads this page's own category.
  return (
    <ScrollView>
      <ProgressGraphView key={trackerChanges} metricType={metric} />
      {metrics.length > 1 && (
        <>
          {arrow(index - 1, IconNames.ANGLE_LEFT, words.previousGraph, devices.landing.pageLeftButton)}
          {arrow(index + 1, IconNames.ANGLE_RIGHT, words.nextGraph, devices.landing.pageRightButton)}
        </>
      )}
      {ready && !hidesMissingSteps && viewModel.shouldShowMissingStepsMessage(metric) && (
        <>
          <PageLink onPress={() => viewModel.setHistoricDataDrawer(true)} text={labels.deviceHistoryTitle} />
          <HistoricDataDrawer
            drawerShown={ready.historicDrawerShown}
            onClosePressed={() => viewModel.setHistoricDataDrawer(false)}
          />
        </>
      )}
      <TrackingPreferences
        choices={viewModel.getDevicesForTrackingPreferences(metric)}
        metric={metric}
        onChoose={chooseTracker}
      />
      {ready?.trackingPreferenceActivity && (
        <RewardActivityLink activity={ready.trackingPreferenceActivity} hasTrackers={hasTrackers} />
      )}
      <SubsectionHeader aria-level={2} styleOverrides={{ container: devices.landing.h6Container }}>
        {labels.yourDevicesAndApps}
      </SubsectionHeader>
      {ready && hasTrackers && <AllDevicesCard connectionsData={ready.connectionsData} />}
      {ready && !hasTrackers && <BodyCopy style={devices.landing.noDevices}>{labels.noDevices}</BodyCopy>}
      {state.status === "loading" && <Spinner style={devices.landing.activityIndicator} />}
      {state.status === "error" && <DeviceError error={state.error} onRetry={() => viewModel.load(false, category)} />}
      <ManageDevicesLink />
    </ScrollView>
  );
}

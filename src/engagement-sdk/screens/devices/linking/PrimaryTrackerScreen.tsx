/*
 * Lets the member choose which metrics the tracker takes over. The navigation parameters name the
 * tracker and its metrics, and the view model turns them into rows, holds which are on and saves
 * them. A switch reads its value from that state, so toggleMetric is what moves it. An alert that
 * came with the parameters isn't shown here but handed to save.
 */
import { Fragment } from "react";
import { ScrollView, View } from "react-native";
import { BodyCopy, H2, HorizontalRule, SwitchWithLabel } from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { metricTypeToName } from "../../../model/devices/MetricType";
import { CenteredButton } from "../shared/CenteredButton";
import { Spinner } from "../shared/Spinner";
import { NoTrackerNamed } from "./NoTrackerNamed";

/** Follows the linking of a tracker that measures what another one does. */
export function PrimaryTrackerScreen() {
  const params = useNavigationParams<EngagementRoutes.MANAGE_DEVICE_CONFLICT>();
  // The defaults let the hooks below run even if the screen was opened without parameters; the
  // check after them then shows a link instead.
  const { deviceName = "", deviceType = "", pageAlert, supportedMetrics = [] } = params;
  const [viewModel, { busy, metrics }] = useViewModel("primaryTracker");
  const labels = useContent().deviceIntegration;
  const styles = useStyles().devices.primaryTracker;
  // Only the type is a dependency. A missing supportedMetrics becomes a new array on each render,
  // so listing it would make the effect run again each time.
  useNavFocusEffect(() => {
    viewModel.initialize(deviceType, deviceName, supportedMetrics);
    return viewModel.leave;
  }, [deviceType]);

  // Missing and empty values are treated alike, since without metrics there would be no switch to
  // show.
  if (!deviceName || !deviceType || supportedMetrics.length === 0) {
    return <NoTrackerNamed warning="Invalid navigation to PrimaryTrackerScreen without correct props" />;
  }
  return (
    <>
      <ScrollView contentContainerStyle={styles.container}>
        <View>
          <H2 aria-level={1} testID={deviceName}>
            {deviceName}
          </H2>
          <BodyCopy style={styles.bodyCopy}>{sprintf(labels.primaryTrackerBody, deviceName)}</BodyCopy>
          {metrics.map(({ isOn, metric }) => (
            <Fragment key={metric}>
              <SwitchWithLabel
                label={metricTypeToName(labels, metric)}
                onPress={() => viewModel.toggleMetric(metric)}
                value={isOn}
              />
              <HorizontalRule />
            </Fragment>
          ))}
        </View>
        <View style={styles.buttonContainer}>
          <CenteredButton onPress={() => viewModel.save(pageAlert)} text={labels.save} />
        </View>
      </ScrollView>
      {busy && <Spinner style={styles.activityIndicator} />}
    </>
  );
}

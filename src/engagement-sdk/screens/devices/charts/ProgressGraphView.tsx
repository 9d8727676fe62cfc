/*
 * Chooses between an error, an invitation to link a device, a spinner and the full graph,
 * according to what the metric's view model reports. Gaining focus starts the load and the cleanup
 * cancels it, so the view model's state decides what each render shows. In the full graph, a tab
 * press asks the view model for that duration, and the selector and MetricChartView follow the
 * duration it then holds.
 */
import { useState } from "react";
import { View } from "react-native";
import { H3, Selector } from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { type MetricType, metricTypeToName, metricTypeToViewModelSelector } from "../../../model/devices/MetricType";
import { chartDurations } from "../../../view-models/devices/charts/chartDurations";
import { DeviceError } from "../shared/DeviceError";
import { Spinner } from "../shared/Spinner";
import { useDeviceWords } from "../words";
import { LinkDeviceView } from "./LinkDeviceView";
import { MetricChartView } from "./MetricChartView";
import { SnapshotView } from "./SnapshotView";

interface Props {
  /** For a dark background; leaves out the latest value. */
  darkMode?: boolean;
  metricType: MetricType;
  showHeader?: boolean;
}

/** A metric's latest value and its chart by week, month and year. It loads when its screen gains focus. */
export function ProgressGraphView({ darkMode = false, metricType, showHeader = false }: Props) {
  // The selector depends on the metric, so a new metricType may bring another view model.
  // SnapshotView gets its state from here, while MetricChartView looks it up again by metric.
  const [viewModel, { selectedDuration, snapshotState }] = useViewModel(metricTypeToViewModelSelector(metricType));
  const labels = useContent().deviceIntegration;
  const { progress } = useDeviceWords();
  const { devices } = useStyles();
  const styles = darkMode ? devices.progressGraphDarkMode : devices.progressGraph;
  // A tab that was pressed stays while its chart loads: the screen reader is on it.
  const [wasTabPressed, setTabPressed] = useState(false);

  // Depends on metricType, so a switch of metric runs the cleanup for the old one and then
  // initializes the new one, even if the screen keeps its focus.
  useNavFocusEffect(() => {
    void viewModel.initialize(metricType);
    // Without this a fetch for a metric that has been left could still be running, and cached
    // values would be shown on return instead of fresh ones.
    return () => viewModel.cancelFetchInProgressAndInvalidateCache();
  }, [metricType]);

  // One value with several shapes: an Error, the strings "no device" or "loading", or anything
  // else, which means the graph can be drawn. The checks return early, so they must stay below
  // every hook.
  const display = viewModel.getProgressGraphDisplayState();
  if (display instanceof Error) return <DeviceError error={display} onRetry={() => viewModel.initialize(metricType)} />;
  if (display === "no device") return <LinkDeviceView darkMode={darkMode} />;
  // Applies only before the first tab press. Afterwards the graph stays mounted and the pager's
  // small spinner shows the loading; nothing resets the flag until the component is mounted anew.
  if (display === "loading" && !wasTabPressed) {
    return <Spinner color={darkMode ? "white" : undefined} style={devices.landing.activityIndicator} />;
  }

  const header = sprintf(progress, metricTypeToName(labels, metricType));
  return (
    <View style={styles.container}>
      {showHeader && (
        <H3 maxFontSizeMultiplier={1.4} styleOverrides={{ h3: styles.metricHeader }} testID={header}>
          {header}
        </H3>
      )}
      {!darkMode && (
        <SnapshotView
          metric={metricType}
          onRetry={() => viewModel.fetchSummary()}
          snapshot={snapshotState}
          value={viewModel.snapshotValue}
        />
      )}
      <View style={styles.selectorContainer}>
        <Selector
          onTabPress={(index) => {
            // Set before the fetch starts, so that a "loading" state it causes doesn't replace the
            // selector with the full spinner.
            setTabPressed(true);
            // The index is a position in chartDurations, from which the tab titles are also made,
            // so the order of that list ties each title to its duration.
            void viewModel.fetchIfNeeded(chartDurations[index]);
          }}
          selectedIndex={chartDurations.indexOf(selectedDuration)}
          styleOverrides={styles.selector}
          values={chartDurations.map(({ duration }) => labels[duration])}
        />
      </View>
      <MetricChartView darkMode={darkMode} metric={metricType} />
    </View>
  );
}

/*
 * Reads the loaded values for one metric and draws them as a line or a bar chart, with a pager
 * below. It starts no loading when it mounts; ProgressGraphView does that on the view model found
 * by the same selector. Presses on the pager go to that view model, whose new state brings the
 * next range back here.
 */
import { View } from "react-native";
import { SkerlBarChart, SkerlLineChart } from "../../../../components";
import { useContent, useLanguage, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import {
  ChartType,
  type MetricType,
  metricTypeToChartType,
  metricTypeToViewModelSelector,
} from "../../../model/devices/MetricType";
import { getBarChartProps, getLineChartProps } from "../../../view-models/devices/charts/chartProps";
import { DateRangeSelectorView } from "./DateRangeSelectorView";
import { describeChart } from "./describeChart";

/** The chart of the selected tab, with its pager. */
export function MetricChartView({ darkMode, metric }: { darkMode: boolean; metric: MetricType }) {
  // The selected duration leads to two lookups: its interval finds the values, its own name finds
  // the range and loading state. Durations with the same interval therefore read the same values
  // but keep separate ranges.
  const [viewModel, { chartDatas, chartStates, selectedDuration: duration }] = useViewModel(
    metricTypeToViewModelSelector(metric),
  );
  const styles = useStyles().devices.metricChart;
  const { waitingForData } = useContent().deviceIntegration;
  // The forward arrow is enabled only while the range ends before today, so paging forward stops
  // at a range that reaches the present.
  const { displayedRange, isLoading, today } = chartStates[duration.duration];
  const input = { chartData: chartDatas[duration.interval], displayedRange, duration, language: useLanguage(), metric };
  const shared = { accessibilityLabel: describeChart(input, waitingForData), onDarkBackground: darkMode };

  return (
    <View style={styles.container}>
      {metricTypeToChartType(metric) === ChartType.line ? (
        <SkerlLineChart {...shared} {...getLineChartProps(input)} backgroundColor="white" style={styles.lineChart} />
      ) : (
        <SkerlBarChart {...shared} {...getBarChartProps(input)} style={styles.barChart} />
      )}
      <DateRangeSelectorView
        darkMode={darkMode}
        enableForward={displayedRange.endInclusive.isBefore(today)}
        endDate={displayedRange.endInclusive}
        onBackClicked={viewModel.onBackClicked}
        onForwardClicked={viewModel.onForwardClicked}
        onLabelClicked={viewModel.resetDateRange}
        showLoading={isLoading}
        startDate={displayedRange.start}
        style={styles.dateRangeSelector}
      />
    </View>
  );
}

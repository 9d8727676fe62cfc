/*
 * Keeps the latest value and the chart data of one metric, with a separate position for each of
 * the week, month and year tabs. `initialize` empties the charts and then loads the summary and
 * the chosen tab side by side. Selecting a tab or paging ends in `fetchIfNeeded`, which asks for
 * older values only when the shown days reach back beyond what the tab has fetched. Answers are
 * merged into data kept by interval. A chart failure goes to `$error`, while a summary failure is
 * part of the state.
 */
import { type Dayjs, dayjs } from "../../../../platform/dates";
import { BehaviorSubject } from "../../../../platform/streams";
import { ChartData } from "../../../model/devices/ChartData";
import { LocalDateRange, type MetricInterval } from "../../../model/devices/LocalDateRange";
import { MetricCategory, metricTypesInCategory } from "../../../model/devices/MetricCategory";
import { MetricType } from "../../../model/devices/MetricType";
import type { SummaryData } from "../../../model/devices/SummaryData";
import { BaseDeviceIntegrationViewModel } from "../BaseDeviceIntegrationViewModel";
import {
  type ChartDuration,
  chartDurationMonth,
  chartDurationWeek,
  chartDurationYear,
  rangeAround,
} from "./chartDurations";

export type SnapshotState =
  { status: "loading" } | { status: "ready"; summaryData: SummaryData } | { status: "error"; error: Error };

export interface ChartState {
  displayedRange: LocalDateRange;
  /** From the earliest to the latest day that this tab has fetched. */
  fetchedRange: LocalDateRange;
  /**
   * True from the start, so an empty chart reads as loading before the first request is sent.
   */
  isLoading: boolean;
  today: Dayjs;
}

interface State {
  /** Week and month share the daily values. */
  chartDatas: Record<MetricInterval, ChartData>;
  /**
   * Kept apart for each tab, so paging through weeks doesn't move the month.
   */
  chartStates: Record<ChartDuration["duration"], ChartState>;
  selectedDuration: ChartDuration;
  snapshotState: SnapshotState;
}

interface Fetch {
  /**
   * Set when the charts are emptied; the request itself goes on, but its answer is dropped.
   */
  cancelled: boolean;
  /**
   * Resolves after the answer has been put into the state, so whoever waits for it sees the new
   * data.
   */
  done: Promise<void>;
  duration: ChartDuration;
  range: LocalDateRange;
}

const getToday = () => dayjs().startOf("day");

function getEmptyCharts(): Pick<State, "chartDatas" | "chartStates"> {
  const today = getToday();
  const empty = (duration: ChartDuration): ChartState => ({
    displayedRange: rangeAround(today, duration),
    fetchedRange: LocalDateRange.empty(),
    isLoading: true,
    today,
  });
  return {
    chartDatas: { D: ChartData.empty(), M: ChartData.empty() },
    chartStates: { month: empty(chartDurationMonth), week: empty(chartDurationWeek), year: empty(chartDurationYear) },
  };
}

/** The latest value and the chart of one metric. It fetches far back at once, so that paging seldom waits. */
export class ProgressGraphViewModel extends BaseDeviceIntegrationViewModel<State> {
  /** Why the last fetch of the chart has failed, if it has. */
  readonly $error = new BehaviorSubject<Error | null>(null);
  private metricType = MetricType.Steps;
  private fetchInProgress?: Fetch;
  /**
   * Kept after success and failure alike, for `retryLastFetch`.
   */
  private lastFetch?: Fetch;
  private summaryFetchInProgress = false;

  getInitialState(): State {
    return { ...getEmptyCharts(), selectedDuration: chartDurationWeek, snapshotState: { status: "loading" } };
  }

  get selectedChartData(): ChartData {
    return this.state.chartDatas[this.state.selectedDuration.interval];
  }

  get selectedChartState(): ChartState {
    return this.state.chartStates[this.state.selectedDuration.duration];
  }

  /** The latest value. A weight of 0 is no measurement. */
  get snapshotValue(): number | undefined {
    const { snapshotState: snapshot } = this.state;
    // Undefined while the summary loads or after it has failed, so `shouldShowAlert` is true then
    // as well.
    const value =
      snapshot.status === "ready" ? snapshot.summaryData.healthMetricForType(this.metricType)?.value : undefined;
    return this.metricType === MetricType.Weight && value === 0 ? undefined : value;
  }

  shouldShowAlert(): boolean {
    return this.snapshotValue === undefined;
  }

  shouldShowInfoButton(): boolean {
    return !this.shouldShowAlert();
  }

  getProgressGraphDisplayState(): "chart" | "loading" | "no device" | Error {
    const { snapshotState: snapshot } = this.state;
    // Nutrition metrics get a chart even without a tracker.
    const needsDevice = !metricTypesInCategory(MetricCategory.Nutrition, true).includes(this.metricType);
    if (snapshot.status === "ready" && needsDevice && !snapshot.summaryData.hasDeviceForMetric(this.metricType)) {
      return "no device";
    }
    // The order matters: data already held stays visible while more is loading or after the
    // summary has failed. With no data, a ready summary still gives an empty chart.
    if (!this.selectedChartData.hasNoData) return "chart";
    if (this.selectedChartState.isLoading || snapshot.status === "loading") return "loading";
    return snapshot.status === "ready" ? "chart" : snapshot.error;
  }

  /** Begins anew at today, on the tab that the member chose last. */
  async initialize(metricType: MetricType) {
    this.metricType = metricType;
    this.cancelFetchInProgressAndInvalidateCache();
    await Promise.all([this.fetchSummary(), this.fetchIfNeeded(this.state.selectedDuration)]);
  }

  cancelFetchInProgressAndInvalidateCache() {
    // A request that waits for this one sees the mark and gives up, so it can't fill the emptied
    // charts with the old metric.
    if (this.fetchInProgress) this.fetchInProgress.cancelled = true;
    this.fetchInProgress = undefined;
    // The selected tab and the summary are not among these fields, so both stay.
    this.setState(getEmptyCharts());
  }

  async fetchSummary() {
    // The summary holds the values of more than one metric, so a load already running also serves
    // a metric chosen meanwhile.
    if (this.summaryFetchInProgress) return;
    this.summaryFetchInProgress = true;
    this.setState({ snapshotState: { status: "loading" } });
    const result = await this.loadSummary(false);
    this.summaryFetchInProgress = false;
    this.setState({
      snapshotState:
        result instanceof Error ? { status: "error", error: result } : { status: "ready", summaryData: result },
    });
  }

  /** Selects a tab, and fetches further back when it shows days that it hasn't asked for. */
  async fetchIfNeeded(duration: ChartDuration) {
    // Must come first, as the getters below read the selected tab.
    this.setState({ selectedDuration: duration });
    const { displayedRange, fetchedRange } = this.selectedChartState;
    if (!displayedRange.start.isBefore(fetchedRange.start)) return;
    const held = this.selectedChartData.range;
    // Week and month share the daily values, so the month tab goes on from where the week's data
    // begins. If that is 1 June and the month's `loadCount` were 3, it would ask for 1 March to 1
    // June.
    const end = held.isEmpty() ? getToday() : held.start;
    await this.fetchData(duration, new LocalDateRange(end.subtract(duration.loadCount, duration.duration), end));
  }

  onBackClicked = () => this.turnTo(this.selectedChartState.displayedRange.minus(1).start);

  onForwardClicked = () => this.turnTo(this.selectedChartState.displayedRange.plus(1).endInclusive);

  resetDateRange = () => this.turnTo(getToday());

  retryLastFetch() {
    // Throws only if no fetch has ever begun.
    if (!this.lastFetch) throw new Error("Only call this after a failed fetch");
    return this.fetchData(this.lastFetch.duration, this.lastFetch.range);
  }

  private turnTo(date: Dayjs) {
    const { selectedDuration } = this.state;
    // The tab moves before the fetch, so days already held show at once.
    this.setState(this.withChartState(selectedDuration, { displayedRange: rangeAround(date, selectedDuration) }));
    return this.fetchIfNeeded(selectedDuration);
  }

  /** One at a time: the same request is not sent twice, another one waits, and is cancelled with the running one. */
  private async fetchData(duration: ChartDuration, range: LocalDateRange) {
    // A loop, since several callers may wait for the same fetch: the first to wake starts its own,
    // and the next must then wait for that one.
    while (this.fetchInProgress) {
      const running = this.fetchInProgress;
      if (running.duration === duration && String(running.range) === String(range)) return;
      await running.done;
      if (running.cancelled) return;
    }
    this.$error.next(null);
    this.setState(this.withChartState(duration, { isLoading: true }));
    const answer = this.devicesRepository.getChartData(
      this.metricType,
      duration.interval,
      range.start,
      range.endInclusive,
    );
    // The callback can name `fetch` before it is assigned, because a promise calls back only after
    // the current code has run.
    const fetch: Fetch = { cancelled: false, done: answer.then((data) => this.receive(fetch, data)), duration, range };
    this.fetchInProgress = fetch;
    this.lastFetch = fetch;
    await fetch.done;
  }

  private receive({ cancelled, duration }: Fetch, data: ChartData | Error) {
    // Read when the answer arrives, so a cancel made in between counts. `fetchInProgress` is left
    // alone here, as it may already belong to a newer fetch.
    if (cancelled) return;
    this.fetchInProgress = undefined;
    if (data instanceof Error) {
      this.$error.next(data);
      // `fetchedRange` stays as it was, so coming back to these days asks for them again.
      this.setState(this.withChartState(duration, { isLoading: false }));
      return;
    }
    const { chartDatas, chartStates } = this.state;
    // Only this tab's range grows, even where the values are shared with another tab.
    const fetchedRange = chartStates[duration.duration].fetchedRange.union(data.range);
    this.setState({
      ...this.withChartState(duration, { fetchedRange, isLoading: false, today: getToday() }),
      chartDatas: { ...chartDatas, [duration.interval]: chartDatas[duration.interval].mergedWith(data) },
    });
  }

  private withChartState({ duration }: ChartDuration, changes: Partial<ChartState>) {
    const { chartStates } = this.state;
    // `setState` merges only the outermost fields, so the other tabs and this tab's remaining
    // fields have to be copied along.
    return { chartStates: { ...chartStates, [duration]: { ...chartStates[duration], ...changes } } };
  }
}

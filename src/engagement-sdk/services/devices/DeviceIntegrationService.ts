/*
 * Reads activity tracker data for the member and publishes the latest selection and connection
 * details on two subjects. Summary and connections are kept briefly in one record, and a change of
 * tracker replaces that record. Loads take the record before they send, so an answer that was
 * asked for before the change can't land in the new one. Failures of loads are turned into `Error`
 * results, which callers must test for with `instanceof`; setting devices is the exception and
 * throws.
 */
import { type Dayjs, dayjs } from "../../../platform/dates";
import { markStaleAfter } from "../../../platform/http/markStaleAfter";
import { BehaviorSubject } from "../../../platform/streams";
import { DeviceIntegrationApi, DeviceIntegrationContentApi } from "../../api/tables/deviceIntegrationApi";
import type { ChartData } from "../../model/devices/ChartData";
import type { DeviceConnectionsData, DeviceTagLines, ValidicUserData } from "../../model/devices/DeviceConnectionsData";
import { LocalDateRange, type MetricInterval } from "../../model/devices/LocalDateRange";
import { forEachMetric, type MetricType } from "../../model/devices/MetricType";
import type { MetricDevice, SelectedDeviceTypes, SummaryData } from "../../model/devices/SummaryData";
import { describeFailure } from "../../utils/describeFailure";
import { restService } from "../RestService";
import { contentClient, type ServiceContext } from "../ServiceContext";
import { toChartData, toDeviceConnectionsData, toSummaryData } from "./converters";

/** Tells the time, with the offset of its zone. */
export type Clock = () => Dayjs;

interface Kept<Data> {
  data: Data;
  /**
   * Milliseconds since the epoch by the service's clock; the entry still counts as fresh at
   * exactly this time.
   */
  until: number;
}

const KEEP_MS = 20_000;

/** Whole hours, cut towards zero. */
export const tzOffsetHours = (clock: Clock): number => Math.trunc(clock().utcOffset() / 60) || 0;

/** Activity trackers. The loads never reject: they resolve with an `Error` in place of their result. */
export class DeviceIntegrationService extends restService(DeviceIntegrationApi) {
  /**
   * Null until connections have loaded once. A result served from the cache is not published
   * again.
   */
  readonly $validicUserData = new BehaviorSubject<ValidicUserData | null>(null);
  readonly $selectedDeviceTypes = new BehaviorSubject<SelectedDeviceTypes>(forEachMetric(() => null));

  private kept: { summary?: Kept<SummaryData>; connections?: Kept<DeviceConnectionsData> } = {};
  private tagLines?: DeviceTagLines;
  /**
   * Numbers each summary request that is sent. With `summaryPublished`, the highest number whose
   * answer was accepted, it puts answers in the order of asking, not of arrival.
   */
  private summariesAsked = 0;
  private summaryPublished = 0;

  constructor(
    context: ServiceContext,
    private readonly clock: Clock = dayjs,
    private readonly cache = true,
  ) {
    super(context);
  }

  get isLoggedIn(): boolean {
    return Boolean(this.mbrUid) && this.mbrUid !== "dummy";
  }

  getTimezoneOffset(): number {
    // An offset of 330 minutes gives 5. For -30 the cut yields -0, which the `|| 0` turns into a
    // plain 0.
    return tzOffsetHours(this.clock);
  }

  /** Call it after linking or unlinking a tracker. Reads that are under way fill the old record, not the new one. */
  clearCache() {
    // Replaces the record instead of emptying it, since running loads still hold the old one. Tag
    // lines are stored apart and survive.
    this.kept = {};
  }

  /** With `force`, the server too asks the trackers anew. */
  async loadSummary(force = false): Promise<SummaryData | Error> {
    if (force) this.clearCache();
    // Taken after the clearing above and before the request, so a forced load writes to the new
    // record.
    const { kept } = this;
    if (this.isFresh(kept.summary)) return kept.summary.data;
    const turn = ++this.summariesAsked;
    try {
      const answer = await this.api.deviceIntegrationControllerSummary({
        mbrUid: this.mbrUid,
        tzOffset: this.getTimezoneOffset(),
        refresh: force ? "y" : undefined,
        nutrition: "true",
      });
      const summary = toSummaryData(answer);
      // An answer that a newer one has overtaken must not bring the old selection back.
      if (turn > this.summaryPublished) {
        // If request 2 answers before request 1, this is 2, and the later answer fails the check
        // because 1 is not above 2. A request that fails leaves the number alone, so an older one
        // can still publish.
        this.summaryPublished = turn;
        kept.summary = this.keep(summary);
        this.$selectedDeviceTypes.next(summary.selectedDeviceTypes);
      }
      // Even an overtaken answer goes to its own caller; it is just not kept or published.
      return summary;
    } catch (failure) {
      return toError(failure);
    }
  }

  /** Selects the first connected device for each metric that has none selected. */
  async loadSummaryAndAutoFixEdgeCase(force = false): Promise<SummaryData | Error> {
    const summary = await this.loadSummary(force);
    if (summary instanceof Error || !summary.needsFixingEdgeCase) return summary;
    try {
      // Saves the mapping first; the forced load further down then fetches the result from the
      // server.
      await this.setMetricDevices(summary.getFixedMetricMapping());
    } catch {
      this.context.logger.warn("DeviceIntegration: Could not fix edge case scenario.");
      // A failed fix is not an error for the caller, who gets the summary as it was loaded.
      return summary;
    }
    // Calls the plain load, so there is one attempt at fixing and no loop if the new summary still
    // needs it.
    return this.loadSummary(true);
  }

  /** The error's message is the failure's code, or empty. */
  async loadConnectionData(): Promise<DeviceConnectionsData | Error> {
    const { kept } = this;
    if (this.isFresh(kept.connections)) return kept.connections.data;
    try {
      const answer = await this.api.deviceIntegrationControllerDeviceTypes({ mbrUid: this.mbrUid });
      const connections = toDeviceConnectionsData(answer);
      kept.connections = this.keep(connections);
      this.$validicUserData.next(connections.validicUserData);
      return connections;
    } catch (failure) {
      // Always a new error, unlike in the other loads, so that the message holds the code alone.
      // The original is in `cause`.
      return new Error(describeFailure(failure).code ?? "", { cause: failure });
    }
  }

  async loadDeviceTagLines(): Promise<DeviceTagLines | Error> {
    if (this.cache && this.tagLines) return this.tagLines;
    try {
      const api = contentClient(DeviceIntegrationContentApi, this.context);
      const { deviceTagLines } = await api.getDeviceIntegrationDynamicContent({ language: this.context.language });
      // An answer without tag lines is stored as an empty record, which is truthy, so it too
      // counts as loaded. There is no expiry.
      this.tagLines = deviceTagLines ?? {};
      return this.tagLines;
    } catch (failure) {
      this.context.logger.warn("Error loading device tag lines ", describeFailure(failure));
      return toError(failure);
    }
  }

  /** Unlike the loads, it rejects. Metrics that are not named keep their device. */
  async setMetricDevices(pairs: readonly MetricDevice[]): Promise<void> {
    const body = { metrics: pairs.map(([name, selectedDeviceType]) => ({ name, selectedDeviceType })) };
    try {
      const setting = this.api.deviceIntegrationControllerUpdateMetricDeviceTypeMapping({ mbrUid: this.mbrUid, body });
      // Clearing is tied to the request. If it were done up front, a summary read during the
      // change could keep the old devices for the full 20 seconds.
      await markStaleAfter(setting, () => this.clearCache());
    } catch (failure) {
      this.context.logger.warn("Error setting metric devices ", describeFailure(failure));
      throw failure;
    }
  }

  /** Both dates are included. Never kept. */
  async getChartData(
    metric: MetricType,
    interval: MetricInterval,
    start: Dayjs,
    end: Dayjs,
  ): Promise<ChartData | Error> {
    try {
      const answer = await this.api.deviceIntegrationControllerMetrics({
        mbrUid: this.mbrUid,
        tzOffset: this.getTimezoneOffset(),
        metrics: metric,
        intervals: interval,
        startDt: start.format("YYYY-MM-DD"),
        endDt: end.format("YYYY-MM-DD"),
      });
      return toChartData(answer, metric, new LocalDateRange(start, end, interval));
    } catch (failure) {
      return toError(failure);
    }
  }

  private keep<Data>(data: Data): Kept<Data> | undefined {
    // With caching off this stores undefined, which `isFresh` treats as nothing kept, so the loads
    // need no check of their own.
    return this.cache ? { data, until: this.clock().valueOf() + KEEP_MS } : undefined;
  }

  private isFresh<Data>(kept: Kept<Data> | undefined): kept is Kept<Data> {
    return kept !== undefined && kept.until >= this.clock().valueOf();
  }
}

function toError(failure: unknown): Error {
  // An `Error` passes through unchanged, so its type and stack survive. Anything else is wrapped,
  // with the code as message, or else the status.
  if (failure instanceof Error) return failure;
  const { code, status } = describeFailure(failure);
  return new Error(`${code ?? status ?? ""}`, { cause: failure });
}

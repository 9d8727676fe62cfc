import type { AbstractAnalyticsReporter } from "./AbstractAnalyticsReporter";
import type { AnalyticsService, Page } from "./AnalyticsService";

/** Decides which events are reported; a reporter of its own sends them. */
export abstract class AbstractAnalyticsService implements AnalyticsService {
  clientId = "";
  /** The device's web user-agent text, once it is known. */
  platform = "";
  /** Events wait for it, so that all of them carry the user-agent text. */
  readonly ready: Promise<void>;
  readonly analyticsReporter: AbstractAnalyticsReporter;

  constructor(
    /** A slash and the report-suite id. */
    readonly analyticsId: string,
    readonly pageNamePrefix: string,
    readonly appId: string,
    readonly environment: string,
    platformPromise: Promise<string>,
    readonly platformVersion: string,
    readonly channelId: string,
  ) {
    this.ready = platformPromise.then((platform) => {
      this.platform = platform;
    });
    this.ready.catch(() => {}); // without the text nothing is reported
    this.analyticsReporter = this.createAnalyticsReporter();
  }

  /** Called from the constructor. */
  protected abstract createAnalyticsReporter(): AbstractAnalyticsReporter;

  /** Text for the query of every event. */
  customGeneralAnalyticsParameters(_page: Page, _action?: string): string {
    return "";
  }

  /** By the route reached, the routes from which reaching it is not reported. */
  excludePages(): ReadonlyMap<string, readonly string[]> {
    return new Map();
  }

  setClientId(id: string) {
    this.clientId = id;
  }

  shouldTrack(from: string, to: string) {
    return this.trackFilter(from, to);
  }

  trackFilter(from: string, to: string) {
    return from !== to && !this.excludePages().get(to)?.includes(from);
  }

  track(page: Page, action?: string) {
    const reporter = this.analyticsReporter;
    this.ready.then(() => reporter.makeRequest(reporter.generateRequest(page, action))).catch(() => {});
  }
}

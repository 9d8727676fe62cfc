import { http } from "../../platform/http";
import type { AbstractAnalyticsService } from "./AbstractAnalyticsService";
import type { Page } from "./AnalyticsService";

export abstract class AbstractAnalyticsReporter<S extends AbstractAnalyticsService = AbstractAnalyticsService> {
  constructor(protected readonly service: S) {}

  /** The address whose query tells of the event. */
  abstract generateRequest(page: Page, action?: string): string;

  protected abstract headers(address: string): Record<string, string>;

  /** Answer and failure don't matter. */
  async makeRequest(address: string) {
    await http.request(address, { method: "GET", headers: this.headers(address) });
  }
}

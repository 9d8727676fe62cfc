export interface Page {
  name: string;
}

export interface AnalyticsService {
  /** Reports one event; returns at once and never fails. */
  track(page: Page, action?: string): void;
}

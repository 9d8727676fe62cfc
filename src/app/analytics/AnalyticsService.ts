export interface Page {
  name: string;
}

/** What the app knows of its analytics. */
export interface AnalyticsService {
  /** Reports one event; returns at once and never fails. */
  track(page: Page, action?: string): void;
  /** Whether moving between two routes is worth a report. */
  shouldTrack(from: string, to: string): boolean;
}

export interface SurveySdk {
  /** Tells the SDK of an event; it decides whether a survey follows. */
  engage(event: string): Promise<void>;
}

/** The in-app survey SDK. No build has one by default: one that does sets `sdk` at start. */
export const surveys: { sdk?: SurveySdk } = {};

import type { EngagementSDK } from "./EngagementSDK";

/** Holds the live SDK. Screens and view-models reach it here, for the SDK's own class imports them. */
export const Engagement: { instance?: EngagementSDK } = {};

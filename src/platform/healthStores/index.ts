import type { AggregatorSdk } from "./types";

export { activityRecognition } from "./activityRecognition";
export type * from "./types";

/** The way to the phone's health store. No build has one by default: one that does sets `sdk` at start. */
export const healthStores: { sdk?: AggregatorSdk } = {};

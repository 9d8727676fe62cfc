import type { ActivityRecognition } from "./types";

/** Only Android has this permission. */
export const activityRecognition: ActivityRecognition = {
  isGranted: async () => false,
  request: async () => false,
};

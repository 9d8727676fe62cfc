/*
 * Checks and requests one Android permission, reducing the answer to yes or no.
 */
import { type Permission, PermissionsAndroid } from "react-native";
import type { ActivityRecognition } from "./types";

const PERMISSION = "com.google.android.gms.permission.ACTIVITY_RECOGNITION" as Permission;

export const activityRecognition: ActivityRecognition = {
  isGranted: () => PermissionsAndroid.check(PERMISSION),
  // A refusal with "never ask again" also counts as false.
  request: async () => (await PermissionsAndroid.request(PERMISSION)) === PermissionsAndroid.RESULTS.GRANTED,
};

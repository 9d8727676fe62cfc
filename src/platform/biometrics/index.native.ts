import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from "expo-local-authentication";
import type { Biometrics, SensorType } from "./types";

export type * from "./types";

const SENSORS: [AuthenticationType, SensorType][] = [
  [AuthenticationType.FINGERPRINT, "fingerprint"],
  [AuthenticationType.FACIAL_RECOGNITION, "face"],
  [AuthenticationType.IRIS, "iris"],
];

export const biometrics: Biometrics = {
  async getSensor() {
    if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return undefined;
    const types = await supportedAuthenticationTypesAsync();
    return SENSORS.find(([type]) => types.includes(type))?.[1];
  },
  async authenticate(message, cancel) {
    const result = await authenticateAsync({
      promptMessage: message,
      cancelLabel: cancel,
      disableDeviceFallback: true,
    });
    if (!result.success) throw new Error(`Biometric check failed: ${result.error}`);
  },
};

import { getEnrolledLevelAsync, SecurityLevel } from "expo-local-authentication";
import {
  deleteItemAsync,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
  WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from "expo-secure-store";
import { Platform } from "react-native";
import type { SecureRule, SecureStore } from "./types";

export type * from "./types";

async function requireScreenLock(rule?: SecureRule): Promise<void> {
  if (rule?.withoutScreenLock) return;
  if ((await getEnrolledLevelAsync()) < SecurityLevel.SECRET) throw new Error("The device has no screen lock");
}

// Entries behind the biometric check share a key that the system destroys when the enrolled biometrics change.
const options = (rule?: SecureRule): SecureStoreOptions => ({
  keychainAccessible: rule?.withoutScreenLock ? WHEN_UNLOCKED_THIS_DEVICE_ONLY : WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
  ...(rule?.currentBiometrics
    ? {
        keychainService: "current-biometrics",
        requireAuthentication: true,
        authenticationPrompt: rule.currentBiometrics.prompt,
      }
    : { keychainService: "device-only" }),
});

export const secureStorage: SecureStore = {
  async get(key, rule) {
    await requireScreenLock(rule);
    return getItemAsync(key, options(rule));
  },
  async set(key, value, rule) {
    await requireScreenLock(rule);
    // The keychain asks for the face or finger to change an entry, but not to remove or add one.
    if (Platform.OS === "ios" && rule?.currentBiometrics) await deleteItemAsync(key, options(rule));
    await setItemAsync(key, value, options(rule));
  },
  delete: (key, rule) => deleteItemAsync(key, options(rule)),
};

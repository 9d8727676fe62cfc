import { Platform } from "react-native";
import { deleteFromSecureStorage, getFromSecureStorage, saveToSecureStorage } from "../../../app/shared/secureStorage";
import { getFromStorage, orFail, saveToStorage } from "../../../app/shared/storage";

export const BIOMETRIC_DISABLED_INFO_SHOWN = "BIOMETRIC_DISABLED_INFO_SHOWN";
export const BIOMETRIC_SERVICE_NAME = "for-biometric-login";
export const BIOMETRIC_USERNAME = "BIOMETRIC_USERNAME";
export const NOT_NOW_PRESSED_KEY = "NOT_NOW_PRESSED";
export const USE_BIOMETRICS_PRESSED_KEY = "USE_BIOMETRICS_PRESSED";

const UNREADABLE = "Unable to fetch credentials ";
const UNWRITABLE = "Unable to save credentials securely";

export interface BiometricCredentials {
  username: string;
  password: string;
}

/** The member declined biometric sign-in on this device, or was told how to set it up. */
export const setNotNowPressed = (value: string) => saveToStorage(NOT_NOW_PRESSED_KEY, value);
export const getBiometricsOptedOutPreference = () => getFromStorage(NOT_NOW_PRESSED_KEY);

/** The member accepted biometric sign-in on this device. */
export const setUseBiometricsPressed = () => saveToStorage(USE_BIOMETRICS_PRESSED_KEY, true);
export const getBiometricsOptedInPreference = () => getFromStorage(USE_BIOMETRICS_PRESSED_KEY);

export const supressBiometricsDisabledModal = () => saveToStorage(BIOMETRIC_DISABLED_INFO_SHOWN, true);
export const isBiometricsDisabledModalSupressed = async () =>
  (await getFromStorage(BIOMETRIC_DISABLED_INFO_SHOWN)) !== null;

/** The one user name of this device that can sign in by biometrics. */
export const getUsernameOptedInForBiometrics = () => orFail(() => getFromSecureStorage(BIOMETRIC_USERNAME), UNREADABLE);
export const setBiometricUsername = (username: string) =>
  orFail(() => saveToSecureStorage(BIOMETRIC_USERNAME, username), UNWRITABLE);

const credentialsRule = (prompt = "") => (Platform.OS === "ios" ? { currentBiometrics: { prompt } } : undefined);

/**
 * What a biometric sign-in submits. An iPhone hands it out after a check of its own, which shows `prompt`; on Android
 * whoever reads it asks for the fingerprint.
 */
export const getBiometricCredentials = (prompt?: string): Promise<BiometricCredentials | null> =>
  orFail(
    async () => JSON.parse((await getFromSecureStorage(BIOMETRIC_SERVICE_NAME, credentialsRule(prompt))) ?? "null"),
    UNREADABLE,
  );
export const setBiometricCredentials = (username: string, password: string) =>
  orFail(
    () => saveToSecureStorage(BIOMETRIC_SERVICE_NAME, JSON.stringify({ username, password }), credentialsRule()),
    UNWRITABLE,
  );

export const deleteBiometrics = async () => {
  await Promise.all([
    deleteFromSecureStorage(BIOMETRIC_SERVICE_NAME, credentialsRule()),
    deleteFromSecureStorage(BIOMETRIC_USERNAME),
  ]);
};

import { type SecureRule, secureStorage } from "../../platform/secureStorage";
import { orFail } from "./storage";

/** Keeps a secret that only this device can read, and only while it has a screen lock unless the rule says otherwise. */
export const saveToSecureStorage = (key: string, value: string, rule?: SecureRule): Promise<void> =>
  orFail(() => secureStorage.set(key, value, rule), `Unable to save ${key} to Secure storage.`);

export const getFromSecureStorage = (key: string, rule?: SecureRule): Promise<string | null> =>
  orFail(() => secureStorage.get(key, rule), `Unable to retrieve ${key} from secured storage.`);

export const deleteFromSecureStorage = (key: string, rule?: SecureRule): Promise<void> =>
  orFail(() => secureStorage.delete(key, rule), `Unable to remove ${key} from secured storage.`);

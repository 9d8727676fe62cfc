import { secureStorage } from "../../platform/secureStorage";
import { orFail } from "./storage";

/** Keeps a secret that only this device can read, and only while it has a screen lock. */
export const saveToSecureStorage = (key: string, value: string): Promise<void> =>
  orFail(() => secureStorage.set(key, value), `Unable to save ${key} to Secure storage.`);

export const getFromSecureStorage = (key: string): Promise<string | null> =>
  orFail(() => secureStorage.get(key), `Unable to retrieve ${key} from secured storage.`);

export const deleteFromSecureStorage = (key: string): Promise<void> =>
  orFail(() => secureStorage.delete(key), `Unable to remove ${key} from secured storage.`);

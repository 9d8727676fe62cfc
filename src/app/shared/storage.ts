import { storage } from "../../platform/storage";

/** Runs a store's work. Its own error may quote the value, so only the message is passed on. */
export async function orFail<T>(work: () => Promise<T>, message: string): Promise<T> {
  try {
    return await work();
  } catch {
    throw new Error(message);
  }
}

/** Keeps a text or a flag until the app is removed from the device. It is not encrypted. */
export const saveToStorage = (key: string, value: string | boolean): Promise<void> =>
  orFail(() => storage.set(key, String(value)), `Unable to save ${key} to local storage.`);

/** The stored text, a flag where "true" or "false" is stored, or null for a key never written. */
export async function getFromStorage(key: string): Promise<string | boolean | null> {
  const text = await orFail(() => storage.get(key), `Unable to retrieve ${key} from local storage.`);
  return text === "true" || text === "false" ? text === "true" : text;
}

export const multiRemoveFromStorage = (keys: string[]): Promise<void> =>
  orFail(() => storage.remove(keys), `Unable to remove ${keys} from local storage.`);

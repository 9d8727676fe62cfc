import AsyncStorage from "@react-native-async-storage/async-storage";

export interface KeyValueStore {
  /** The stored text, or null for a key never written. */
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(keys: string[]): Promise<void>;
}

/** Plain texts that stay until the app is removed. Nothing secret belongs here. */
export const storage: KeyValueStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (keys) => AsyncStorage.multiRemove(keys),
};

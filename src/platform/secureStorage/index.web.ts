import type { SecureStore } from "./types";

export type * from "./types";

// A browser has no place that only this member can read, so a secret lives as long as the page.
const entries = new Map<string, string>();

export const secureStorage: SecureStore = {
  get: async (key) => entries.get(key) ?? null,
  set: async (key, value) => void entries.set(key, value),
  delete: async (key) => void entries.delete(key),
};

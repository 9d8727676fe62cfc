import type { CardScanner } from "./types";

export type * from "./types";

export const cardScanner: CardScanner = {
  isAvailable: () => false,
  cleanUp() {},
  scan: () => Promise.reject(new Error("A browser can't scan cards")),
};

import type { KeyedTexts } from "../KeyedTexts";

// Benefit texts are found by the member's state; in Texas, and for one plan of Georgia, by state and plan type.
export const statesWithDental = ["DC", "GA", "GA_PATHWAYS", "MD", "NJ", "TN", "TX_STAR", "WA"];
export const allStates = [...statesWithDental, "IA"];

export const sameText = (keys: string[], text: string): KeyedTexts =>
  Object.fromEntries(keys.map((key) => [key, text]));

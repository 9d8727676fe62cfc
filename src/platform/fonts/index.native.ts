/*
 * Loads all families alike; the list for the first screen isn't used here.
 */
import { loadAsync } from "expo-font";
import type { FontLoader } from "./types";

export const loadFonts: FontLoader = (families) => loadAsync(families);

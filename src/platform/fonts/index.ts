import { type FontSource, loadAsync } from "expo-font";

/** Loads font files by family name, as `{ AppIcons: require("….ttf") }`; afterwards `fontFamily` knows the names. */
export const loadFonts = (families: Record<string, FontSource>): Promise<void> => loadAsync(families);

import { Platform } from "react-native";

/** Tells screen readers whether a button is the chosen one. Browsers know buttons as pressed, not as selected. */
export const chosen = (isChosen: boolean): { "aria-selected"?: boolean } =>
  Platform.OS === "web" ? ({ "aria-pressed": isChosen } as object) : { "aria-selected": isChosen };

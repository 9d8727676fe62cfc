import { Platform } from "react-native";
import { accessibility, type Focusable } from "../../platform/accessibility";

/** Moves the screen reader to a drawn element; on iOS after `delay` ms, since VoiceOver first picks one of its own. */
export function setAccessibilityFocus(element: Focusable, delay = 500): void {
  if (!element) {
    console.info("Error in setting focus reactTag null or undefined: ", element);
    return;
  }
  if (Platform.OS === "ios") setTimeout(() => focus(element), delay);
  else focus(element);
}

function focus(element: Focusable) {
  try {
    accessibility.focus(element);
  } catch (failure) {
    console.info("Error in setting focus", failure);
  }
}

import { accessibility, type Focusable } from "../../platform/accessibility";

/** Moves the screen reader to a drawn element. */
export function setAccessibilityFocus(element: Focusable): void {
  if (!element) {
    console.info("Error in setting focus reactTag null or undefined: ", element);
    return;
  }
  try {
    accessibility.focus(element);
  } catch (failure) {
    console.info("Error in setting focus", failure);
  }
}

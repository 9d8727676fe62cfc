import { accessibility, type Focusable } from "../../platform/accessibility";

/** Moves the screen reader to a drawn element. The delay is for systems that need one; those built so far don't. */
export function setAccessibilityFocus(element: Focusable, _delay = 500): void {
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

import type { AccessibilityState } from "react-native";
import { BROWSER } from "../theme/platform";

/** A browser knows no such role. */
export const IMAGE_BUTTON = BROWSER ? "button" : "imagebutton";

/** A state as the props that phones and browsers both read. */
export const stateProps = ({ busy, checked, disabled, expanded, selected }: AccessibilityState = {}) => ({
  "aria-busy": busy,
  "aria-checked": checked,
  "aria-disabled": disabled,
  "aria-expanded": expanded,
  "aria-selected": selected,
});

/** For a wider target of a control that screen readers and the Tab key reach by itself. */
export const forFingersOnly = { accessible: false, tabIndex: BROWSER ? -1 : undefined } as const;

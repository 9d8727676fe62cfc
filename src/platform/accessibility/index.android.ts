import { AccessibilityInfo, findNodeHandle } from "react-native";
import type { AccessibilityService } from "./types";

export type * from "./types";

export const accessibility: AccessibilityService = {
  isScreenReaderEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  onScreenReaderChange(listener) {
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", listener);
    return () => subscription.remove();
  },
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
  focus(element) {
    const handle = element && findNodeHandle(element as Parameters<typeof findNodeHandle>[0]);
    if (handle) AccessibilityInfo.setAccessibilityFocus(handle);
  },
  rememberFocus: () => () => {},
};

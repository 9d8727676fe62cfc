import { AccessibilityInfo, type HostInstance } from "react-native";
import type { AccessibilityService } from "./types";

export type * from "./types";

export const accessibility: AccessibilityService = {
  isScreenReaderEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  onScreenReaderChange(listener) {
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", listener);
    return () => subscription.remove();
  },
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
  forgetAnnouncements: () => {}, // phones speak a text and keep nothing
  focus(element) {
    if (element) AccessibilityInfo.sendAccessibilityEvent(element as HostInstance, "focus");
  },
  rememberFocus: () => () => {},
};

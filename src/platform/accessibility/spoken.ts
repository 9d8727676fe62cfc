import { type AccessibilityProps, Platform } from "react-native";

/** A label, and a value that is read after it. A browser allows few roles a value, so there it joins the label. */
export function spoken(label: string | undefined, value: string | undefined): AccessibilityProps {
  if (!value) return { accessibilityLabel: label };
  if (Platform.OS === "web") return { accessibilityLabel: label ? `${label}, ${value}` : value };
  return { accessibilityLabel: label, accessibilityValue: { text: value } };
}

/** The same for a control whose label only repeats its texts: a browser names it by them, as voice control needs. */
export const spokenOnPhones: typeof spoken = (label, value) => (Platform.OS === "web" ? {} : spoken(label, value));

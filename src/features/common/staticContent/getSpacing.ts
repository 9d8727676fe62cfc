import type { ViewStyle } from "react-native";
import { Spacing, type StaticContentElement } from "../../../types";

/** The margins that an element asks for. With several wishes for one side the lower line here wins. */
export function getSpacing({ spacing = [] }: StaticContentElement, extra = 20): ViewStyle {
  const wishes = [spacing].flat();
  return {
    ...(wishes.includes(Spacing.EXTRA_ABOVE) && { marginTop: extra }),
    ...(wishes.includes(Spacing.EXTRA_BELOW) && { marginBottom: extra }),
    ...(wishes.includes(Spacing.LESS_ABOVE) && { marginTop: 5 }),
    ...(wishes.includes(Spacing.LESS_BELOW) && { marginBottom: 5 }),
    ...(wishes.includes(Spacing.NONE_BELOW) && { marginBottom: 0 }),
  };
}

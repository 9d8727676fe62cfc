import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/** For a box that holds text: its height becomes the least, so that large text makes it taller. */
export function growing(style: StyleProp<ViewStyle>): ViewStyle {
  const { height, maxHeight: _, ...rest } = StyleSheet.flatten(style) ?? {};
  return typeof height === "number" ? { ...rest, minHeight: height } : { ...rest, height };
}

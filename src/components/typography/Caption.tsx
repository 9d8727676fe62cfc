/*
 * Draws a caption in the theme's style, which stands after the caller's props so that none of them
 * can replace it.
 */
import { Text, type TextProps } from "react-native";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { captionStyles } from "./typography.style";

export function Caption({ styleOverrides, ...props }: Omit<TextProps, "style"> & Themed<typeof captionStyles>) {
  const styles = useStyles(({ typography }) => typography.caption, styleOverrides);
  return <Text testID="caption" {...props} style={styles.caption} />;
}

import type { TextStyle } from "react-native";

/** The least height of what a finger is to hit. */
export const TOUCH_HEIGHT = 44;

/** A finger that moves less than this many points is tapping, not dragging. */
export const DRAG_SLOP = 8;

/** Lets a line of text be hit above and below itself, while everything around it stays in its place. */
export function withTouchHeight(style: TextStyle): TextStyle {
  const { fontSize = 14, height, lineHeight = fontSize * 1.2, margin = 0, padding = 0 } = style;
  const { marginVertical = margin, marginTop = marginVertical, marginBottom = marginVertical } = style;
  const { paddingVertical = padding, paddingTop = paddingVertical, paddingBottom = paddingVertical } = style;
  const spare = Math.ceil((TOUCH_HEIGHT - lineHeight) / 2);
  const sizes = [marginBottom, marginTop, paddingBottom, paddingTop];
  if (spare <= 0 || height || !sizes.every(Number.isFinite)) return style;

  const [below, above, inBelow, inAbove] = sizes as number[];
  return {
    ...style,
    marginBottom: below - spare,
    marginTop: above - spare,
    paddingBottom: inBelow + spare,
    paddingTop: inAbove + spare,
  };
}

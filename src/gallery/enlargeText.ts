import { PixelRatio, StyleSheet } from "react-native";

type Style = Record<string, unknown>;

/**
 * Draws the controls' texts larger. A browser has no such setting, so their styles take its place; a size handed on
 * from one control to the next grows only once.
 */
export function enlargeText(times: number) {
  PixelRatio.getFontScale = () => times;
  const { create } = StyleSheet;
  const enlarge = (style: Style) => {
    const larger = { ...style };
    for (const key of ["fontSize", "lineHeight"]) {
      const size = style[key];
      if (typeof size !== "number" || size === style[`enlarged-${key}`]) continue;
      larger[key] = larger[`enlarged-${key}`] = size * times;
    }
    return larger;
  };
  StyleSheet.create = ((styles: Record<string, Style>) =>
    create(Object.fromEntries(Object.entries(styles).map(([slot, style]) => [slot, enlarge(style)])))) as typeof create;
}

import { PixelRatio, StyleSheet, Text, TextInput, type TextProps, type TextStyle } from "react-native";

type Create = (type: unknown, props: TextProps, ...rest: unknown[]) => unknown;

/** The style of a text as a phone draws it with the member's text size. */
function enlarge({ allowFontScaling = true, maxFontSizeMultiplier, style }: TextProps, times: number): TextStyle {
  const { fontSize, lineHeight, ...look } = StyleSheet.flatten<TextStyle>(style) ?? {};
  const scale = allowFontScaling ? Math.min(times, maxFontSizeMultiplier || times) : 1;
  return {
    ...look,
    ...(fontSize && { fontSize: fontSize * scale }),
    ...(lineHeight && { lineHeight: lineHeight * scale }),
  };
}

/** Draws the texts larger. A browser has no such setting, so each text gets its size when its element is made. */
export function enlargeText(times: number) {
  PixelRatio.getFontScale = () => times;
  const enlargeAll = (create: Create): Create => {
    return (type, props, ...rest) =>
      create(type, type === Text || type === TextInput ? { ...props, style: enlarge(props, times) } : props, ...rest);
  };
  const react: { createElement: Create } = require("react");
  const runtime: { jsx: Create; jsxs: Create } = require("react/jsx-runtime");
  react.createElement = enlargeAll(react.createElement);
  runtime.jsx = enlargeAll(runtime.jsx);
  runtime.jsxs = enlargeAll(runtime.jsxs);
}

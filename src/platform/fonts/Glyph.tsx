import { memo } from "react";
import { Text, type TextProps } from "react-native";

interface GlyphProps extends Omit<TextProps, "children"> {
  /** Place of the glyph in the font. Nothing is drawn without one. */
  codePoint?: number;
  fontFamily: string;
}

/** One glyph of an icon font. Without a label or a press it is hidden from screen readers. */
export const Glyph = memo(function Glyph({ codePoint, fontFamily, style, ...props }: GlyphProps) {
  if (codePoint === undefined) return null;
  const silent = !props.accessibilityLabel && !props.onPress;
  return (
    <Text
      accessible={!silent}
      allowFontScaling={false}
      aria-hidden={silent || undefined}
      importantForAccessibility={silent ? "no" : undefined}
      selectable={false}
      {...props}
      // a bold or slanted line around it must not send the glyph to another font
      style={[style, { fontFamily, fontStyle: "normal", fontWeight: "normal" }]}
    >
      {String.fromCodePoint(codePoint)}
    </Text>
  );
});

import type { ReactNode } from "react";
import { Text, type TextProps } from "react-native";

export interface GlyphProps extends Omit<TextProps, "children"> {
  /** Glyph name. Nothing is drawn for one that the font lacks. */
  name?: string;
}

/** A component that draws one glyph of an icon font. Without a label or a press it is hidden from screen readers. */
export function createIconSet(glyphs: Record<string, number>, fontFamily: string) {
  const font = { fontFamily, fontStyle: "normal", fontWeight: "normal" } as const;

  return function Glyph({ name = "", style, ...props }: GlyphProps): ReactNode {
    const codePoint = glyphs[name];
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
        style={[style, font]}
      >
        {String.fromCodePoint(codePoint)}
      </Text>
    );
  };
}

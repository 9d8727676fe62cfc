import { useContext } from "react";
import type { TextProps } from "react-native";
import { Glyph } from "../../platform/fonts/Glyph";
import { InsideText } from "../../platform/text";
import { useColorScheme } from "../theme/hooks";
import { glyphMap } from "./glyphMap";
import type { IconNames } from "./IconNames";

export interface IconProps extends Omit<TextProps, "children"> {
  color?: string;
  name: IconNames | `${IconNames}`;
  size?: number;
}

/** One glyph of the library's font; nothing for an unknown name. Screen readers skip it without a label or a press. */
export function Icon({ color, name, size = 16, style, ...props }: IconProps) {
  const { bodyCopy } = useColorScheme().typography;
  const inheritsColor = useContext(InsideText);
  const role = props.onPress ? "button" : props.accessibilityLabel ? "image" : undefined;
  return (
    <Glyph
      accessibilityRole={role}
      {...props}
      codePoint={glyphMap[name]}
      fontFamily="Icons"
      style={[{ fontSize: size }, (color || !inheritsColor) && { color: color ?? bodyCopy }, style]}
    />
  );
}

import type { ComponentType } from "react";
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Path, Svg, type SvgProps } from "../../platform/svg";

export interface IconProps extends Omit<SvgProps, "fill" | "style"> {
  /** "currentColor", the default, is the `color` of the style. */
  fill?: ColorValue;
  style?: StyleProp<TextStyle>;
}

export type IconComponent = ComponentType<Pick<IconProps, "fill" | "style">>;

/** An icon's colour, and the style of the box that it fills. */
export function readIconProps({ fill = "currentColor", style }: IconProps) {
  const { color, ...box } = StyleSheet.flatten(style) ?? {};
  return { box, color: fill === "currentColor" ? color : fill };
}

function PathIcon({ fill, path, style, ...props }: IconProps & { path: string }) {
  const { box, color } = readIconProps({ fill, style });
  return (
    <View aria-hidden style={box}>
      <Svg height="100%" viewBox="0 0 50 50" width="100%" {...props}>
        <Path d={path} fill={color} fillRule="evenodd" />
      </Svg>
    </View>
  );
}

/** An icon of outlines in a box of 50 by 50. An outline inside another one cuts a hole. */
export const createIcon =
  (...outlines: string[]): ComponentType<IconProps> =>
  (props) => <PathIcon {...props} path={outlines.join("")} />;

import type { Ref } from "react";
import { Text as PlatformText, type TextProps as PlatformTextProps } from "react-native";
import { type Themed, useStyles } from "../theme";
import { isPreset, type Preset } from "./presets";

export interface TextProps extends PlatformTextProps, Partial<Record<Preset, boolean>>, Themed<Preset> {
  ref?: Ref<PlatformText>;
}

/** The level of a heading in a browser's outline. Other presets that serve as a heading have the second. */
const levels: Partial<Record<Preset, number>> = { h1: 1, h3: 3, h4: 4, h5: 5, h6: 6 };

/** A text in the preset that one prop names, as in `<Text h3>`. The prop counts by its presence, even when false. */
export function Text({ style, styles, ...props }: TextProps) {
  const named = Object.keys(props).filter(isPreset);
  if (named.length > 1) console.warn(`only one preset should be used, got ${named.join(", ")}`);
  const preset = named.length === 1 ? named[0] : "text";
  const { accessibilityRole, ellipsizeMode, maxFontSizeMultiplier, numberOfLines, ...look } = useStyles(preset, styles);
  const isHeading = (props.accessibilityRole ?? accessibilityRole) === "header";
  return (
    <PlatformText
      accessibilityRole={accessibilityRole}
      aria-level={isHeading ? (levels[preset] ?? 2) : undefined}
      ellipsizeMode={ellipsizeMode}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      numberOfLines={numberOfLines}
      {...Object.fromEntries(Object.entries(props).filter(([name]) => !isPreset(name)))}
      style={[look, style]}
    />
  );
}

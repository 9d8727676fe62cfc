/*
 * Draws a pressable tile from a text and an optional icon. The press, the label and the role go to
 * Touchable, while the styles come from the cardSmall slice and the caller's overrides.
 */
import type { ComponentType } from "react";
import { type AccessibilityRole, type StyleProp, Text, View, type ViewStyle } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { useStyles } from "../theme/hooks";
import type { Style } from "../theme/sheet";
import type { Themed } from "../theme/Themed";
import type { defaultCardSmallStyles } from "./CardSmall.style";
import { TILE_TEXT_SCALE } from "./tileWidth";

interface Props extends Themed<typeof defaultCardSmallStyles> {
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  /**
   * Must accept and apply the style it gets, since the space below the drawing comes from there.
   */
  Icon?: ComponentType<{ style: Style }>;
  onPress?: () => void;
  /**
   * Comes after the container style and so wins over it. A fixed width given here also stops the
   * tile from widening with its text.
   */
  style?: StyleProp<ViewStyle>;
  text?: string;
}

/** A square tile with a text above a drawing. */
export function CardSmall({
  accessibilityLabel,
  accessibilityRole = "button",
  Icon,
  onPress,
  style,
  styleOverrides,
  text,
}: Props) {
  // The text below stops growing at the same scale at which the tile stops widening, so the two
  // stay in proportion.
  const styles = useStyles(({ cardSmall }) => cardSmall, styleOverrides);
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      onPress={onPress}
      style={[styles.container, style]}
    >
      <View style={styles.textContainer}>
        <Text maxFontSizeMultiplier={TILE_TEXT_SCALE} style={styles.text}>
          {text}
        </Text>
      </View>
      {Icon && <Icon style={styles.icon} />}
    </Touchable>
  );
}

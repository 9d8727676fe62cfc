/*
 * Wraps an `Icon` in a pressable area with a minimum size, so that a small glyph still gets a full
 * touch target.
 */
import type { Ref } from "react";
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type View,
  type ViewStyle,
} from "react-native";
import { TOUCH_HEIGHT } from "../../platform/interaction/touchArea";
import type { IconNames } from "../theme/IconNames";
import { Icon } from "./Icon";

interface Props extends Omit<PressableProps, "children" | "style"> {
  /**
   * Required, though it may be undefined: a caller cannot forget it by accident.
   */
  accessibilityLabel: string | undefined;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: TextStyle;
  name?: IconNames;
  ref?: Ref<View>;
}

/** An icon that is a button. It is easy to hit whatever its size. */
export const IconButton = ({ containerStyle, iconStyle, name, ...props }: Props) => (
  <Pressable accessibilityRole="button" {...props} style={[styles.button, containerStyle]}>
    <Icon name={name} style={{ rootItem: iconStyle }} />
  </Pressable>
);

/**
 * Minimums, so a larger icon can stretch the button. `containerStyle` comes later in the style
 * array and may override them.
 */
const styles = StyleSheet.create({
  button: { alignItems: "center", justifyContent: "center", minHeight: TOUCH_HEIGHT, minWidth: TOUCH_HEIGHT },
});

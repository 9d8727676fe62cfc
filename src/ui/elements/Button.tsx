/*
 * Draws a pressable title with an optional icon, or a busy sign while loading. The styles for the
 * box and the text are flattened first, because single values are needed from them: the height,
 * which becomes a minimum, and the text colour, which the busy sign takes over. Remaining props go
 * on to the Pressable.
 */
import type { ReactElement } from "react";
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";

/**
 * The omitted props are set by Button itself, so a caller cannot pass them through to the
 * Pressable.
 */
export interface ButtonProps extends Omit<PressableProps, "children" | "disabled" | "style"> {
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTitleStyle?: StyleProp<TextStyle>;
  icon?: ReactElement | null;
  iconRight?: boolean;
  /** Shows a busy sign in place of the title and takes no presses. */
  loading?: boolean;
  loadingProps?: ActivityIndicatorProps;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
}

/** The plain button under the buttons of the kit. It has at least the height of its style and grows with its text. */
export function Button({
  buttonStyle,
  containerStyle,
  disabled = false,
  disabledStyle,
  disabledTitleStyle,
  icon,
  iconRight = false,
  loading = false,
  loadingProps,
  title,
  titleStyle,
  ...props
}: ButtonProps) {
  // Taking the height out of the style lets large text stretch the button: a height of 50 becomes
  // a minHeight of 50, and without one it is 44. The style for disabled buttons comes last and so
  // wins.
  const { height, ...look } = StyleSheet.flatten([buttonStyle, disabled && disabledStyle]) ?? {};
  const text: TextStyle = StyleSheet.flatten<TextStyle>([styles.title, titleStyle, disabled && disabledTitleStyle]);
  // The order around the spread props is deliberate: a caller may replace the label and role
  // written before them, but not the state, `disabled` or style written after. Loading blocks
  // presses yet is announced as busy, not as disabled.
  return (
    <View style={containerStyle}>
      <Pressable
        accessibilityLabel={title}
        accessibilityRole="button"
        {...props}
        aria-busy={loading}
        aria-disabled={disabled}
        disabled={disabled || loading}
        style={({ pressed }) => [styles.button, { minHeight: height ?? 44 }, look, pressed && styles.pressed]}
      >
        {loading ? (
          <ActivityIndicator aria-hidden color={text.color} {...loadingProps} />
        ) : (
          <>
            {!iconRight && icon}
            <Text style={text}>{title}</Text>
            {iconRight && icon}
          </>
        )}
      </Pressable>
    </View>
  );
}

/**
 * The title may shrink, so a long one wraps beside its icon instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    flexDirection: "row",
    justifyContent: "center",
    paddingHorizontal: 8,
    paddingVertical: 8,
  },
  pressed: { opacity: 0.7 },
  title: { flexShrink: 1, textAlign: "center" },
});

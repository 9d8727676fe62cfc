/*
 * Works out the style of a text input from its variant, focus, error and disabled state, and hands
 * it to a render function. Whoever supplies that function decides what text element is drawn. The
 * error state comes from the surrounding `Field` by context, not from a prop.
 */
import { type ReactNode, useContext } from "react";
import { type StyleProp, type TextStyle, View } from "react-native";
import { colors, spacing, type Themed, useVariants } from "../theme";
import { FieldContext } from "./FieldContext";

export interface InputLook extends Themed<"input"> {
  /** Icons that stand inside the field, at its ends. */
  accessoryEnd?: ReactNode;
  accessoryStart?: ReactNode;
  disabled?: boolean;
  inverted?: boolean;
}

interface Props extends InputLook {
  /**
   * The first two are props of the text element and not styles, so they are passed beside `style`.
   */
  children: (text: {
    maxFontSizeMultiplier?: number | null;
    placeholderTextColor: string;
    style: StyleProp<TextStyle>;
  }) => ReactNode;
  focused: boolean;
}

/** The look of a text input in each of its states, around a text that is typed or only shown. */
export function InputFrame({ accessoryEnd, accessoryStart, children, disabled, focused, inverted, ...props }: Props) {
  const styles = useVariants("input", props.styles, inverted && "inverted");
  const { hasError } = useContext(FieldContext);
  // The theme keeps these two among the input's styles, so they are split off before the rest is
  // used as a style. Only the placeholder colour has a fallback here.
  const { maxFontSizeMultiplier, placeholderTextColor = colors.GRAY_666666, ...input } = styles.input;
  // Later entries win: an input that has both the focus and an error shows the border of the
  // error. The wider paddings keep the text clear of the icons, which are positioned over the
  // input.
  const style = [
    input,
    Boolean(accessoryStart) && { paddingLeft: spacing.u30 },
    Boolean(accessoryEnd) && { paddingRight: spacing.u30 },
    focused && styles.focused,
    hasError && styles.error,
    disabled && styles.disabled,
  ];
  return (
    <View style={styles.container}>
      {accessoryStart ? <View style={styles.accessoryStartContainer}>{accessoryStart}</View> : null}
      {children({ maxFontSizeMultiplier, placeholderTextColor, style })}
      {accessoryEnd ? <View style={styles.accessoryEndContainer}>{accessoryEnd}</View> : null}
    </View>
  );
}

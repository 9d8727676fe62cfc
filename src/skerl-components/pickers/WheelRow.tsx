/*
 * Draws one row of a wheel and hands its position back when it is pressed or activated by a screen
 * reader. The row knows nothing of values; the wheel looks up the item.
 */
import { memo } from "react";
import { Touchable } from "../../platform/interaction/Touchable";
import { forFingersOnly } from "../accessibility/ariaProps";
import { Text } from "../text/Text";
import type { Styles } from "../theme";
import { BROWSER, IOS } from "../theme/platform";

interface Props {
  accessibilityLabel?: string;
  disabled?: boolean;
  isSelected: boolean;
  label: string;
  onPress: (row: number) => void;
  row: number;
  styles: Styles["wheelPicker"];
}

/**
 * Kept outside the component, so that each render passes the same array.
 */
const actions = [{ name: "activate" }];
const snaps: object = BROWSER ? { scrollSnapAlign: "center" } : {};

/**
 * `memo` helps only while `onPress` and `styles` keep their identity, so the wheel passes one
 * lasting handler. The accessibility action checks `disabled` by itself.
 */
export const WheelRow = memo(({ accessibilityLabel, disabled, isSelected, label, onPress, row, styles }: Props) => (
  <Touchable
    accessibilityActions={actions}
    accessibilityLabel={accessibilityLabel ?? label}
    accessibilityRole={IOS ? "combobox" : undefined}
    aria-selected={isSelected}
    disabled={disabled}
    onAccessibilityAction={() => !disabled && onPress(row)}
    onPress={() => onPress(row)}
    style={[styles.item, snaps]}
    tabIndex={forFingersOnly.tabIndex}
  >
    <Text
      accessible={false}
      body
      // A larger text wouldn't fit the row.
      maxFontSizeMultiplier={1.5}
      numberOfLines={1}
      style={disabled && styles.itemTextDisabled}
      styles={styles.itemText}
    >
      {label}
    </Text>
  </Touchable>
));

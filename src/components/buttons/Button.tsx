/*
 * Draws a labelled button whose look and size come from a single `type`. The type is mapped to the
 * name of a style slice, the slice is merged with the caller's overrides, and the press goes
 * through `Touchable`.
 */
import { Text, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { useStyles } from "../theme/hooks";
import type { Overrides } from "../theme/sheet";
import type { ButtonStyles } from "./Button.style";

/**
 * The order carries meaning: `Button` treats every value from `SMALL_PRIMARY_ACTIVE` on as small,
 * so a large type must be added before it and a small one after it.
 */
export enum ButtonType {
  LARGE_PRIMARY_ACTIVE,
  LARGE_PRIMARY_INACTIVE,
  LARGE_SECONDARY_ACTIVE,
  LARGE_SECONDARY_INACTIVE,
  LARGE_SECONDARY_WHITE,
  SMALL_PRIMARY_ACTIVE,
  SMALL_PRIMARY_INACTIVE,
  SMALL_SECONDARY_ACTIVE,
  SMALL_SECONDARY_INACTIVE,
  SMALL_SECONDARY_WHITE,
}

const slices = {
  [ButtonType.LARGE_PRIMARY_ACTIVE]: "largePrimaryActive",
  [ButtonType.LARGE_PRIMARY_INACTIVE]: "largePrimaryInactive",
  [ButtonType.LARGE_SECONDARY_ACTIVE]: "largeSecondaryActive",
  [ButtonType.LARGE_SECONDARY_INACTIVE]: "largeSecondaryInactive",
  [ButtonType.LARGE_SECONDARY_WHITE]: "largeSecondaryWhite",
  [ButtonType.SMALL_PRIMARY_ACTIVE]: "smallPrimaryActive",
  [ButtonType.SMALL_PRIMARY_INACTIVE]: "smallPrimaryInactive",
  [ButtonType.SMALL_SECONDARY_ACTIVE]: "smallSecondaryActive",
  [ButtonType.SMALL_SECONDARY_INACTIVE]: "smallSecondaryInactive",
  [ButtonType.SMALL_SECONDARY_WHITE]: "smallSecondaryWhite",
} as const;

interface Props {
  accessibilityLabel?: string;
  buttonText?: string;
  /**
   * Does not affect which slice is used; to look inactive a button also needs an inactive `type`.
   */
  isDisabled?: boolean;
  /**
   * Called for a long press, too, so holding the button still acts.
   */
  onPress?: () => void;
  styleOverrides?: Overrides<ButtonStyles>;
  /** Of the text. The pressable box has the spoken label as its id. */
  testID?: string;
  /** Picks the look only: an inactive button calls `onPress`, too. */
  type: ButtonType;
}

export function Button({ accessibilityLabel, buttonText, isDisabled, onPress, styleOverrides, testID, type }: Props) {
  const styles = useStyles(({ buttons }) => buttons[slices[type]], styleOverrides);
  // Reached with a number outside the enum, which the type checker cannot rule out for untyped
  // callers.
  if (!slices[type]) throw new Error(`no button available for type: ${type}`);
  // An empty label falls back to the visible text, too.
  const label = accessibilityLabel || buttonText;
  return (
    <View style={styles.stretchGuard}>
      <Touchable
        accessibilityLabel={label}
        accessibilityRole="button"
        disabled={isDisabled}
        isSmall={type >= ButtonType.SMALL_PRIMARY_ACTIVE}
        onLongPress={() => onPress?.()}
        onPress={onPress}
        style={styles.buttonContainer}
        testID={label}
      >
        <Text maxFontSizeMultiplier={1.3} style={styles.buttonText} testID={testID}>
          {buttonText}
        </Text>
      </Touchable>
    </View>
  );
}

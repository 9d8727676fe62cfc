/*
 * Draws a box whose state belongs to its owner: a press only calls `onPress`, and the mark changes
 * when `checked` does. Through `useField` it also gives the surrounding `Field` a press handler, a
 * role and a state, so that the label can stand for it.
 */
import { type Ref, useEffect } from "react";
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { forFingersOnly } from "../accessibility/ariaProps";
import { type Themed, useVariants } from "../theme";
import { type ControlHandle, useField } from "./FieldContext";

interface Props extends Themed<"checkbox"> {
  /** For a box outside a labelled `Field`. */
  accessibilityLabel?: string;
  checked?: boolean;
  inverted?: boolean;
  onPress?: () => void;
  ref?: Ref<ControlHandle>;
  testID?: string;
}

/** It has no disabled state: inside a disabled `Field` the box still takes presses. */
export function CheckBox({ accessibilityLabel, checked = false, inverted, onPress, ref, styles, testID }: Props) {
  const { CheckIcon, container, icon } = useVariants("checkbox", styles, checked && "checked", inverted && "inverted");
  // The handler is passed even without an `onPress`, because `Field` makes its label pressable
  // only when it finds one.
  const { isControlHidden, setAccessibilityProps } = useField(ref, { handleLabelPress: () => onPress?.() });

  // Reported again on each change of `checked`, or the label would go on announcing the old state.
  useEffect(() => {
    setAccessibilityProps({ accessibilityRole: "checkbox", accessibilityState: { checked }, hideChildren: true });
  }, [checked, setAccessibilityProps]);

  // `hideChildren` is only a request. The box leaves the Tab order once the field answers with
  // `isControlHidden`, so a box without a pressable label stays reachable.
  return (
    <Touchable
      {...(isControlHidden && forFingersOnly)}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      aria-checked={checked}
      isTiny
      onPress={onPress}
      style={{ alignSelf: "flex-start" }}
    >
      <View style={container} testID={testID}>
        {checked && <CheckIcon fill="currentColor" style={icon} />}
      </View>
    </Touchable>
  );
}

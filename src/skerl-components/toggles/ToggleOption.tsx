/*
 * Pairs a pressable label with a `ToggleSwitch`, both of which run `flip`. The component keeps
 * what it shows apart from the owner's `value`, so a press is visible before the owner answers,
 * and a new `value` replaces what is shown.
 */
import { useState } from "react";
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { forFingersOnly } from "../accessibility/ariaProps";
import { Text } from "../text/Text";
import { type Themed, useVariants } from "../theme";
import { ToggleSwitch } from "./ToggleSwitch";

interface Props<Index> extends Themed<"toggleOption"> {
  disabled?: boolean;
  /** Handed back in every report. */
  index?: Index;
  label: string;
  labelPosition?: "left" | "right";
  /** Called when a press leaves the switch different from `value`. */
  onValueChange: (value: boolean, index: Index) => void;
  value: boolean;
}

/** A labelled switch. It shows a press at once, without waiting for its owner. */
export function ToggleOption<Index extends number | undefined = undefined>(props: Props<Index>) {
  const { disabled, index, label, labelPosition = "left", onValueChange, value } = props;
  const styles = useVariants("toggleOption", props.styles, labelPosition === "right" && "labelRight");
  // `activeOpacity` is no view style, so it leaves the label's styles here and reaches `Touchable`
  // as `dims`.
  const { activeOpacity, ...labelStyle } = styles.label;
  const [{ given, shown }, setFlags] = useState({ given: value, shown: value });
  // Setting state while rendering makes React render again before the children do, so the outdated
  // position isn't drawn. Comparing with `given` ends the loop.
  if (value !== given) setFlags({ given: value, shown: value });

  const flip = () => {
    setFlags({ given: value, shown: !shown });
    // `shown` is still the state before the press. With `value` false, a first press reports true;
    // a second, before the owner answers, returns to false and reports nothing.
    if (shown === value) onValueChange(!shown, index as Index);
  };

  return (
    <View style={styles.container}>
      <Touchable
        {...forFingersOnly}
        aria-hidden
        dims={activeOpacity}
        disabled={disabled}
        isSmall
        onPress={flip}
        style={labelStyle}
      >
        <Text style={{ textAlign: labelPosition }} styles={styles.labelText}>
          {label}
        </Text>
      </Touchable>
      <ToggleSwitch
        accessibilityLabel={label}
        disabled={disabled}
        onValueChange={flip}
        styles={styles.switch}
        value={shown}
      />
    </View>
  );
}

/*
 * Draws a check box from its props and keeps no state of its own. A press only calls onPress, so
 * the tick changes once the caller passes a new isChecked. The label serves as the visible text,
 * as the spoken name when accessibilityLabel is missing or empty, and as part of the test ID.
 */
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Tick } from "../shared/pictures";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import type { checkBoxStyles } from "./choices.style";

interface Props extends Themed<typeof checkBoxStyles> {
  accessibilityLabel?: string;
  isChecked?: boolean;
  label?: string;
  onPress?: () => void;
}

export function CheckBox({ accessibilityLabel, isChecked = false, label = "", onPress, styleOverrides }: Props) {
  const styles = useStyles(({ checkbox }) => checkbox, styleOverrides);
  // With no label the text is left out altogether, and the test ID is just "checkbox_".
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel || label}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={styles.rootContainer}
      testID={`checkbox_${label}`}
    >
      <View style={isChecked ? styles.iconContainerChecked : styles.iconContainerUnchecked}>
        {isChecked && <Tick />}
      </View>
      {label ? <BodyCopy style={styles.label}>{label}</BodyCopy> : null}
    </Touchable>
  );
}

/*
 * Lays out a label, optional children and a switch as one pressable row. The inner `Switch` gets
 * neither `onPress` nor a label, so it renders as a plain picture, and the row alone takes the
 * press and speaks the state. As with the switch, `value` belongs to the owner.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import { Switch } from "./Switch";
import type { defaultSwitchWithLabelStyles } from "./switches.style";

interface Props extends Themed<typeof defaultSwitchWithLabelStyles> {
  /** Drawn between label and switch. */
  children?: ReactNode;
  /**
   * Reaches both the row, as its press state, and the inner switch, which only changes its
   * colours.
   */
  disabled?: boolean;
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  value?: boolean;
}

/** A row that is one switch, spoken as linked or not linked. */
export function SwitchWithLabel({ children, disabled, label, onPress, style, styleOverrides, value = false }: Props) {
  // Holds nested parts as well: `bodyCopy` and `switch` are passed on whole as the overrides of
  // those two components.
  const styles = useStyles(({ toggles }) => toggles.switchWithLabel, styleOverrides);
  const words = useWords();
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityRole="switch"
      accessibilityValue={{ text: value ? words.linked : words.notLinked }}
      aria-checked={value}
      disabled={disabled}
      onPress={onPress}
      style={[styles.container, style]}
    >
      {label ? <BodyCopy styleOverrides={styles.bodyCopy}>{label}</BodyCopy> : null}
      {children}
      <Switch disabled={disabled} styleOverrides={styles.switch} value={value} />
    </Touchable>
  );
}

/*
 * Draws a pressable tile with a round marker and a label. It keeps no state: `selected` comes from
 * the owner, and `onPress` goes on to `Touchable` with the other props.
 */
import type { ReactElement } from "react";
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { SpecialToggleCheckIcon } from "../icons";
import { Text } from "../text/Text";
import { type Themed, useVariants } from "../theme";

interface Props extends Themed<"specialToggle"> {
  accessibilityLabel?: string;
  /** "radio" draws a dot in place of the tick. */
  accessibilityRole?: "checkbox" | "radio";
  disabled?: boolean;
  label: string | ReactElement;
  onPress?: () => void;
  selected?: boolean;
  testID?: string;
  withShadow?: boolean;
}

/** A large tile that is chosen or not. */
export function SpecialToggle({
  accessibilityRole = "checkbox",
  label,
  selected = false,
  styles: overrides,
  withShadow,
  ...props
}: Props) {
  const isRadio = accessibilityRole === "radio";
  // The order counts, as each variant is merged over what precedes it. A disabled, chosen radio
  // tile gets "radio", "selected", then "disabledSelected".
  const styles = useVariants(
    "specialToggle",
    overrides,
    isRadio && "radio",
    selected ? "selected" : "unselected",
    props.disabled && (selected ? "disabledSelected" : "disabledUnselected"),
    withShadow && "withShadow",
  );
  // A bare `View` shows nothing by itself; the "radio" variant gives `checkMark` the background
  // and radius that make it a dot.
  const Marker = isRadio ? View : SpecialToggleCheckIcon;
  return (
    <Touchable {...props} accessibilityRole={accessibilityRole} aria-checked={selected} style={styles.container}>
      <View style={styles.circle}>{selected && <Marker style={styles.checkMark} />}</View>
      <Text h4 styles={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

/*
 * Draws a pressable label with an optional icon before it, after it or inside a circle. The flags
 * choose style variants, and `small` and `large` also choose the heading size of the label.
 */
import type { AccessibilityProps } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { stateProps } from "../accessibility/ariaProps";
import { Circle } from "../buttons/Circle";
import type { IconComponent } from "../icons";
import { Text } from "../text/Text";
import { type Themed, useVariants } from "../theme";

/**
 * What a caller may set for screen readers. The spoken name isn't among them, as it is the label
 * itself.
 */
type Spoken = "accessibilityHint" | "accessibilityLiveRegion" | "accessibilityRole" | "accessibilityState";

interface Props extends Themed<"link">, Pick<AccessibilityProps, Spoken> {
  icon?: IconComponent;
  /** Puts the icon after the label. */
  iconEnd?: boolean;
  label: string;
  /** Puts the icon into a circle. */
  large?: boolean;
  onPress?: () => void;
  small?: boolean;
  testID?: string;
}

export function Link({
  accessibilityRole = "link",
  accessibilityState,
  icon: Icon,
  iconEnd,
  label,
  large,
  small,
  styles: overrides,
  ...props
}: Props) {
  // A flag that isn't set passes a falsy value in place of a variant name.
  const styles = useVariants("link", overrides, small && "small", large && "large", iconEnd && "iconEnd");
  // Undefined without an icon, so a large link then draws no empty circle either.
  const icon = Icon && <Icon fill="currentColor" style={styles.icon} />;
  return (
    <Touchable
      {...props}
      {...stateProps(accessibilityState)}
      accessibilityLabel={label}
      accessibilityRole={accessibilityRole}
      isSmall
      style={styles.container}
    >
      {icon && large ? <Circle>{icon}</Circle> : icon}
      <Text {...(small || large ? { h6: true } : { h5: true })} styles={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

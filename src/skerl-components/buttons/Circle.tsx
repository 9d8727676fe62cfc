import type { ReactNode } from "react";
import { View } from "react-native";
import { type Themed, useVariants } from "../theme";
import { BROWSER } from "../theme/platform";
import { scaleIfWhole } from "../theme/scale";
import { disc, square } from "../theme/shapes";

export interface CircleProps extends Themed<"circle"> {
  accessibilityLabel?: string;
  children?: ReactNode;
  /** Of fill and border, whatever the variant. */
  color?: string;
  dark?: boolean;
  /** The side of the box that holds the children. A whole number is scaled. */
  innerSize?: number;
  /** Wins over `dark`. */
  inverted?: boolean;
  /** A number is the diameter; a whole one is scaled. */
  size?: "small" | "medium" | "large" | number;
  testID?: string;
}

export function Circle(props: CircleProps) {
  const { accessibilityLabel, children, color, dark, innerSize, inverted, size, testID } = props;
  const namedSize = (size === "large" || size === "small") && size;
  const styles = useVariants("circle", props.styles, namedSize, inverted ? "inverted" : dark && "dark");
  const diameter = typeof size === "number" ? scaleIfWhole(size) : undefined;
  const side = innerSize === undefined ? diameter && diameter ** 0.6 : scaleIfWhole(innerSize);
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      // A browser reads no label without a role.
      accessibilityRole={BROWSER && accessibilityLabel ? "image" : undefined}
      style={[
        styles.container,
        diameter !== undefined && disc(diameter),
        color !== undefined && { backgroundColor: color, borderColor: color },
      ]}
      testID={testID}
    >
      <View style={[styles.inner, side !== undefined && square(side)]}>{children}</View>
    </View>
  );
}

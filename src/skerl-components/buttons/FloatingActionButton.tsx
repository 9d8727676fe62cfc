/*
 * Wraps a circle in a touchable that carries the shadow, and that in an animated view. The label
 * and the test id go to the touchable and are kept from the circle, so they are not set twice; the
 * remaining circle props pass through.
 */
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { colors } from "../theme";
import { shadow } from "../theme/shapes";
import { Circle, type CircleProps } from "./Circle";

interface Props extends CircleProps {
  accessibilityHint?: string;
  /**
   * Required here, though optional on a circle, as there is no title to fall back on.
   */
  accessibilityLabel: string;
  /**
   * Applies to the outermost view, so the shadow and the touch target move along.
   */
  animatedStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  disabled?: boolean;
  onPress?: () => void;
}

// A shadow follows the corners of its own box.
const floating = {
  ...shadow(`${colors.BLACK}33`, 8, 10),
  alignSelf: "flex-start",
  borderRadius: 1000,
  elevation: 10,
} as const;

/** A circle that is pressed, with its icon as children. */
export const FloatingActionButton = ({
  accessibilityHint,
  accessibilityLabel,
  animatedStyle,
  disabled,
  onPress,
  size = "large",
  testID,
  ...circle
}: Props) => (
  <Animated.View style={animatedStyle}>
    <Touchable
      accessibilityHint={accessibilityHint}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      disabled={disabled}
      isTiny
      onPress={onPress}
      style={floating}
      testID={testID}
    >
      <Circle {...circle} size={size} />
    </Touchable>
  </Animated.View>
);

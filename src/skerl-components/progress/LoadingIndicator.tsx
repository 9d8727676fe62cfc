/*
 * Draws a ring with an arc that turns for as long as it is mounted, in the colours and at the pace
 * of the loader for a light or a dark background. An effect drives one animated value from 0 to 1
 * in a loop, and the render maps that value to an angle.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Circle, Path, Svg } from "../../platform/svg";
import { useWords } from "../language/useWords";
import { BROWSER } from "../theme/platform";
import { scale } from "../theme/scale";
import { square } from "../theme/shapes";
import { loaderDarkBG, loaderLightBG } from "./loaders";

const sizes = { default: square(scale(25)), large: square(scale(40)), small: square(scale(15)) };

interface Props {
  darkBackground?: boolean;
  size?: keyof typeof sizes;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function LoadingIndicator({ darkBackground, size = "default", style, testID }: Props) {
  const words = useWords();
  const { arcColor, duration, trackColor } = (darkBackground ? loaderDarkBG : loaderLightBG).source;
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Linear easing keeps the speed even where one turn meets the next. A browser has no native
    // driver.
    const oneTurn = Animated.timing(turn, { duration, easing: Easing.linear, toValue: 1, useNativeDriver: !BROWSER });
    const spin = Animated.loop(oneTurn);
    spin.start();
    // Without this, a change of `duration` would leave the old loop running.
    return () => spin.stop();
  }, [duration, turn]);

  // 0 and 360 degrees look the same, so the jump back to 0 can't be seen.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  // The radius of 22 and half the stroke of 6 make 25, half the view box: the ring touches the
  // edge uncut.
  return (
    <View
      accessibilityLabel={words.loading}
      accessibilityRole="image"
      accessible
      aria-busy
      style={[styles.container, sizes[size], style]}
      testID={testID}
    >
      <Animated.View style={[styles.animation, { transform: [{ rotate }] }]}>
        <Svg height="100%" viewBox="0 0 50 50" width="100%">
          <Circle cx={25} cy={25} fill="none" r={22} stroke={trackColor} strokeWidth={6} />
          <Path d="M25 3a22 22 0 0 1 19 33" fill="none" stroke={arcColor} strokeLinecap="round" strokeWidth={6} />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ animation: { height: "100%", width: "100%" }, container: { alignSelf: "center" } });

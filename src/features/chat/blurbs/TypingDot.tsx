/*
 * Draws a dot whose colour follows one animated value, which loops from 0 to 1 every three
 * seconds.
 */
import { useEffect, useState } from "react";
import { Animated, type ViewStyle } from "react-native";

interface Props {
  /**
   * The first and the last should be equal, or the colour jumps when the loop starts again.
   */
  colors: [string, string, string, string];
  style: ViewStyle;
}

/** A dot that runs through its colours for as long as it is mounted. */
export function TypingDot({ colors, style }: Props) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // `isInteraction: false` keeps this endless animation from holding up work that waits for
    // interactions to end.
    const cycle = Animated.loop(
      Animated.timing(progress, { duration: 3000, isInteraction: false, toValue: 1, useNativeDriver: false }),
    );
    cycle.start();
    return () => cycle.stop();
  }, [progress]);

  const backgroundColor = progress.interpolate({ inputRange: [0, 0.333, 0.666, 1], outputRange: colors });
  return <Animated.View style={[style, { backgroundColor }]} />;
}

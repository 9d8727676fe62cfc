/*
 * Draws a switch whose thumb slides and whose active track fades in as `value` changes. A press
 * merely reports the opposite value; the movement starts once the owner passes it back. One
 * animated number, 0 for off and 1 for on, drives both effects.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { type Themed, useVariants } from "../theme";
import { BROWSER } from "../theme/platform";

interface Props extends Themed<"toggleSwitch"> {
  accessibilityLabel: string;
  disabled?: boolean;
  onValueChange: (value: boolean) => void;
  value: boolean;
}

export function ToggleSwitch({ accessibilityLabel, disabled, onValueChange, styles: overrides, value }: Props) {
  const styles = useVariants("toggleSwitch", overrides, disabled && "disabled");
  const { activeOpacity, ...container } = styles.container;
  // Made once and placed at the current value, so a switch that is on at first doesn't slide
  // there.
  const [position] = useState(() => new Animated.Value(Number(value)));
  const lastValue = useRef(value);

  useEffect(() => {
    // The effect also runs after mounting, when there is nothing to animate.
    if (value === lastValue.current) return;
    lastValue.current = value;
    Animated.timing(position, { duration: 150, toValue: Number(value), useNativeDriver: !BROWSER }).start();
  }, [position, value]);

  // The way left for the thumb: before scaling, 50 - 22 - 2 * 1 = 26. A width such as "100%" gives
  // NaN, which the next line turns into 0, so the thumb stays put.
  const travel = Number(container.width) - Number(styles.thumb.width) - 2 * Number(styles.thumb.margin ?? 0);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, travel || 0] });
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="switch"
      aria-checked={value}
      dims={activeOpacity}
      disabled={disabled}
      isSmall
      onPress={() => onValueChange(!value)}
      style={container}
    >
      <View style={styles.track}>
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: position }]}>
          <View style={styles.activeTrack} />
        </Animated.View>
      </View>
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]}>
        {value && <View style={styles.activeThumb} />}
      </Animated.View>
    </Touchable>
  );
}

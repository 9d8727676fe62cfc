/*
 * Draws a track with a knob that slides to the side `value` asks for. It holds no on or off state
 * of its own: a press only calls `onPress`, and the knob moves once the owner passes the new
 * `value`. The styles supply the measures from which the knob's path is computed.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultSwitchStyles } from "./switches.style";

interface Props extends Themed<typeof defaultSwitchStyles> {
  accessibilityLabel?: string;
  /** Changes the look only. */
  disabled?: boolean;
  /** Without it the switch is a picture, for a row that is pressed as a whole. */
  onPress?: () => void;
  value?: boolean;
}

export function Switch({ accessibilityLabel, disabled, onPress, styleOverrides, value = false }: Props) {
  const styles = useStyles(({ toggles }) => toggles.switch, styleOverrides);
  const words = useWords();
  // Builds one of four keys, for example "activeDisabled", which must match those that
  // `defaultSwitchStyles` returns.
  const { thumb, track } = styles[`${value ? "active" : "inactive"}${disabled ? "Disabled" : ""}`];
  // With the default sizes this is 50 - 19 - 4 = 27. The 4 stands for a border of 1 and a gap of 1
  // at both ends, so the knob rests equally far from either edge.
  const target = value ? Number(track.width) - Number(thumb.width) - 4 : 0;
  const [offset] = useState(() => new Animated.Value(target));
  // Starts equal to the target, so the effect animates changes only and not the first appearance.
  const lastTarget = useRef(target);

  useEffect(() => {
    if (target === lastTarget.current) return;
    lastTarget.current = target;
    Animated.timing(offset, {
      duration: 100,
      easing: Easing.linear,
      toValue: target,
      useNativeDriver: Platform.OS !== "web",
    }).start();
  }, [offset, target]);

  // The state is part of the label, so it is spoken even where the switch is only an image.
  // Without a label, the picture isn't made accessible.
  const label = accessibilityLabel ? `${accessibilityLabel}, ${value ? words.on : words.off}` : undefined;
  const knob = <Animated.View style={[thumb, { transform: [{ translateX: offset }] }]} />;
  return onPress ? (
    <Touchable
      accessibilityLabel={label}
      accessibilityRole="switch"
      aria-checked={value}
      dims={false}
      isSmall
      onPress={onPress}
      style={track}
    >
      {knob}
    </Touchable>
  ) : (
    <View {...(label && { accessibilityLabel: label, accessibilityRole: "image", accessible: true })} style={track}>
      {knob}
    </View>
  );
}

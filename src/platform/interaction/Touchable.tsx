import type { ReactNode, Ref } from "react";
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { choiceKeys } from "./choiceKeys";
import { linkKeys } from "./linkKeys";
import { TOUCH_HEIGHT } from "./touchArea";

export interface TouchableProps extends Omit<PressableProps, "children" | "onPress" | "style"> {
  children?: ReactNode;
  /** Whether it fades under the finger. */
  dims?: boolean;
  /** For what is drawn less than 44 points high: it is hit beyond its edges, and nothing around it moves. */
  isSmall?: boolean;
  onPress?: () => void;
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
}

const keysByRole: Record<string, object | undefined> = {
  checkbox: choiceKeys,
  link: linkKeys,
  radio: choiceKeys,
  switch: choiceKeys,
  tab: choiceKeys,
};

/** A `Pressable` with feedback, the keys that a browser owes its role, and an `onPress` that gets no event. */
export const Touchable = ({ children, dims = true, isSmall, onPress, style, ...props }: TouchableProps) => (
  <Pressable
    {...keysByRole[props.accessibilityRole ?? ""]}
    {...props}
    onPress={() => onPress?.()}
    style={({ pressed }) => [style, dims && pressed && styles.pressed]}
  >
    {/* A browser has no hitSlop. */}
    {isSmall && <View collapsable={false} style={styles.reach} />}
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  reach: { height: TOUCH_HEIGHT, left: -4, marginTop: -TOUCH_HEIGHT / 2, position: "absolute", right: -4, top: "50%" },
});

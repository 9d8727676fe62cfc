import type { ReactNode, Ref } from "react";
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { choiceKeys } from "./choiceKeys";
import { linkKeys } from "./linkKeys";
import { TOUCH_HEIGHT } from "./touchArea";

export interface TouchableProps extends Omit<PressableProps, "children" | "onPress" | "style"> {
  children?: ReactNode;
  /** Whether it fades under the finger, or to which opacity. */
  dims?: boolean | number;
  /** For what is drawn less than 44 points high: it is hit beyond its edges, and nothing around it moves. */
  isSmall?: boolean;
  /** The same for what is also less than 44 points wide. */
  isTiny?: boolean;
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
export const Touchable = ({ children, dims = true, isSmall, isTiny, onPress, style, ...props }: TouchableProps) => (
  <Pressable
    {...keysByRole[props.accessibilityRole ?? ""]}
    {...props}
    onPress={() => onPress?.()}
    style={({ pressed }) => [style, pressed && dims !== false && { opacity: dims === true ? 0.6 : dims }]}
  >
    {/* A browser has no hitSlop. */}
    {(isSmall || isTiny) && <View collapsable={false} style={[styles.reach, isTiny && styles.squareReach]} />}
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  reach: { height: TOUCH_HEIGHT, left: -4, marginTop: -TOUCH_HEIGHT / 2, position: "absolute", right: -4, top: "50%" },
  squareReach: { left: "50%", marginLeft: -TOUCH_HEIGHT / 2, width: TOUCH_HEIGHT },
});

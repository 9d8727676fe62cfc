import type { Ref } from "react";
import { type GestureResponderHandlers, Platform, View, type ViewStyle } from "react-native";
import { HorizontalRule } from "../links/HorizontalRule";

interface Props {
  accessibilityLabel: string;
  /** What the screen reader, and the keyboard in a browser, do in place of a drag. */
  onActivate: () => void;
  panHandlers: GestureResponderHandlers;
  ref?: Ref<View>;
  style?: ViewStyle;
}

/** The bar at the top of a sheet by which it is dragged. */
export const SheetHandle = ({ accessibilityLabel, onActivate, panHandlers, ref, style }: Props) => (
  <View
    accessibilityActions={[{ label: "activate", name: "activate" }]}
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    accessible
    hitSlop={{ bottom: 4, top: 3 }}
    onAccessibilityAction={onActivate}
    ref={ref}
    style={[styles.area, style]}
    {...panHandlers}
    {...(Platform.OS === "web" && { onClick: (event: { detail: number }) => event.detail === 0 && onActivate() })}
  >
    <HorizontalRule style={{ horizontalRule: styles.bar }} />
  </View>
);

const styles = {
  area: {
    alignItems: "center",
    backgroundColor: "transparent",
    justifyContent: "center",
    minHeight: 37,
    // else marking text ends the drag in a browser
    userSelect: "none",
    width: 140,
  },
  bar: { borderBottomColor: "#929292", borderBottomWidth: 4, borderRadius: 2, width: 100 },
} as const;

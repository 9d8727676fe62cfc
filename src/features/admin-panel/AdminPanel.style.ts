/*
 * Builds the styles of the admin panel from the theme, which supplies the background and the side
 * padding; the other sizes are fixed.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface AdminPanelStyle {
  content: ViewStyle;
  label: TextStyle;
  rootContainer: ViewStyle;
  row: ViewStyle;
}

/**
 * The label takes the width that the switch leaves, and may shrink below its text's width.
 */
export const defaultStyle: StyleFunction<AdminPanelStyle> = ({ colorSchema: { pages } }) => ({
  content: { paddingHorizontal: pages.layout.paddingHorizontal, paddingVertical: 10 },
  label: { flex: 1, marginTop: 0, minWidth: 0 },
  rootContainer: { backgroundColor: pages.backgroundColor, flex: 1 },
  row: { alignItems: "center", flexDirection: "row", gap: 12, minHeight: 44, paddingVertical: 6 },
});

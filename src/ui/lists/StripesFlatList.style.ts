/*
 * Lays out the lines of a striped list for two cases. With normal text, title and value stand side
 * by side; with large text they are stacked, so that both get the full width.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface StripesFlatListStyleSchema {
  leftContent: ViewStyle;
  leftContentText: TextStyle;
  oddRow: ViewStyle;
  rightContent: ViewStyle;
  rightContentText: TextStyle;
  rootContainer: ViewStyle;
  row: ViewStyle;
}

/**
 * In the stacked case flex is left undefined, as it would share out height instead of width.
 */
export const StripesFlatListStyle: StyleFunction<StripesFlatListStyleSchema> = ({ colorSchema, isTextLarge }) => ({
  // a third of the line, or what a long word needs
  leftContent: isTextLarge ? {} : { flexShrink: 0, marginRight: 10, maxWidth: "50%", minWidth: "30%" },
  leftContentText: { marginTop: 5 },
  oddRow: { backgroundColor: colorSchema.table.stripes.backgroundColor },
  rightContent: { alignItems: "stretch", flex: isTextLarge ? undefined : 1 },
  rightContentText: { marginTop: 5, textAlign: "left" },
  rootContainer: {},
  row: { borderRadius: 15, flexDirection: isTextLarge ? "column" : "row", minHeight: 30, paddingHorizontal: 10 },
});

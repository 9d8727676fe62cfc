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

export const StripesFlatListStyle: StyleFunction<StripesFlatListStyleSchema> = ({ colorSchema }) => ({
  // a third of the line, or what large text needs
  leftContent: { flexShrink: 0, marginRight: 10, maxWidth: "50%", minWidth: "30%" },
  leftContentText: { marginTop: 5 },
  oddRow: { backgroundColor: colorSchema.table.stripes.backgroundColor },
  rightContent: { alignItems: "stretch", flex: 1 },
  rightContentText: { marginTop: 5, textAlign: "left" },
  rootContainer: {},
  row: { borderRadius: 15, flexDirection: "row", minHeight: 30, paddingHorizontal: 10 },
});

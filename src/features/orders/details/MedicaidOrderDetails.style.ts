/*
 * Supplies the styles that the order details view reads by name from `this.style`. The side margin
 * comes from the theme's page layout and is reused for titles, blocks, costs and separators, so
 * their edges line up.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface MedicaidOrderDetailsStyleSchema {
  block: ViewStyle;
  costs: ViewStyle;
  separator: ViewStyle;
  /**
   * Used by the pickup section as well as the delivery section.
   */
  shipping: ViewStyle;
  specialtyDrug: TextStyle;
  titleContainer: ViewStyle;
  total: TextStyle;
  tracking: ViewStyle;
}

export const MedicaidOrderDetailsStyle: StyleFunction<MedicaidOrderDetailsStyleSchema> = ({ colorSchema }) => {
  const margin = colorSchema.pages.layout.paddingHorizontal;
  return {
    block: { marginBottom: 20, marginHorizontal: margin, rowGap: 2 },
    costs: { margin },
    separator: { marginHorizontal: margin, width: "auto" },
    shipping: { marginBottom: 20, marginHorizontal: margin },
    specialtyDrug: { color: colorSchema.alerts.warningText },
    titleContainer: { marginBottom: 16, marginHorizontal: margin, marginTop: 30 },
    total: { fontFamily: colorSchema.typeFaceParagraphBold },
    tracking: { alignItems: "center", columnGap: 4, flexDirection: "row", flexWrap: "wrap" },
  };
};

/*
 * Derives from the theme one set of styles that the scrolling list and the tab content around it
 * both use, so a change here can show in either. The page's horizontal padding serves as the
 * common margin that lines up rows, texts and the empty-list message.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface MedicaidPrescriptionStyleSchema {
  description: TextStyle;
  expandedContainer: ViewStyle;
  itemContentContainer: ViewStyle;
  noPrescriptionsContainer: ViewStyle;
  prescriptionCountContainer: ViewStyle;
  prescriptionDetailsToggleIcon: TextStyle;
  prescriptionItemContainer: ViewStyle;
  textContainer: ViewStyle;
  totalPrescriptionsText: TextStyle;
  tryAgainText: TextStyle;
}

export const MedicaidPrescriptionStyle: StyleFunction<MedicaidPrescriptionStyleSchema> = ({ colorSchema }) => {
  const { formColors, layout } = colorSchema.pages;
  const margin = layout.paddingHorizontal;
  // The open row's tint is the button colour with two digits appended as alpha: 0x13 is 19 of 255,
  // about 7% opaque. This works only while the theme gives that colour as six hex digits
  // (#rrggbb).
  return {
    description: { marginTop: 10 },
    expandedContainer: { backgroundColor: `${formColors.actionButtons.backgroundColor}13` },
    itemContentContainer: { paddingRight: margin },
    noPrescriptionsContainer: { marginHorizontal: margin, marginVertical: 30 },
    prescriptionCountContainer: { gap: 4, marginTop: 12 },
    prescriptionDetailsToggleIcon: { color: formColors.links },
    prescriptionItemContainer: {
      borderTopColor: colorSchema.menus.menuItems.borders,
      borderTopWidth: 1,
      marginHorizontal: margin,
    },
    textContainer: { marginBottom: 15, marginHorizontal: margin, marginTop: 30 },
    totalPrescriptionsText: { marginTop: 0 },
    tryAgainText: { marginTop: 6 },
  };
};

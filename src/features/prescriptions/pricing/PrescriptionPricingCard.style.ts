/*
 * Lays out the price card: the text column, the cost with its coverage note, the links and the
 * ruled-off footer. Border colour and icon size come from the colour schema.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface PrescriptionPricingCardStyleSchema {
  content: ViewStyle;
  costRow: ViewStyle;
  costTitle: ViewStyle;
  footer: ViewStyle;
  link: ViewStyle;
  linkIcon: TextStyle;
  linksContainer: ViewStyle;
}

/**
 * The cost and link rows wrap, so long amounts or large text move to a new line.
 */
export const PrescriptionPricingCardStyle: StyleFunction<PrescriptionPricingCardStyleSchema> = ({
  colorSchema,
  hairlineWidth,
}) => ({
  content: { flex: 1, gap: 4 },
  costRow: { alignItems: "baseline", columnGap: 8, flexDirection: "row", flexWrap: "wrap" },
  costTitle: { marginTop: 12 },
  footer: { borderTopColor: colorSchema.menus.menuItems.borders, borderTopWidth: hairlineWidth, padding: 20 },
  link: { alignItems: "center" },
  linkIcon: { fontSize: colorSchema.iconSizes.small },
  linksContainer: { alignItems: "center", columnGap: 12, flexDirection: "row", flexWrap: "wrap" },
});

/*
 * Derives the default look of the payment forms from the colour scheme and the text size.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../../app/base/StyledComponent";

export type PaymentMethodFormStyle = Record<
  "collapsible" | "field" | "rule" | "sectionHeader" | "shortField",
  ViewStyle
> & { finePrint: TextStyle };

/**
 * The negative margin of `sectionHeader` cancels the page's own padding, so the header reaches
 * both edges. A `shortField` takes the full width with large text, which half a line might cut
 * off.
 */
export const defaultStyle: StyleFunction<PaymentMethodFormStyle> = ({ colorSchema: { pages }, isTextLarge }) => ({
  collapsible: { marginLeft: -12, marginTop: 8 },
  field: { marginTop: 24 },
  // For a `BodyCopy`, which lets a screen reader reach the link inside it.
  finePrint: { color: pages.text.finePrint, fontSize: 12, lineHeight: 16, marginTop: 24 },
  rule: { marginTop: 24 },
  sectionHeader: { marginHorizontal: -pages.layout.paddingHorizontal, marginTop: 24 },
  shortField: { marginTop: 24, width: isTextLarge ? "100%" : "50%" },
});

/*
 * Builds the styles of the benefits screen. Only the side padding and the typeface of the section
 * headers come from the theme; the vertical spacing is fixed.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface BenefitsStyleSchema {
  benefitsSection: ViewStyle;
  benefitsSectionContent: TextStyle;
  benefitsSectionHeader: TextStyle;
  contactUsContainer: ViewStyle;
  contentContainer: ViewStyle;
  headerContainer: ViewStyle;
  rootContainer: ViewStyle;
  subheader: TextStyle;
}

/**
 * `subheader` sets nothing, but the schema declares it as required, so the key has to stay.
 */
export const defaultStyle: StyleFunction<BenefitsStyleSchema> = ({ colorSchema }) => ({
  benefitsSection: { marginTop: 20 },
  benefitsSectionContent: { marginBottom: 20, marginTop: 10 },
  benefitsSectionHeader: { fontFamily: colorSchema.typeFaceTitle },
  contactUsContainer: { marginTop: 30 },
  contentContainer: { paddingBottom: 30, paddingHorizontal: colorSchema.pages.layout.paddingHorizontal },
  headerContainer: { marginTop: 30 },
  rootContainer: { flex: 1 },
  subheader: {},
});

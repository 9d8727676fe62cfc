/*
 * Builds the styles for the page on which a member chooses a contact for the code. Spacing and
 * sizes are fixed, and the icon colour alone comes from the colour schema.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface TwoFactorAuthenticationStyleSchema {
  contact: TextStyle;
  /**
   * Handed with linkTitleContainer to the MenuItem of the security question, in place of its
   * rootContainer style.
   */
  linkContainer: ViewStyle;
  linkTitleContainer: ViewStyle;
  sectionIcon: TextStyle;
  sectionTitle: ViewStyle;
  selectionHeading: ViewStyle;
}

export const defaultStyle: StyleFunction<TwoFactorAuthenticationStyleSchema> = ({ colorSchema }) => ({
  contact: { minWidth: 0 }, // lets a browser break a long e-mail address
  linkContainer: { height: "auto", paddingHorizontal: 0, paddingVertical: 8 },
  linkTitleContainer: { justifyContent: "space-between" },
  sectionIcon: { color: colorSchema.pages.formColors.actionIcons, fontSize: 20 },
  sectionTitle: { alignItems: "center", flexDirection: "row", gap: 10, marginTop: 24 },
  selectionHeading: { marginTop: 24 },
});

import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface TwoFactorAuthenticationStyleSchema {
  sectionIcon: TextStyle;
  sectionTitle: ViewStyle;
}

export const defaultStyle: StyleFunction<TwoFactorAuthenticationStyleSchema> = ({ colorSchema }) => ({
  sectionIcon: { color: colorSchema.pages.formColors.actionIcons, fontSize: 20 },
  sectionTitle: { alignItems: "center", flexDirection: "row", gap: 10, marginTop: 24 },
});

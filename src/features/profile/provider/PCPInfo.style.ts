/*
 * Default look of the provider page, which `PCPInfoView` takes as its `defaultStyle`. Side
 * padding, text colour and icon size follow the colour schema.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface PCPInfoStyleSchema {
  changeLink: ViewStyle;
  contentContainer: ViewStyle;
  detail: ViewStyle;
  detailIcon: TextStyle;
  detailTexts: ViewStyle;
  headerLabel: TextStyle;
}

/**
 * In a detail row `flex: 1` gives the texts the width that the icon leaves, so a long line wraps
 * there.
 */
export const defaultStyle: StyleFunction<PCPInfoStyleSchema> = ({ colorSchema: { iconSizes, pages } }) => ({
  changeLink: { minHeight: 56, paddingVertical: 12 },
  contentContainer: { paddingHorizontal: pages.layout.paddingHorizontal, paddingVertical: 30 },
  detail: { flexDirection: "row", marginTop: 24 },
  detailIcon: { color: pages.text.paragraph, fontSize: iconSizes.medium, marginRight: 15 },
  detailTexts: { alignItems: "flex-start", flex: 1 },
  headerLabel: { marginBottom: 10 },
});

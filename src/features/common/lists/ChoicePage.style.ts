/*
 * Derives the styles of the choice page from the colour schema, chiefly how far a category and its
 * entries reach sideways.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface ChoicePageStyleSchema {
  category: ViewStyle;
  categoryFineText: TextStyle;
  categoryIcon: TextStyle;
  categoryLabel: TextStyle;
  categoryTexts: ViewStyle;
  expandedCategory: ViewStyle;
  expandedCategoryItem: ViewStyle;
  title: TextStyle;
}

export const ChoicePageStyle: StyleFunction<ChoicePageStyleSchema> = ({ colorSchema: { iconSizes, pages } }) => {
  const { links } = pages.formColors;
  // Must be the same padding that `FormPage` applies, since the negative margin below cancels it.
  // With 20, a row moves out by 20 on both sides, its content moves back in by 20, and open
  // entries start at 40.
  const { paddingHorizontal } = pages.layout;
  // The tint of an open category reaches the edges of the screen.
  const fullWidth = { marginHorizontal: -paddingHorizontal, paddingHorizontal };
  return {
    category: { ...fullWidth, alignItems: "center", flexDirection: "row", paddingVertical: 14 },
    categoryFineText: { marginTop: 2 },
    categoryIcon: { color: links, fontSize: iconSizes.small },
    categoryLabel: { color: links },
    categoryTexts: { flex: 1, marginRight: 10 },
    expandedCategory: {},
    expandedCategoryItem: { ...fullWidth, paddingLeft: 2 * paddingHorizontal },
    title: { marginBottom: 8 },
  };
};

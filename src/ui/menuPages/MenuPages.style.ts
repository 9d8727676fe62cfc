/*
 * Gives the menu pages their measures and colours. Some entries go to the page's own views, others
 * are handed on to the menu items and the dividers.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface MenuPagesStyleSchema {
  horizontalRule: ViewStyle;
  horizontalRuleWithPadding: ViewStyle;
  menuIconLeft: TextStyle;
  menuIconRight: TextStyle;
  menuItemContainer: ViewStyle;
  menuItemText: TextStyle;
  pageTextContainer: ViewStyle;
  rootContainer: ViewStyle;
  textContainer: ViewStyle;
}

/**
 * The shorter divider ends where the page's padding begins: with a window of 400 and a padding of
 * 20 it is 400 - 2 * 20 = 360 wide and centred.
 */
export const MenuPagesStyle: StyleFunction<MenuPagesStyleSchema> = ({ colorSchema, windowWidth }) => {
  const { formColors, layout } = colorSchema.pages;
  return {
    horizontalRule: {},
    horizontalRuleWithPadding: { alignSelf: "center", width: windowWidth - 2 * layout.paddingHorizontal },
    menuIconLeft: {},
    menuIconRight: {},
    menuItemContainer: { minHeight: 56, paddingVertical: 12 },
    menuItemText: { color: formColors.links, flexShrink: 1 },
    pageTextContainer: { marginBottom: 20, marginHorizontal: layout.paddingHorizontal, marginTop: 30 },
    rootContainer: {},
    textContainer: {},
  };
};

/*
 * Builds the look of the branded header from the colour schema: a bar with a shadow around one
 * row, with the brand at its start and a round profile button at its end. The circle and its
 * initial take the two action button colours, so they change together with the theme.
 */
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface BrandedHeaderStyleSchema {
  brandedImage: ViewStyle;
  cartIconContainer: ViewStyle;
  contentContainer: ViewStyle;
  profileIcon: ViewStyle;
  profileIconText: TextStyle;
  rootContainer: ViewStyle;
}

/**
 * The cart is positioned absolutely, so its coming and going doesn't shift the other two. Its
 * right offset of 65 covers the circle's width of 30 and end margin of 20, with 15 to spare.
 */
export const defaultStyle: StyleFunction<BrandedHeaderStyleSchema> = ({ colorSchema }) => {
  const { actionButtons, formField } = colorSchema.pages.formColors;
  return {
    brandedImage: { height: 35, marginStart: 20, width: 130 },
    cartIconContainer: { position: "absolute", minWidth: 40, right: 65 },
    contentContainer: {
      alignItems: "center",
      flexDirection: "row",
      justifyContent: "space-between",
      paddingVertical: 12,
    },
    profileIcon: {
      alignItems: "center",
      backgroundColor: actionButtons.backgroundColor,
      borderRadius: 15,
      height: 30,
      justifyContent: "center",
      marginEnd: 20,
      width: 30,
    },
    profileIconText: {
      color: actionButtons.foregroundColor,
      fontSize: 16,
      ...Platform.select({ default: {}, ios: { left: 1, top: 1 } }),
    },
    rootContainer: {
      backgroundColor: colorSchema.pages.backgroundColor,
      elevation: 4,
      shadowColor: formField.inputBorders,
      shadowOffset: { height: 2, width: 0 },
      shadowOpacity: 0.4,
      shadowRadius: 2,
      zIndex: 1,
    },
  };
};

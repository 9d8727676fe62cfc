/*
 * Computes the card's styles from the colour schema and the hairline width it is given. The frame,
 * body and footer are nested boxes, and their sizes depend on each other, so a change to the
 * frame's corners or margins has to be followed by the footer and the alert.
 */
import type { ImageStyle, TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface CardStyleSchema {
  actionContainer: ViewStyle;
  actionText: TextStyle;
  alertContainer: ViewStyle;
  contentContainer: ViewStyle;
  footerContainer: ViewStyle;
  iconStyle: TextStyle;
  infoStyle: ViewStyle;
  leftIcon: TextStyle;
  leftImage: ImageStyle;
  rightIcon: TextStyle;
  rootContainer: ViewStyle;
  subTitle: TextStyle;
  text: TextStyle;
  textContainer: ViewStyle;
  title: TextStyle;
  warningStyle: ViewStyle;
}

/**
 * The footer has its own background, so its bottom corners repeat the frame's radius of 5; square
 * ones would cover the rounded frame. The alert's margin of -7 takes back part of the 10 that the
 * frame leaves below itself, so 3 remain. The action's text may shrink, which makes a long one
 * wrap instead of pushing the icon out of the row.
 */
export const CardStyle: StyleFunction<CardStyleSchema> = ({ colorSchema, hairlineWidth }) => {
  const { alerts, menus, pages } = colorSchema;
  const { actionButtons, actionIcons, cards, formField, paragraphs } = pages.formColors;
  // The borders, the footer's background and the right icon take menu colours, so a change to the
  // menu theme also shows on cards.
  const { backgroundColor, borders, navigationIcons } = menus.menuItems;
  return {
    actionContainer: { flexShrink: 1 },
    actionText: { color: actionButtons.backgroundColor, fontSize: 16 },
    alertContainer: { marginTop: -7, paddingHorizontal: 15, paddingTop: 15 },
    contentContainer: { flexDirection: "row", padding: 15 },
    footerContainer: {
      alignItems: "center",
      backgroundColor,
      borderBottomLeftRadius: 5,
      borderBottomRightRadius: 5,
      borderColor: borders,
      borderWidth: hairlineWidth,
      flexDirection: "row",
      justifyContent: "flex-end",
      minHeight: 45,
      paddingHorizontal: 15,
    },
    iconStyle: { color: actionButtons.backgroundColor, fontSize: 16, marginLeft: 5 },
    infoStyle: { borderColor: alerts.infoIcons, borderWidth: 1 },
    leftIcon: { color: actionIcons, fontSize: 25, paddingHorizontal: 10, paddingVertical: 5 },
    leftImage: { height: 32, width: 32 },
    rightIcon: { alignSelf: "center", color: navigationIcons, fontSize: 26, marginLeft: 10 },
    rootContainer: {
      backgroundColor: cards.backgroundColor,
      borderColor: borders,
      borderRadius: 5,
      borderWidth: hairlineWidth,
      elevation: 1,
      marginVertical: 10,
      shadowColor: formField.inputBorders,
      shadowOffset: { height: 2, width: 0 },
      shadowOpacity: 0.4,
      shadowRadius: 2,
    },
    subTitle: {},
    text: { color: paragraphs, fontSize: 14 },
    textContainer: { flex: 1 },
    title: { color: paragraphs, fontSize: 20, fontWeight: "500" },
    warningStyle: { borderColor: alerts.warningIcons, borderWidth: 1 },
  };
};

/*
 * Builds the styles of `MedicaidCard` from the colour schema. The card's outer view merges two of
 * them, one for the vertical margin and one for the row of icon, texts and button. The alert is
 * drawn outside that view and so brings its own bottom margin.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";
import { TOUCH_HEIGHT } from "../../../platform/interaction/touchArea";

export interface MedicaidCardStyleSchema {
  alertContainer: ViewStyle;
  contentContainer: ViewStyle;
  footerContainer: ViewStyle;
  footerText: TextStyle;
  iconStyle: TextStyle;
  leftIcon: TextStyle;
  rightContainer: ViewStyle;
  rightIcon: TextStyle;
  rootContainer: ViewStyle;
  text: TextStyle;
  textContainer: ViewStyle;
  title: TextStyle;
}

/**
 * In the row `textContainer` takes the width that the icons leave, which makes long lines wrap and
 * keeps the right icon at the edge. The footer is pressable, hence its minimum height of
 * `TOUCH_HEIGHT`, though its text line is only 24 high.
 */
export const MedicaidCardStyle: StyleFunction<MedicaidCardStyleSchema> = ({ colorSchema }) => {
  const { iconSizes, pages, typeFaceParagraph } = colorSchema;
  const { actionIcons, cards, links } = pages.formColors;
  return {
    alertContainer: { marginBottom: 20 },
    contentContainer: { alignItems: "flex-start", columnGap: 15, flexDirection: "row" },
    footerContainer: { alignItems: "center", columnGap: 10, flexDirection: "row", minHeight: TOUCH_HEIGHT },
    footerText: {
      color: links,
      flexShrink: 1,
      fontFamily: typeFaceParagraph,
      fontSize: 16,
      lineHeight: 24,
      textDecorationLine: "underline",
    },
    iconStyle: { color: links, fontSize: iconSizes.medium },
    leftIcon: { color: cards.foregroundColor, fontSize: iconSizes.medium },
    // The button is larger than its icon, which stands level with the title.
    rightContainer: { margin: -10 },
    rightIcon: { color: actionIcons, fontSize: iconSizes.medium },
    rootContainer: { marginVertical: 20 },
    text: { marginTop: 0 },
    textContainer: { flex: 1 },
    title: { marginBottom: 4 },
  };
};

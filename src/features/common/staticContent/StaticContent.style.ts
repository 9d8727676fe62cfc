/*
 * Gives the look of a static content document: text, bullets, links and menu items, with colors
 * and fonts drawn from the color schema that is passed in. Sizes and margins are fixed here, so
 * only the schema changes between themes.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface StaticContentStyleSchema {
  bold: TextStyle;
  bullet: TextStyle;
  bulletContainer: ViewStyle;
  bulletText: TextStyle;
  contentContainer: ViewStyle;
  header: TextStyle;
  hiddenLink: TextStyle;
  light: TextStyle;
  link: TextStyle;
  menuItem: ViewStyle;
  menuItemTitle: TextStyle;
  paragraph: TextStyle;
  rootContainer: ViewStyle;
  subBullet: ViewStyle;
}

/**
 * The bullet sign is small, but its line height of 24 equals that of a paragraph, which keeps it
 * level with the first line of text. `flexShrink` makes long bullet texts wrap inside the row
 * instead of running out of it.
 */
export const defaultStyle: StyleFunction<StaticContentStyleSchema> = ({ colorSchema }) => {
  const { pages } = colorSchema;
  return {
    bold: { fontFamily: colorSchema.typeFaceParagraphBold },
    bullet: { color: pages.text.paragraph, fontSize: 8, lineHeight: 24, marginRight: 12 },
    bulletContainer: { alignItems: "flex-start", flexDirection: "row", marginVertical: 5 },
    bulletText: { flexShrink: 1, marginVertical: 0 },
    contentContainer: { marginBottom: 20, marginHorizontal: 20 },
    header: { fontSize: 32, fontWeight: "300", lineHeight: 36, marginBottom: 15, marginTop: 30 },
    hiddenLink: { height: 1, width: 1 },
    light: { fontFamily: colorSchema.typeFaceLight },
    link: { alignSelf: "flex-start" },
    menuItem: { paddingHorizontal: 0 },
    menuItemTitle: { marginVertical: 20 },
    paragraph: { fontSize: 16, lineHeight: 24, marginVertical: 10 },
    rootContainer: { backgroundColor: pages.backgroundColor, flex: 1 },
    subBullet: { marginLeft: 25 },
  };
};

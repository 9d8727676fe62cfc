/*
 * Gives the default styles for a collapsible section, taking colours, fonts and icon size from the
 * colour schema. Several parts are empty on purpose of being overridden: the view still reads
 * them, so each is a place for a style of its own.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface AnimatedCollapsibleStyleSchema {
  collapsibleContainer: ViewStyle;
  /**
   * Applied only when the icon stands on the left; the negative margin pulls the content back
   * towards it.
   */
  collapsibleContentContainer: ViewStyle;
  hasMoreSubtitles: ViewStyle;
  /**
   * Merged over leftIcon while the section is closed, as iconExpanded is while it is open.
   */
  iconCollapsed: TextStyle;
  iconContainer: ViewStyle;
  iconExpanded: TextStyle;
  leftIcon: TextStyle;
  mainContent: ViewStyle;
  subtitle: TextStyle;
  title: TextStyle;
}

export const AnimatedCollapsibleStyle: StyleFunction<AnimatedCollapsibleStyleSchema> = ({ colorSchema }) => {
  const { expandableIcons, links } = colorSchema.pages.formColors;
  return {
    collapsibleContainer: { flexDirection: "row", flexGrow: 1 },
    collapsibleContentContainer: { marginLeft: -15 },
    hasMoreSubtitles: { marginTop: 15 },
    iconCollapsed: {},
    iconContainer: { alignSelf: "flex-start", maxHeight: 66 },
    iconExpanded: {},
    leftIcon: { color: expandableIcons, fontSize: colorSchema.iconSizes.small },
    mainContent: { flexGrow: 1, flexShrink: 1 },
    subtitle: {},
    title: {
      color: links,
      fontFamily: colorSchema.typeFaceParagraph,
      fontSize: 14,
      textDecorationLine: "underline",
    },
  };
};

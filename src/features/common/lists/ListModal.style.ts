/*
 * Builds the look of a bottom sheet with a header, a scrolling list and a footer from the colour
 * schema and the text size. Header, footer and items start from one shared row style, and
 * descriptions and middle texts from one shared text style, so a change to either reaches all its
 * users.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface ListModalStyleSchema {
  backdrop: ViewStyle;
  description: TextStyle;
  footer: ViewStyle;
  header: ViewStyle;
  headerLeft: ViewStyle;
  headerRight: ViewStyle;
  headerTitle: TextStyle;
  icon: TextStyle;
  item: ViewStyle;
  itemTexts: ViewStyle;
  label: TextStyle;
  middleText: TextStyle;
  rootContainer: ViewStyle;
  sheet: ViewStyle;
}

/**
 * Large text changes three things: the header may wrap, its title starts from its own width
 * instead of 0, and the sheet takes 80% of the height instead of 50%.
 */
export const ListModalStyle: StyleFunction<ListModalStyleSchema> = ({ colorSchema, isTextLarge }) => {
  const { iconSizes, listModal, modals, pages, typeFaceParagraph } = colorSchema;
  const { horizontalSeparators, links } = pages.formColors;
  // Has a border colour but no width. Each user adds the one edge it needs: the footer its top,
  // header and items their bottom.
  const line: ViewStyle = {
    alignItems: "center",
    borderColor: horizontalSeparators,
    columnGap: 10,
    flexDirection: "row",
    minHeight: 50,
    paddingHorizontal: 20,
  };
  const note: TextStyle = { color: listModal.itemDescription, fontFamily: typeFaceParagraph, fontSize: 14 };
  return {
    backdrop: { backgroundColor: "rgba(0, 0, 0, 0.7)" },
    description: note,
    footer: { ...line, backgroundColor: modals.footerColor, borderTopWidth: 1, justifyContent: "center" },
    header: { ...line, borderBottomWidth: 1, flexWrap: isTextLarge ? "wrap" : "nowrap" },
    headerLeft: { alignItems: "flex-start", minWidth: 48 },
    headerRight: { alignItems: "flex-end", minWidth: 48 },
    headerTitle: { flexBasis: isTextLarge ? "auto" : 0, flexGrow: 1, flexShrink: 1, textAlign: "center" },
    icon: { color: links, fontSize: iconSizes.small },
    item: { ...line, borderBottomWidth: 1, paddingVertical: 8 },
    itemTexts: { flexGrow: 1, flexShrink: 1 },
    label: { color: pages.text.paragraph, fontFamily: typeFaceParagraph, fontSize: 16 },
    middleText: { ...note, flexShrink: 1, maxWidth: "50%", textAlign: "right" },
    rootContainer: { flex: 1 },
    sheet: { height: isTextLarge ? "80%" : "50%", marginTop: "auto", padding: 0, width: "100%" },
  };
};

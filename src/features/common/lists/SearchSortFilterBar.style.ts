/*
 * Styles a bar with a search field and links beside it, from the colour schema and the text size.
 * The focused and hidden styles hold only what differs, so they have to be applied after the style
 * they change.
 */
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";
import { TOUCH_HEIGHT } from "../../../platform/interaction/touchArea";

export interface SearchSortFilterBarStyleSchema {
  contentContainer: ViewStyle;
  focusedIcon: TextStyle;
  /**
   * Changes just the colour: `search` already has a transparent border of 1, so nothing shifts
   * when the field gets the focus.
   */
  focusedSearch: ViewStyle;
  /**
   * For browsers the padding must go too, as the 10 on each side from `links` would keep 20 of
   * width.
   */
  hiddenLinks: ViewStyle;
  icon: TextStyle;
  link: ViewStyle;
  links: ViewStyle;
  linkText: TextStyle;
  search: ViewStyle;
  /**
   * The zero widths let the field shrink below a browser's own default width for inputs; `flex`
   * then gives it the free space.
   */
  searchField: TextStyle;
  searchIconButton: ViewStyle;
}

export const SearchSortFilterBarStyle: StyleFunction<SearchSortFilterBarStyleSchema> = ({
  colorSchema,
  isTextLarge,
}) => {
  const { iconSizes, pages, typeFaceParagraph } = colorSchema;
  const { formField, links } = pages.formColors;
  // Gives the bar, the links, the search box and its icon button at least the touch height.
  const row: ViewStyle = { alignItems: "center", flexDirection: "row", minHeight: TOUCH_HEIGHT };
  return {
    contentContainer: {
      ...row,
      flexWrap: isTextLarge ? "wrap" : "nowrap",
      justifyContent: "flex-end",
      paddingHorizontal: 10,
      paddingVertical: 4,
    },
    focusedIcon: { color: pages.text.paragraph },
    focusedSearch: { borderColor: formField.inputBordersAlternative },
    // In a browser the links stay within reach of the Tab key, which brings them back.
    hiddenLinks: Platform.select<ViewStyle>({
      web: { height: 0, overflow: "hidden", paddingHorizontal: 0, width: 0 },
      default: { display: "none" },
    }),
    icon: { color: formField.inputIcons, fontSize: iconSizes.small },
    link: { ...row, columnGap: 6, minWidth: TOUCH_HEIGHT },
    links: { columnGap: 20, flexDirection: "row", flexShrink: 1, flexWrap: "wrap", paddingHorizontal: 10 },
    linkText: { color: links, fontSize: 14 },
    search: { ...row, borderColor: "transparent", borderWidth: 1, flexBasis: isTextLarge ? "100%" : 0, flexGrow: 1 },
    searchField: {
      color: formField.inputTexts,
      flex: 1,
      fontFamily: typeFaceParagraph,
      fontSize: 16,
      minHeight: TOUCH_HEIGHT,
      minWidth: 0,
      padding: 0,
      width: 0,
    },
    searchIconButton: { ...row, paddingHorizontal: 9 },
  };
};

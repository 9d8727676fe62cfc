/*
 * Computes the styles of a search field, its frame, its icons and its cancel link from the colours
 * of the current schema. Sizes that depend on one another are derived from a shared height and a
 * shared edge position, so they change together.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface SearchBarStyleSchema {
  androidIconContainer: ViewStyle;
  androidIconlessContainer: ViewStyle;
  androidSearchField: ViewStyle;
  clearInputIcon: TextStyle;
  clearInputIconButton: ViewStyle;
  focusedField: ViewStyle;
  fullScreenContainer: ViewStyle;
  inputContainer: ViewStyle;
  leftIconPosition: ViewStyle;
  rightIconButton: ViewStyle;
  rightIconContainer: ViewStyle;
  rootContainer: ViewStyle;
  searchCancelButton: TextStyle;
  searchField: TextStyle;
  searchIcon: TextStyle;
  searchIconButton: ViewStyle;
}

/**
 * The least height of the frame. Its border takes 1 at the top and 1 at the bottom, so the field
 * inside gets `HEIGHT - 2`, that is 39. Both are minimums, which lets large text grow the bar.
 */
const HEIGHT = 41;

export const SearchBarStyle: StyleFunction<SearchBarStyleSchema> = ({ colorSchema }) => {
  const { inputBorders, inputBordersFocused, inputIcons, inputTexts } = colorSchema.pages.formColors.formField;
  // Stretches over the full height of the surrounding box and centres its content vertically;
  // whoever spreads it adds the side, `left` or `right`.
  const onEdge: ViewStyle = { bottom: 0, justifyContent: "center", position: "absolute", top: 0 };
  // The left icon lets presses through to what lies beneath it. At 8 from the edge an icon of 20
  // ends at 28, within the 32 that `androidIconContainer` keeps free. The focus outline takes no
  // room in the layout, so focusing moves nothing.
  return {
    androidIconContainer: { paddingLeft: 32 },
    androidIconlessContainer: { paddingLeft: 16 },
    // the frame around the field
    androidSearchField: {
      borderColor: inputBorders,
      borderRadius: 20,
      borderWidth: 1,
      flexGrow: 1,
      flexShrink: 1,
      minHeight: HEIGHT,
      paddingRight: 40,
    },
    clearInputIcon: { color: colorSchema.modals.backdrop, fontSize: 16 },
    clearInputIconButton: {},
    focusedField: {
      borderColor: inputBordersFocused,
      outlineColor: inputBordersFocused,
      outlineStyle: "solid",
      outlineWidth: 1,
    },
    fullScreenContainer: { flexGrow: 1 },
    inputContainer: { alignItems: "center", flexDirection: "row", flexGrow: 3, flexShrink: 1 },
    leftIconPosition: { ...onEdge, left: 8, pointerEvents: "none" },
    rightIconButton: { width: 44 },
    rightIconContainer: { ...onEdge, right: 0 },
    rootContainer: { alignItems: "center", flexDirection: "row", overflow: "visible", width: "100%" },
    searchCancelButton: { marginLeft: 15 },
    searchField: {
      color: inputTexts,
      flexGrow: 1,
      minHeight: HEIGHT - 2,
      minWidth: 0,
      padding: 0,
      width: "100%",
    },
    searchIcon: { color: inputIcons, fontSize: 20 },
    searchIconButton: {},
  };
};

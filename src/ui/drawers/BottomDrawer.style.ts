/*
 * Supplies the default look of the bottom sheet, from the colour scheme and the window's size. The
 * container is pinned to the bottom and grows with its content up to the full height.
 */
import { Dimensions, type ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface BottomDrawerStyleSchema {
  contentContainer: ViewStyle;
  fullScreen: ViewStyle;
  modalBackdrop: ViewStyle;
  modalContainer: ViewStyle;
  modalHeader: ViewStyle;
  modalHook: ViewStyle;
  rootContainer: ViewStyle;
  shadows: ViewStyle;
}

/**
 * The content may shrink, so a tall child scrolls inside maxHeight instead of pushing past it. The
 * window height is read when this function runs, not when the module loads.
 */
export const defaultStyle: StyleFunction<BottomDrawerStyleSchema> = ({ colorSchema }) => {
  const { backgroundColor, borders } = colorSchema.menus.menuItems;
  return {
    contentContainer: { flexShrink: 1 },
    fullScreen: { height: Dimensions.get("window").height },
    modalBackdrop: { backgroundColor: colorSchema.modals.backdrop },
    modalContainer: {
      backgroundColor: "transparent",
      bottom: 0,
      maxHeight: "100%",
      padding: 0,
      position: "absolute",
      width: "100%",
    },
    modalHeader: { alignItems: "center" },
    modalHook: {},
    rootContainer: {
      backgroundColor,
      borderBottomWidth: 0,
      borderColor: borders,
      borderTopLeftRadius: 8,
      borderTopRightRadius: 8,
      borderWidth: 1,
      maxHeight: "100%",
      width: "100%",
    },
    shadows: { ...colorSchema.shadow, elevation: 10, shadowOffset: { height: -4, width: 0 } },
  };
};

/*
 * Supplies the default look of the app-wide sheet and its backdrop. The sheet is pinned to three
 * edges and gets its top from the component, which knows the safe area.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface DrawerStyleSchema {
  backdrop: ViewStyle;
  closeIcon: TextStyle;
  closeIconContainer: ViewStyle;
  contentContainer: ViewStyle;
  headerContainer: ViewStyle;
  rootContainer: ViewStyle;
  /**
   * Stands on the other side of the handle from the close icon and has the same width as its
   * container, 46.5, so the handle stays centred. Change both together.
   */
  spacer: ViewStyle;
}

export const defaultStyle: StyleFunction<DrawerStyleSchema> = ({ colorSchema }) => ({
  backdrop: {
    backgroundColor: colorSchema.modals.backdrop,
    bottom: 0,
    left: 0,
    position: "absolute",
    right: 0,
    top: 0,
  },
  closeIcon: { color: colorSchema.bottomDrawer.closeIconColor, fontSize: colorSchema.iconSizes.small },
  closeIconContainer: { alignItems: "center", height: 44, justifyContent: "center", width: 46.5 },
  contentContainer: { flex: 1 },
  headerContainer: { alignItems: "center", flexDirection: "row", justifyContent: "center" },
  rootContainer: {
    ...colorSchema.shadow,
    backgroundColor: colorSchema.pages.backgroundColor,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    bottom: 0,
    elevation: 10,
    left: 0,
    position: "absolute",
    right: 0,
    shadowOffset: { height: -4, width: 0 },
  },
  spacer: { width: 46.5 },
});

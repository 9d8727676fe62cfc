/*
 * Builds the stack header's styles from the app's colour schema. The row spreads its children
 * apart, and the back button (44 wide) balances the icon container (at least 44), so the title
 * between them stays centred as long as the icons need no more than that. Depth comes from
 * `elevation` on Android and from the shadow properties on other platforms.
 */
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface MedicaidHeaderStyleSchema {
  backButton: ViewStyle;
  backIcon: TextStyle;
  container: ViewStyle;
  rightIconContainer: ViewStyle;
  rootContainer: ViewStyle;
  title: TextStyle;
  /**
   * Added to `title` when there is no back button: `flex: 1` takes the free width and so pushes
   * the icons to the right edge.
   */
  titleWithoutBackButton: TextStyle;
}

export const defaultStyle: StyleFunction<MedicaidHeaderStyleSchema> = ({ colorSchema }) => {
  const { iconSizes, pageHeader, pages, typeFaceBold } = colorSchema;
  return {
    backButton: { alignItems: "center", height: 44, justifyContent: "center", width: 44 },
    backIcon: { color: pageHeader.backIcon, fontSize: iconSizes.medium },
    container: {
      alignItems: "center",
      backgroundColor: pageHeader.background,
      flexDirection: "row",
      justifyContent: "space-between",
      minHeight: 56,
      paddingHorizontal: 6,
    },
    rightIconContainer: { flexDirection: "row", justifyContent: "flex-end", minWidth: 44 },
    rootContainer: {
      backgroundColor: pageHeader.background,
      zIndex: 1,
      ...Platform.select<ViewStyle>({
        android: { elevation: 4 },
        default: {
          shadowColor: pages.formColors.formField.inputBorders,
          shadowOffset: { height: 2, width: 0 },
          shadowOpacity: 0.4,
          shadowRadius: 2,
        },
      }),
    },
    title: {
      color: pageHeader.title,
      flexShrink: 1,
      fontFamily: typeFaceBold,
      fontSize: 18,
      lineHeight: 26,
      marginHorizontal: 6,
      minWidth: 0,
      textAlign: "center",
    },
    titleWithoutBackButton: { flex: 1 },
  };
};

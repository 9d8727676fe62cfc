/*
 * The text and container styles of the More menu, built from the color schema so that the
 * background follows the theme.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface MoreMenuStyleSchema {
  appVersionText: TextStyle;
  rootContainer: ViewStyle;
}

export const MoreMenuStyles: StyleFunction<MoreMenuStyleSchema> = ({ colorSchema }) => ({
  appVersionText: { fontSize: 14, marginTop: 28, textAlign: "center" },
  rootContainer: { backgroundColor: colorSchema.pages.backgroundColor, flex: 1 },
});

import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface MoreMenuStyleSchema {
  appVersion: ViewStyle;
  appVersionText: TextStyle;
  rootContainer: ViewStyle;
}

export const MoreMenuStyles: StyleFunction<MoreMenuStyleSchema> = ({ colorSchema }) => ({
  appVersion: { backgroundColor: "transparent" },
  appVersionText: {
    color: colorSchema.pages.text.paragraph,
    fontFamily: colorSchema.typeFaceParagraph,
    textAlign: "center",
    textTransform: "none",
  },
  rootContainer: { backgroundColor: colorSchema.pages.backgroundColor, flex: 1 },
});

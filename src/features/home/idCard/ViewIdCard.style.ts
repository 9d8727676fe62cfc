/*
 * Styles for the ID card page, with padding and border colour taken from the colour schema.
 */
import type { ImageStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface ViewIdCardStyle {
  contentContainer: ViewStyle;
  headerContainer: ViewStyle;
  picture: ImageStyle;
  rootContainer: ViewStyle;
  side: ViewStyle;
}

/**
 * A picture fills its side, which stops growing at 480. No picture height is set here, so the view
 * that draws it has to give one or a ratio.
 */
export const defaultStyle: StyleFunction<ViewIdCardStyle> = ({ colorSchema }) => ({
  contentContainer: { paddingBottom: 30, paddingHorizontal: colorSchema.pages.layout.paddingHorizontal },
  headerContainer: {
    alignItems: "center",
    columnGap: 10,
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    marginBottom: 8,
  },
  picture: {
    borderColor: colorSchema.pages.formColors.horizontalSeparators,
    borderRadius: 10,
    borderWidth: 1,
    width: "100%",
  },
  rootContainer: { flex: 1 },
  side: { marginTop: 20, maxWidth: 480 },
});

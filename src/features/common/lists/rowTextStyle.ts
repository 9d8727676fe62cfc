import type { TextStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export type RowTextStyle = Record<"line" | "title" | "value", TextStyle>;

/** The texts of a `PressableRow`: a title that looks like a link, and small lines with bold values. */
export const getRowTextStyle: StyleFunction<RowTextStyle> = ({ colorSchema }) => {
  const { pages, typeFaceBold, typeFaceParagraph, typeFaceParagraphBold } = colorSchema;
  return {
    line: { color: pages.text.paragraph, fontFamily: typeFaceParagraph, fontSize: 14, lineHeight: 18 },
    title: { color: pages.formColors.links, fontFamily: typeFaceBold, fontSize: 18, lineHeight: 22 },
    value: { fontFamily: typeFaceParagraphBold },
  };
};

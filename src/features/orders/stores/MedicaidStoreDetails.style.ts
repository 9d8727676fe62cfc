/*
 * Turns the colour schema into the styles of the Medicaid store view: the map strip, the summary
 * with its icon blocks, and the sections below.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface MedicaidStoreDetailsStyleSchema {
  block: ViewStyle;
  blockIcon: TextStyle;
  blockTexts: ViewStyle;
  link: TextStyle;
  map: ViewStyle;
  rootContainer: ViewStyle;
  section: ViewStyle;
  summary: ViewStyle;
}

export const MedicaidStoreDetailsStyle: StyleFunction<MedicaidStoreDetailsStyleSchema> = ({ colorSchema }) => {
  const { iconSizes, pages } = colorSchema;
  // The page padding goes to both `section` and `summary`, so their side edges line up.
  // `rootContainer` adds none of its own, which leaves the map the full width.
  const { paddingHorizontal } = pages.layout;
  return {
    block: { columnGap: 15, flexDirection: "row" },
    blockIcon: { color: pages.formColors.cards.foregroundColor, fontSize: iconSizes.medium },
    blockTexts: { alignItems: "flex-start", flex: 1 },
    link: { lineHeight: 24 },
    // However large the card grows, a strip of map stays free: a press there closes the card.
    map: { minHeight: 200, paddingTop: 100 },
    rootContainer: { backgroundColor: pages.backgroundColor },
    section: { paddingHorizontal, paddingVertical: 16 },
    summary: { paddingBottom: 16, paddingHorizontal, paddingTop: 24, rowGap: 16 },
  };
};

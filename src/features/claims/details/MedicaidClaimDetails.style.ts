/*
 * Turns the colour schema into the styles of the claim details page, with one page padding as the
 * margin of both the status row and the blocks, so that their edges line up.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface MedicaidClaimDetailsStyleSchema {
  badge: ViewStyle;
  badgeText: TextStyle;
  block: ViewStyle;
  bold: TextStyle;
  network: TextStyle;
  /**
   * Laid over `block` for a block that follows another: `marginTop` is more specific than
   * `margin`, so the top gap goes and the other three sides stay.
   */
  nextBlock: ViewStyle;
  section: ViewStyle;
  statusRow: ViewStyle;
}

export const MedicaidClaimDetailsStyle: StyleFunction<MedicaidClaimDetailsStyleSchema> = ({ colorSchema }) => {
  const { badge, pages, typeFaceBold, typeFaceParagraphBold } = colorSchema;
  const margin = pages.layout.paddingHorizontal;
  // The badge's radius is far more than half its height, which gives it fully round ends.
  return {
    badge: {
      alignItems: "center",
      backgroundColor: badge.badgeBackground,
      borderRadius: 100,
      justifyContent: "center",
      minHeight: 24,
      minWidth: 90,
      paddingHorizontal: 10,
    },
    badgeText: { color: pages.text.darkBackground, fontFamily: typeFaceBold, fontSize: 12 },
    block: { margin, rowGap: 6 },
    bold: { fontFamily: typeFaceParagraphBold },
    network: { color: pages.text.disabled },
    nextBlock: { marginTop: 0 },
    section: { marginTop: 10 },
    statusRow: {
      alignItems: "center",
      flexDirection: "row",
      flexWrap: "wrap",
      gap: 10,
      justifyContent: "space-between",
      margin,
    },
  };
};

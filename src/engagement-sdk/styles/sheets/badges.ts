/*
 * Styles two badge screens, one that explains the badges and one that shows progress towards them.
 * Both spread the colour-free `badgePage` first and then add their own entries, so an entry added
 * there reaches both screens, and a later entry of the same name would replace it.
 */
import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { asIs, bottomBorder, cardShadow, centered, fonts, GUTTER, row, spreadRow, square } from "../mixins";

/**
 * Built once when the module loads, before any `SdkColors` exist, so nothing that depends on the
 * theme can go in here.
 */
const badgePage = sheet({
  badgeFooterSection: { marginTop: 8, width: "100%" },
  badgeProgressSection: { marginTop: 12, width: "100%" },
  badgeSection: { marginTop: GUTTER, width: "100%" },
  badgeTopSection: row,
  headDescription: { marginTop: 12 },
  headSection: { width: "100%" },
  headTitle: asIs,
  rootContainerContent: { padding: GUTTER },
});

/**
 * The left and right sections split a row 75% to 25% and have to add up to 100%. `badgeTitle` has
 * a minimum height of 35 to match the 35 square `badgeImage`, so a one-line title is centred
 * beside the picture, while a longer one can grow.
 */
export const aboutBadgesStyles = ({ badges, common }: SdkColors) =>
  sheet({
    ...badgePage,
    badgeCard: { ...row, paddingVertical: 12 },
    badgeCardBottom: bottomBorder(badges.badgeCardBottom.borderBottomColor),
    badgeCardDesc: { flexShrink: 1 },
    badgeCardImage: { ...square(60), resizeMode: "contain" },
    badgeCardTitle: { fontWeight: "600" },
    badgeImage: { ...square(35), marginRight: 12, resizeMode: "contain" },
    badgeLeftSection: { ...row, width: "75%" },
    badgeRightSection: { alignItems: "flex-end", width: "25%" },
    badgeTitle: { flexShrink: 1, justifyContent: "center", minHeight: 35 },
    card: { marginBottom: GUTTER, width: "100%" },
    inProgress: { color: "#4e7c31" },
    levels: { paddingVertical: 0 },
    rootContainer: { backgroundColor: common.rootContainer.backgroundColor },
  });

/**
 * The split is the reverse of `aboutBadgesStyles`: 25% on the left, 75% on the right. `progBar`
 * and `progBarText` grow 4 to 1, so in a shared row 100 units of free space go 80 to the bar and
 * 20 to the text.
 */
export function badgesStyles(colors: SdkColors) {
  const { badges } = colors;
  return sheet({
    ...badgePage,
    badgeCard: {
      ...cardShadow(colors),
      backgroundColor: badges.badgeCard.backgroundColor,
      marginBottom: GUTTER,
      padding: GUTTER,
      paddingTop: 10,
      width: "100%",
    },
    badgeDesc: { marginTop: 4 },
    badgeImage: { ...square(60), resizeMode: "contain" },
    badgeLeftSection: { width: "25%" },
    badgeLevel: { flexShrink: 1, textAlign: "right" },
    badgeProg: bottomBorder(badges.badgeProg.borderBottomColor, 5),
    badgeProgRem: bottomBorder(badges.badgeProgRem.borderBottomColor, 5),
    badgeRightSection: { width: "75%" },
    badgeTitle: { fontWeight: "600" },
    buttonSection: { alignItems: "center", marginVertical: 8 },
    container: { flex: 1 },
    footerProgres: { color: badges.footerProgres.color, fontFamily: fonts.bold },
    footerSection: { ...spreadRow, columnGap: 12, flexWrap: "wrap" },
    headSeperator: { ...bottomBorder(badges.headSeperator.borderBottomColor), marginTop: GUTTER },
    progBar: { ...row, flexGrow: 4 },
    progBarText: { ...centered, flexDirection: "row", flexGrow: 1, minWidth: 5 },
    rootContainer: { backgroundColor: badges.rootContainer.backgroundColor },
  });
}

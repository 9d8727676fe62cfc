import { sheet } from "../../../components/theme/sheet";
import { getScreenWidth } from "../../../platform/device/screen";
import { colorNames } from "../colorNames";
import type { SdkColors } from "../defaultSdkColors";
import { centered, fonts, GUTTER, noFlex, readable, row, square } from "../mixins";

/** Links stand under each other, so each needs the height of a finger for itself. */
const link = { minHeight: 44 };

export function mealPlanStyles({ actionPlans }: SdkColors) {
  const color = readable(actionPlans.challenge.daySectionHeader);
  return sheet({
    accordian: { backgroundColor: "transparent", elevation: 0, marginBottom: 0, shadowOpacity: 0 },
    accordianContent: { borderTopWidth: 0, paddingBottom: 0, paddingHorizontal: 0, paddingTop: 0 },
    accordianHeader: { paddingHorizontal: 0 },
    calorieCarbTitle: { color: readable(colorNames.videoGrey), fontFamily: fonts.medium },
    daySectionHeader: { color, fontSize: 15, textTransform: "uppercase" },
    daySectionHeaderIcon: { color },
    daySectionHeaderSeperator: { marginVertical: 0 },
    daySectionHeaderText: { color },
    daySectionInformationContainer: { columnGap: GUTTER, flexDirection: "row", flexWrap: "wrap", marginBottom: 8 },
    descriptionText: { marginBottom: 12 },
    disclaimerText: { marginBottom: GUTTER },
    ingredient: { marginBottom: 4 },
    slot: { marginBottom: GUTTER },
    slotBodyLink: link,
    slotTextBlock: { fontFamily: fonts.regular, fontSize: 16, marginBottom: 8 },
    slotTextBlockBold: { fontFamily: fonts.semibold, fontSize: 14, marginBottom: 4, marginTop: 8 },
  });
}

export const challengeStyles = ({ actionPlans }: SdkColors) =>
  sheet({
    daySectionContainer: { marginTop: GUTTER },
    daySectionDescription: { marginVertical: 8 },
    daySectionHeader: { color: readable(actionPlans.challenge.daySectionHeader) },
    daySectionImage: { height: 220, marginBottom: 16, marginLeft: -GUTTER, width: getScreenWidth() },
    daySectionTextLink: link,
  });

export const multiDayStyles = () =>
  sheet({
    bottomButton: { minHeight: 44 },
    bottomButtonContainer: {
      ...row,
      backgroundColor: colorNames.white,
      flexWrap: "wrap",
      gap: 12,
      justifyContent: "space-evenly",
      marginTop: "auto",
      padding: GUTTER,
    },
    bottomButtonStretchGuard: noFlex,
    copyrightContainer: { marginVertical: GUTTER },
    rootContainer: { backgroundColor: colorNames.snow },
    tryThisButtonContainer: { minWidth: 142, paddingHorizontal: GUTTER },
  });

export const rewardDrawerStyles = sheet({
  badge: { ...centered, flexShrink: 1 },
  badgeContainer: { flexDirection: "row", gap: GUTTER, justifyContent: "space-evenly", marginTop: GUTTER },
  badgeImage: { height: 88, width: 100 },
  caption: { marginTop: 8, textAlign: "center" },
  title: { marginBottom: 8, marginTop: 12 },
});

/** What the rating of a plan and of an activity have in common. */
export const ratingStyles = ({ actionPlans }: SdkColors) =>
  sheet({
    accomplishmentContainer: { alignItems: "center", backgroundColor: "#f7f7f7", padding: GUTTER },
    accomplishmentHeader: {
      color: readable(actionPlans.rateActivity.accomplishment.header),
      marginBottom: 8,
      marginTop: 12,
      textAlign: "center",
    },
    accomplishmentText: { textAlign: "center" },
    button: { flexGrow: 1 },
    buttonStretchGuard: noFlex,
    buttonsContainer: { gap: 12, margin: GUTTER },
    container: { backgroundColor: "white" },
    explanation: { marginHorizontal: GUTTER, marginTop: 8, textAlign: "center" },
    question: { marginHorizontal: GUTTER, marginTop: GUTTER, textAlign: "center" },
  });

export const activityRateStyles = (colors: SdkColors) =>
  sheet({
    ...ratingStyles(colors),
    faceContainer: { ...row, justifyContent: "center", marginTop: 12 },
    faceLabel: { color: readable("#949494"), marginTop: 4 },
    faceWrapper: { alignItems: "center", paddingHorizontal: GUTTER, paddingVertical: 4 },
    image: { ...square(160), borderRadius: 80 },
    rewardDrawerBadgeContainer: noFlex,
    rewardDrawerBadgeDescription: { color: colorNames.greyishBrown, fontSize: 18 },
    rewardDrawerBadgeIcon: { height: 63, width: 75 },
    rewardDrawerBadgeTitle: { color: colorNames.greyishBrown, fontSize: 20 },
    unrated: { opacity: 0.5 },
  });

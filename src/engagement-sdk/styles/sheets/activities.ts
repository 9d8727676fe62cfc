import { sheet } from "../../../components/theme/sheet";
import { getScreenWidth } from "../../../platform/device/screen";
import { colorNames } from "../colorNames";
import type { SdkColors } from "../defaultSdkColors";
import { centered, fonts, GUTTER, noFlex, readable, row, square } from "../mixins";

/** From edge to edge, inside a parent that keeps the gutter. */
const fullBleed = () => ({ marginLeft: -GUTTER, width: getScreenWidth() });

const smallButton = (minWidth: number) => ({ height: 30, minHeight: 30, minWidth });

const tryThisButton = sheet({
  tryThisButtonContainer: { height: 40, minHeight: 40, padding: 0 },
  tryThisButtonText: { ...noFlex, paddingHorizontal: GUTTER },
});

export function mealPlanStyles({ actionPlans }: SdkColors) {
  const color = readable(actionPlans.challenge.daySectionHeader);
  return sheet({
    ...tryThisButton,
    accordian: { elevation: 0, shadowOpacity: 0 },
    accordianContent: { backgroundColor: colorNames.snow, paddingHorizontal: 0 },
    accordianHeader: { backgroundColor: colorNames.snow, paddingHorizontal: 0 },
    calorieCarbTitle: { color: readable(colorNames.videoGrey), fontFamily: fonts.medium },
    calorieCarbValue: { fontFamily: fonts.medium },
    copyrightText: { marginVertical: GUTTER },
    daySectionDescription: { marginBottom: 12 },
    daySectionHeader: { color, textTransform: "uppercase" },
    daySectionHeaderIcon: { color },
    daySectionHeaderSeperator: { marginVertical: 0 },
    daySectionHeaderText: { color },
    daySectionInformationContainer: { flexDirection: "row", marginBottom: 12, width: "100%" },
    daySectionInformationValueContainer: { flexDirection: "row", flexWrap: "wrap", width: "50%" },
    daySectionSubheader: {
      color: colorNames.bodyText,
      fontFamily: fonts.semibold,
      fontSize: 14,
      letterSpacing: 0.08,
      marginBottom: 8,
      marginTop: 16,
    },
    descriptionText: { marginBottom: 12 },
    disclaimerText: { marginTop: GUTTER },
    imageHeaderContentContainer: { paddingHorizontal: GUTTER },
    ingredientContainer: { flexDirection: "row", marginBottom: 4, width: getScreenWidth() - 50 },
    moveOnButton: { marginTop: 16 },
    moveOnContainer: { ...fullBleed(), ...centered, backgroundColor: colorNames.white, padding: GUTTER },
    moveOnSubtitle: { marginTop: 8, textAlign: "center" },
    moveOnTitle: { fontFamily: fonts.semibold, textAlign: "center" },
    rootContainer: { backgroundColor: colorNames.snow },
    slotBodyLink: { marginBottom: 8 },
    slotTextBlock: { marginBottom: 8 },
    slotTextBlockBold: { marginBottom: 4, marginTop: 8 },
  });
}

export const challengeStyles = ({ actionPlans }: SdkColors) =>
  sheet({
    copyrightContainer: { marginVertical: GUTTER },
    daySectionContainer: { marginTop: GUTTER },
    daySectionDescription: { marginVertical: 12 },
    daySectionHeader: { color: readable(actionPlans.challenge.daySectionHeader), marginVertical: 12 },
    daySectionImage: fullBleed(),
    daySectionTextLink: { marginBottom: 8 },
    description: { marginBottom: 12 },
    moreChallengesButtonContainer: { ...smallButton(170), ...centered },
    moreChallengesButtonText: noFlex,
    nextStepButtonContainer: smallButton(110),
    nextStepButtonText: noFlex,
    rootContainer: { backgroundColor: colorNames.snow },
  });

export const multiDayStyles = () =>
  sheet({
    ...tryThisButton,
    bottomButton: smallButton(110),
    bottomButtonContainer: {
      ...row,
      ...fullBleed(),
      backgroundColor: colorNames.white,
      flexWrap: "wrap",
      gap: 16,
      justifyContent: "center",
      padding: GUTTER,
    },
    bottomButtonStretchGuard: { ...noFlex, justifyContent: "flex-start" },
    bottomButtonText: noFlex,
  });

export const rewardDrawerStyles = () =>
  sheet({
    badgeContainer: {
      alignSelf: "center",
      flexDirection: "row",
      marginVertical: GUTTER,
      width: getScreenWidth() - 100,
    },
    badgeImage: { height: 88, resizeMode: "contain", width: 100 },
    body: { marginTop: 12, textAlign: "center" },
    title: { textAlign: "center" },
  });

/** What the rating of a plan and of an activity have in common. */
export function ratingStyles({ actionPlans }: SdkColors) {
  const band = { backgroundColor: "#f7f7f7", padding: GUTTER, width: "100%" } as const;
  return sheet({
    accomplishmentContainer: { ...band, alignItems: "center" },
    accomplishmentHeader: {
      color: readable(actionPlans.rateActivity.accomplishment.header),
      marginBottom: 8,
      textAlign: "center",
    },
    button: { marginBottom: 12 },
    buttonsContainer: { marginHorizontal: GUTTER },
    container: { backgroundColor: "white", flexGrow: 1 },
    imageContainer: { ...band, paddingBottom: 0 },
  });
}

export const activityRateStyles = (colors: SdkColors) =>
  sheet({
    ...ratingStyles(colors),
    buttonsContainer: { height: 44, marginHorizontal: GUTTER },
    face: square(44),
    faceContainer: { ...row, height: 80, justifyContent: "center" },
    faceWrapper: { marginHorizontal: 7 },
    image: { ...square(160), alignSelf: "center" },
    rewardDrawerBadgeContainer: { marginVertical: 12 },
    rewardDrawerBadgeDescription: { color: colorNames.greyishBrown, fontSize: 18 },
    rewardDrawerBadgeIcon: { height: 63, resizeMode: "contain", width: 75 },
    rewardDrawerBadgeTitle: { color: colorNames.greyishBrown, fontSize: 20 },
    rewardDrawerButtonContainer: { height: 150, justifyContent: "flex-end" },
    rewardDrawerButtonStretchGuard: { ...noFlex, marginBottom: 40 },
    rootContainer: { flexDirection: "row" },
    roundedImage: { borderRadius: 80, overflow: "hidden" },
  });

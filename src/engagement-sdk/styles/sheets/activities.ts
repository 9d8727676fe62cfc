/*
 * Styles the activities of a plan: meal plans, challenges, multi-day activities, the reward drawer
 * and the rating. `actionPlans` takes most of these builders into its group, while
 * `activityRateStyles` goes straight into the style tree; both ratings extend `ratingStyles`.
 * Small constants at the top keep the pages alike. Widths based on `getScreenWidth` are worked out
 * when a builder runs and stay plain numbers in the finished tree, so they follow a new screen
 * size only once the styles are built again.
 */
import { sheet } from "../../../components/theme/sheet";
import { getScreenWidth } from "../../../platform/device/screen";
import { colorNames } from "../colorNames";
import type { SdkColors } from "../defaultSdkColors";
import { asIs, centered, fonts, GUTTER, noFlex, readable, row, square } from "../mixins";

/** Links stand under each other, so each needs the height of a finger for itself. */
const link = { minHeight: 44 };

/**
 * Used for the page and also for the header and content of the meal plan's accordion, so that the
 * accordion blends into its ground.
 */
const page = { backgroundColor: colorNames.snow };
const copyright = { marginVertical: GUTTER };
/**
 * Sets `minHeight` along with `height` because the minimum wins in layout: over a base style with
 * a minimum of 44, `height: 30` alone would still give a button of 44.
 */
const smallButton = (minWidth: number) => ({ height: 30, minHeight: 30, minWidth });
/**
 * Spread into the meal plan and the multi-day sheet. At its minimum width of 142 the side padding
 * leaves 102 for the label.
 */
const tryThisButton = {
  tryThisButtonContainer: { minWidth: 142, paddingHorizontal: GUTTER },
  tryThisButtonText: noFlex,
};

/**
 * `moveOnContainer` is a band from edge to edge inside a page with gutters: on a screen of 390 it
 * starts at 20 - 20 = 0 and is 390 wide. An ingredient row gets 390 - 50 = 340. The accordion
 * clears both `elevation` and `shadowOpacity`, so that it lies flat on Android and on iOS.
 */
export function mealPlanStyles({ actionPlans }: SdkColors) {
  // Worked out once for the section's header, its icon and its text, so the three match even where
  // a host's pale colour has been darkened.
  const color = readable(actionPlans.challenge.daySectionHeader);
  return sheet({
    ...tryThisButton,
    accordian: { backgroundColor: "transparent", elevation: 0, marginBottom: 0, shadowOpacity: 0 },
    accordianContent: { ...page, borderTopWidth: 0, paddingBottom: 0, paddingHorizontal: 0, paddingTop: 0 },
    accordianHeader: { ...page, paddingHorizontal: 0 },
    calorieCarbTitle: { color: readable(colorNames.videoGrey), fontFamily: fonts.medium },
    calorieCarbValue: { fontFamily: fonts.medium },
    copyrightText: copyright,
    daySectionDescription: { marginBottom: 8 },
    daySectionHeader: { color, fontSize: 15, textTransform: "uppercase" },
    daySectionHeaderIcon: { color },
    daySectionHeaderSeperator: { marginVertical: 0 },
    daySectionHeaderText: { color },
    daySectionInformationContainer: { flexDirection: "row", marginBottom: 8, width: "100%" },
    daySectionInformationValueContainer: { flexDirection: "row", width: "50%" },
    daySectionSubheader: { color: colorNames.bodyText, fontFamily: fonts.semibold, fontSize: 14, letterSpacing: 0.08 },
    descriptionText: { marginBottom: 12 },
    disclaimerText: { marginBottom: GUTTER },
    imageHeaderContentContainer: asIs,
    ingredientContainer: { flexDirection: "row", marginBottom: 4, width: getScreenWidth() - 50 },
    moveOnButton: { marginTop: 12 },
    moveOnContainer: { ...centered, backgroundColor: colorNames.white, marginLeft: -20, width: getScreenWidth() },
    moveOnSubtitle: { textAlign: "center" },
    moveOnTitle: { fontFamily: fonts.semibold, textAlign: "center" },
    rootContainer: page,
    slot: { marginBottom: GUTTER },
    slotBodyLink: link,
    slotTextBlock: { fontFamily: fonts.regular, fontSize: 16, marginBottom: 8 },
    slotTextBlockBold: { fontFamily: fonts.semibold, fontSize: 14, marginBottom: 4, marginTop: 8 },
  });
}

/**
 * The day's picture uses the same trick as the meal plan's band: a left margin of minus one gutter
 * and the full screen width. The section header reads the same scheme colour as the meal plan's,
 * so one override changes both.
 */
export const challengeStyles = ({ actionPlans }: SdkColors) =>
  sheet({
    copyrightContainer: copyright,
    daySectionContainer: { marginTop: GUTTER },
    daySectionDescription: { marginVertical: 8 },
    daySectionHeader: { color: readable(actionPlans.challenge.daySectionHeader) },
    daySectionImage: { height: 220, marginBottom: 16, marginLeft: -GUTTER, width: getScreenWidth() },
    daySectionTextLink: link,
    description: asIs,
    moreChallengesButtonContainer: { ...smallButton(170), ...centered },
    moreChallengesButtonText: noFlex,
    nextStepButtonContainer: smallButton(110),
    nextStepButtonText: noFlex,
    rootContainer: page,
  });

/**
 * The automatic top margin holds the buttons at the bottom when the page has height to spare. Two
 * buttons at their minimum width need 110 + 12 + 110 = 232, plus 40 of padding; in less than 272
 * the second one wraps onto a new line.
 */
export const multiDayStyles = () =>
  sheet({
    ...tryThisButton,
    bottomButton: { minHeight: 44, minWidth: 110 },
    bottomButtonContainer: {
      ...row,
      backgroundColor: colorNames.white,
      flexWrap: "wrap",
      gap: 12,
      justifyContent: "space-evenly",
      marginTop: "auto",
      padding: GUTTER,
    },
    bottomButtonStretchGuard: { ...noFlex, justifyContent: "flex-start" },
    bottomButtonText: asIs,
  });

/**
 * A function in spite of having no parameters, so that the screen is measured when the styles are
 * built and not when the module loads. On a screen of 390 the badges share 290: two pictures of
 * 100 with a gap of 20 take 220, and `flexShrink` lets the badges give way when there is less
 * room.
 */
export const rewardDrawerStyles = () =>
  sheet({
    badge: { ...centered, flexShrink: 1 },
    badgeContainer: {
      alignSelf: "center",
      flexDirection: "row",
      gap: GUTTER,
      justifyContent: "space-evenly",
      marginTop: GUTTER,
      width: getScreenWidth() - 100,
    },
    badgeImage: { height: 88, width: 100 },
    body: { textAlign: "center" },
    caption: { marginTop: 8, textAlign: "center" },
    title: { marginBottom: 8, marginTop: 12, textAlign: "center" },
  });

/** What the rating of a plan and of an activity have in common. */
export const ratingStyles = ({ actionPlans }: SdkColors) =>
  sheet({
    accomplishmentContainer: { alignItems: "center", backgroundColor: "#f7f7f7", padding: GUTTER, width: "100%" },
    accomplishmentHeader: {
      color: readable(actionPlans.rateActivity.accomplishment.header),
      marginBottom: 8,
      marginTop: 12,
      textAlign: "center",
    },
    accomplishmentText: { textAlign: "center" },
    button: { flexGrow: 1 },
    buttonStretchGuard: noFlex,
    buttonsContainer: { gap: 12, margin: GUTTER, minHeight: 44 },
    container: { backgroundColor: "white", flexGrow: 1 },
    explanation: { marginHorizontal: GUTTER, marginTop: 8, textAlign: "center" },
    imageContainer: { backgroundColor: "#f7f7f7", width: "100%" },
    question: { marginHorizontal: GUTTER, marginTop: GUTTER, textAlign: "center" },
  });

/**
 * The radius of 80 in `roundedImage` is half of the picture's 160, which makes it a circle, so
 * change both together. A face takes 44 + 2 × 13 + 2 × 7 = 84 of the row with its padding and
 * margins. The label's grey is fixed and goes through `readable`, as it is too pale for small text
 * on the page.
 */
export const activityRateStyles = (colors: SdkColors) =>
  sheet({
    ...ratingStyles(colors),
    face: square(44),
    faceContainer: { ...row, justifyContent: "center", marginTop: 12, minHeight: 80 },
    faceLabel: { color: readable("#949494"), marginTop: 4 },
    faceWrapper: { alignItems: "center", marginHorizontal: 7, paddingHorizontal: 13, paddingVertical: 4 },
    image: { ...square(160), alignSelf: "center" },
    rewardDrawerBadgeContainer: noFlex,
    rewardDrawerBadgeDescription: { color: colorNames.greyishBrown, fontSize: 18 },
    rewardDrawerBadgeIcon: { height: 63, width: 75 },
    rewardDrawerBadgeTitle: { color: colorNames.greyishBrown, fontSize: 20 },
    rewardDrawerButtonContainer: { height: 150, justifyContent: "flex-end" },
    rewardDrawerButtonStretchGuard: { ...noFlex, marginBottom: 40 },
    rootContainer: { flexDirection: "row" },
    roundedImage: { borderRadius: 80, overflow: "hidden" },
    unrated: { opacity: 0.5 },
  });

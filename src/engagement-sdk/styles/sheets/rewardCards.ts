/*
 * Styles the cards and rows that show rewards: activities, milestones, the gatekeeper card, the
 * benefits hub card and single reward items. Each function turns the SDK colours into one sheet
 * and keeps nothing between calls. The two kinds of reward item start from the same private row
 * sheet and add their own entries. The hub card takes its frame from the caller, but sets
 * background and padding after it, so a frame can't change those two.
 */
import { type Style, sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { perPlatform } from "../device";
import { bottomBorder, cardShadow, centered, fonts, GUTTER, readable, row, spreadRow, square, text } from "../mixins";

/**
 * The left column takes 63% of the card, which leaves 37% for the text on the right: on a card 300
 * wide, 189 and 111. The right text may shrink, so a long value wraps instead of running over the
 * edge.
 */
export function activityCardStyles({ rewards }: SdkColors) {
  const color = rewards.activityCard.text;
  return sheet({
    dateText: { color, fontSize: 14, marginTop: 4 },
    horizontalRule: { marginVertical: 0 },
    leftContentContainer: { flexDirection: "column", justifyContent: "space-between", width: "63%" },
    rightContentText: { color, flexShrink: 1, fontSize: 14, textAlign: "right" },
    rootContainer: { ...spreadRow, alignItems: "center", paddingVertical: 16, width: "100%" },
    titleText: { color, fontFamily: fonts.semibold },
  });
}

/**
 * Takes the whole colour object, not just the rewards group, because cardShadow needs it. In
 * iconWrapper the radius of 50 is more than half the side of 40, so the corners meet and the box
 * is drawn as a circle; a side above 100 would need a larger radius.
 */
export function gatekeeperStyles(colors: SdkColors) {
  const card = colors.rewards.gatekeeperCard;
  // Shared by the activity, description and title texts. The activity button and the icon have
  // colours of their own.
  const color = card.commonFontColor;
  return sheet({
    activity: { color, fontFamily: fonts.bold, marginTop: 16 },
    activityButton: { color: card.activityButton.color },
    activityButtonContainer: { backgroundColor: card.activityButtonContainer.backgroundColor },
    background: { borderRadius: 10, height: "100%", width: "100%" },
    description: { color, marginTop: 12 },
    disclaimer: { ...row, gap: 12, marginTop: GUTTER },
    gatekeeperContainer: {
      ...cardShadow(colors),
      backgroundColor: card.gatekeeperContainer.backgroundColor,
      flexDirection: "row",
      marginTop: GUTTER,
    },
    icon: { color: card.icon.color, fontSize: 22 },
    iconContainer: { ...row, justifyContent: "flex-start", width: "100%" },
    iconWrapper: {
      ...square(40),
      ...centered,
      backgroundColor: card.iconWrapper.backgroundColor,
      borderColor: "rgba(0,0,0,0.2)",
      borderRadius: 50,
      borderWidth: 1,
      marginRight: 12,
    },
    keyActivityTitle: { fontFamily: fonts.bold },
    rootContainer: { flexDirection: "column", height: "auto", padding: GUTTER, width: "100%" },
    submitButton: { marginTop: 16 },
    title: { color, flexShrink: 1 },
  });
}

/**
 * The image's height follows from its width: 300 wide gives 200 high. With "contain" a picture of
 * another shape is shown whole, with empty space beside or above it, rather than cropped. In
 * lockContainer the row direction comes after the centered spread so that it wins.
 */
export function milestoneCardStyles(colors: SdkColors) {
  // These are groups of colours; the entries of the same names below are the styles that use them.
  const { completionNotice, rootContainer } = colors.rewards.milestoneCard;
  return sheet({
    buttonContainer: { alignItems: "center", marginTop: GUTTER },
    completionNotice: { color: readable(completionNotice.color), marginTop: 12 },
    description: { marginTop: 16 },
    horizontalRule: { marginVertical: 16 },
    image: { aspectRatio: 1.5, borderRadius: 10, resizeMode: "contain", width: "100%" },
    lockContainer: { ...centered, flexDirection: "row", gap: 8, marginTop: 16, width: "100%" },
    locked: { fontFamily: fonts.bold },
    manageRewardsLink: { alignSelf: "center", marginTop: GUTTER },
    progressBar: { marginBottom: 8, marginTop: 16 },
    rootContainer: {
      ...cardShadow(colors),
      backgroundColor: rootContainer.backgroundColor,
      marginBottom: GUTTER,
      padding: GUTTER,
    },
    title: { textAlign: "center" },
  });
}

/** The card of the rewards hub, which two screens frame differently. */
export const benefitsHubCardStyles = ({ rewards }: SdkColors, frame: Style) =>
  sheet({
    benefitsRewardsHubCard: {
      ...frame,
      backgroundColor: rewards.earnRewards.benefitsRewardHub.card.backgroundColor,
      padding: GUTTER,
    },
    benefitsRewardsHubCardBottomContainer: { alignItems: "center", gap: GUTTER, marginTop: GUTTER },
    benefitsRewardsHubCardContent: { marginTop: 12 },
    benefitsRewardsHubCardImage: square(125),
    benefitsRewardsHubCardImageContainer: centered,
    benefitsRewardsHubCardLink: { flexShrink: 1 },
    benefitsRewardsHubCardTitle: { marginTop: 16, textAlign: "center" },
    benefitsRewardsHubTitle: { marginBottom: 16 },
  });

/**
 * The negative margin of amountContainer and the top padding of rewardAmount work as a pair. On
 * Android 35 - 27 leaves 8, and on iOS 20 - 12 leaves 8 too, so the amount sits equally far below
 * what precedes it on both platforms. Changing one number without its partner breaks that match.
 */
const rewardRowStyles = ({ rewards: { rewardItem } }: SdkColors) =>
  sheet({
    // The margin takes back most of the amount's padding.
    amountContainer: {
      alignItems: "baseline",
      columnGap: 6,
      flexDirection: "row",
      flexWrap: "wrap",
      marginTop: perPlatform({ android: -27, ios: -12 }),
    },
    buttonContainer: { marginTop: 16 },
    description: { marginTop: 8 },
    rewardAlreadyEarned: {
      color: readable(rewardItem.alreadyEarned),
      fontFamily: fonts.semibold,
      fontSize: 16,
      marginTop: 8,
    },
    rewardAmount: {
      color: rewardItem.amount,
      paddingTop: perPlatform({ android: 35, ios: 20 }),
      textAlignVertical: "bottom",
    },
    rewardDescription: { color: rewardItem.rewardDescription },
    title: { color: readable(rewardItem.title) },
  });

/**
 * The shared row entries come first, so an entry added below under the same name, such as title or
 * description, would replace the shared one for this item only.
 */
export function rewardItemStyles(colors: SdkColors) {
  // The completed colour is used as it is for both icon sizes but goes through readable for the
  // text, so icon and text may differ in shade.
  const { completed, footNote } = colors.rewards.rewardItem;
  return sheet({
    ...rewardRowStyles(colors),
    accordionBody: { gap: 4, paddingBottom: 12 },
    accordionBodyContainer: { ...bottomBorder("#cccccc"), paddingVertical: 12 },
    accordionHeaderContainer: { height: "auto", width: "95%" },
    accordionSection: { marginTop: 12 },
    completed: { color: readable(completed), flexShrink: 1, fontFamily: fonts.semibold },
    completedContainer: { ...row, marginTop: 8 },
    completedIcon: { color: completed, fontSize: 24, marginRight: 8 },
    completedIconSmall: { color: completed, fontSize: 18, marginRight: 8 },
    dividerContainer: { marginBottom: 0, marginTop: GUTTER },
    dollarAmount: { fontWeight: "800" },
    rewardFootNote: { color: footNote, fontFamily: fonts.regular },
    rootContainer: { paddingTop: GUTTER },
    stepContainer: { gap: 4, marginTop: 8 },
    stepDescription: { marginTop: 4, paddingLeft: 44 },
    stepSeparator: { alignSelf: "center", width: 150 },
    stepTitle: { paddingLeft: 33 },
  });
}

/**
 * The bullet has a fixed width of 16 and the title may shrink, so a long title wraps beside the
 * bullet and its later lines start level with the first.
 */
export function larkRewardItemStyles(colors: SdkColors) {
  // Common metrics for the program lines. programTitle changes only the font family after
  // spreading it, so bold and regular lines keep the same size and line height.
  const line = text(fonts.regular, 16, 22);
  return sheet({
    ...rewardRowStyles(colors),
    programBullet: { fontFamily: fonts.regular, fontSize: 16, width: 16 },
    programCheckinsCompleted: line,
    programContainer: { marginTop: 16 },
    programPoints: { ...line, color: "black" },
    programTextWrapper: { flexDirection: "row" },
    programTitle: { ...line, flexShrink: 1, fontFamily: fonts.bold },
  });
}

/*
 * Gathers the styles of the rewards screens into one object with an entry for each screen or card.
 * earnRewardsStyles is the only export: it passes the SDK colours to the builders here and to the
 * card builders next door. The sheets selfReported and rewardPointsActivities need no theme
 * colours, so they are built once at load and shared by all results. The benefits hub card appears
 * in two of the entries, each time with a different frame.
 */
import { sheet } from "../../../components/theme/sheet";
import { colorNames } from "../colorNames";
import type { SdkColors } from "../defaultSdkColors";
import { perPlatform } from "../device";
import { asIs, bottomBorder, centered, fixedCardShadow, fonts, GUTTER, row, stepShadow } from "../mixins";
import {
  activityCardStyles,
  benefitsHubCardStyles,
  gatekeeperStyles,
  larkRewardItemStyles,
  milestoneCardStyles,
  rewardItemStyles,
} from "./rewardCards";

/**
 * Used both as a whole style and as a base to spread. A single side set after it, such as
 * paddingBottom: 0, takes away the padding on that side only.
 */
const padded = { padding: GUTTER };
/**
 * The const assertion keeps "center" a literal type, since the object is written outside the
 * sheets that use it.
 */
const footNote = { marginTop: 16, textAlign: "center" } as const;

/**
 * Its colours come from colorNames, so a custom SDK theme doesn't change this form.
 * contentContainer grows to fill a short page, and space-between then pushes its last child to the
 * bottom; on a long page there is no spare height and the children simply follow each other.
 */
const selfReported = sheet({
  alertContainer: { marginBottom: GUTTER },
  buttonContainer: { backgroundColor: colorNames.lightBlue, width: "100%" },
  contentContainer: { flexDirection: "column", flexGrow: 1, justifyContent: "space-between" },
  descriptionStyles: {
    color: colorNames.bodyText,
    fontFamily: fonts.regular,
    fontSize: 16,
    marginTop: 12,
    textAlign: "left",
  },
  dropDownContainer: asIs,
  footerContainer: { gap: 12, justifyContent: "flex-end", marginTop: GUTTER },
  footerStyles: { color: colorNames.jet, fontFamily: fonts.regular, fontSize: 16 },
  mainContainer: padded,
  parentContainer: { flex: 1 },
  providerText: { color: colorNames.deepBlue, fontSize: 16, marginBottom: 12, marginTop: 8 },
  submitContainer: { alignItems: "center", marginVertical: 8 },
  titleStyles: { color: colorNames.deepBlue, fontFamily: fonts.regular, fontSize: 26 },
  viewContainer: { marginTop: GUTTER },
});

/**
 * The select list is wider on Android, 85% against 75% on iOS. On a parent 400 wide that is 340
 * against 300.
 */
const aboutIncentivesStyles = () =>
  sheet({
    bottomContainer: { paddingHorizontal: GUTTER },
    dividerContainer: { marginVertical: 12 },
    rootContainer: { flex: 1 },
    selectListRootContainer: { width: perPlatform({ android: "85%", ios: "75%" }) },
    sortContainer: { ...centered, ...bottomBorder("#ebebeb"), paddingVertical: 12 },
    topContainer: padded,
  });

/**
 * milestoneContainer drops its bottom padding, so the space under the milestones must come from
 * what follows or from the cards' own margins. The text of allMilestoneCompleted is always white
 * while its background follows the theme, so that theme colour has to be dark enough for white
 * text.
 */
const collectRewardPointsStyles = ({ common, rewards: { collectRewardsPoints: points } }: SdkColors) =>
  sheet({
    allMilestoneCompleted: {
      ...row,
      backgroundColor: points.allMilestoneCompleted.backgroundColor,
      borderRadius: 6,
      gap: 12,
      marginTop: GUTTER,
      padding: 16,
    },
    allMilestoneCompletedText: { color: colorNames.white },
    howToEarnContainer: { ...padded, backgroundColor: points.howToEarnContainer.backgroundColor },
    howToEarnDescription: { marginTop: 4 },
    howToEarnTitle: { fontFamily: fonts.regular, fontSize: 18 },
    manageRewardsLink: { alignSelf: "center", marginVertical: 12 },
    milestoneContainer: { ...padded, paddingBottom: 0 },
    milestones: { marginTop: GUTTER },
    rootContainer: { backgroundColor: common.rootContainer.backgroundColor },
  });

/**
 * The card gets a grey step shadow and a radius of 8 as its frame. footer and footNote are two
 * names for one style, so an edit to the shared constant moves both.
 */
const waysToEarnStyles = (colors: SdkColors) =>
  sheet({
    ...benefitsHubCardStyles(colors, { ...stepShadow("#ccc"), borderRadius: 8 }),
    activityCard: { marginTop: GUTTER },
    footer: footNote,
    footNote,
    rootContainer: { ...padded, backgroundColor: colors.rewards.earnRewards.backgroundColor },
  });

/**
 * The two containers carry the padding and background while the root has neither padding nor
 * colour, which lets each background reach the screen's edges. The bottom one has no top padding,
 * so its content starts directly at its upper edge.
 */
const howToEarnRewardsPointsStyles = ({ rewards: { howToEarnRewadsPoints: howTo } }: SdkColors) =>
  sheet({
    bottomContainer: { ...padded, backgroundColor: howTo.bottomContainer.backgroundColor, paddingTop: 0 },
    rootContainer: { flex: 1 },
    sortContainer: { ...centered, ...bottomBorder(howTo.sortContainer.borderBottomColor), paddingVertical: 12 },
    sortSelectListContainerOverrides: { width: "75%" },
    topContainer: {
      ...padded,
      ...bottomBorder(howTo.topContainer.borderBottomColor),
      backgroundColor: howTo.topContainer.backgroundColor,
    },
  });

/**
 * The title uses rewardItem.header, which also colours the title in earnRewardsDollarsStyles; a
 * theme change affects both.
 */
const pageSummaryStyles = ({ rewards }: SdkColors) =>
  sheet({
    description: { marginTop: 12 },
    title: { color: rewards.rewardItem.header, fontFamily: fonts.regular, fontSize: 26 },
  });

const rewardPointsActivities = sheet({
  progressBar: { marginVertical: 8 },
  rewardsTips: { marginVertical: 12 },
  rootContainer: padded,
  title: { marginBottom: 4 },
});

/**
 * Padding sits on the inner containers and not on the root, so the background of
 * activityCardContainer runs the full width.
 */
const earnRewardsDollarsStyles = ({ rewards }: SdkColors) =>
  sheet({
    activityCard: { marginTop: GUTTER },
    activityCardContainer: { ...padded, backgroundColor: rewards.earnRewards.backgroundColor },
    activityCardLinkText: { flexShrink: 1 },
    buttonContainer: { ...centered, borderRadius: 20, borderWidth: 1 },
    footNote,
    horizontalRule: { marginVertical: 0 },
    incentivesContainer: padded,
    manageRewardsLink: { alignSelf: "center", marginTop: 12 },
    programContainer: { marginBottom: 12 },
    rootContainer: { flex: 1 },
    title: { color: rewards.rewardItem.header, marginVertical: 12, textAlign: "center" },
  });

/**
 * The disclaimer's colour comes from its own theme group, rewards.disclaimer, and doesn't follow
 * the reward item colours.
 */
const rewardsDollarsActivitiesStyles = ({ rewards }: SdkColors) =>
  sheet({
    disclaimer: {
      color: rewards.disclaimer.caption,
      fontFamily: fonts.bold,
      fontSize: 12,
      letterSpacing: 0,
      marginBottom: 12,
    },
    noActivitiesText: { marginTop: GUTTER },
    rootContainer: padded,
  });

/**
 * Screens look styles up by these keys, so a key has to be used exactly as spelled here,
 * eearnRewardsDollars included. Some keys differ from their builder: card comes from
 * activityCardStyles and earnRewards from waysToEarnStyles. benefitsHub adds a padded root to the
 * hub card sheet, with fixedCardShadow as the frame. Apart from the two shared sheets, each call
 * builds everything again, so keep the result while the colours stay the same.
 */
export const earnRewardsStyles = (colors: SdkColors) => ({
  selfReported,
  aboutIncentives: aboutIncentivesStyles(),
  card: activityCardStyles(colors),
  cashIncentives: sheet({ rootContainer: padded }),
  collectRewardPoints: collectRewardPointsStyles(colors),
  earnRewards: waysToEarnStyles(colors),
  gatekeeper: gatekeeperStyles(colors),
  howToEarnRewardsPoints: howToEarnRewardsPointsStyles(colors),
  larkRewardItem: larkRewardItemStyles(colors),
  milestoneCard: milestoneCardStyles(colors),
  page: sheet({ status: padded }),
  pageSummary: pageSummaryStyles(colors),
  rewardItem: rewardItemStyles(colors),
  rewardPointsActivities,
  eearnRewardsDollars: earnRewardsDollarsStyles(colors),
  rewardsDollarsActivities: rewardsDollarsActivitiesStyles(colors),
  benefitsHub: sheet({ ...benefitsHubCardStyles(colors, fixedCardShadow), rootContainer: padded }),
});

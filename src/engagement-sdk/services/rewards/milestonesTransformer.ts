/*
 * Combines the numbers of reward milestones with their texts and pictures from the content. Two
 * lookups have to succeed for a milestone to get texts: its credit type and its code. Otherwise it
 * keeps its numbers and gets blank texts, so missing content does not make the milestone
 * disappear. Activities follow the same idea with a single lookup for the title.
 */
import type { MilestoneActivitiesAnswer, MilestonesAnswer } from "../../api/tables/rewardsApi";
import type { Milestone, MilestoneActivity, MilestoneProgress, RewardMilestones } from "../../model/rewards/milestones";
import type { RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import { percentOf, pick, recordsOf, textOf, wholeNumberOf } from "../../utils/answers";
import { fillTemplate } from "../../utils/fillTemplate";
import type { Pictures } from "../ServiceContext";
import { listReader, resolveImage, type TransformContext } from "../transforming";

type Content = RewardsCmsDocument | undefined;
/**
 * The fields of a milestone that do not come from the server. A text added to `Milestone` as a
 * required field must be supplied both in `withoutContent` and in `getMilestoneTexts`.
 */
type MilestoneTexts = Omit<Milestone, keyof MilestoneProgress>;

const list = listReader("RewardsTransformer");

/**
 * One object shared by the milestones without texts. It is spread into each of them, so it must
 * not be changed in place.
 */
const withoutContent: MilestoneTexts = {
  activityDisclaimer: "",
  body: "",
  completionMessage: "",
  earnedPointsLabel: "",
  imageUrl: "",
  lockedDisclaimer: "",
  pointsPercentage: 0,
  screenTitle: "",
  title: "",
};

/**
 * A missing or empty credit type is looked up as "default", so the content needs an entry with
 * that code to serve such answers.
 */
export const transformRewardMilestones = (
  answer: MilestonesAnswer,
  content: Content,
  context: TransformContext,
): RewardMilestones => ({
  ...pick(answer, "creditType", "renewalDate"),
  milestones: list(answer.milestones, "dCSMilestones", context).map((milestone) => ({
    ...pick(
      milestone,
      "isKeyActivitycompleted",
      "milestoneCd",
      "pointsEarned",
      "rewardAmount",
      "status",
      "totalPoints",
    ),
    ...getMilestoneTexts(milestone, answer.creditType || "default", content, context.pictures),
  })),
});

function getMilestoneTexts(
  milestone: MilestoneProgress,
  creditType: string,
  content: Content,
  pictures: Pictures,
): MilestoneTexts {
  const { milestoneCd, pointsEarned, rewardAmount, status, totalPoints } = milestone;
  const texts = content?.collectRewardsPoints;
  const credit = recordsOf(texts?.creditType).find(({ code }) => code === creditType);
  const entry = recordsOf(texts?.milestones).find(({ code }) => code === milestoneCd);
  // The percentage is 0 in this case too, even if points were received.
  if (!texts || !credit || !entry) return withoutContent;

  // From the most specific to the most general: code "M1" with status "OPEN" tries "M1_OPEN",
  // "OPEN" and "default_M1", and the first picture found is used.
  const imageKeys = [`${milestoneCd}_${status}`, status, `default_${milestoneCd}`];
  // The milestone's own completion message goes before the common one. In the title, the dollar
  // sign is itself a placeholder, so it is blanked when there is no reward amount.
  return {
    activityDisclaimer:
      entry.activitiesDisclaimer && fillTemplate(entry.activitiesDisclaimer, { "{points}": totalPoints }),
    body: textOf(entry.body),
    completionMessage: entry.completionMessage || textOf(texts.completionMessage),
    earnedPointsLabel: fillTemplate(texts.points, { "{earned}": pointsEarned, "{total}": totalPoints }),
    imageUrl: resolveImage(imageKeys.map((key) => credit.images?.[key]).find(Boolean), pictures.getImage),
    lockedDisclaimer: textOf(entry.lockedDisclaimer),
    pointsPercentage: percentOf(wholeNumberOf(pointsEarned), wholeNumberOf(totalPoints)),
    screenTitle: textOf(entry.screenTitle),
    title: fillTemplate(texts.milestoneTitle, {
      $: rewardAmount ? "$" : "",
      "{title}": entry.title,
      "{reward}": rewardAmount,
      "{creditType}": credit.title,
    }),
  };
}

export function transformRewardMilestonesActivities(
  answer: MilestoneActivitiesAnswer,
  content: Content,
  context: TransformContext,
): { activities: MilestoneActivity[] } {
  // An activity whose code has no entry here stays in the list with an empty title.
  const titles = recordsOf(content?.collectRewardsPoints?.activities);
  return {
    activities: list(answer.activities, "dCSActivity", context).map((activity) => ({
      ...pick(activity, "achievedDate", "activityCd", "pointsEarned"),
      title: textOf(titles.find(({ code }) => code === activity.activityCd)?.title),
    })),
  };
}

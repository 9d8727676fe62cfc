import { sprintf } from "../../content";
import type { EngagementSDK } from "../../core/EngagementSDK";
import { BadgeCategory, type Reward } from "../../model/rewards/badges";
import { recordsOf } from "../../utils/answers";

export interface EarnedReward {
  badge?: Reward;
  points?: number;
}

/** Describes a level of a category. Nothing when the badges' content can't be had or lacks the category. */
export async function transformBadge(
  engagement: EngagementSDK,
  badgeCode: string,
  categoryCode = BadgeCategory.ACHIEVE,
): Promise<Reward | undefined> {
  const { badgeSubtitle, badgeTitle } = engagement.content.value.rewards.earnRewards;
  const content = await engagement.services.value.badgesContentService.getContent().catch(() => undefined);
  const category = recordsOf(content?.categories).find(({ code }) => code === categoryCode);
  if (!category) return undefined;
  const level = recordsOf(category.badges).find(({ code }) => code === badgeCode);
  return {
    icon: level?.image ? engagement.config.getImage(level.image) : "",
    subtitle: badgeSubtitle,
    title: sprintf(badgeTitle, level?.title, category.tasksNotes),
  };
}

/** What an answer of the server has earned the member. Nothing when there is neither a badge to show nor points. */
export async function transformRewardResponse(
  engagement: EngagementSDK,
  { earnedBadge, earnedPoints }: { earnedBadge?: string; earnedPoints?: number },
): Promise<EarnedReward | undefined> {
  const badge = earnedBadge ? await transformBadge(engagement, earnedBadge) : undefined;
  return badge || earnedPoints ? { badge, points: earnedPoints } : undefined;
}

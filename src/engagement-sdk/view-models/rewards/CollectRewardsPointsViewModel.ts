/*
 * Loads the reward content and the milestones that depend on it, and derives from them whether all
 * is done and which description to show. The answer is spread into the state, so its fields stand
 * beside the derived ones. The press handlers lead to the points screens or to the content's
 * rewards link.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { RewardMilestones } from "../../model/rewards/milestones";
import type { RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import { recordsOf } from "../../utils/answers";
import { isCompleted } from "./incentiveRules";
import { openLink } from "./openLink";

interface State extends LoadState, RewardMilestones {
  allMilestonesCompleted?: boolean;
  cmsContent?: RewardsCmsDocument;
  mainDescription?: string;
}

/** The milestones of a member who collects points. */
export class CollectRewardsPointsViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true, milestones: [] };
  }

  load() {
    return this.request(async () => {
      const cmsContent = await this.services.rewardsContentService.getContent();
      const answer = await this.services.rewardsService.getRewardsMilestones(cmsContent);
      // `every` is true for an empty list, so the length check keeps a member without milestones
      // from counting as finished.
      return {
        ...answer,
        allMilestonesCompleted: answer.milestones.length > 0 && answer.milestones.every(isCompleted),
        cmsContent,
        mainDescription: getMainDescription(answer, cmsContent),
      };
    });
  }

  onViewActivityPress(milestoneCd: string) {
    this.navigate(EngagementRoutes.REWARDS_POINTS_ACTIVITIES, { params: { milestoneCd } });
  }

  onHowToEarnPress() {
    this.navigate(EngagementRoutes.REWARDS_POINTS_HOW);
  }

  onManageRewardsPress() {
    // The link comes from the loaded content and is undefined until then.
    openLink(this.engagement, this.state.cmsContent?.rewardsSso);
  }
}

/**
 * The credit type's own description wins over the general one. A missing or empty credit type
 * looks for the "default" entry, but an unknown one goes straight to the general text.
 */
function getMainDescription({ creditType }: RewardMilestones, { collectRewardsPoints: texts }: RewardsCmsDocument) {
  const credit = recordsOf(texts?.creditType).find(({ code }) => code === (creditType || "default"));
  return credit?.mainDescription || texts?.mainDescription;
}

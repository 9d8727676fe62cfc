/*
 * Fetches reward milestones, their activities and the reward programs, and passes each answer to
 * its transformer together with the content. A milestone's `milestoneCd` from the first call is
 * what the second one needs.
 */
import type { RequestOptions } from "../../api/EngagementFetch";
import { RewardsApi } from "../../api/tables/rewardsApi";
import type { RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import { restService } from "../RestService";
import { transformRewardMilestones, transformRewardMilestonesActivities } from "./milestonesTransformer";
import { transformAboutRewards } from "./rewardProgramsTransformer";

/** Reward points: the numbers come from the server, the texts from the content. Keeps nothing. */
export class RewardsService extends restService(RewardsApi) {
  /**
   * `content` may be undefined: the milestones then come with their numbers and status but with
   * empty texts.
   */
  async getRewardsMilestones(content: RewardsCmsDocument | undefined, options?: RequestOptions) {
    const answer = await this.api.rewardsControllerGetRewardsMilestones({ mbrUid: this.mbrUid }, options);
    return transformRewardMilestones(answer, content, this.context);
  }

  async getRewardsMilestonesActivities(
    milestoneCd: string,
    content: RewardsCmsDocument | undefined,
    options?: RequestOptions,
  ) {
    // The code goes to the server as received and is not checked against the milestones.
    const params = { mbrUid: this.mbrUid, milestoneCd };
    const answer = await this.api.rewardsControllerGetRewardsMilestonesActivities(params, options);
    return transformRewardMilestonesActivities(answer, content, this.context);
  }

  /**
   * Unlike the milestone calls, this one requires content, and its transformer gets the language
   * instead of the whole context.
   */
  async getRewardsPrograms(content: RewardsCmsDocument, program?: string, options?: RequestOptions) {
    const answer = await this.api.rewardsControllerGetRewardsPrograms({ mbrUid: this.mbrUid, program }, options);
    return transformAboutRewards(answer, content, this.context.language);
  }
}

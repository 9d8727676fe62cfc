/*
 * Fetches a member's reward activities and incentives, and keeps the transformed results in two
 * maps. Both methods look in their map first and go to the server when the key is absent. The two
 * maps are dropped together, so activities and incentives are renewed as a pair.
 */
import type { RequestOptions } from "../../api/EngagementFetch";
import { BexApi } from "../../api/tables/rewardsApi";
import type { BexActivity, BexIncentives } from "../../model/rewards/incentives";
import type { RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import { getOrSet } from "../../utils/getOrSet";
import { restService } from "../RestService";
import { transformBEXActivities, transformBEXIncentives } from "./bexTransformer";

/** Reward dollars. Answers are kept by benefit type and by card type. */
export class BexService extends restService(BexApi) {
  private activities = new Map<string, { activities: BexActivity[] }>();
  private incentives = new Map<string, BexIncentives>();

  getBexActivities(benefitType?: string, options?: RequestOptions) {
    // A missing benefit type shares the key "" with an empty one. `options` matters just when a
    // request is sent.
    return getOrSet(this.activities, benefitType ?? "", async () => {
      const answer = await this.api.bexControllerGetBexActivities({ mbrUid: this.mbrUid, benefitType }, options);
      return transformBEXActivities(answer.activities, this.context);
    });
  }

  /** `forceRefresh` drops the incentives of every card type, and the activities that have earned them. */
  getBexIncentives(
    content: RewardsCmsDocument | undefined,
    cardtype?: string,
    options?: RequestOptions,
    forceRefresh = false,
  ) {
    if (forceRefresh) this.clearCache();
    // The key is the card type alone, so a kept result carries the texts of the `content` it was
    // built with.
    return getOrSet(this.incentives, cardtype ?? "", async () => {
      const answer = await this.api.bexControllerGetBexIncentives({ mbrUid: this.mbrUid, cardtype }, options);
      return transformBEXIncentives(answer, content, this.context);
    });
  }

  clearCache() {
    // New maps instead of emptied ones: a call under way was handed the old map, so its late
    // answer cannot land in the new one.
    this.activities = new Map();
    this.incentives = new Map();
  }
}

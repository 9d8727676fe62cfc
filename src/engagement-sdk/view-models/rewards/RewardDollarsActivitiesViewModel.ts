/*
 * Loads credited activities, optionally for one benefit type, and takes "not found" as an empty
 * list.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { BexActivity } from "../../model/rewards/incentives";
import { describeFailure } from "../../utils/describeFailure";

interface State extends LoadState {
  activities: BexActivity[];
}

/** The activities that the member has been credited for. */
export class RewardDollarsActivitiesViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { activities: [], loading: true };
  }

  /** All of them without a benefit type. */
  load(benefitType?: string) {
    return this.request(async () => {
      try {
        // The `await` matters: without it a rejected request would slip past the `catch`.
        return await this.services.bexService.getBexActivities(benefitType);
      } catch (failure) {
        // Either the status or the code is enough to mean "none"; other failures are thrown on.
        const { code, status } = describeFailure(failure);
        if (status !== 404 && code !== "engage.bexactivities.404") throw failure;
        return { activities: [] };
      }
    });
  }
}

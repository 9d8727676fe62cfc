/*
 * Loads the activities of one milestone together with the milestone itself, then passes the
 * milestone's screen title to the header. The content is fetched first because both service calls
 * take it, and those two calls then run side by side. A missing code or a 404 gives an empty list,
 * not an error.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { Milestone, MilestoneActivity } from "../../model/rewards/milestones";
import { describeFailure } from "../../utils/describeFailure";

interface State extends LoadState {
  activities: MilestoneActivity[];
  selectedMilestone?: Milestone;
}

const nothing = { activities: [], selectedMilestone: undefined };

/** The activities that count towards one milestone. */
export class RewardPointsActivitiesViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { ...nothing, loading: true };
  }

  async load(milestoneCd: string | undefined) {
    const isShown = await this.request(async () => (milestoneCd ? this.getActivities(milestoneCd) : nothing));
    const title = this.state.selectedMilestone?.screenTitle;
    if (isShown && title) this.engagement.headerListener.next(title);
  }

  /** A late answer must not give its title to the next screen. */
  leave() {
    this.dropRequest();
  }

  private async getActivities(milestoneCd: string) {
    const content = await this.services.rewardsContentService.getContent();
    const { rewardsService } = this.services;
    try {
      const [{ activities }, { milestones }] = await Promise.all([
        rewardsService.getRewardsMilestonesActivities(milestoneCd, content),
        rewardsService.getRewardsMilestones(content),
      ]);
      // A code that the list lacks leaves the milestone undefined: the activities are still kept,
      // but no title goes to the header.
      return { activities, selectedMilestone: milestones.find((each) => each.milestoneCd === milestoneCd) };
    } catch (failure) {
      // Any other failure is passed on to the request that called this.
      if (describeFailure(failure).status !== 404) throw failure;
      return nothing;
    }
  }
}

/*
 * Collects completed tasks across the incentive programs into one flat list.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { BexTask } from "../../model/rewards/incentives";
import { getCompletedTasks } from "./incentiveRules";

interface State extends LoadState {
  tasks: BexTask[];
}

/** The completed tasks of all programs. */
export class CashIncentivesViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true, tasks: [] };
  }

  loadCashIncentives() {
    return this.request(async () => {
      const content = await this.services.rewardsContentService.getContent();
      // Asks with the content alone, without the card code that `GatekeeperViewModel` adds, and
      // leaves the choice of tasks to `getCompletedTasks`.
      const { programs } = await this.services.bexService.getBexIncentives(content);
      return { tasks: getCompletedTasks(programs) };
    });
  }
}

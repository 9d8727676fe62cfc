import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import {
  type CarePlanContent,
  type CarePlanIntervention,
  type CarePlanProgram,
  GoalStatus,
} from "../../../model/clinical/carePlans";
import { recordsOf, textOf, textsOf } from "../../../utils/answers";
import { describeFailure } from "../../../utils/describeFailure";

interface State extends LoadState {
  /** The plans that have a goal. */
  data: CarePlanProgram[];
  /** The names of the member's clinical features. */
  features: string[];
  wcsContent?: CarePlanContent;

  // Of the plan that was opened last, or else of the first one.
  carePlanName: string;
  goalCode: string;
  programCode: string;

  /** The ids of the interventions that were closed since the plans were loaded. */
  closed: string[];
}

/** A plan is named after its first goal, which is the only one that the member sees. */
export function describePlan(plan: CarePlanProgram | undefined) {
  const [goal] = recordsOf(plan?.goal);
  return {
    carePlanName: textOf(goal?.goalDescription),
    goalCode: goal?.goalCode ?? "",
    programCode: plan?.programCode ?? "",
  };
}

/** The member's care plans, for the dashboard's card and all care-plan screens. */
export class CarePlanDashboardViewModel extends LoadingViewModel<State> {
  protected override readonly failureMessage = "Error in getting CarePlan API Response";

  getInitialState(): State {
    return { ...describePlan(undefined), closed: [], data: [], features: [], loading: true };
  }

  /** Without a code, all plans. After a failure the earlier ones stay. */
  async load(programCode?: string) {
    await this.request(async () => {
      const [{ programList }, wcsContent] = await Promise.all([
        this.services.carePlanService.getCarePlanDetails(programCode),
        this.services.carePlanContentService.getContent(),
      ]);
      const data = recordsOf(programList).filter(({ goal }) => recordsOf(goal).length);
      return { ...describePlan(data[0]), closed: [], data, wcsContent };
    });
  }

  /** The features only decide on a heading, so their failure is no failure of the plans. */
  async clinicalEligibility() {
    try {
      const { features } = await this.services.carePlanService.getFeatureEligibility();
      this.setState({ features: textsOf(features) });
    } catch (error) {
      this.engagement.logger.warn("Error in getting Eligibility API Response", describeFailure(error));
    }
  }

  /** Opens a plan's goals under the given title. */
  handleNavigation(carePlanName: string, plan: CarePlanProgram) {
    this.setState(describePlan(plan));
    this.navigate(EngagementRoutes.CAREPLAN_GOALS, { params: { carePlanName, planDetails: recordsOf(plan.goal) } });
  }

  /** Screens get interventions as route parameters, whose status may be older than the member's last press. */
  isClosed({ interventionId, interventionStatus }: CarePlanIntervention) {
    return interventionStatus === GoalStatus.CLOSE || this.state.closed.includes(interventionId);
  }

  markClosed({ interventionId }: CarePlanIntervention) {
    this.setState({ closed: [...this.state.closed, interventionId] });
  }
}

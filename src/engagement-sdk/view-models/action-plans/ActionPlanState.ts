import type { ActionPlan } from "../../model/actionPlans/ActionPlan";
import type { ActionPlanMasterData } from "../../model/actionPlans/ActionPlanMasterData";
import type { Activity } from "../../model/actionPlans/Activity";
import type { Task } from "../../model/actionPlans/Task";

export type ActionPlanStateData<Extra> = Pick<
  ActionPlanState<Extra>,
  "actionPlanId" | "data" | "error" | "extra" | "loading"
>;

const stepTitles = ["step1title", "step2title", "step3title", "step4title", "step5title"] as const;

/** The member's plans, and the answers that all action-plan screens need of them. */
export class ActionPlanState<Extra = object> {
  /** The plan that the screen is about. */
  readonly actionPlanId?: string;
  /** Of the last load that worked. */
  readonly data?: ActionPlanMasterData;
  readonly error?: unknown;
  /** The view-model's own fields. */
  readonly extra: Partial<Extra> = {};
  readonly loading: boolean = true;

  constructor(fields: Partial<ActionPlanStateData<Extra>> = {}) {
    Object.assign(this, fields);
  }

  get actionPlans(): ActionPlan[] {
    return this.data?.actionPlans ?? [];
  }

  get activeActionPlan(): ActionPlan | undefined {
    return this.data?.activeActionPlan;
  }

  get hasActivePlan(): boolean {
    return this.activeActionPlan !== undefined;
  }

  /** The step in progress, or else the first one that isn't started. */
  get nextTask(): Task | undefined {
    return this.activeActionPlan?.tasks.find((task) => !task.status || task.inProgress);
  }

  /** The content has a call to action for the first five steps only. */
  get nextTaskTitle(): string | undefined {
    const { activeActionPlan, nextTask } = this;
    const key = nextTask && activeActionPlan && stepTitles[activeActionPlan.tasks.indexOf(nextTask)];
    return key && this.data?.widget.active[key];
  }

  get activeActionPlanTask(): Task | undefined {
    return this.activeActionPlan?.tasks.find((task) => task.inProgress);
  }

  get activeActivity(): Activity | undefined {
    return this.nextTask?.activities.find((activity) => activity.isActive);
  }

  get selectedPlan(): ActionPlan | undefined {
    return this.actionPlanByID(this.actionPlanId);
  }

  actionPlanByID(id: string | undefined): ActionPlan | undefined {
    return this.actionPlans.find(({ actionPlanId }) => actionPlanId === id);
  }

  copy(changes: Partial<ActionPlanStateData<Extra>>): ActionPlanState<Extra> {
    return new ActionPlanState<Extra>({ ...this, ...changes });
  }
}

import { percentOf } from "../../utils/answers";
import { MetricType } from "../devices/MetricType";
import { withFields } from "../withFields";
import type { ActiveActionPlanWidget } from "./ActionPlanMasterData";
import type { Task } from "./Task";

export enum Status {
  INACTIVE = "INACTIVE",
  ACTIVE = "ACTIVE",
  COMPLETED = "COMPLETED",
}

/** Addresses of a plan's pictures. */
export interface Images {
  card: string;
  inactive: string;
  details: string;
  progress: string;
  current: string;
}

export interface ActionPlanFields {
  planName: string;
  widgetSubtitle: string;
  planListSubtitle: string;
  planDetailTitle: string;
  planDetailDesc: string;
  images: Images;
  /** Empty for all but the active plan. */
  tasks: Task[];
  actionPlanId: string;
  deviceRequired: boolean;
  currentActivityId: string;
  currentTaskId: string;
  /** The id without its version suffix. */
  version: string;
  category: string;
  planType: string;
  inProgress: boolean;
  status: Status;
  tasksCompleted: number;
  totalTasks: number;
  /** Of the current activity, as the server spells it: "Challenge". */
  activityType: string;
  /** The content id of the current activity. */
  referenceId: string;
  displayPrograms: string[];
  /** The time stamp of the plan's start; may be empty. */
  createdTMS: string;
}

const planMetrics = new Map([
  ["ap1eatkvovr1", MetricType.Calories],
  ["ap2loskvovr1", MetricType.Weight],
  ["ap6slekvovr1", MetricType.Sleep],
]);

export class ActionPlan extends withFields<ActionPlanFields>() {
  get isActive(): boolean {
    return this.status === Status.ACTIVE;
  }

  get percentComplete(): number {
    return Math.floor(percentOf(this.tasksCompleted, this.totalTasks));
  }

  get allTasksAreCompleted(): boolean {
    return this.totalTasks > 0 && this.tasksCompleted >= this.totalTasks;
  }

  /** What a tracker measures for this plan. */
  get metricType(): MetricType | undefined {
    return this.deviceRequired ? (planMetrics.get(this.actionPlanId) ?? MetricType.Steps) : undefined;
  }

  getDashboardButtonText(widget: Pick<ActiveActionPlanWidget, "completedButtonText" | "inProgressButtonText">): string {
    return this.allTasksAreCompleted ? widget.completedButtonText : widget.inProgressButtonText;
  }

  getDashboardTitle(labels: { completedActionPlanTitle: string }): string {
    return this.allTasksAreCompleted ? labels.completedActionPlanTitle : this.planName;
  }

  /** By content id or activity id. */
  getTaskForActivity(id: string): Task | undefined {
    return this.tasks.find((task) => task.findActivity(id));
  }

  isActivityEnrolled(referenceId: string): boolean {
    return this.tasks.some((task) => task.activities.some((each) => each.referenceId === referenceId && each.isActive));
  }

  hasOtherActiveActivity(id: string): boolean {
    return this.getTaskForActivity(id)?.activities.some((each) => each.isActive && each.referenceId !== id) ?? false;
  }
}

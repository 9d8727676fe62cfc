import { activityIdOf, type Plan, plans, taskDurations, taskIdOf } from "./plans";

export interface PlanEntry {
  actionPlanId: string;
  category: string;
  totalTasks: number;
  displayPrograms: string[];
  tasksCompleted?: number;
  status?: string;
  currentTaskId?: string;
  currentActivityId?: string;
  activityType?: string;
  referenceId?: string;
  createdTMS?: string;
}

export interface PlanList {
  actionPlans: PlanEntry[];
}

export const planEntry = ({ actionPlanId, category }: Plan): PlanEntry => ({
  actionPlanId,
  category,
  totalTasks: taskDurations.length,
  displayPrograms: [],
});

const lastToFirst = Object.values(plans).reverse();

/** The list with one plan under way, at the first activity of the task after those completed. */
function underWay(active: Plan, tasksCompleted: number, activityType: string, referenceId: string): PlanList {
  const progress = {
    tasksCompleted,
    status: "Active",
    currentTaskId: taskIdOf(active, tasksCompleted + 1),
    currentActivityId: activityIdOf(active, tasksCompleted + 1, 1),
    activityType,
    referenceId,
  };
  return { actionPlans: lastToFirst.map((plan) => ({ ...planEntry(plan), ...(plan === active && progress) })) };
}

export const eatHealthyResponse = underWay(plans.eatHealthy, 0, "Challenge", "CL0032294");

export const reduceStressResponse = underWay(plans.reduceStress, 1, "Article", "CL0033171");

export const noActionPlanResponse: PlanList = { actionPlans: lastToFirst.map(planEntry) };

/** Lists Get Active twice; the second entry is the active one, with all its tasks done. */
export const getActiveResponse: PlanList = {
  actionPlans: lastToFirst.flatMap((plan) =>
    plan === plans.getActive
      ? [planEntry(plan), { ...planEntry(plan), tasksCompleted: 5, status: "Active" }]
      : planEntry(plan),
  ),
};

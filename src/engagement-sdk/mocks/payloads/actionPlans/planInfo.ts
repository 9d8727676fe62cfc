/*
 * Prepares the details of three plans at different stages, keyed by plan id for lookup.
 */
import { type Plan, plans, taskDurations } from "./plans";
import { taskSummary } from "./taskInfo";

/** The task after those completed is the active one. */
const planInfo = (plan: Plan, tasksCompleted: number, status?: string) => ({
  actionPlanId: plan.actionPlanId,
  category: plan.category,
  totalTasks: taskDurations.length,
  status,
  tasksCompleted,
  tasks: taskDurations.map((_, index) => taskSummary(plan, index + 1, index === tasksCompleted ? "Active" : undefined)),
});

/**
 * Get Active has 5 tasks completed; as the indexes end at 4, none of its tasks is active.
 */
const known = [
  planInfo(plans.eatHealthy, 0, "Active"),
  planInfo(plans.reduceStress, 1, "Active"),
  planInfo(plans.getActive, 5),
];

export const planInfoById = new Map(known.map((plan) => [plan.actionPlanId, plan]));

import { type ActionPlanFields, Status } from "../../../model/actionPlans/ActionPlan";

/** The text at the top of a plan's card: "2/5 Steps", with `totalsOnly` "5 Steps", or the offer to start again. */
export function activeDisplayHelper(
  { status, tasksCompleted, totalTasks }: Pick<ActionPlanFields, "status" | "tasksCompleted" | "totalTasks">,
  labels: Record<"completed" | "step" | "steps", string>,
  totalsOnly = false,
) {
  const completed = status === Status.COMPLETED;
  const count = totalsOnly ? totalTasks : `${tasksCompleted}/${totalTasks}`;
  return {
    completed,
    stepText: completed ? labels.completed : `${count} ${totalTasks > 1 ? labels.steps : labels.step}`,
  };
}

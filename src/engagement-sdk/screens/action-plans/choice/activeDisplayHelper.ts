import { type ActionPlanFields, Status } from "../../../model/actionPlans/ActionPlan";

type Units = Record<"step" | "steps", string>;

/** "5 Steps" */
export const potentialDisplayHelper = ({ totalTasks }: Pick<ActionPlanFields, "totalTasks">, labels: Units) =>
  `${totalTasks} ${totalTasks > 1 ? labels.steps : labels.step}`;

/** The text at the top of a plan's card: "2/5 Steps", with `totalsOnly` "5 Steps", or the offer to start again. */
export function activeDisplayHelper(
  { status, tasksCompleted, totalTasks }: Pick<ActionPlanFields, "status" | "tasksCompleted" | "totalTasks">,
  labels: Units & { completed: string },
  totalsOnly = false,
) {
  const completed = status === Status.COMPLETED;
  const total = potentialDisplayHelper({ totalTasks }, labels);
  const count = totalsOnly ? total : `${tasksCompleted}/${total}`;
  return { completed, stepText: completed ? labels.completed : count };
}

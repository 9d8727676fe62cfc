import type { ActionPlanUpdateResult } from "../../model/actionPlans/updates";

/** Turns a write that the server refuses, which it does with status 200, into a failure. */
export async function accepted(write: Promise<ActionPlanUpdateResult>): Promise<ActionPlanUpdateResult> {
  const answer = await write;
  if (answer.isSuccess === false) throw new Error("The server refused the change to the action plan");
  return answer;
}

import type { Activity } from "../../model/actionPlans/Activity";
import { diffDays, localDateToDate } from "../../utils/dates";

/** By the days of the step. A step of any other length never offers Next Step. */
const requiredElapsedDays = new Map([
  [3, 3],
  [5, 4],
]);

/** Whether a started activity has run long enough to be rated. Its days count from the midnight before its start. */
export function hasEnoughTimeElapsed({ createdTime, duration }: Pick<Activity, "createdTime" | "duration">): boolean {
  const required = requiredElapsedDays.get(duration);
  return Boolean(createdTime && required && diffDays(new Date(), localDateToDate(createdTime)) >= required);
}

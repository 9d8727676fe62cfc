/*
 * Checks when an activity may be rated and which steps of a plan are open, with the clock held
 * still for the first.
 */
import { dayjs } from "../../../platform/dates";
import { Task, type TaskFields } from "../../model/actionPlans/Task";
import { hasEnoughTimeElapsed } from "./hasEnoughTimeElapsed";
import { StepStatus, transformSteps } from "./transformSteps";

// The clock is faked in each rating case, so it is given back after every test.
afterEach(() => jest.useRealTimers());

// The start at 23:00 on 1 June counts as its midnight: three days are full at 00:00 on 4 June, not
// at 23:00.
test.each([
  [3, "2026-06-03T23:59", false],
  [3, "2026-06-04T00:00", true],
  [5, "2026-06-04T23:59", false],
  [5, "2026-06-05T00:00", true],
  [2, "2026-07-01T00:00", false],
  [7, "2026-07-01T00:00", false],
])("an activity of %d days, started late on 1 June, can be rated at %s: %s", (duration, now, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(hasEnoughTimeElapsed({ createdTime: dayjs(new Date(2026, 5, 1, 23)), duration })).toBe(expected);
  expect(hasEnoughTimeElapsed({ duration })).toBe(false);
});

const { Completed: done, InProgress: open, NotPerformed: locked } = StepStatus;

// In the last but one row the third step stays done although the second isn't.
test.each([
  [",,", [open, locked, locked]],
  ["Completed,,", [done, open, locked]],
  ["COMPLETED,Active,", [done, open, locked]],
  ["Completed,,Completed", [done, open, done]],
  [",active,", [open, open, locked]],
])("the steps %j are open up to the first one that isn't done", (statuses, expected) => {
  const tasks = statuses.split(",").map((status) => new Task({ status } as TaskFields));
  expect(transformSteps(tasks).map(({ status }) => status)).toEqual(expected);
});

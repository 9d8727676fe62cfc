import { fireEvent, screen } from "@testing-library/react-native";
import { createElement, Fragment } from "react";
import { type Options, openEngagementScreen } from "./openEngagementScreen";

export const EAT_HEALTHY = "ap1eatkvovr1";

/** The ids of the sample plan "Eat Healthy". */
export const activityOf = (step: number, activity = 1) => ({
  actionPlanId: EAT_HEALTHY,
  activityId: `ap1tk${step}act${activity}kvovr1`,
  taskId: `ap1tk${step}kvovr1`,
});

interface Progress {
  /** The number of the next step's activity that is under way. */
  started?: number;
  stepsDone?: number;
}

/** A sample member who follows "Eat Healthy". `show` opens the first screen; `answers` can be set from then on. */
export async function followPlan({ started, stepsDone = 0 }: Progress = {}, options: Omit<Options, "answers"> = {}) {
  const answers: NonNullable<Options["answers"]> = {};
  const opened = openEngagementScreen(createElement(Fragment), { ...options, answers });
  const service = opened.sdk.services.value.actionPlansService;
  await service.registerActionPlan(EAT_HEALTHY);
  const steps = Array.from({ length: stepsDone }, (_, index) => activityOf(index + 1));
  await Promise.all(steps.map((step) => service.updateActivity({ ...step, feedback: [] })));
  if (started) await service.registerActivity("m1", activityOf(stepsDone + 1, started));
  opened.sent.length = 0;
  return { ...opened, answers, writes: () => opened.sent.filter(({ line }) => /^(?!GET).*actionplans/.test(line)) };
}

/** Waits for a control, and presses the last one of that name. */
export async function press(name: string | RegExp, role = "button") {
  const controls = await screen.findAllByRole(role, { name });
  fireEvent.press(controls[controls.length - 1]);
}

/*
 * Builds the details of single tasks, with the activities a member can choose from, and files them
 * by task id. taskSummary makes the part that the plan details share, and taskInfo adds the
 * activities to it. The table covers the five tasks of Eat Healthy, Get Active and Reduce Stress.
 */
import { activityIdOf, type Plan, plans, taskDurations, taskIdOf } from "./plans";

export type ActivityKind = "Challenge" | "Video" | "Article" | "Mealplan";
export type ActivityReference = [kind: ActivityKind, referenceId: string];

export interface TaskActivity {
  activityId: string;
  activityType: ActivityKind;
  referenceId: string;
  feedback: { questionId: string; question: string }[];
  status?: string;
  createdTMS?: string;
}

export interface TaskSummary {
  taskId: string;
  taskOrder: number;
  duration: number;
  isMandatory: boolean;
  status?: string;
}

export interface TaskInfo extends TaskSummary {
  activities: TaskActivity[];
}

/**
 * The order must lie between 1 and 5, as it is lowered by one to index taskDurations: task 3 lasts
 * 5 days, and a task 6 would have an undefined duration.
 */
export const taskSummary = (plan: Plan, taskOrder: number, status?: string): TaskSummary => ({
  taskId: taskIdOf(plan, taskOrder),
  taskOrder,
  duration: taskDurations[taskOrder - 1],
  isMandatory: true,
  status,
});

/**
 * Activity ids follow from position, so reordering the references changes them. The second
 * reference of Eat Healthy's first task gets ap1tk1act2kvovr1. The question uses the kind in lower
 * case, as in "Was this mealplan helpful?"
 */
export const taskInfo = (
  plan: Plan,
  taskOrder: number,
  activities: ActivityReference[],
  status?: string,
): TaskInfo => ({
  ...taskSummary(plan, taskOrder, status),
  activities: activities.map(([activityType, referenceId], index) => ({
    activityId: activityIdOf(plan, taskOrder, index + 1),
    activityType,
    referenceId,
    feedback: [{ questionId: "1", question: `Was this ${activityType.toLowerCase()} helpful?` }],
  })),
});

const challenges = (...ids: string[]) => ids.map((id): ActivityReference => ["Challenge", id]);
const videoAmongArticles = (first: string, video: string, last: string): ActivityReference[] => [
  ["Article", first],
  ["Video", video],
  ["Article", last],
];

const { eatHealthy, getActive, reduceStress } = plans;

const startedTask = taskInfo(eatHealthy, 1, challenges("CL0032294", "CL0032317", "CL0032322"), "Active");
// Agrees with eatHealthyResponse, which names this challenge, CL0032294, as the current activity.
// Keep the two in step.
Object.assign(startedTask.activities[0], { status: "Active", createdTMS: "2020-10-08T17:30:21.250Z" });

const tasks = [
  startedTask,
  taskInfo(eatHealthy, 2, [
    ["Video", "CL0031269"],
    ["Article", "CL0031267"],
    ["Video", "CL0031268"],
  ]),
  taskInfo(eatHealthy, 3, [["Mealplan", "Mediterranean-5day"], ...challenges("CL0032332", "CL0032341")]),
  taskInfo(eatHealthy, 4, videoAmongArticles("CL0031270", "CL0031272", "CL0031271")),
  taskInfo(eatHealthy, 5, challenges("CL0032347", "CL0032351", "CL0032355")),
  taskInfo(getActive, 1, challenges("CL0033179", "CL0033228", "CL0033167"), "completed"),
  taskInfo(
    getActive,
    2,
    [
      ["Article", "CL0033701"],
      ["Article", "CL0033702"],
      ["Article", "CL0033703"],
    ],
    "completed",
  ),
  taskInfo(getActive, 3, challenges("CL0033711", "CL0033712", "CL0033713"), "completed"),
  taskInfo(
    getActive,
    4,
    [
      ["Article", "CL0033721"],
      ["Article", "CL0033722"],
      ["Article", "CL0033723"],
    ],
    "completed",
  ),
  taskInfo(getActive, 5, challenges("CL0033731", "CL0033732", "CL0033733"), "completed"),
  taskInfo(reduceStress, 1, challenges("CL0033179", "CL0033228", "CL0033167"), "completed"),
  taskInfo(reduceStress, 2, videoAmongArticles("CL0033171", "CL0033441", "CL0033172")),
  taskInfo(reduceStress, 3, challenges("CL0033189", "CL0033158", "CL0033199")),
  taskInfo(reduceStress, 4, videoAmongArticles("CL0033174", "CL0033519", "CL0033175")),
  taskInfo(reduceStress, 5, challenges("CL0033208", "CL0033216", "CL0033149")),
];

/**
 * A lookup for a task of another plan gives undefined. If two tasks had the same id, the later one
 * would replace the earlier.
 */
export const taskInfoById: ReadonlyMap<string, TaskInfo> = new Map(tasks.map((task) => [task.taskId, task]));

/*
 * Builds the model's plan, with its tasks and their activities, from the server's answers and the
 * content's texts. `transformActionPlan` works downwards: each task is matched with its step text,
 * then each activity with a known type. `required` stops the work at the first missing value, so
 * no half-built plan gets out. Nothing is kept between calls.
 */
import { MalformedAnswerError } from "../../api/errors";
import type { ActivityAnswer, PlanAnswer, TaskAnswer } from "../../api/tables/actionPlansApi";
import { ActionPlan, Status } from "../../model/actionPlans/ActionPlan";
import type { PlanContent, StepContent } from "../../model/actionPlans/ActionPlansContent";
import { Activity, ActivityType } from "../../model/actionPlans/Activity";
import { Task } from "../../model/actionPlans/Task";
import { equalsIgnoringCase, recordsOf, textOf, textsOf } from "../../utils/answers";
import { apiDateOrStringToDateTime } from "../../utils/dates";
import type { Pictures } from "../ServiceContext";
import { resolveImage } from "../transforming";

/**
 * An empty `tasks` doesn't mean that the plan has none: the service loads them only for the first
 * active plan, while `totalTasks` comes from the plan itself.
 */
export interface PlanWithTasks {
  plan: PlanAnswer;
  tasks: TaskAnswer[];
}

/** Throws where an id or a number is missing without which the plan can't be followed. A missing text is empty. */
export function transformActionPlan({ plan, tasks }: PlanWithTasks, content: PlanContent, pictures: Pictures) {
  // `getImage` is handed over without its object, so an implementation must not rely on `this`.
  const image = (name: keyof ActionPlan["images"]) => resolveImage(content.images?.[name]?.url, pictures.getImage);
  // A status that is neither of these, or none at all, gives undefined here; the plan then becomes
  // inactive and not in progress.
  const status = [Status.ACTIVE, Status.COMPLETED].find((each) => equalsIgnoringCase(plan.status, each));
  // The tasks come first, so a fault in one is thrown before a missing `totalTasks` is noticed.
  // `version` is the id up to its last `vr1`, because the match is greedy: `avr1bvr1` gives
  // `avr1b`. An id without `vr1` stays whole.
  return new ActionPlan({
    tasks: tasks.map((task) => transformPlanTask(task, content)),
    planName: textOf(content.planName),
    widgetSubtitle: textOf(content.widgetSubtitle),
    planListSubtitle: textOf(content.planListSubtitle),
    planDetailTitle: textOf(content.planDetailTitle),
    planDetailDesc: textOf(content.planDetailDesc),
    images: {
      card: image("card"),
      inactive: image("inactive"),
      details: image("details"),
      progress: image("progress"),
      current: image("current"),
    },
    actionPlanId: required(plan, "actionPlanId"),
    deviceRequired: content.deviceRequired ?? false,
    currentActivityId: textOf(plan.currentActivityId),
    currentTaskId: textOf(plan.currentTaskId),
    version: textOf(plan.actionPlanId).replace(/^(.*)vr1.*$/, "$1"),
    category: textOf(plan.category),
    planType: textOf(plan.planType),
    inProgress: status === Status.ACTIVE,
    status: status ?? Status.INACTIVE,
    tasksCompleted: plan.tasksCompleted ?? 0,
    totalTasks: required(plan, "totalTasks"),
    activityType: textOf(plan.activityType),
    referenceId: textOf(plan.referenceId),
    displayPrograms: textsOf(plan.displayPrograms),
    createdTMS: textOf(plan.createdTMS),
  });
}

function transformPlanTask(task: TaskAnswer, { steps }: PlanContent): Task {
  // The ids must match exactly, case included. Steps that no loaded task names are passed over
  // without an error.
  const step = recordsOf(steps).find(({ id }) => id === task.taskId);
  if (!step) throw new MalformedAnswerError(`Missing WCS data for task ${JSON.stringify(task)}`);
  // The check runs before `transformTask`, which would only warn about missing activities and go
  // on with an empty list.
  return transformTask({ ...task, activities: required(task, "activities") }, step);
}

/** On its own a task may lack its activities; a plan's may not. */
export function transformTask(task: Omit<TaskAnswer, "activities"> & Partial<TaskAnswer>, step: StepContent): Task {
  if (task.activities === undefined) console.warn("dCSActivities undefined in ActionPlansTransformer");
  // Activities carry no duration of their own, so each gets its task's: with a task of 3, both of
  // its activities get 3.
  const duration = task.duration ?? 0;
  return new Task({
    id: required(task, "taskId"),
    taskOrder: required(task, "taskOrder"),
    duration,
    isMandatory: task.isMandatory ?? false,
    title: textOf(step.stepTitle),
    status: textOf(task.status),
    description: textOf(step.description),
    activities: recordsOf(task.activities).map((activity) => transformActivity(activity, duration)),
  });
}

function transformActivity(activity: ActivityAnswer, duration: number): Activity {
  // The result has the model's spelling and not the server's, so "MealPlan" becomes "mealplan". A
  // single unknown type throws and takes the whole plan with it.
  const activityType = Object.values(ActivityType).find((type) => equalsIgnoringCase(activity.activityType, type));
  if (!activityType) throw new MalformedAnswerError(`Invalid activity type ${activity.activityType}`);
  return new Activity({
    activityId: activity.activityId,
    referenceId: activity.referenceId,
    activityType,
    feedback: recordsOf(activity.feedback).map((feedback) => ({
      questionId: required(feedback, "questionId"),
      question: textOf(feedback.question),
      response: textOf(feedback.response),
    })),
    status: textOf(activity.status),
    duration,
    createdTime: apiDateOrStringToDateTime(activity.createdTMS),
  });
}

function required<T extends object, Name extends keyof T & string>(record: T, name: Name): T[Name] {
  // Only undefined counts as missing. A `totalTasks` of 0 passes, and so would an empty string or
  // null.
  if (record[name] !== undefined) return record[name];
  throw new MalformedAnswerError(
    `While transforming response, required field ${name} was not found in ${JSON.stringify(record)}.`,
  );
}

/*
 * Plays the server side of action plans on a sample member's state. A member has at most one
 * active plan, which holds a map of activity progress; `tasksOf` merges that map into the
 * library's tasks and derives each task's status, and the plan list, the task details and the
 * checks before completion all build on it. Start a plan before setting activities, and complete
 * its tasks before rating it, or the calls answer `isSuccess: false`. Completion records the plan,
 * ends it and reports the badge and points.
 */
import { dayjs } from "../../../platform/dates";
import { writeActionPlansContent } from "../payloads/actionPlans/actionPlansContent";
import { type PlanEntry, planEntry } from "../payloads/actionPlans/planLists";
import type { TaskInfo } from "../payloads/actionPlans/taskInfo";
import { videoComponent } from "../payloads/actionPlans/videoComponent";
import { PLAN_LIST } from "../takesRequest";
import { onDelete, onGet, onPost, onPut } from "./Answer";
import { badgeEarnedAt } from "./badges";
import { planTasks } from "./library/planTasks";
import { videos } from "./library/videos";
import { drawings } from "./pictures/drawings";
import type { SampleMember } from "./SampleMember";

/** The current task of a plan whose tasks are done and that waits for its rating. */
export const AWAITING_RATING = "planLevelFeedback";

const ACTIVITY = "actionplans/activities/activity";
/**
 * The end anchor keeps longer paths such as `actionplans/activities/activity` from matching as a
 * plan id.
 */
const ONE_PLAN = /actionplans\/\w+$/;

/**
 * Both are optional because the delete request passes its query here, where either may be absent.
 */
interface ActivityChoice {
  actionPlanId?: string;
  activityId?: string;
}

/**
 * Gives the progress only if this very plan is the active one, so asking about another plan looks
 * the same as having none.
 */
const activeAs = ({ activePlan }: SampleMember, planId?: string) =>
  activePlan?.actionPlanId === planId ? activePlan : undefined;

/** A task is completed by any one of its activities. */
function tasksOf(member: SampleMember, planId?: string): TaskInfo[] | undefined {
  // Undefined for a plan that isn't active; its tasks are still listed, but without progress.
  const progress = activeAs(member, planId)?.activities;
  return planTasks
    .find(({ plan }) => plan.actionPlanId === planId)
    ?.tasks.map((task) => {
      // Progress is spread last, so its status and start time win over the fields of the library's
      // activity.
      const activities = task.activities.map((activity) => ({ ...activity, ...progress?.get(activity.activityId) }));
      // "Completed" is tried first: a task with one completed and one active activity counts as
      // completed. If neither occurs, the status is undefined.
      const status = ["Completed", "Active"].find((each) => activities.some((activity) => activity.status === each));
      return { ...task, status, activities };
    });
}

const planList = (member: SampleMember): PlanEntry[] =>
  planTasks.map(({ plan }) => {
    // The active plan shows as active even if it was completed before; an earlier completion shows
    // again once the plan is left.
    const active = activeAs(member, plan.actionPlanId);
    if (!active)
      return {
        ...planEntry(plan),
        status: member.plansCompleted.includes(plan.actionPlanId) ? "Completed" : undefined,
      };

    const tasks = tasksOf(member, plan.actionPlanId) ?? [];
    const openTasks = tasks.filter(({ status }) => status !== "Completed");
    // Looks only into the first open task. With two of five tasks completed, that is the first of
    // the remaining three, and `tasksCompleted` is 5 - 3 = 2. With no open task left, the task id
    // becomes the rating marker.
    const activity = openTasks[0]?.activities.find(({ status }) => status === "Active");
    return {
      ...planEntry(plan),
      status: "Active",
      createdTMS: active.createdTMS,
      tasksCompleted: tasks.length - openTasks.length,
      currentTaskId: openTasks[0]?.taskId ?? AWAITING_RATING,
      currentActivityId: activity?.activityId,
      activityType: activity?.activityType,
      referenceId: activity?.referenceId,
    };
  });

/**
 * Replaces whatever plan is active, along with its progress, so switching needs no leaving first.
 * Starting the same plan again also begins with an empty map. An unknown id changes nothing.
 */
function startPlan(member: SampleMember, actionPlanId: string) {
  if (!tasksOf(member, actionPlanId)) return { isSuccess: false };
  member.activePlan = { actionPlanId, createdTMS: dayjs().toISOString(), activities: new Map() };
  member.plansStarted += 1;
  return { isSuccess: true };
}

/**
 * The progress goes with the plan, while the records of started and completed plans stay.
 */
function leavePlan(member: SampleMember, planId?: string) {
  const isSuccess = activeAs(member, planId) !== undefined;
  if (isSuccess) member.activePlan = undefined;
  return { isSuccess };
}

function completePlan(member: SampleMember, planId: string) {
  // An unknown plan gives undefined here and is refused like an unfinished one. A plan that isn't
  // active is refused too, since its tasks carry no progress.
  if (!tasksOf(member, planId)?.every(({ status }) => status === "Completed")) return { isSuccess: false };
  // Recorded before the badge is looked up, so the count includes this plan: the first completion
  // asks for the badge at 1. A plan completed twice is counted twice.
  member.plansCompleted.push(planId);
  return {
    ...leavePlan(member, planId),
    earnedBadge: badgeEarnedAt("ACHIEVE", member.plansCompleted.length),
    earnedPoints: 100,
  };
}

/** Without a status the activity is left. A completed one stays completed. */
function setActivityStatus(
  member: SampleMember,
  { actionPlanId, activityId = "" }: ActivityChoice,
  status?: "Active" | "Completed",
) {
  const progress = activeAs(member, actionPlanId)?.activities;
  // The request names no task that is used here; the task is found through the activity, and its
  // duration is needed for the start date.
  const task = tasksOf(member, actionPlanId)?.find(({ activities }) =>
    activities.some((each) => each.activityId === activityId),
  );
  if (!progress || !task) return { isSuccess: false };
  // Answers success without points, so repeating a completion earns nothing more, and neither a
  // restart nor a delete can undo it.
  if (progress.get(activityId)?.status === "Completed") return { isSuccess: true };

  // Dated back by the days that it lasts, so that nobody has to wait them out for "Next Step".
  const createdTMS = dayjs().subtract(task.duration, "day").subtract(1, "hour").toISOString();
  // With a duration of 3 the start lies three days and an hour back, so the difference in whole
  // days comes to 3. Completing doesn't require a started activity, as the entry is simply set.
  if (status) progress.set(activityId, { status, createdTMS });
  else progress.delete(activityId);
  return { isSuccess: true, earnedPoints: status === "Completed" ? 10 : undefined };
}

/** A member can start any of the six plans, switch, and work through it to its rating. */
export const planAnswers = [
  onGet(PLAN_LIST, ({ member }) => ({ actionPlans: planList(member) })),
  onPut<{ actionPlanId: string }>(PLAN_LIST, ({ member, body }) => completePlan(member, body.actionPlanId)),
  onGet("actionplans/tasks/taskinfo", ({ member, query, t }) => {
    const task = tasksOf(member, query.actionPlanId)?.find(({ taskId }) => taskId === query.taskId);
    // Goes only into the second variant given to `t`, the Spanish one; the English answer is the
    // task as it stands.
    const feedback = [{ questionId: "1", question: "¿Le sirvió esta actividad?" }];
    return task && t(task, { ...task, activities: task.activities.map((activity) => ({ ...activity, feedback })) });
  }),
  onPost<ActivityChoice>(ACTIVITY, ({ member, body }) => setActivityStatus(member, body, "Active")),
  onPut<ActivityChoice>(ACTIVITY, ({ member, body }) => setActivityStatus(member, body, "Completed")),
  onDelete(ACTIVITY, ({ member, query }) => setActivityStatus(member, query)),
  onPost<{ contentId: string }>("actionplans/content/consumed", ({ member, body }) => {
    member.read.add(body.contentId);
    return {};
  }),
  onGet(ONE_PLAN, ({ member, id }) => {
    // Reuses the list's entry, so a single plan and the list agree on status and current task. An
    // unknown id yields no answer.
    const entry = planList(member).find(({ actionPlanId }) => actionPlanId === id);
    return entry && { ...entry, tasks: tasksOf(member, id)?.map((task) => ({ ...task, activities: undefined })) };
  }),
  onPost(ONE_PLAN, ({ member, id }) => startPlan(member, id)),
  onDelete(ONE_PLAN, ({ member, id }) => leavePlan(member, id)),

  onGet("ENGAGE_ACTION-PLANS_RN_V1", ({ t }) => {
    const content = writeActionPlansContent(t, t);
    // This picture's name never passes through the host's `getImage`.
    return { ...content, addDeviceScreen: { ...content.addDeviceScreen, image: { url: drawings.addDevice } } };
  }),
  onGet("Engage_Action_Plan_Video_Component", ({ t }) => ({
    default: {
      ...videoComponent.default,
      videos: Object.fromEntries(Object.values(videos(t)).map(({ id, title }) => [id, { id, title }])),
    },
  })),
];

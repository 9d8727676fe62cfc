/*
 * Describes the requests for action plans, their tasks and activities, and for message feedback,
 * as rows that `createClient` turns into functions. The answer types give the shape in which data
 * arrives, and the readers built from them run on the parsed JSON. Reads and updates yield a
 * record, while the two event publishers hand back the response itself. Paths are built up from
 * shared constants, so a change to one moves each row that uses it.
 */
import type { Feedback } from "../../model/actionPlans/Activity";
import { asUpdateResult } from "../../model/actionPlans/updates";
import { asFlag, asNumber, asTexts, listOf, recordOf } from "../../utils/readers";
import type { Operations } from "../createClient";
import { json, raw } from "../send";
import { ENGAGE, MEMBER } from "./paths";

/**
 * Differs from the model in `feedback`, whose `response` is still plain text here and has to be
 * converted before it fits the model.
 */
export interface ActivityAnswer {
  activityId: string;
  activityType: string;
  createdTMS?: string;
  feedback?: (Omit<Feedback, "response"> & { response?: string })[];
  referenceId: string;
  status?: string;
}

export interface TaskAnswer {
  activities: ActivityAnswer[];
  duration?: number;
  isMandatory?: boolean;
  status?: string;
  taskId: string;
  taskOrder: number;
}

/**
 * Holds no tasks, only their count and the current ids. The plan's info row gives the task ids,
 * and the task info row gives one task with its activities.
 */
export interface PlanAnswer {
  actionPlanId: string;
  activityType?: string;
  category?: string;
  createdTMS?: string;
  currentActivityId?: string;
  currentTaskId?: string;
  displayPrograms?: string[];
  planType?: string;
  referenceId?: string;
  status?: string;
  tasksCompleted?: number;
  totalTasks: number;
}

/**
 * Readers are named for the numbers, flags and nested lists; text fields such as `taskId` have
 * none here.
 */
const asTask = recordOf<TaskAnswer>({
  activities: listOf(recordOf({ feedback: listOf(recordOf({})) })),
  duration: asNumber,
  isMandatory: asFlag,
  taskOrder: asNumber,
});

const asPlan = recordOf<PlanAnswer>({ displayPrograms: asTexts, tasksCompleted: asNumber, totalTasks: asNumber });

/**
 * `as const` keeps the literal text of these paths. The parameter types are worked out from the
 * names in braces, which a plain `string` would lose.
 */
const PLANS = `${MEMBER}/actionplans` as const;
const PLAN = `${PLANS}/{actionPlanId}` as const;
const ACTIVITY = `${PLANS}/activities/activity` as const;

/**
 * Shared by both versions of the plan list, which differ only in their path. Both query parameters
 * are optional, as neither is listed as required.
 */
const planList = {
  method: "GET",
  query: ["activeActionPlan", "stateCd"],
  read: json(recordOf<{ actionPlans?: PlanAnswer[] }>({ actionPlans: listOf(asPlan) })),
} as const;
/**
 * Expects a JSON record, so an update answered with an empty body rejects even when its status is
 * 204.
 */
const updateResult = json(asUpdateResult);

/**
 * Several rows share a path and are told apart by method. A name in `required` is only checked,
 * and must stand in `query` too to be sent, which is why task info lists its two ids twice. The
 * activity path has no id in braces, so unregistering passes three ids in the query, while
 * registering and updating send a body. `satisfies` checks the rows without widening their literal
 * types.
 */
export const ActionPlansApi = {
  actionPlansControllerActionPlansEventPublisher: {
    method: "POST",
    path: `${PLANS}/content/consumed`,
    body: "json",
    read: raw,
  },
  actionPlansControllerGetActionPlans: { ...planList, path: PLANS },
  actionPlansControllerGetActionPlansV2: { ...planList, path: `${ENGAGE}/v2/member/{mbrUid}/actionplans` },
  actionPlansControllerGetActionPlansInfo: {
    method: "GET",
    path: PLAN,
    read: json(recordOf<{ tasks?: { taskId: string }[] }>({ tasks: listOf(recordOf({})) })),
  },
  actionPlansControllerGetActionPlansTaskInfo: {
    method: "GET",
    path: `${PLANS}/tasks/taskinfo`,
    query: ["taskId", "actionPlanId"],
    required: ["taskId", "actionPlanId"],
    read: json(asTask),
  },
  actionPlansControllerRegisterActionPlan: { method: "POST", path: PLAN, body: "json", read: updateResult },
  actionPlansControllerRegisterActivity: { method: "POST", path: ACTIVITY, body: "json", read: updateResult },
  actionPlansControllerUnregisterActionPlan: { method: "DELETE", path: PLAN, read: updateResult },
  actionPlansControllerUnregisterActivity: {
    method: "DELETE",
    path: ACTIVITY,
    query: ["actionPlanId", "taskId", "activityId"],
    required: ["actionPlanId", "taskId", "activityId"],
    read: updateResult,
  },
  actionPlansControllerUpdateActionPlan: { method: "PUT", path: PLANS, body: "json", read: updateResult },
  actionPlansControllerUpdateActivity: { method: "PUT", path: ACTIVITY, body: "json", read: updateResult },
} as const satisfies Operations;

/**
 * `raw` reads a clone to rule out a web page, so the caller can still read the body of the
 * response it gets.
 */
export const MemberMessageFeedbackApi = {
  memberMessageFeedbackControllerMemberMessageEventPublisher: {
    method: "POST",
    path: `${MEMBER}/message/notificationfeedback`,
    body: "json",
    read: raw,
  },
} as const satisfies Operations;

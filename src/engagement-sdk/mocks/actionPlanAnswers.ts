/*
 * Answers the mocked requests about action plans: the list, an update, one task and one plan. The
 * list is module state that a setter replaces, while tasks and plans are looked up by the id in
 * the URL. An id without a record is logged and ends in a thrown 404.
 */
import { EngagementLogger } from "../utils/EngagementLogger";
import { urlParams } from "../utils/urls";
import { wait } from "../utils/wait";
import { planInfoById } from "./payloads/actionPlans/planInfo";
import { eatHealthyResponse, type PlanList } from "./payloads/actionPlans/planLists";
import { taskInfoById } from "./payloads/actionPlans/taskInfo";
import { badgeLevels } from "./payloads/badges/badgeLevels";

const logger = new EngagementLogger();

let planList = eatHealthyResponse;

export const getActionPlansMockResponse = () => planList;

export function setActionPlansMockResponse(list: PlanList) {
  planList = list;
}

/** Takes a second, and earns a random badge, or none, and random points. */
export async function putActionPlansMockResponse() {
  await wait(1000);
  // The undefined entry means no badge and is as likely as each single level.
  const outcomes = [...badgeLevels, undefined];
  return {
    isSuccess: true,
    earnedBadge: outcomes[Math.floor(outcomes.length * Math.random())],
    earnedPoints: Math.floor(200 * Math.random()),
  };
}

function notFound(warning: string): never {
  logger.warn(warning);
  // A plain record and not an Error, so a catcher finds a status but no message or stack.
  throw { status: 404 };
}

export function getMockActionPlansTaskInfoResponse(_body: string | undefined, url: string) {
  const taskId = String(urlParams(url).taskId);
  return taskInfoById.get(taskId) ?? notFound(`mock action plans task info: no task info for ${taskId}`);
}

export function getActionPlanInfoMockResponse(_body: string | undefined, url: string) {
  // The greedy start makes the id all that follows the last "actionplans/", a query included.
  const [, planId = ""] = /.*actionplans\/(.*)/.exec(url) ?? [];
  return planInfoById.get(planId) ?? notFound(`mock action plans info: no info for ${planId}`);
}

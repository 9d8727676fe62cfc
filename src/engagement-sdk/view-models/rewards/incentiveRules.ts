import type { BexProgram, BexStep, BexTask } from "../../model/rewards/incentives";
import type { ActivityTag, RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import { recordsOf, textOf } from "../../utils/answers";
import { parseHtmlResponse } from "./parseHtmlResponse";

export const isCompleted = ({ status }: Pick<BexStep, "status">) => status === "COMPLETED";

/** The key activity, as long as it is still to be done. */
export const findPendingGatekeeper = (programs: BexProgram[]) =>
  programs.find((program) => program.isGatekeeper && !isCompleted(program));

/** The programs as a list shows them: described in plain text, the completed ones last. */
export const toWaysToEarn = (programs: BexProgram[]): BexProgram[] =>
  [...programs.filter((program) => !isCompleted(program)), ...programs.filter(isCompleted)].map((program) => ({
    ...program,
    description: parseHtmlResponse(textOf(program.description)),
  }));

export const getCompletedTasks = (programs: BexProgram[]): BexTask[] =>
  programs.flatMap(({ subPrograms }) => subPrograms.flatMap(({ tasks }) => tasks.filter(isCompleted)));

export const findActionLink = (content: RewardsCmsDocument | undefined, actionType: string | undefined) =>
  recordsOf(content?.collectRewardsDollars?.sso).find(({ code }) => actionType && code === actionType);

/** An activity's name in analytics events; empty when it has none. */
export const findTag = (tags: ActivityTag[] | undefined, activityCode: string | undefined): string =>
  textOf(recordsOf(tags).find(({ code }) => code === activityCode)?.tag);

/** "$25", or the bare number for a member who collects points. */
export const formatReward = (amount: number, rewardType?: string) => `${rewardType === "POINTS" ? "" : "$"}${amount}`;

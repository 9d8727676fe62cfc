/*
 * Reduces the server's activities and incentives to the fields of the model, and adds to each
 * incentive program the `rewardData` that a screen can show. The work goes in two passes:
 * `transformProgram` first cleans the tree of programs, sub-programs, tasks and sub-tasks, then
 * `getRewardItem` walks the clean tree to build nested breakdowns. Texts and links come from the
 * content, which may be missing.
 */
import type { BexIncentivesAnswer, BexProgramAnswer } from "../../api/tables/rewardsApi";
import type {
  BexActivity,
  BexIncentives,
  BexRewardedStep,
  BexStep,
  BexSubProgram,
  BexTask,
  RewardBreakdown,
  RewardData,
} from "../../model/rewards/incentives";
import type { RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import type { SsoLink } from "../../model/SsoPayload";
import { pick, recordsOf, textOf } from "../../utils/answers";
import { formatApiDate } from "../../utils/dates";
import { fillTemplate } from "../../utils/fillTemplate";
import { listReader, type TransformContext } from "../transforming";

type Content = RewardsCmsDocument | undefined;

const list = listReader("BexTransformer");

/**
 * Field names shared by the levels of the tree. Sub-tasks take `step` without an amount, and the
 * levels above take `rewardedStep`. `as const` keeps the exact names for the type of `pick`.
 */
const step = ["completionDate", "id", "status", "title"] as const;
const rewardedStep = [...step, "dollarAmount", "frequency"] as const;
const action = ["actionText", "actionType", "actionUrl"] as const;

export const transformBEXActivities = (activities: BexActivity[] | undefined, context: TransformContext) => ({
  activities: list(activities, "dCSActivities", context).map((activity) =>
    pick(activity, "completionDate", "dollarAmount", "id", "title"),
  ),
});

/**
 * A missing `manageMyRewards` counts as true, while a received false stays false. Absent
 * `valueAddedBenefits` stay undefined, so callers can tell them from an empty list.
 */
export const transformBEXIncentives = (
  answer: BexIncentivesAnswer,
  content: Content,
  context: TransformContext,
): BexIncentives => ({
  ...pick(answer, "earnedDollarAmount", "dollarAmountCap", "rewardType", "vitalPerksEnrolled"),
  manageMyRewards: answer.manageMyRewards ?? true,
  renewalDate: textOf(answer.renewalDate),
  valueAddedBenefits: answer.valueAddedBenefits ? recordsOf(answer.valueAddedBenefits) : undefined,
  programs: recordsOf(answer.programs).map((received) => {
    // `rewardData` is built from the transformed program, not the received one, because
    // `getRewardItem` relies on the sub-programs, tasks and sub-tasks being lists.
    const program = transformProgram(received, context);
    return { ...program, rewardData: getRewardItem(program, content, answer.rewardType) };
  }),
});

const transformProgram = (program: BexProgramAnswer, context: TransformContext): BexProgramAnswer => ({
  ...pick(
    program,
    ...rewardedStep,
    ...action,
    "activityCode",
    "cardType",
    "description",
    "isGatekeeper",
    "isSelfReported",
  ),
  subPrograms: recordsOf(program.subPrograms).map((subProgram) => ({
    ...pick(subProgram, ...rewardedStep, ...action, "description"),
    tasks: recordsOf(subProgram.tasks).map((task) => ({
      ...pick(task, ...rewardedStep),
      subTasks: list(task.subTasks, "dCSSubTasks", context).map((subTask) => pick(subTask, ...step, ...action)),
    })),
  })),
});

function getRewardItem(program: BexProgramAnswer, content: Content, rewardType?: string): RewardData {
  const { cardType, dollarAmount, subPrograms } = program;
  // Needs at least two sub-programs, a title on each of them and a card type that contains "or" in
  // lower case. One untitled sub-program turns the mode off for the whole program.
  const accordionMode =
    subPrograms.length > 1 && subPrograms.every(({ title }) => title) && textOf(cardType).includes("or");

  // A part's amount of 0 is written as "$0", and just a missing one gives an empty text.
  // `showAmount` also depends on the level, which the two functions below decide.
  const toBreakdown = (part: BexRewardedStep, mayShowAmount: boolean): RewardBreakdown => ({
    ...pick(part, "frequency", "status", "title"),
    amount: part.dollarAmount == null ? "" : `$${part.dollarAmount}`,
    showAmount: mayShowAmount && part.dollarAmount != null,
    statusText: getStatusText(part, content),
  });
  // Tasks show their amounts unless the card type is exactly "and". Sub-tasks have no amounts, so
  // their titles are enough.
  const taskBreakdown = (task: BexTask): RewardBreakdown => ({
    ...toBreakdown(task, cardType !== "and"),
    breakdowns: task.subTasks.map(({ title }) => ({ title })),
  });
  // A sub-program shows its own amount in accordion mode alone.
  const subProgramBreakdown = (subProgram: BexSubProgram): RewardBreakdown => ({
    ...toBreakdown(subProgram, accordionMode),
    description: subProgram.description,
    breakdowns: subProgram.tasks.map(taskBreakdown),
  });

  // The program's amount carries no dollar sign for points: 500 gives "500" with "POINTS" and
  // "$500" otherwise. An amount of 0 gives an empty text here, unlike in the breakdowns.
  return {
    accordionMode,
    amount: dollarAmount ? `${rewardType === "POINTS" ? "" : "$"}${dollarAmount}` : "",
    breakdowns: subPrograms.map(subProgramBreakdown),
    frequency: program.frequency,
    pointsText: content?.howToEarnRewardsPoints?.points,
    ssoConfig: getSsoConfig(program, content),
    status: isCompleted(program) ? "COMPLETED" : "INPROGRESS",
    statusText: getStatusText(program, content),
  };
}

/** Programs share the content's links, so each gets a copy. */
function getSsoConfig(program: BexProgramAnswer, content: Content): SsoLink | undefined {
  const { actionType, actionUrl } = program;
  const { sso, tobaccoFreeActionUrl, viewNow } = content?.collectRewardsDollars ?? {};
  // The program's `actionType` must be set, or a link without a code would match a program without
  // a type.
  const link = recordsOf(sso).find(({ code }) => actionType && code === actionType);
  // No matching link gives undefined, and a link without an `actionUrl` is copied unchanged.
  if (!link || !actionUrl) return link && { ...link };
  // A completed program whose address is the content's tobacco-free one gets the `viewNow` text,
  // if there is one. Other programs keep the link's text.
  const isFinishedTobaccoProgram = isCompleted(program) && actionUrl === tobaccoFreeActionUrl;
  return {
    ...link,
    lnkText: (isFinishedTobaccoProgram && viewNow) || link.lnkText,
    additionalParams: { ...link.additionalParams, actionUrl },
  };
}

const isCompleted = ({ status }: BexStep) => status === "COMPLETED";

/**
 * The date is filled in for completed parts, and the rest get an empty text. Programs,
 * sub-programs and tasks share this rule.
 */
const getStatusText = (part: BexStep, content: Content) =>
  isCompleted(part)
    ? fillTemplate(content?.collectRewardsDollars?.completed, { "{date}": formatApiDate(part.completionDate) })
    : "";

/*
 * Describes the reward, badge and self-reporting endpoints together with the readers that turn
 * their JSON answers into typed values. The Answer types state what an endpoint itself delivers,
 * which is less than the model types hold in several cases. The readers are composed from the
 * small ones in utils/readers and run through json when an answer arrives. They are constants
 * evaluated while the module loads, so a reader has to stand above the reader or table that uses
 * it.
 */
import type { RewardProgramProgress } from "../../model/rewards/AboutRewards";
import { type AchievementProgress, asAchievementProgress } from "../../model/rewards/badges";
import type { BexActivity, BexIncentives, BexProgram, BexTask } from "../../model/rewards/incentives";
import type { MilestoneActivity, MilestoneProgress, RewardMilestones } from "../../model/rewards/milestones";
import type { SelfReportedActivityResponse } from "../../model/rewards/selfReporting";
import { asFlag, asNumber, listOf, recordOf } from "../../utils/readers";
import type { Operations } from "../createClient";
import { json } from "../send";
import { ENGAGE, MEMBER_V1 } from "./paths";

/**
 * An answer carries no rewardData, so reading that field from a program that comes straight from
 * the endpoint is a type error.
 */
export type BexProgramAnswer = Omit<BexProgram, "rewardData">;
/**
 * Partial makes the remaining fields optional, so callers must cope with an answer that lacks any
 * of them. The programs field is removed first and added again, because its items are the narrower
 * BexProgramAnswer.
 */
export type BexIncentivesAnswer = Partial<Omit<BexIncentives, "programs">> & { programs?: BexProgramAnswer[] };
/**
 * Replaces the model's milestones with an optional list of plain MilestoneProgress, so callers
 * must handle an answer without the list.
 */
export type MilestonesAnswer = Omit<RewardMilestones, "milestones"> & { milestones?: MilestoneProgress[] };
/**
 * The title is left out of each activity, so code that needs a full MilestoneActivity has to
 * supply it from elsewhere.
 */
export type MilestoneActivitiesAnswer = { activities?: Omit<MilestoneActivity, "title">[] };
export type RewardProgramsAnswer = { programs?: RewardProgramProgress[] };
export type BadgesAnswer = { achievements?: AchievementProgress[] };

/**
 * Only dollarAmount is given a reader of its own here. The other fields of BexActivity are vouched
 * for by the type argument alone, so a field that needs converting must be added to this record.
 */
const asBexActivities = recordOf<{ activities?: BexActivity[] }>({
  activities: listOf(recordOf({ dollarAmount: asNumber })),
});

/**
 * Kept apart from asBexIncentives, which nests it under each sub-program. Sub-tasks are read as
 * records with no field readers, so an amount inside a sub-task does not go through asNumber as
 * the task's own dollarAmount does.
 */
const asBexTasks = listOf(recordOf<BexTask>({ dollarAmount: asNumber, subTasks: listOf(recordOf({})) }));

/**
 * Follows the nesting of the answer: programs hold subPrograms, and these hold tasks. The
 * dollarAmount is read as a number separately at each of these levels, so a new level with amounts
 * needs its own entry. The flags go through asFlag for the same reason: the type argument by
 * itself converts nothing at run time.
 */
const asBexIncentives = recordOf<BexIncentivesAnswer>({
  dollarAmountCap: asNumber,
  earnedDollarAmount: asNumber,
  manageMyRewards: asFlag,
  programs: listOf(
    recordOf({
      dollarAmount: asNumber,
      isGatekeeper: asFlag,
      isSelfReported: asFlag,
      subPrograms: listOf(recordOf({ dollarAmount: asNumber, tasks: asBexTasks })),
    }),
  ),
  valueAddedBenefits: listOf(recordOf({})),
  vitalPerksEnrolled: asFlag,
});

/**
 * Both figures of a milestone go through asNumber, so that pointsEarned can be set against
 * totalPoints as numbers.
 */
const asMilestones = recordOf<MilestonesAnswer>({
  milestones: listOf(recordOf({ pointsEarned: asNumber, totalPoints: asNumber })),
});

/**
 * Reads the activities of a single milestone; the operation that uses it names the milestone in
 * its path.
 */
const asMilestoneActivities = recordOf<MilestoneActivitiesAnswer>({
  activities: listOf(recordOf({ pointsEarned: asNumber })),
});

/**
 * The counter pair and the three point fields are the numeric ones of a program. A numeric field
 * added to RewardProgramProgress needs an entry here too, since the type argument does not convert
 * it.
 */
const asRewardPrograms = recordOf<RewardProgramsAnswer>({
  programs: listOf(
    recordOf({
      counter: asNumber,
      maxCounter: asNumber,
      pointsEarned: asNumber,
      programPoints: asNumber,
      totalPoints: asNumber,
    }),
  ),
});

/**
 * Both operations sit under the v1 member path, so both need a mbrUid. The query names are listed
 * with their exact casing: benefitType has a capital, cardtype has none, and correcting one for
 * looks would change the request.
 */
export const BexApi = {
  bexControllerGetBexActivities: {
    method: "GET",
    path: `${MEMBER_V1}/bexactivities`,
    query: ["benefitType"],
    read: json(asBexActivities),
  },
  bexControllerGetBexIncentives: {
    method: "GET",
    path: `${MEMBER_V1}/bexincentives`,
    query: ["cardtype"],
    read: json(asBexIncentives),
  },
} as const satisfies Operations;

/**
 * Each achievement is read by asAchievementProgress from the badge model, so the rules for a
 * badge's fields are changed there and not in this table.
 */
export const BadgesApi = {
  badgesControllerGetBadges: {
    method: "GET",
    path: `${MEMBER_V1}/badges`,
    read: json(recordOf<BadgesAnswer>({ achievements: listOf(asAchievementProgress) })),
  },
} as const satisfies Operations;

/**
 * The activities path has a second placeholder, {milestoneCd}, besides the mbrUid that comes with
 * MEMBER_V1. The two milestone operations use separate readers because their answers differ: one
 * lists milestones with earned and total points, the other lists activities with earned points
 * only.
 */
export const RewardsApi = {
  rewardsControllerGetRewardsMilestones: {
    method: "GET",
    path: `${MEMBER_V1}/rewards/milestones`,
    read: json(asMilestones),
  },
  rewardsControllerGetRewardsMilestonesActivities: {
    method: "GET",
    path: `${MEMBER_V1}/rewards/milestones/{milestoneCd}/activities`,
    read: json(asMilestoneActivities),
  },
  rewardsControllerGetRewardsPrograms: {
    method: "GET",
    path: `${MEMBER_V1}/rewards/programs`,
    query: ["program"],
    read: json(asRewardPrograms),
  },
} as const satisfies Operations;

/**
 * The path starts from ENGAGE rather than a member prefix, so it has no {mbrUid} placeholder to
 * fill. The headers entry pairs the name metaSenderapp with the header name meta-senderapp, which
 * could not be written as a plain identifier because of its hyphen. The answer is read as a record
 * with no field readers, so its fields are typed but not converted.
 */
export const SelfReportedActivityRequestApi = {
  selfReportedActivityRequest: {
    method: "POST",
    path: `${ENGAGE}/member/selfreportedactvity`, // the server's spelling
    headers: { metaSenderapp: "meta-senderapp" },
    body: "json",
    read: json(recordOf<SelfReportedActivityResponse>({})),
  },
} as const satisfies Operations;

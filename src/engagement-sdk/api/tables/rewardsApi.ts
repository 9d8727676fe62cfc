import type { RewardProgramProgress } from "../../model/rewards/AboutRewards";
import type { AchievementProgress } from "../../model/rewards/badges";
import type { BexActivity, BexIncentives, BexProgram } from "../../model/rewards/incentives";
import type { MilestoneActivity, MilestoneProgress, RewardMilestones } from "../../model/rewards/milestones";
import type { SelfReportedActivityResponse } from "../../model/rewards/selfReporting";
import type { Operations } from "../createClient";
import { json } from "../send";
import { ENGAGE, MEMBER_V1 } from "./paths";

export type BexProgramAnswer = Omit<BexProgram, "rewardData">;
export type BexIncentivesAnswer = Partial<Omit<BexIncentives, "programs">> & { programs?: BexProgramAnswer[] };
export type MilestonesAnswer = Omit<RewardMilestones, "milestones"> & { milestones?: MilestoneProgress[] };
export type MilestoneActivitiesAnswer = { activities?: Omit<MilestoneActivity, "title">[] };
export type RewardProgramsAnswer = { programs?: RewardProgramProgress[] };
export type BadgesAnswer = { achievements?: AchievementProgress[] };

export const BexApi = {
  bexControllerGetBexActivities: {
    method: "GET",
    path: `${MEMBER_V1}/bexactivities`,
    query: ["benefitType"],
    read: json<{ activities?: BexActivity[] }>,
  },
  bexControllerGetBexIncentives: {
    method: "GET",
    path: `${MEMBER_V1}/bexincentives`,
    query: ["cardtype"],
    read: json<BexIncentivesAnswer>,
  },
} as const satisfies Operations;

export const BadgesApi = {
  badgesControllerGetBadges: { method: "GET", path: `${MEMBER_V1}/badges`, read: json<BadgesAnswer> },
} as const satisfies Operations;

export const RewardsApi = {
  rewardsControllerGetRewardsMilestones: {
    method: "GET",
    path: `${MEMBER_V1}/rewards/milestones`,
    read: json<MilestonesAnswer>,
  },
  rewardsControllerGetRewardsMilestonesActivities: {
    method: "GET",
    path: `${MEMBER_V1}/rewards/milestones/{milestoneCd}/activities`,
    read: json<MilestoneActivitiesAnswer>,
  },
  rewardsControllerGetRewardsPrograms: {
    method: "GET",
    path: `${MEMBER_V1}/rewards/programs`,
    query: ["program"],
    read: json<RewardProgramsAnswer>,
  },
} as const satisfies Operations;

export const SelfReportedActivityRequestApi = {
  selfReportedActivityRequest: {
    method: "POST",
    path: `${ENGAGE}/member/selfreportedactvity`, // the server's spelling
    headers: { metaSenderapp: "meta-senderapp" },
    body: "json",
    read: json<SelfReportedActivityResponse>,
  },
} as const satisfies Operations;

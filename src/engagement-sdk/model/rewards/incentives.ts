import type { SsoLink } from "../SsoPayload";

export interface BexAction {
  actionText?: string;
  /** Matches the `code` of a link in the rewards content. */
  actionType?: string;
  actionUrl?: string;
}

/** What every level of an incentive has. */
export interface BexStep {
  completionDate?: string;
  id?: string;
  /** "COMPLETED" once done. */
  status?: string;
  title?: string;
}

export interface BexRewardedStep extends BexStep {
  dollarAmount?: number;
  /** Such as "per year". */
  frequency?: string;
}

export interface BexSubTask extends BexStep, BexAction {}

export interface BexTask extends BexRewardedStep {
  subTasks: BexSubTask[];
}

export interface BexSubProgram extends BexRewardedStep, BexAction {
  description?: string;
  tasks: BexTask[];
}

export interface BexProgram extends BexRewardedStep, BexAction {
  activityCode?: string;
  /** Says how the sub-programs combine: "and", or a text that holds "or". */
  cardType?: string;
  /** May hold HTML. */
  description?: string;
  /** The key activity, which unlocks redeeming. */
  isGatekeeper?: boolean;
  isSelfReported?: boolean;
  rewardData: RewardData;
  subPrograms: BexSubProgram[];
}

/** A sub-program, a task or, with a title alone, a sub-task. */
export interface RewardBreakdown {
  amount?: string;
  breakdowns?: RewardBreakdown[];
  description?: string;
  frequency?: string;
  showAmount?: boolean;
  status?: string;
  statusText?: string;
  title?: string;
}

export type RewardStatus = "COMPLETED" | "INPROGRESS";

/** What a list item shows of a program. */
export interface RewardData {
  accordionMode: boolean;
  /** "$25", "25" for points, or empty. */
  amount: string;
  breakdowns: RewardBreakdown[];
  frequency?: string;
  pointsText?: string;
  /** The program's own copy of its link, with its `actionUrl`. */
  ssoConfig?: SsoLink;
  status: RewardStatus;
  statusText: string;
}

export interface ValueAddedBenefit extends BexAction {
  cardType?: string;
}

export interface BexIncentives {
  dollarAmountCap?: number;
  earnedDollarAmount?: number;
  manageMyRewards: boolean;
  programs: BexProgram[];
  /** "YYYY-MM-DD", or empty. */
  renewalDate: string;
  /** "POINTS"; anything else means dollars. */
  rewardType?: string;
  valueAddedBenefits?: ValueAddedBenefit[];
  /** Only `false` says that the member is not enrolled. */
  vitalPerksEnrolled?: boolean;
}

/** An activity that has been credited. */
export interface BexActivity {
  completionDate?: string;
  dollarAmount?: number;
  id: string;
  title: string;
}

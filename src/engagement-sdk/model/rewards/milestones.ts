export interface MilestoneProgress {
  /** "true" or "false". */
  isKeyActivitycompleted?: string;
  milestoneCd: string;
  pointsEarned: number;
  rewardAmount?: string;
  status: "LOCKED" | "INPROGRESS" | "COMPLETED";
  totalPoints: number;
}

/** The texts are empty where the content lacks the milestone. */
export interface Milestone extends MilestoneProgress {
  activityDisclaimer?: string;
  body: string;
  completionMessage: string;
  earnedPointsLabel: string;
  imageUrl: string;
  lockedDisclaimer: string;
  pointsPercentage: number;
  screenTitle: string;
  title: string;
}

export interface RewardMilestones {
  /** The kind of reward that the member collects. */
  creditType?: string | null;
  milestones: Milestone[];
  renewalDate?: string;
}

export interface MilestoneActivity {
  achievedDate: string;
  activityCd: string;
  pointsEarned: number;
  title: string;
}

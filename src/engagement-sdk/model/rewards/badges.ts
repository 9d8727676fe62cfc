import { asNumber, listOf, recordOf } from "../../utils/readers";

export enum BadgeCategory {
  LEARN = "LEARN",
  ACHIEVE = "ACHIEVE",
  STEP_UP = "STEP_UP",
  TAKE_ACTION = "TAKE_ACTION",
  PARTICIPATE = "PARTICIPATE",
}

/** A badge as it is shown to the member who has just earned it. */
export interface Reward {
  icon: string;
  title: string;
  subtitle: string;
}

/** How far the member is in one category. The codes come in any case. */
export interface AchievementProgress {
  achievementId: string;
  earnedBadge?: string;
  earnedPoints?: number;
  targetBadge?: string;
  targetPoints?: number;
}

export interface Achievement extends AchievementProgress {
  completed: boolean;
  description: string;
  imageUrl: string;
  inProgress: boolean;
  nextLevelLabel: string;
  /** "5/12 action plans" */
  progressLabel: string;
  progressPercentage: number;
  title: string;
}

export interface BadgeContent {
  /** "BASIC" to "ELITE". */
  code: string;
  description: string;
  image?: string;
  title: string;
}

export interface BadgeCategoryContent {
  /** Lowest first. */
  badges?: BadgeContent[];
  code: string;
  description: string;
  imageInactive: string;
  /** What is counted, such as "days". */
  tasksNotes?: string;
  title: string;
}

export interface BadgesContent {
  categories?: BadgeCategoryContent[];
  completed?: string;
  inProgress?: string;
  notStarted?: string;
}

export const asAchievementProgress = recordOf<AchievementProgress>({ earnedPoints: asNumber, targetPoints: asNumber });

export const asBadgesContent = recordOf<BadgesContent>({
  categories: listOf(recordOf({ badges: listOf(recordOf({})) })),
});

import { asFlag, listOf, recordOf } from "../../utils/readers";
import { asSsoLink, type SsoLink } from "../SsoPayload";

export interface SortOptions {
  ascending: string;
  descending: string;
}

/** The name of an activity in analytics events. */
export interface ActivityTag {
  code: string;
  tag: string;
}

export interface CreditTypeContent {
  /** "default" serves members without a credit type. */
  code: string;
  images?: Record<string, string>;
  mainDescription?: string;
  title: string;
}

export interface MilestoneContent {
  /** Holds "{points}". */
  activitiesDisclaimer?: string;
  body: string;
  code: string;
  completionMessage?: string;
  lockedDisclaimer?: string;
  screenTitle?: string;
  title: string;
}

export interface RewardProgramContent {
  actionTitle?: string;
  actionType?: string;
  code: string;
  description: string;
  /** Holds "[[totalPoints]]" and "[[frequency]]". */
  pointsPeriod?: string;
  ssoLinks?: SsoLink[];
  title: string;
}

export interface IncentiveProgramContent {
  accessibilityLabel?: string;
  buttonText?: string;
  code: string;
  frequency?: string;
  ssoLinks?: SsoLink[];
}

export interface ActivityTrackerContent {
  /** "sleep", "nutrition" or "steps". */
  activityCode: string;
  /** The incentive's activity code. */
  activityId: string;
  isSmartRewardsActivity: boolean;
  link: string;
}

export interface MyRewardsContent {
  activityTracker?: ActivityTrackerContent[];
  incentivesprograms?: IncentiveProgramContent[];
  keyActivity?: { accessibilityLabel?: string };
  labels?: {
    confirmNow: string;
    description: string;
    /** Phrases by frequency word, such as "Annually". */
    frequency?: Record<string, string>;
    manageRewardsLink: string;
    title: string;
    viewActivity: string;
    waysToEarn: string;
  };
  tags?: ActivityTag[];
}

/** The texts, pictures and links of all reward screens. */
export interface RewardsCmsDocument {
  collectRewardsDollars?: {
    /** Holds "{date}". */
    completed: string;
    sso?: SsoLink[];
    tobaccoFreeActionUrl?: string;
    viewNow?: string;
  };
  collectRewardsPoints?: {
    activities?: { code: string; title: string }[];
    completionMessage: string;
    creditType?: CreditTypeContent[];
    mainDescription: string;
    milestones?: MilestoneContent[];
    /** Holds "{title}", "{reward}" and "{creditType}". */
    milestoneTitle: string;
    /** Holds "{earned}" and "{total}". */
    points: string;
  };
  howToEarnRewardsPoints?: {
    /** Holds "{date}". */
    completed: string;
    groups?: { description: string; groupCode: string; title: string }[];
    /** The word for points. */
    points: string;
    /** Holds "{points}". */
    pointsEarned: string;
    programs?: RewardProgramContent[];
    sortOptions?: SortOptions;
  };
  myRewards?: MyRewardsContent;
  /** The link to manage one's rewards. */
  rewardsSso?: SsoLink;
}

export const asRewardsCmsDocument = recordOf<RewardsCmsDocument>({
  collectRewardsDollars: recordOf({ sso: listOf(asSsoLink) }),
  collectRewardsPoints: recordOf({
    activities: listOf(recordOf({})),
    creditType: listOf(recordOf({ images: recordOf({}) })),
    milestones: listOf(recordOf({})),
  }),
  howToEarnRewardsPoints: recordOf({
    groups: listOf(recordOf({})),
    programs: listOf(recordOf({ ssoLinks: listOf(asSsoLink) })),
    sortOptions: recordOf({}),
  }),
  myRewards: recordOf({
    activityTracker: listOf(recordOf({ isSmartRewardsActivity: asFlag })),
    incentivesprograms: listOf(recordOf({ ssoLinks: listOf(asSsoLink) })),
    keyActivity: recordOf({}),
    labels: recordOf({ frequency: recordOf({}) }),
    tags: listOf(recordOf({})),
  }),
  rewardsSso: asSsoLink,
});

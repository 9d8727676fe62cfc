import { type Dayjs, dayjs } from "../../../platform/dates";
import { equalsIgnoringCase } from "../../utils/answers";
import type { SsoLink } from "../SsoPayload";
import { withFields } from "../withFields";
import type { RewardStatus } from "./incentives";
import type { RewardProgramContent, RewardsCmsDocument } from "./RewardsCmsDocument";

/** The ways to earn points. */
export interface AboutRewards {
  programs: RewardProgram[];
  /** The coaching check-ins, gathered into one entry. */
  lark?: LarkAboutRewards;
}

export interface RewardProgram {
  content: RewardsCmsDocument;
  programContent: RewardProgramContent;
  programCd: string;
  programTitle: string;
  pointsEarned: number;
  /** "MM/DD/YYYY" */
  completedDate?: string;
  programDescription: string;
  /** For each completion. */
  programPoints: number;
  programPointsDescription?: string;
  programActionTitle?: string;
  programActionType?: string;
  /** The most that the period allows. */
  totalPoints: number;
  programFrequency?: string;
  /** The first link only. */
  ssoLinks?: SsoLink;
  alreadyEarnedString: string;
  isComplete: boolean;
  pointsText: string;
  amount: number;
  statusText: string;
  frequency: string;
}

export interface LarkAboutRewards {
  content: RewardsCmsDocument;
  pointsEarned: number;
  description: string;
  programPoints: number;
  title: string;
  programs: LarkRewardProgram[];
  totalPoints: number;
  frequency: string;
  alreadyEarnedString: string;
  pointsText: string;
}

export const isFirstCheckIn = (programCd: string): boolean => equalsIgnoringCase(programCd, "FRST_LRK_CHKIN");

export class LarkRewardProgram extends withFields<{
  /** "12/15 Check-ins Completed" */
  checkinsCompleted?: string;
  programCd: string;
  title: string;
  programPoints?: number;
  /** "MM/DD/YYYY" */
  achievedDate?: string;
  description: string;
  actionTitle?: string;
  ssoLink?: SsoLink;
  actionType?: string;
  frequencyDescription: string;
  counter?: number;
  maxCounter?: number;
  quarterStart?: Dayjs;
  quarterEnd?: Dayjs;
  isFirstCheckInFinished: boolean;
}>() {
  /** The first check-in is offered until it is done; the others after it, up to the end of their window's last day. */
  get shouldShowActionButton(): boolean {
    if (!this.actionTitle) return false;
    if (isFirstCheckIn(this.programCd)) return !this.isFirstCheckInFinished;
    if (!this.isFirstCheckInFinished || !this.quarterStart || !this.quarterEnd) return false;
    const now = dayjs();
    return !now.isBefore(this.quarterStart) && !now.isAfter(this.quarterEnd, "day");
  }
}

/** The member's standing in one program, as the server tells it. */
export interface RewardProgramProgress {
  achievedDate?: string;
  counter?: number;
  frequency?: string;
  groupCode?: string;
  maxCounter?: number;
  pointsEarned?: number;
  programCd: string;
  programPeriod?: string;
  programPoints?: number;
  quarterEnd?: string;
  quarterStart?: string;
  totalPoints?: number;
}

/** A program outside any group, with what a list item shows of it. */
export interface PlainRewardProgram extends RewardProgramProgress {
  programContent?: RewardProgramContent;
  rewardData: {
    alreadyEarned: string;
    amount?: number;
    frequency: string;
    pointsText: string;
    status: RewardStatus;
    statusText: string;
  };
}

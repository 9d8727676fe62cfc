import { listOf, recordOf } from "../../utils/readers";

export enum AppointmentType {
  COMPREHENSIVE_MEDICAL_REVIEW = "CPCC_CMR",
  GET_IN_TOUCH = "CPCC_GIT",
}

export enum AppointmentStatus {
  SCHEDULED = "SCHEDULED",
  UNSCHEDULED = "UNSCHEDULED",
  /** Booked, with the review's questionnaire still open. */
  SCHEDULED_QUESTIONNAIRE_DEFERRED = "SCHEDULED_QUESTIONNAIRE_DEFERRED",
}

export enum SlotStatus {
  FREE = "free",
  /** The member's own appointments. */
  BUSY = "busy",
}

export interface Slot {
  id: string;
  startTime: string;
  startTimeDayPeriod: string;
  endTime: string;
  endTimeDayPeriod: string;
}

export interface SlotDay {
  date: string;
  /** The weekday's name. */
  day?: string;
  slots?: Slot[];
}

export interface SlotList {
  dateTimes?: SlotDay[];
}

/** What the scheduling endpoints call a time zone, by its abbreviation. Any other abbreviation is sent as it is. */
export const timeZoneNames: Record<string, string> = {
  EST: "Eastern Standard Time",
  EDT: "Eastern Daylight Time",
  CST: "Central Standard Time",
  CDT: "Central Daylight Time",
  MST: "Mountain Standard Time",
  MDT: "Mountain Daylight Time",
  PST: "Pacific Standard Time",
  PDT: "Pacific Daylight Time",
};

export const asSlotList = recordOf<SlotList>({ dateTimes: listOf(recordOf({ slots: listOf(recordOf({})) })) });

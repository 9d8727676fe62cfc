/*
 * Fixes the strings for a reminder's frequency, schedule, status and user action. The four record
 * types are aliases of one type, so the compiler accepts any of them for another.
 */
import type { ServerRecord } from "./ServerRecord";

export enum Frequency {
  CYCLE = "Cycle",
  DAILY = "Daily",
  DAYS_OF_WEEK = "Days of Week",
  MONTHLY = "Monthly",
  WEEKLY = "Weekly",
}

export enum ScheduleInfoType {
  CUSTOM = "Custom",
  STANDARD = "Standard",
}

export enum ReminderStatus {
  INACTIVE = "Inactive",
  ACTIVE = "Active",
}

export enum ReminderUserAction {
  TAKEN = "Taken",
  SNOOZE = "Snooze",
  NONE = "None",
}

export type FrequencyInfo = ServerRecord;
export type MedReminderSetup = ServerRecord;
export type MedReminderStatus = ServerRecord;
export type ScheduleInfo = ServerRecord;

import { dayjs, readDay } from "../../../platform/dates";

type DateText = string | null | undefined;

/** "MM/DD/YYYY"; empty for a date that is missing or can't be read. */
export const formatRenewalDate = (date: DateText): string => readDay(date, "MM/DD/YYYY")?.format("MM/DD/YYYY") ?? "";

/** From one month before the day of renewal, and on after it has passed. */
export const isRenewalDue = (date: DateText): boolean =>
  readDay(date, "MM/DD/YYYY")?.subtract(1, "month").isBefore(dayjs()) ?? false;

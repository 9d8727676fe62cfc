import { type Dayjs, dayjs } from "../../../platform/dates";

type DateText = string | null | undefined;

/** The day alone: a time zone in the text must not move it. */
function readDay(date: DateText): Dayjs | undefined {
  const day = date ? dayjs(date.slice(0, 10)) : undefined;
  return day?.isValid() ? day : undefined;
}

/** "MM/DD/YYYY"; empty for a date that is missing or can't be read. */
export const formatRenewalDate = (date: DateText): string => readDay(date)?.format("MM/DD/YYYY") ?? "";

/** From one month before the day of renewal, and on after it has passed. */
export const isRenewalDue = (date: DateText): boolean => readDay(date)?.subtract(1, "month").isBefore(dayjs()) ?? false;

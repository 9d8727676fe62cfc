import { dayjs, readDay } from "../../../platform/dates";

const PATTERN = "MM/DD/YYYY";

/** A date, or the day that a text names, as "MM/DD/YYYY". What can't be read gives the empty text. */
export function formatDate(value: Date | string | null | undefined) {
  const day = value instanceof Date ? dayjs(value) : (readDay(value) ?? readDay(value, PATTERN));
  return day?.isValid() ? day.format(PATTERN) : "";
}

export const formatAmPm = (text: string) => text.replace("am", "a.m.").replace("pm", "p.m.");

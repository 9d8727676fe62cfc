import { type Dayjs, dayjs } from "../../platform/dates";
import type { Language } from "../content/Language";

type DateValue = string | Date | Dayjs;

const DISPLAY_FORM = "MM/DD/YYYY";
const DAY = 86_400_000;

/**
 * Local midnight of the day that a text begins with: "YYYY-MM-DD", "MM.DD.YYYY" or "MM/DD/YYYY". Nothing for any other
 * value, or for a day that no calendar has.
 */
export function readCalendarDate(text: unknown): Dayjs | undefined {
  if (typeof text !== "string") return undefined;
  const parts = /^(\d{4})-(\d\d?)-(\d\d?)/.exec(text.replace(/^(\d\d?)[./](\d\d?)[./](\d{4})/, "$3-$1-$2"));
  if (!parts) return undefined;
  const [year, month, day] = parts.slice(1).map(Number);
  const date = dayjs(new Date(year, month - 1, day));
  return date.month() === month - 1 && date.date() === day ? date : undefined;
}

/** A date or time stamp in the phone's zone; a bare date means its local midnight. Nothing for what is no date. */
export function apiDateOrStringToDateTime(value: DateValue | null | undefined): Dayjs | undefined {
  if (value == null) return undefined;
  // The engines agree on ISO time stamps only, so no other text is left to them.
  if (typeof value === "string" && !/^\d{4}-\d\d-\d\d[T ]\d/.test(value)) return readCalendarDate(value);
  const date = dayjs(typeof value === "string" ? value.replace(" ", "T") : value);
  return date.isValid() ? date : undefined;
}

/** "2021-01-05" as "01/05/2021". Like all formatters here it gives the empty text for what is no date. */
export const formatApiDate = (text: string | null | undefined): string =>
  readCalendarDate(text)?.format(DISPLAY_FORM) ?? "";

/** "01.05.2021" as "01/05/2021". */
export const formatDottedDate = formatApiDate;

/** Without leading zeros: "1/5/2021". */
export const formatDateValue = (date: Date): string => apiDateOrStringToDateTime(date)?.format("M/D/YYYY") ?? "";

export function formatApiDateOrString(value: string | Date | null | undefined): string | undefined {
  if (value == null) return undefined;
  return typeof value === "string" ? formatApiDate(value) : formatDateValue(value);
}

/** Give the language whenever the pattern holds "MMM", the month's short name. */
export function getFormattedDate(value: DateValue | undefined, pattern = "MM/DD/YY", language: `${Language}` = "EN") {
  const date = apiDateOrStringToDateTime(value);
  if (!date) return "";
  const monthName = () => `[${date.toDate().toLocaleDateString(`${language.toLowerCase()}-US`, { month: "short" })}]`;
  return date.format(pattern.replace(/\bMMM\b/, monthName));
}

/** Whole periods of 24 hours between two instants, in either order. */
export const diffDays = (first: Date | Dayjs, second: Date | Dayjs): number =>
  Math.floor(Math.abs(first.valueOf() - second.valueOf()) / DAY);

/** Local midnight of the day. */
export const localDateToDate = (value: Dayjs): Date => value.startOf("day").toDate();

/** The days from 1 January 1970 to the calendar day, the same in every zone. */
export const toEpochDay = (date: Dayjs): number => Date.UTC(date.year(), date.month(), date.date()) / DAY;

export const ofEpochDay = (epochDay: number): Dayjs => dayjs(new Date(1970, 0, 1 + epochDay));

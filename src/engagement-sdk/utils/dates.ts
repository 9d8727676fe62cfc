import { type Dayjs, dayjs, formatDate, readDate, readDay } from "../../platform/dates";
import type { Language } from "../content/Language";
import { textOf } from "./answers";

type DateValue = string | Date | Dayjs | null | undefined;

const DISPLAY_FORM = "MM/DD/YYYY";
const DAY = 86_400_000;

/** The forms besides ISO in which the servers write a day. */
const dayPatterns = ["YYYY-M-D", "MM.DD.YYYY", DISPLAY_FORM];

/** Local midnight of the day as it is written. Nothing for what is no date. */
export const readCalendarDate = (text: unknown): Dayjs | undefined => readDay(textOf(text), ...dayPatterns);

/** A date or time stamp in the phone's zone; a bare date means its local midnight. Nothing for what is no date. */
export function apiDateOrStringToDateTime(value: DateValue): Dayjs | undefined {
  if (value == null) return undefined;
  const date = typeof value === "string" ? readDate(value, ...dayPatterns) : dayjs(value);
  return date?.isValid() ? date : undefined;
}

/** "2021-01-05" as "01/05/2021". Like all formatters here it gives the empty text for what is no date. */
export const formatApiDate = (text: string | null | undefined): string =>
  readCalendarDate(text)?.format(DISPLAY_FORM) ?? "";

/** "01.05.2021" as "01/05/2021". */
export const formatDottedDate = formatApiDate;

/** Without leading zeros: "1/5/2021". */
export const formatDateValue = (date: Date): string => getFormattedDate(date, "M/D/YYYY");

export function formatApiDateOrString(value: string | Date | null | undefined): string | undefined {
  if (value == null) return undefined;
  return typeof value === "string" ? formatApiDate(value) : formatDateValue(value);
}

/** Give the language whenever the pattern holds the name of a month or weekday. */
export function getFormattedDate(value: DateValue, pattern = "MM/DD/YY", language: `${Language}` = "EN"): string {
  const date = apiDateOrStringToDateTime(value);
  return date ? formatDate(date, pattern, language) : "";
}

/** Whole periods of 24 hours between two instants, in either order. */
export const diffDays = (first: Date | Dayjs, second: Date | Dayjs): number =>
  Math.floor(Math.abs(first.valueOf() - second.valueOf()) / DAY);

/** Local midnight of the day. */
export const localDateToDate = (value: Dayjs): Date => value.startOf("day").toDate();

/** The days from 1 January 1970 to the calendar day, the same in every zone. */
export const toEpochDay = (date: Dayjs): number => Date.UTC(date.year(), date.month(), date.date()) / DAY;

export const ofEpochDay = (epochDay: number): Dayjs => dayjs(new Date(1970, 0, 1 + epochDay));

import library, { type Dayjs, type ManipulateType } from "dayjs";
import spanish from "dayjs/locale/es";
import customParseFormat from "dayjs/plugin/customParseFormat";
import utc from "dayjs/plugin/utc";

library.extend(utc);
library.extend(customParseFormat);

export type { Dayjs, ManipulateType };

/** A date that is no text. */
export type ConfigType = Date | Dayjs | number;

interface CreateDate {
  (date?: ConfigType): Dayjs;
  (text: string, pattern: string, isStrict?: boolean): Dayjs;
}

/**
 * Takes no text without its pattern: engines differ in what they make of one, and an older Hermes reads "12-25-2024" as
 * a day of the year 19. Use `readDate` for texts.
 */
export const dayjs: CreateDate & { utc: CreateDate } = library;

/** The gateway also writes a zone after a day without a time. */
const iso = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(?::(\d\d)(?:\.(\d+))?)?)?(Z|[+-]\d\d:?\d\d)?$/;

/** What `String(date)` gives, or `toDateString()` without the time. The gateway often leaves out the day's zero. */
const printed = /^\w{3} (\w{3} \d\d? \d{4})( \d\d:\d\d:\d\d GMT[+-]\d{4})?(?: \(.*\))?$/;

function readPrinted(text: string): Dayjs | undefined {
  const [, day, time] = printed.exec(text) ?? [];
  if (!day) return undefined;
  return time ? library(day + time, "MMM D YYYY HH:mm:ss [GMT]ZZ") : library(day, "MMM D YYYY");
}

/** Not by the library's strict mode, which is slow enough to show in a long list. */
function isRealDay(text: string) {
  const [year, month, day] = text.split("-").map(Number);
  return new Date(Date.UTC(year, month - 1, day)).toISOString().startsWith(text);
}

function readIso(text: string): Dayjs | undefined {
  const [, day, time = "00:00", seconds = "00", fraction = "", zone] = iso.exec(text) ?? [];
  if (!day || !isRealDay(day)) return undefined;
  // The one form that every engine reads alike; without a zone it is local time.
  const offset = zone?.replace(/(\d\d):?(\d\d)/, "$1:$2") ?? "";
  const full = `${day}T${time}:${seconds}.${fraction.padEnd(3, "0").slice(0, 3)}`;
  return offset ? library(new Date(full + offset)) : library(full);
}

/**
 * Reads a text that is in one of the patterns, or else in ISO or printed form; nothing for any other, or for a day that doesn't
 * exist. A text without a zone is a time of the member's own calendar.
 */
export function readDate(text: string | null | undefined, ...patterns: string[]): Dayjs | undefined {
  if (!text) return undefined;
  const dates = [...patterns.map((pattern) => library(text, pattern, true)), readIso(text), readPrinted(text)];
  return dates.find((date) => date?.isValid());
}

/** The day as it is written, for birthdays and due dates: the time and zone of an ISO text never move it. */
export const readDay = (text: string | null | undefined, ...patterns: string[]) =>
  readDate(text && iso.test(text) ? text.slice(0, 10) : text, ...patterns)?.startOf("day");

/** Spanish puts the day before the month's name: "25 de diciembre de 2024". */
const toSpanishPattern = (pattern: string) =>
  pattern
    .replace(/MMMM DD?(,? YYYY)?/, (_all, year) => `D [de] MMMM${year ? " [de] YYYY" : ""}`)
    .replace(/MMMM YYYY/, "MMMM [de] YYYY")
    .replace(/\bMMM DD?,?/, "D MMM");

/** For patterns with the names of months or weekdays. Give the English pattern; the language is "EN" or "ES". */
export const formatDate = (date: ConfigType, pattern: string, language: string): string =>
  language === "ES" ? library(date).locale(spanish).format(toSpanishPattern(pattern)) : library(date).format(pattern);

import { type Dayjs, dayjs } from "../../platform/dates";
import { getClockIn } from "../../platform/dates/zones";
import type { HoursEntry } from "../model/programs/Program";
import { recordsOf, textOf } from "./answers";

const weekDays = ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"];

const zones = new Map([
  ["CT", "America/Chicago"],
  ["ET", "America/New_York"],
  ["MT", "America/Denver"],
  ["PT", "America/Los_Angeles"],
]);

/** 1 for "Monday" to 7 for "Sunday"; 0 for any other text. */
export const getWeekDayIndex = (name: string) => weekDays.indexOf(name) + 1;

/** The minutes since midnight of "8 a.m.", "7.30 p.m." or "12:00 AM". */
function readTime(time: string | undefined): number | undefined {
  const [, hour, minute = "0", half] = /^\s*(\d\d?)(?:[.:](\d\d))?\s*([ap])/i.exec(textOf(time)) ?? [];
  if (!hour || +hour > 12 || +minute > 59) return undefined;
  return ((+hour % 12) + (half.toLowerCase() === "p" ? 12 : 0)) * 60 + +minute;
}

/** "8 a.m." as "08:00 am". What is no time, such as "CLOSED", stays as it is. */
export function getConvertedTime(time: string | undefined): string {
  const minutes = readTime(time);
  return minutes === undefined ? textOf(time) : dayjs.utc(minutes * 60_000).format("hh:mm a");
}

export const convertHoursOfOperation = (
  entry: HoursEntry,
): [days: string, opens: string, closes: string, timeZone: string] => [
  textOf(entry.scheduleDay).replace("-", " to "),
  getConvertedTime(entry.openTime),
  getConvertedTime(entry.closeTime),
  textOf(entry.timeZone),
];

function coversDay({ scheduleDay }: HoursEntry, day: Dayjs): boolean {
  const indexes = textOf(scheduleDay)
    .split("-")
    .map((name) => getWeekDayIndex(name.trim()));
  const [first, last, wanted] = [indexes[0], indexes[indexes.length - 1], day.day() || 7];
  if (!first || !last) return false;
  return first <= last ? first <= wanted && wanted <= last : first <= wanted || wanted <= last;
}

/** Whether a line is open by any of its entries, each read in its own time zone or else in the phone's. */
export const isOpen = (entries: HoursEntry[] | null | undefined, now = dayjs()): boolean =>
  recordsOf(entries).some((entry) => {
    const [opens, closes] = [readTime(entry.openTime), readTime(entry.closeTime)];
    if (opens === undefined || closes === undefined) return false;
    const zone = zones.get(textOf(entry.timeZone));
    const clock = zone ? getClockIn(zone, now) : now;
    const time = clock.hour() * 60 + clock.minute();
    const hasOpened = coversDay(entry, clock) && opens <= time;
    if (opens < closes) return hasOpened && time < closes;
    // It closes on the next day.
    return hasOpened || (coversDay(entry, clock.subtract(1, "day")) && time < closes);
  });

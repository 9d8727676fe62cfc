/*
 * Writes opening hours as pairs of labels, one for the days and one for the hours. The days are
 * formatted first, because the all-day label makes the hours needless.
 */
import type { HourLine, HoursEntry } from "../../model/programs/Program";
import type { HoursTexts } from "../../model/programs/ProgramsContent";
import { recordsOf, textOf } from "../../utils/answers";

/** One line for each entry, in the content's words. */
export const transformHours = (
  entries: HoursEntry[] | null | undefined,
  stateLob: string,
  texts: HoursTexts,
): HourLine[] =>
  recordsOf(entries).map((entry) => {
    const lblDays = formatDays(entry, stateLob, texts);
    return { lblDays, lblHours: lblDays === texts.available247 ? "" : formatHours(entry, texts) };
  });

function formatDays({ scheduleDay, openTime, closeTime }: HoursEntry, stateLob: string, texts: HoursTexts): string {
  // Day labels are keyed in lower case: "Monday-Thursday" becomes "monday" and "thursday".
  const days = textOf(scheduleDay).toLowerCase().split("-", 2);
  const isAllDay = [openTime, closeTime].every((time) => textOf(time).includes("12 a.m"));
  if (isAllDay && days.join() === "monday,sunday") return texts.available247Overrides?.[stateLob] ?? texts.available247;
  return `${days.map((day) => textOf(texts.days?.[day])).join(" - ")}:`;
}

function formatHours(entry: HoursEntry, texts: HoursTexts): string {
  const [opens, closes] = [textOf(entry.openTime), textOf(entry.closeTime)];
  // Has to come before the check for missing times, since a closed day may have no closing time
  // and would end up with an empty label.
  if (/^\S*closed/i.test(opens)) return texts.closed;
  if (!opens || !closes) return "";
  return `${formatHour(opens, texts)}-${formatHour(closes, texts)} ${textOf(texts.easternTime)}`.trimEnd();
}

/** "7.30 p.m." as "7:30pm". */
function formatHour(time: string, texts: HoursTexts): string {
  const [number, meridiem = ""] = time.split(" ");
  const [hours, minutes = "00"] = number.split(/[.:]/);
  // Whatever does not start with "a" counts as afternoon. Without a second word nothing is
  // appended, so "17.30" gives "17:30".
  const half = textOf(/^a/i.test(meridiem) ? texts.am : texts.pm) || meridiem;
  return `${hours}:${minutes}${meridiem && half}`;
}

/*
 * Tries the cases from the widest range to the narrowest and returns at the first that fits, so
 * their order matters.
 */
import { type Dayjs, formatDate } from "../../../../platform/dates";
import { sprintf } from "../../../content";
import type { DeviceLabels } from "../../../view-models/devices/DeviceLabels";

/** As short as it can be said: "2021", "June 2021", "June 13-19, 2021", "May 30 - Jun 5, 2021". */
export function formatDateRange(language: string, labels: DeviceLabels, start?: Dayjs, end?: Dayjs): string {
  const format = (date: Dayjs, pattern: string) => formatDate(date, pattern, language);
  const only = start ?? end;
  if (!start || !end) return only ? format(only, "MMMM D, YYYY") : "";
  // Must precede the check for differing months, which January to December would also meet.
  if (start.month() === 0 && end.month() === 11) return String(start.year());
  if (start.year() !== end.year()) {
    // Two firsts of a month are taken as whole months, so the days are dropped: "Jul 2020 - Jun
    // 2021".
    const pattern = start.date() === 1 && end.date() === 1 ? "MMM YYYY" : "MMM D, YYYY";
    return `${format(start, pattern)} - ${format(end, pattern)}`;
  }
  if (start.month() !== end.month()) {
    const parts = [format(start, "MMM"), start.date(), format(end, "MMM"), end.date(), end.year()];
    return sprintf(labels.dateRangeFormatSpanningMonths, ...parts);
  }
  if (start.date() === 1 && end.date() === end.daysInMonth()) return format(start, "MMMM YYYY");
  // Only the first number is replaced, which leaves the year alone: "June 20, 2021" becomes "June
  // 20-26, 2021". Since the pattern is localized first, it also works where the day leads, as in
  // "13-19 de junio de 2021".
  return format(start, "MMMM D, YYYY").replace(/\d+/, `${start.date()}-${end.date()}`);
}

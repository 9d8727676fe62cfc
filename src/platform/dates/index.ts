import dayjs, { type ConfigType, type Dayjs } from "dayjs";
import customParseFormat from "dayjs/plugin/customParseFormat";
import utc from "dayjs/plugin/utc";

dayjs.extend(utc);
dayjs.extend(customParseFormat);

export type { ConfigType, Dayjs };
export { dayjs };

const MINUTE = 60000;
const formats: Record<string, Intl.DateTimeFormat> = {};

// English on purpose: other languages write "GMT-4" where English has "EDT".
function clockIn(timeZone: string, at: number): Record<string, string> {
  formats[timeZone] ??= new Intl.DateTimeFormat("en-US", {
    timeZone,
    hour12: false,
    year: "numeric",
    month: "numeric",
    day: "numeric",
    hour: "numeric",
    minute: "numeric",
    timeZoneName: "short",
  });
  return Object.fromEntries(formats[timeZone].formatToParts(at).map((part) => [part.type, part.value]));
}

/** The same moment on the clocks of `timeZone`, such as "America/New_York". */
export function inZone(date: ConfigType, timeZone: string): Dayjs {
  const at = Math.floor(dayjs(date).valueOf() / MINUTE) * MINUTE;
  const { year, month, day, hour, minute } = clockIn(timeZone, at);
  const there = Date.UTC(+year, +month - 1, +day, +hour % 24, +minute); // midnight may read "24"
  return dayjs(date).utcOffset((there - at) / MINUTE);
}

/** The zone's short name at that moment, such as "EDT". */
export const zoneName = (date: ConfigType, timeZone: string): string =>
  clockIn(timeZone, dayjs(date).valueOf()).timeZoneName;

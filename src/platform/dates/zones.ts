import { type Dayjs, dayjs } from ".";

// Always in English: Spanish has "GMT-4" for "EDT". The time-zone plugin of dayjs doesn't work in Hermes.
function getParts(at: number, options: Intl.DateTimeFormatOptions) {
  const parts = new Intl.DateTimeFormat("en-US", options).formatToParts(at);
  return Object.fromEntries(parts.map(({ type, value }) => [type, value]));
}

/** The abbreviation of the device's zone at that moment, such as "EDT". */
export const getZoneName = (date: Dayjs): string =>
  getParts(date.valueOf(), { hour: "numeric", timeZoneName: "short" }).timeZoneName ?? "";

/** The identifier of the device's zone, such as "America/New_York". */
export const getDeviceZone = (): string => new Intl.DateTimeFormat().resolvedOptions().timeZone;

/** By how many milliseconds the zone's clocks are ahead of UTC at that moment. */
function getOffset(at: number, timeZone: string): number {
  const n = "numeric";
  const { day, hour, minute, month, year } = getParts(at, {
    day: n,
    hour: n,
    hour12: false,
    minute: n,
    month: n,
    timeZone,
    year: n,
  });
  return Date.UTC(+year, +month - 1, +day, +hour % 24, +minute) - Math.floor(at / 60000) * 60000;
}

/** The moment at which the clocks of a zone, such as "America/Chicago", show this day and time. */
export function fromZone(clock: Dayjs, timeZone: string): Dayjs {
  const shown = clock.valueOf() + clock.utcOffset() * 60000;
  // The first guess may lie on the other side of a change to summer time.
  const guess = shown - getOffset(shown, timeZone);
  return dayjs(shown - getOffset(guess, timeZone));
}

/** What the clocks of a zone show at a moment. Only for reading its day and time: it is not that moment. */
export const getClockIn = (timeZone: string, moment: Dayjs): Dayjs =>
  dayjs.utc(moment.valueOf() + getOffset(moment.valueOf(), timeZone));

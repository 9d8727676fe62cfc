import { type ConfigType, dayjs, type ManipulateType } from "../../platform/dates";
import { remember } from "./remember";

/** Both ends belong to the range. */
export const withinDateRange = (start: ConfigType, end: ConfigType, date: ConfigType): boolean =>
  start.valueOf() <= date.valueOf() && date.valueOf() <= end.valueOf();

/** A filter asks for every item of a list, mostly within the same millisecond. */
const subtract = remember((now: number, amount: number, unit: ManipulateType) => dayjs(now).subtract(amount, unit));

/** `unit` is a name such as "days" or "months". */
export function inTheLast(amount: number, unit: ManipulateType, date: ConfigType) {
  const now = Date.now();
  return withinDateRange(subtract(now, amount, unit), now, date);
}

const yearOf = (date: ConfigType) => new Date(date.valueOf()).getFullYear();

/** From 1 January up to now. */
export const inYearToDate = (date: ConfigType) => yearOf(date) === yearOf(Date.now()) && date.valueOf() <= Date.now();

/** The whole of the previous calendar year. */
export const inPastYear = (date: ConfigType) => yearOf(date) === yearOf(Date.now()) - 1;

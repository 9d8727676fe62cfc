import { type ConfigType, dayjs, type ManipulateType } from "../../platform/dates";

/** Both ends belong to the range. */
export const withinDateRange = (start: ConfigType, end: ConfigType, date: ConfigType): boolean => {
  const moment = dayjs(date).valueOf();
  return dayjs(start).valueOf() <= moment && moment <= dayjs(end).valueOf();
};

/** `unit` is a name such as "days" or "months". */
export function inTheLast(amount: number, unit: ManipulateType, date: ConfigType) {
  const now = dayjs();
  return withinDateRange(now.subtract(amount, unit), now, date);
}

/** From 1 January up to now. */
export const inYearToDate = (date: ConfigType) => withinDateRange(dayjs().startOf("year"), dayjs(), date);

/** The whole of the previous calendar year. */
export const inPastYear = (date: ConfigType) => dayjs(date).year() === dayjs().year() - 1;

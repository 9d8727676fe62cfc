import { dayjs } from "../dates";
import type { CalendarProps } from "./types";

/** How every day is written that goes in or out. Such texts sort as their days do. */
export const DAY_FORMAT = "YYYY-MM-DD";

export const getToday = () => dayjs().format(DAY_FORMAT);

export const getNearestAllowed = (day: string, { maxDate, minDate }: CalendarProps) =>
  minDate && day < minDate ? minDate : maxDate && day > maxDate ? maxDate : day;

/** The day that a calendar shows first: the selected one, else today, or as near to it as the limits allow. */
export const getOpeningDay = (calendar: CalendarProps) =>
  dayjs(getNearestAllowed(calendar.selectedDays[0] ?? getToday(), calendar), DAY_FORMAT);

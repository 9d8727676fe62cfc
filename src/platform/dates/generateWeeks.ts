/*
 * Lays a month out in full rows of seven, filled up with days of the neighbouring months.
 */
import { type ConfigType, type Dayjs, dayjs } from ".";

export interface CalendarDay {
  date: Dayjs;
  isCurrentMonth: boolean;
  isSelected: boolean;
}

/** The weeks that a month touches, each beginning with `firstWeekday`: 0 is Sunday. */
export function generateWeeks(month: ConfigType, selectedDate?: Dayjs, firstWeekday = 0): CalendarDay[][] {
  const start = dayjs(month).startOf("month");
  // Adding 7 avoids a negative remainder: a month starting on Sunday in weeks from Monday gives (0
  // - 1 + 7) % 7 = 6.
  const daysBefore = (start.day() - firstWeekday + 7) % 7;
  const firstDay = start.subtract(daysBefore, "day");
  // With 6 days before and 30 in the month, 36 rounds up to 42.
  const count = Math.ceil((daysBefore + start.daysInMonth()) / 7) * 7;
  const weeks: CalendarDay[][] = [];
  for (let index = 0; index < count; index++) {
    const date = firstDay.add(index, "day");
    if (index % 7 === 0) weeks.push([]);
    weeks[weeks.length - 1].push({
      date,
      isCurrentMonth: date.isSame(month, "month"),
      isSelected: Boolean(selectedDate?.isSame(date, "day")),
    });
  }
  return weeks;
}

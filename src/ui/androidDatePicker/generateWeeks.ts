/*
 * Lays out a month as calendar rows, filled up with days of the neighbouring months.
 */
import { type ConfigType, type Dayjs, dayjs } from "../../platform/dates";

export interface CalendarDay {
  date: Dayjs;
  isCurrentMonth: boolean;
  isSelected: boolean;
}

/** The weeks that a month touches, from Sunday to Saturday. */
export function generateWeeks(month: ConfigType, selectedDate?: Dayjs): CalendarDay[][] {
  const firstDay = dayjs(month).startOf("month").startOf("week");
  // The end is the last moment of a Saturday, so diff counts one day too few: February 2026 gives
  // 27, plus 1 makes 28.
  const count = dayjs(month).endOf("month").endOf("week").diff(firstDay, "day") + 1;
  const weeks: CalendarDay[][] = [];
  for (let index = 0; index < count; index++) {
    const date = firstDay.add(index, "day");
    // Indexes 0, 7, 14 and so on are Sundays and open a new row.
    if (index % 7 === 0) weeks.push([]);
    weeks[weeks.length - 1].push({
      date,
      isCurrentMonth: date.isSame(month, "month"),
      isSelected: Boolean(selectedDate?.isSame(date, "day")),
    });
  }
  return weeks;
}

import { useState } from "react";
import { generateWeeks } from "../dates/generateWeeks";
import { CalendarGrid } from "./CalendarGrid";
import { getOpeningDay } from "./days";
import type { CalendarProps } from "./types";

/** One month, without the days of its neighbours. It opens at the selected day, or as near to today as it may. */
export function MonthCalendar(props: CalendarProps) {
  const [month, setMonth] = useState(() => getOpeningDay(props).startOf("month"));
  const weeks = generateWeeks(month, undefined, props.firstDay).map((week) => week.map(({ date }) => date));
  return (
    <CalendarGrid {...props} month={month} onArrowPress={(step) => setMonth(month.add(step, "month"))} weeks={weeks} />
  );
}

import { CalendarGrid } from "./CalendarGrid";
import { DAY_FORMAT, getNearestAllowed, getOpeningDay } from "./days";
import type { CalendarProps } from "./types";

/** The week of the selected day. It holds nothing: an arrow counts as a press on the day one week away. */
export function WeekCalendar(props: CalendarProps) {
  const { firstDay = 0, onDayPress } = props;
  const day = getOpeningDay(props);
  const start = day.subtract((day.day() - firstDay + 7) % 7, "day");
  const week = Array.from({ length: 7 }, (_, index) => start.add(index, "day"));
  const move = (step: number) => onDayPress(getNearestAllowed(day.add(step, "week").format(DAY_FORMAT), props));
  return <CalendarGrid {...props} month={day} onArrowPress={move} showsOtherMonths weeks={[week]} />;
}

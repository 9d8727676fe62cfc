import type { CalendarTheme } from "../../platform/calendar/types";
import { colors } from "../theme";

export interface DatePickerTheme extends CalendarTheme {
  arrowColor?: string;
  /** Stands in for a missing `calendarBackground`. */
  backgroundColor?: string;
  /** The calendars draw no dots and no spinner: these three are for a host's own. */
  dotColor?: string;
  indicatorColor?: string;
  selectedDotColor?: string;
}

export const DefaultTheme: DatePickerTheme = {
  backgroundColor: colors.WHITE,
  calendarBackground: colors.WHITE,
  textSectionTitleColor: colors.BLACK,
  selectedDayBackgroundColor: colors.BLUE_4399FA,
  selectedDayTextColor: colors.WHITE,
  todayTextColor: colors.BLUE_4399FA,
  dayTextColor: colors.BLACK,
  textDisabledColor: colors.BLUE_4399FA,
  dotColor: colors.WHITE,
  selectedDotColor: colors.WHITE,
  arrowColor: colors.BLACK,
  monthTextColor: colors.BLACK,
  indicatorColor: colors.BLUE_4399FA,
  textDayFontWeight: "300",
  textMonthFontWeight: "bold",
  textDayHeaderFontWeight: "300",
  textDayFontSize: 16,
  textMonthFontSize: 16,
  textDayHeaderFontSize: 16,
};

import type { ReactNode } from "react";
import type { TextStyle } from "react-native";
import type { Dayjs } from "../dates";

/** Weeks are written from Sunday. */
export interface CalendarNames {
  dayNames: string[];
  dayNamesShort: string[];
  monthNames: string[];
  monthNamesShort: string[];
}

export interface CalendarTheme {
  calendarBackground?: string;
  dayTextColor?: string;
  monthTextColor?: string;
  selectedDayBackgroundColor?: string;
  selectedDayTextColor?: string;
  textDayFontFamily?: string;
  textDayFontSize?: number;
  textDayFontWeight?: TextStyle["fontWeight"];
  textDayHeaderFontFamily?: string;
  textDayHeaderFontSize?: number;
  textDayHeaderFontWeight?: TextStyle["fontWeight"];
  textDayStyle?: TextStyle;
  textDisabledColor?: string;
  textMonthFontFamily?: string;
  textMonthFontSize?: number;
  textMonthFontWeight?: TextStyle["fontWeight"];
  textSectionTitleColor?: string;
  todayTextColor?: string;
}

export interface CalendarArrow {
  accessibilityLabel: string;
  icon: ReactNode;
}

/** Days are written in `DAY_FORMAT`. */
export interface CalendarProps {
  /** Without them the month or week stays. */
  arrows?: { next: CalendarArrow; previous: CalendarArrow };
  /** 0 is Sunday. */
  firstDay?: number;
  /** The line above the days, for a day of the shown month. A blank one takes no room. */
  getTitle: (month: Dayjs) => string;
  maxDate?: string;
  minDate?: string;
  onDayPress: (day: string) => void;
  selectedDays: string[];
  /** What a screen reader says for a day. */
  speakDay: (day: Dayjs) => string;
  theme: CalendarTheme;
  /** The headings of the columns, from Sunday. */
  weekdays: string[];
}

import type { TextStyle } from "react-native";

/** Weeks are written from Sunday. */
export interface CalendarNames {
  dayNames: string[];
  dayNamesShort: string[];
  monthNames: string[];
  monthNamesShort: string[];
}

export interface CalendarTheme {
  calendarBackground?: string;
  monthTextColor?: string;
  selectedDayBackgroundColor?: string;
  selectedDayTextColor?: string;
  textDayFontFamily?: string;
  textDayFontSize?: number;
  textDayHeaderFontFamily?: string;
  textDayHeaderFontSize?: number;
  textDayStyle?: TextStyle;
  textMonthFontFamily?: string;
  textMonthFontSize?: number;
  textMonthFontWeight?: TextStyle["fontWeight"];
  textSectionTitleColor?: string;
  todayTextColor?: string;
}

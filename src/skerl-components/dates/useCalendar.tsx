import type { CalendarProps, CalendarTheme } from "../../platform/calendar/types";
import { legible } from "../../platform/colors/legible";
import { type Dayjs, formatDate } from "../../platform/dates";
import { useWidgetLanguage } from "../../platform/locale/widgetLanguage";
import { ChevronLeftIcon, type IconComponent, LinkIcon } from "../icons";
import { words } from "../language/words";
import { colors, FontFamily, type Themed } from "../theme";
import { square } from "../theme/shapes";
import { type DatePickerTheme, DefaultTheme } from "./DefaultTheme";

/** By day, as "YYYY-MM-DD". A day shows as selected unless its mark denies it. */
export type MarkedDates = Record<string, { selected?: boolean }>;

export interface DatePickerBaseProps
  extends Themed<"datePicker">,
    Pick<CalendarProps, "firstDay" | "maxDate" | "minDate"> {
  /** One letter per weekday. */
  abbreviatedDayNames?: boolean;
  hideArrows?: boolean;
  /** The English pattern of the title. One blank hides it. */
  monthFormat?: string;
  /** Gets the day as "YYYY-MM-DD". */
  onSelectDate: (date: string) => void;
  selectedDate?: MarkedDates;
  /** Replaces `DefaultTheme` whole. */
  theme?: DatePickerTheme;
}

export const getSelectedDays = (marks: MarkedDates = {}) =>
  Object.keys(marks).filter((day) => marks[day].selected !== false);

/** A theme in the package's typefaces, with today and the selection dark enough to be read. */
function toCalendarTheme({ selectedDayBackgroundColor, todayTextColor, ...theme }: DatePickerTheme): CalendarTheme {
  const { backgroundColor = colors.WHITE, calendarBackground = backgroundColor } = theme;
  const { selectedDayTextColor = colors.WHITE, textMonthFontFamily, textMonthFontWeight } = theme;
  // A face is bold by its name: given the weight too, Android would take the system's.
  const boldTitle = { textMonthFontFamily: FontFamily.SFProTextSemibold, textMonthFontWeight: undefined };
  return {
    textDayFontFamily: FontFamily.SFProTextRegular,
    textDayHeaderFontFamily: FontFamily.SFProTextRegular,
    textMonthFontFamily: FontFamily.SFProTextRegular,
    ...theme,
    ...(textMonthFontWeight === "bold" && !textMonthFontFamily && boldTitle),
    calendarBackground,
    selectedDayBackgroundColor: legible(selectedDayBackgroundColor ?? colors.PRIMARY, selectedDayTextColor),
    selectedDayTextColor,
    todayTextColor: todayTextColor && legible(todayTextColor, calendarBackground),
  };
}

/** The props that both date pickers give their calendar. `step` is what an arrow moves by. */
export function useCalendar(props: DatePickerBaseProps, step: "Month" | "Week") {
  const { abbreviatedDayNames, firstDay, hideArrows, maxDate, minDate, monthFormat, theme = DefaultTheme } = props;
  const language = useWidgetLanguage();
  const own = words[language];
  const write = (date: Dayjs, pattern: string) => formatDate(date, pattern, language.toUpperCase());
  const titlePattern = (monthFormat || "MMMM yyyy").replace(/y/g, "Y");
  const arrow = (accessibilityLabel: string, Icon: IconComponent) => ({
    accessibilityLabel,
    icon: <Icon fill={theme.arrowColor ?? colors.BLACK} style={square(16)} />,
  });
  return {
    arrows: hideArrows
      ? undefined
      : { next: arrow(own[`next${step}`], LinkIcon), previous: arrow(own[`previous${step}`], ChevronLeftIcon) },
    firstDay,
    getTitle: (month: Dayjs) => write(month, titlePattern).replace(/^./, (letter) => letter.toUpperCase()),
    maxDate,
    minDate,
    speakDay: (day: Dayjs) => write(day, "dddd, MMMM D, YYYY"),
    theme: toCalendarTheme(theme),
    weekdays: abbreviatedDayNames ? own.shortDayNames : own.regularDayNames,
  };
}

import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { type Dayjs, dayjs } from "../dates";
import { generateWeeks } from "../dates/generateWeeks";
import { chosen } from "../interaction/chosen";
import { Touchable } from "../interaction/Touchable";
import type { CalendarNames, CalendarTheme } from "./types";

/** How every day is written that goes in or out. Such texts sort as their days do. */
export const DAY_FORMAT = "YYYY-MM-DD";

interface Arrow {
  accessibilityLabel: string;
  icon: ReactNode;
}

interface Props {
  /** Without them the month stays. */
  arrows?: { next: Arrow; previous: Arrow };
  /** 0 is Sunday. */
  firstDay?: number;
  maxDate?: string;
  minDate?: string;
  names: CalendarNames;
  onDayPress: (day: string) => void;
  selectedDay?: string;
  /** What a screen reader says for a day. */
  speakDay: (day: Dayjs) => string;
  theme: CalendarTheme;
}

/** One month, without the days of its neighbours. It opens at the selected day, or as near to today as it may. */
export function MonthCalendar(props: Props) {
  const { arrows, firstDay = 0, maxDate, minDate, names, onDayPress, selectedDay, speakDay, theme } = props;
  const today = dayjs().format(DAY_FORMAT);
  const nearestAllowed = (day: string) =>
    minDate && day < minDate ? minDate : maxDate && day > maxDate ? maxDate : day;
  const [month, setMonth] = useState(() => dayjs(selectedDay ?? nearestAllowed(today), DAY_FORMAT).startOf("month"));
  const weeks = generateWeeks(month, undefined, firstDay);
  const texts = textStyles(theme);

  const renderArrow = (arrow: Arrow | undefined, step: number) =>
    arrow && (
      <Touchable
        accessibilityLabel={arrow.accessibilityLabel}
        accessibilityRole="button"
        onPress={() => setMonth(month.add(step, "month"))}
        style={styles.arrow}
      >
        {arrow.icon}
      </Touchable>
    );

  const renderDay = (date: Dayjs) => {
    const day = date.format(DAY_FORMAT);
    const isSelected = day === selectedDay;
    const isAllowed = nearestAllowed(day) === day;
    return (
      <Touchable
        {...chosen(isSelected)}
        accessibilityLabel={speakDay(date)}
        accessibilityRole="button"
        disabled={!isAllowed}
        key={day}
        onPress={() => onDayPress(day)}
        style={styles.cell}
      >
        <View
          style={[
            styles.disc,
            day === today && { borderColor: theme.todayTextColor, borderWidth: 1 },
            isSelected && { backgroundColor: theme.selectedDayBackgroundColor, borderWidth: 0 },
          ]}
        >
          <Text
            maxFontSizeMultiplier={1.5}
            style={[
              texts.day,
              day === today && { color: theme.todayTextColor },
              isSelected && { color: theme.selectedDayTextColor },
              !isAllowed && styles.notAllowed,
            ]}
          >
            {date.date()}
          </Text>
        </View>
      </Touchable>
    );
  };

  return (
    <View style={[styles.calendar, { backgroundColor: theme.calendarBackground }]}>
      <View style={styles.row}>
        {renderArrow(arrows?.previous, -1)}
        <Text
          accessibilityRole="header"
          aria-level={3}
          aria-live="polite"
          maxFontSizeMultiplier={1.5}
          style={[styles.month, texts.month]}
        >
          {`${names.monthNames[month.month()]} ${month.year()}`}
        </Text>
        {renderArrow(arrows?.next, 1)}
      </View>
      <View aria-hidden style={styles.row}>
        {weeks[0].map(({ date }) => (
          <Text key={date.day()} maxFontSizeMultiplier={1.5} style={[styles.weekday, texts.weekday]}>
            {names.dayNamesShort[date.day()]}
          </Text>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week[0].date.valueOf()} style={styles.row}>
          {week.map(({ date, isCurrentMonth }) =>
            isCurrentMonth ? renderDay(date) : <View key={date.valueOf()} style={styles.cell} />,
          )}
        </View>
      ))}
    </View>
  );
}

const textStyles = (theme: CalendarTheme) => ({
  day: { fontFamily: theme.textDayFontFamily, fontSize: theme.textDayFontSize, ...theme.textDayStyle },
  month: {
    color: theme.monthTextColor,
    fontFamily: theme.textMonthFontFamily,
    fontSize: theme.textMonthFontSize,
    fontWeight: theme.textMonthFontWeight,
  },
  weekday: {
    color: theme.textSectionTitleColor,
    fontFamily: theme.textDayHeaderFontFamily,
    fontSize: theme.textDayHeaderFontSize,
  },
});

const styles = StyleSheet.create({
  arrow: { alignItems: "center", height: 44, justifyContent: "center", width: 44 },
  calendar: { padding: 6 },
  cell: { alignItems: "center", flex: 1, height: 44, justifyContent: "center" },
  disc: { alignItems: "center", borderRadius: 19, height: 38, justifyContent: "center", width: 38 },
  month: { flex: 1, paddingVertical: 10, textAlign: "center" },
  notAllowed: { color: "#bbbbbb" },
  row: { alignItems: "center", flexDirection: "row" },
  weekday: { flex: 1, paddingVertical: 6, textAlign: "center" },
});

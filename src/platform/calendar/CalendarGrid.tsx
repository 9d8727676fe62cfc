/*
 * Draws a calendar from the rows of days it is given and keeps no state of its own. A press on a
 * day goes to the parent as text in `DAY_FORMAT`, a press on an arrow as a step of -1 or 1, and
 * the parent decides what shows next. The limits and the selection come in through the props, and
 * the theme is turned into text styles at each rendering.
 */
import { StyleSheet, Text, View } from "react-native";
import type { Dayjs } from "../dates";
import { chosen } from "../interaction/chosen";
import { Touchable } from "../interaction/Touchable";
import { DAY_FORMAT, getNearestAllowed, getToday } from "./days";
import type { CalendarArrow, CalendarProps, CalendarTheme } from "./types";

interface Props extends CalendarProps {
  /** The month whose title shows. Days of other months leave their cells empty, unless `showsOtherMonths`. */
  month: Dayjs;
  onArrowPress: (step: 1 | -1) => void;
  showsOtherMonths?: boolean;
  /**
   * Needs at least one row, because the weekday names are taken from the dates of the first. All
   * rows must start on the same weekday, or the names won't fit the columns below.
   */
  weeks: Dayjs[][];
}

/** The title, the weekdays and the rows of days that both calendars consist of. */
export function CalendarGrid(props: Props) {
  const { arrows, month, onArrowPress, onDayPress, selectedDays, showsOtherMonths, speakDay, theme } = props;
  // `weekdays` is read by `date.day()`, where 0 is Sunday. So the list starts with Sunday even
  // when the rows start with Monday.
  const { weekdays, weeks } = props;
  const today = getToday();
  // A title of nothing but spaces counts as none, and then no empty header is left for screen
  // readers to stop at.
  const title = props.getTitle(month).trim();
  const texts = textStyles(theme);
  // A column has room for one large letter, not for three.
  const weekdayScale = weekdays.every(({ length }) => length === 1) ? 1.5 : 1;

  const renderArrow = (arrow: CalendarArrow | undefined, step: 1 | -1) =>
    arrow && (
      <Touchable
        accessibilityLabel={arrow.accessibilityLabel}
        accessibilityRole="button"
        onPress={() => onArrowPress(step)}
        style={styles.arrow}
      >
        {arrow.icon}
      </Touchable>
    );

  // Later styles win over earlier ones: a selected today loses its border and takes the selected
  // colours, and a selected day that isn't allowed has the selected text colour instead of the
  // grey one.
  const renderDay = (date: Dayjs) => {
    // Days are compared as text, so `selectedDays` must be in this same format.
    const day = date.format(DAY_FORMAT);
    // With March as the month, 1 April becomes an empty cell of the same size, which keeps the
    // other days in their columns.
    if (!showsOtherMonths && !date.isSame(month, "month")) return <View key={day} style={styles.cell} />;
    const isSelected = selectedDays.includes(day);
    // A day is allowed when the nearest allowed day is the day itself. This leaves the limits to
    // `getNearestAllowed`, by which the week calendar also corrects its steps.
    const isAllowed = getNearestAllowed(day, props) === day;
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
              !isAllowed && texts.notAllowed,
              isSelected && { color: theme.selectedDayTextColor },
            ]}
          >
            {date.date()}
          </Text>
        </View>
      </Touchable>
    );
  };

  // The title is a live region, so a new month is read out after an arrow is pressed. The weekday
  // row is hidden from screen readers, as each day brings its own label from `speakDay`.
  return (
    <View style={[styles.calendar, { backgroundColor: theme.calendarBackground }]}>
      <View style={[styles.row, styles.titleRow]}>
        {renderArrow(arrows?.previous, -1)}
        {title ? (
          <Text
            accessibilityRole="header"
            aria-level={3}
            aria-live="polite"
            maxFontSizeMultiplier={1.5}
            style={[styles.month, texts.month]}
          >
            {title}
          </Text>
        ) : null}
        {renderArrow(arrows?.next, 1)}
      </View>
      <View aria-hidden style={styles.row}>
        {weeks[0].map((date) => (
          <Text key={date.day()} maxFontSizeMultiplier={weekdayScale} style={[styles.weekday, texts.weekday]}>
            {weekdays[date.day()]}
          </Text>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week[0].valueOf()} style={styles.row}>
          {week.map(renderDay)}
        </View>
      ))}
    </View>
  );
}

/**
 * `textDayStyle` is spread last and so overrides the single day settings before it.
 */
const textStyles = (theme: CalendarTheme) => ({
  day: {
    color: theme.dayTextColor,
    fontFamily: theme.textDayFontFamily,
    fontSize: theme.textDayFontSize,
    fontWeight: theme.textDayFontWeight,
    ...theme.textDayStyle,
  },
  month: {
    color: theme.monthTextColor,
    fontFamily: theme.textMonthFontFamily,
    fontSize: theme.textMonthFontSize,
    fontWeight: theme.textMonthFontWeight,
  },
  notAllowed: { color: theme.textDisabledColor ?? "#bbbbbb" },
  weekday: {
    color: theme.textSectionTitleColor,
    fontFamily: theme.textDayHeaderFontFamily,
    fontSize: theme.textDayHeaderFontSize,
    fontWeight: theme.textDayHeaderFontWeight,
  },
});

/**
 * Cells and weekday names share the width by the same `flex`, which keeps them aligned. The disc
 * is round because its radius is half its size, 19 of 38, and it leaves 3 free above and below in
 * a cell of 44.
 */
const styles = StyleSheet.create({
  arrow: { alignItems: "center", height: 44, justifyContent: "center", width: 44 },
  calendar: { padding: 6 },
  cell: { alignItems: "center", flex: 1, height: 44, justifyContent: "center" },
  disc: { alignItems: "center", borderRadius: 19, height: 38, justifyContent: "center", width: 38 },
  month: { flex: 1, paddingVertical: 10, textAlign: "center" },
  row: { alignItems: "center", flexDirection: "row" },
  titleRow: { justifyContent: "space-between" },
  weekday: { flex: 1, paddingVertical: 6, textAlign: "center" },
});

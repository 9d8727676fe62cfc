/*
 * Shows one month in a bottom sheet and keeps the tapped day in its own state until the button
 * confirms it. A tap on a day therefore reports nothing to the caller; only the button calls
 * `onSelectDate`. The names, spoken dates and arrow labels all follow one language, chosen at each
 * render.
 */
import { useState } from "react";
import { Text } from "react-native";
import { DAY_FORMAT } from "../../platform/calendar/days";
import { MonthCalendar } from "../../platform/calendar/MonthCalendar";
import { type Dayjs, dayjs } from "../../platform/dates";
import { useWidgetLanguage } from "../../platform/locale/widgetLanguage";
import { Button, ButtonType } from "../buttons/Button";
import { Icon } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { words } from "../language/words";
import { BottomDrawer } from "../overlays/BottomDrawer";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultDatePickerStyles } from "./inputs.style";
import { languages } from "./languages";

/**
 * Counted as `date.day()` counts, from Sunday as 0.
 */
const MONDAY = 1;

interface Props extends Themed<typeof defaultDatePickerStyles> {
  buttonText?: string;
  /** How `onSelectDate` gets the day. */
  dateFormat?: string;
  /** The title of the sheet; `title` is the line above the calendar. */
  header?: string;
  /** Without it, that of the library. */
  language?: "EN" | "ES";
  /** As "YYYY-MM-DD". */
  maxDate?: string;
  minDate?: string;
  /**
   * The sheet can't hide itself, since `showing` is fixed to true. The caller has to stop
   * rendering it, here and after `onSelectDate` too.
   */
  onClose: () => void;
  onSelectDate: (date: string) => void;
  title?: string;
}

/** A calendar in a sheet that shows for as long as it is rendered. Its button hands over the day that was tapped. */
export function DatePicker(props: Props) {
  // With the default format, a tap on "2024-03-10" is handed over as "03/10/2024".
  const { buttonText, dateFormat = "MM/DD/YYYY", header, maxDate, minDate, onClose, onSelectDate, title } = props;
  const styles = useStyles(({ datepicker }) => datepicker, props.styleOverrides);
  const libraryLanguage = useWidgetLanguage();
  // The prop wins over the library's language. Its capitals are mapped to the lower-case keys that
  // `languages` and `words` share.
  const language = props.language ? ({ EN: "en", ES: "es" } as const)[props.language] : libraryLanguage;
  // Undefined until a day is tapped, and until then the button does nothing.
  const [day, setDay] = useState<string>();
  const names = languages[language];
  const { date: sayDate, nextMonth, previousMonth } = words[language];

  // Both lists are read by index: for March 10, 2024, `day()` is 0 and `month()` is 2, which gives
  // "SUNDAY" and "MARCH". The order of the words is left to the language's own `sayDate`.
  const speakDay = (date: Dayjs) =>
    sayDate(names.dayNames[date.day()], names.monthNames[date.month()], date.date(), date.year());

  // The arrows take the colour of the selected day, so one entry of the theme changes both.
  const arrow = (accessibilityLabel: string, name: IconNames) => ({
    accessibilityLabel,
    icon: <Icon color={styles.calendarTheme.selectedDayBackgroundColor} name={name} size={26} />,
  });

  return (
    <BottomDrawer onClosePressed={onClose} showing styleOverrides={styles.bottomDrawer} title={header}>
      <Text style={styles.titleText}>{title}</Text>
      <MonthCalendar
        arrows={{ next: arrow(nextMonth, IconNames.ANGLE_RIGHT), previous: arrow(previousMonth, IconNames.ANGLE_LEFT) }}
        firstDay={MONDAY}
        getTitle={(month) => `${names.monthNames[month.month()]} ${month.year()}`}
        maxDate={maxDate}
        minDate={minDate}
        onDayPress={setDay}
        selectedDays={day ? [day] : []}
        speakDay={speakDay}
        theme={styles.calendarTheme}
        weekdays={names.dayNamesShort}
      />
      <Button
        buttonText={buttonText}
        onPress={() => day && onSelectDate(dayjs(day, DAY_FORMAT).format(dateFormat))}
        styleOverrides={styles.button}
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
    </BottomDrawer>
  );
}

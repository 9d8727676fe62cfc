/*
 * Shows a date picker for booking a call, as a compact week or as a full month. Both forms get the
 * same bookable days, theme, selected day and callback, so switching between them keeps the
 * selection. The date belongs to the caller; just the expanded state is kept here.
 */
import { useState } from "react";
import { Image, View } from "react-native";
import { BodyCopy } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { DatePicker, DefaultTheme, ExpandableDatePicker } from "../../../../skerl-components";
import { useColorScheme, useContent, useLanguage, useStyles } from "../../../core/hooks";
import { fixedImages } from "../../../images";
import { getFormattedDate } from "../../../utils/dates";
import { getBookableDays } from "../../../view-models/clinical/appointments/slots";

/** In the design system's blue, the days that can't be booked would look like the ones to press. */
const UNAVAILABLE = "#b3b3b3";

interface Props {
  /**
   * Serves both as the source of the month's name and as the key of the selected day.
   */
  date: string;
  onDateSelected: (date: string) => void;
}

/** The week in which a call can be booked. The handle under it shows the whole month. */
export function CpccAppointmentCalendar({ date, onDateSelected }: Props) {
  const { showMonth } = useContent().cpccContent.cpccAppointmentContent.buttons;
  const styles = useStyles().cpccAppointmentCalendarStyles;
  // Formatted in the member's language. Some languages write months in lower case, so the first
  // letter is raised below: "enero 2025" becomes "Enero 2025".
  const month = getFormattedDate(date, "MMMM YYYY", useLanguage());
  const [isExpanded, setExpanded] = useState(false);
  const { controlColor } = useColorScheme().cpcc;
  // The default theme is spread first, so the three colours after it replace its own.
  const theme = {
    ...DefaultTheme,
    selectedDayBackgroundColor: controlColor,
    todayTextColor: controlColor,
    textDisabledColor: UNAVAILABLE,
  };
  // The selected day is passed as an object keyed by date, with an empty object as its value. The
  // bookable days are worked out again on each render.
  const picker = { ...getBookableDays(), onSelectDate: onDateSelected, selectedDate: { [date]: {} }, theme };
  // In the compact form the month stands in its own line above, so the picker gets a blank month
  // format and no arrows.
  return (
    <View style={[styles.contentContainer, styles.calenderContainer]}>
      {isExpanded ? (
        <DatePicker {...picker} />
      ) : (
        <>
          <View style={styles.dateTextContainer}>
            <BodyCopy style={styles.monthText}>{month.replace(/^./, (letter) => letter.toUpperCase())}</BodyCopy>
          </View>
          <ExpandableDatePicker
            {...picker}
            abbreviatedDayNames
            hideArrows
            monthFormat=" "
            styles={{ container: styles.expandableCalenderContainer }}
          />
        </>
      )}
      <Touchable
        accessibilityLabel={showMonth}
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.imageContainer}
      >
        <Image source={fixedImages.pillGrey} style={styles.handle} />
      </Touchable>
    </View>
  );
}

import { useState } from "react";
import { Image, View } from "react-native";
import { BodyCopy } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { DatePicker, ExpandableDatePicker } from "../../../../skerl-components";
import { useContent, useLanguage, useStyles } from "../../../core/hooks";
import { fixedImages } from "../../../images";
import { getFormattedDate } from "../../../utils/dates";
import { getBookableDays } from "../../../view-models/clinical/appointments/slots";

interface Props {
  date: string;
  onDateSelected: (date: string) => void;
}

/** The week in which a call can be booked. The handle under it shows the whole month. */
export function CpccAppointmentCalendar({ date, onDateSelected }: Props) {
  const { showMonth } = useContent().cpccContent.cpccAppointmentContent.buttons;
  const styles = useStyles().cpccAppointmentCalendarStyles;
  const month = getFormattedDate(date, "MMMM YYYY", useLanguage());
  const [isExpanded, setExpanded] = useState(false);
  const picker = { ...getBookableDays(), onSelectDate: onDateSelected, selectedDate: { [date]: {} } };
  return (
    <View style={styles.calenderContainer}>
      {isExpanded ? (
        <DatePicker {...picker} />
      ) : (
        <>
          <BodyCopy style={styles.monthText}>{month.replace(/^./, (letter) => letter.toUpperCase())}</BodyCopy>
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

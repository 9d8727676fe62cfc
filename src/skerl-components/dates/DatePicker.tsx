import { useState } from "react";
import { View } from "react-native";
import { MonthCalendar } from "../../platform/calendar/MonthCalendar";
import { Button } from "../buttons/Button";
import { useStyles } from "../theme";
import { type DatePickerBaseProps, getSelectedDays, useCalendar } from "./useCalendar";

interface Props extends DatePickerBaseProps {
  buttonText?: string;
  /** The day is then handed over by a button under the calendar, not at once. */
  showActionButton?: boolean;
}

/** A month in which one day is chosen. It takes `selectedDate` once, when it mounts. */
export function DatePicker(props: Props) {
  const { buttonText = "", onSelectDate, selectedDate, showActionButton } = props;
  const styles = useStyles("datePicker", props.styles);
  const calendar = useCalendar(props, "Month");
  const [firstDays] = useState(() => getSelectedDays(selectedDate));
  const [pressedDay, setPressedDay] = useState<string>();

  const choose = (day: string) => {
    setPressedDay(day);
    if (!showActionButton) onSelectDate(day);
  };

  return (
    <View style={styles.container}>
      <MonthCalendar {...calendar} onDayPress={choose} selectedDays={pressedDay ? [pressedDay] : firstDays} />
      {showActionButton && (
        <View style={styles.button}>
          <Button onPress={() => pressedDay && onSelectDate(pressedDay)} title={buttonText} />
        </View>
      )}
    </View>
  );
}

import { View } from "react-native";
import { WeekCalendar } from "../../platform/calendar/WeekCalendar";
import { colors, useStyles } from "../theme";
import { shadow } from "../theme/shapes";
import { type DatePickerBaseProps, getSelectedDays, useCalendar } from "./useCalendar";

interface Props extends DatePickerBaseProps {
  allowShadow?: boolean;
}

const raised = { ...shadow(`${colors.BLACK}33`, 2, 10), elevation: 3 };

/**
 * One week: that of `selectedDate`, or the nearest one with a day to choose. It never opens into a month, and its
 * mark moves only when the owner passes another `selectedDate`.
 */
export function ExpandableDatePicker(props: Props) {
  const styles = useStyles("datePicker", props.styles);
  const calendar = useCalendar(props, "Week");
  const selectedDays = getSelectedDays(props.selectedDate);
  const choose = (day: string) => day !== selectedDays[0] && props.onSelectDate(day);
  return (
    <View style={[styles.container, props.allowShadow && raised]}>
      <WeekCalendar {...calendar} onDayPress={choose} selectedDays={selectedDays} />
    </View>
  );
}

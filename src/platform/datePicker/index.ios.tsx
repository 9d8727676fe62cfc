import DateTimePicker from "@react-native-community/datetimepicker";
import { toMidnight } from "./toMidnight";
import type { DatePickerProps } from "./types";

export type * from "./types";

export function DatePicker({ value, onChange, onCancel, onFailure, ...others }: DatePickerProps) {
  return (
    <DateTimePicker
      {...others}
      display="spinner"
      mode="date"
      onValueChange={(_, date) => onChange(toMidnight(date))}
      style={{ alignSelf: "center" }}
      themeVariant="light"
      value={value ?? new Date()}
    />
  );
}

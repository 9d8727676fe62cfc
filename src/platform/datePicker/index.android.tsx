import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { useEffect } from "react";
import { toMidnight } from "./toMidnight";
import type { DatePickerProps } from "./types";

export type * from "./types";

export function DatePicker({ value, minimumDate, maximumDate, onChange, onCancel, onFailure }: DatePickerProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the dialog opens once and keeps what it was opened with.
  useEffect(() => {
    DateTimePickerAndroid.open({
      mode: "date",
      value: value ?? new Date(),
      minimumDate,
      maximumDate,
      onError: onFailure,
      onValueChange: (_, date) => onChange(toMidnight(date)),
      onDismiss: onCancel,
    });
    return () => void DateTimePickerAndroid.dismiss("date");
  }, []);
  return null;
}

/**
 * The platform's date dialog: open as long as it is drawn. On iOS it is a wheel that the caller puts into a sheet. Dates
 * count by day, at local midnight.
 */
export interface DatePickerProps {
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  accessibilityLabel: string;
  /** The member chose a date; the caller then stops drawing the dialog. A wheel tells of each turn. */
  onChange: (date: Date) => void;
  /** The member left without choosing. */
  onCancel: () => void;
  /** The dialog could not be opened. */
  onFailure?: (failure: { code?: string; message?: string }) => void;
}

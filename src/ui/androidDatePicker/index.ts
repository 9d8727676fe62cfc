export { AndroidDatePicker } from "./AndroidDatePicker";
export { AndroidDatePickerView, defaultProps, type ViewProps } from "./AndroidDatePickerView";

/*
 * Draws the options as items of the system's picker. The choice stays with the caller, who gets a
 * new one through `onChange` and hands it back as `selectedValue`.
 */
import { Picker as NativePicker } from "@react-native-picker/picker";
import type { StyleProp, TextStyle } from "react-native";

export interface PickerProps {
  /**
   * Each `value` is also the item's React key, so no two may be equal.
   */
  options: { label: string; value: string }[];
  selectedValue?: string;
  onChange: (value: string, index: number) => void;
  accessibilityLabel: string;
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The platform's own control for one choice out of a list. */
export const Picker = ({ options, selectedValue, onChange, disabled, ...others }: PickerProps) => (
  <NativePicker {...others} enabled={!disabled} onValueChange={onChange} selectedValue={selectedValue}>
    {options.map(({ label, value }) => (
      <NativePicker.Item key={value} label={label} value={value} />
    ))}
  </NativePicker>
);

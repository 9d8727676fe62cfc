import type { Styles } from "../theme";
import type { WheelItem } from "./WheelPicker";

/** What the select gives the picker that it opens, on any platform. */
export interface PickerPanelProps<Value> {
  doneText: string;
  isOpen: boolean;
  items: WheelItem<Value>[];
  /** The panel's name for screen readers. */
  label?: string;
  onClose: () => void;
  onValueChange: (value: Value, index: number) => void;
  styles: Styles["select"];
  value?: Value;
}

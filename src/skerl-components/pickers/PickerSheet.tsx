/*
 * Shows the platform's picker in a sheet at the lower edge of the screen, with a toolbar above it.
 * The picker deals in strings, so a row is known by its position: the value becomes an index on
 * the way in, and the index becomes the item's value again on the way out. No state is kept here;
 * `isOpen` and `value` come from the owner, and the button, the arrows and the backdrop just call
 * `onClose`.
 */
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { BottomInset } from "../../platform/overlay/BottomInset";
import { Overlay, type OverlayProps } from "../../platform/overlay/Overlay";
import { Picker } from "../../platform/picker";
import { ChevronDownIcon, ChevronUpIcon, type IconComponent } from "../icons";
import { useWords } from "../language/useWords";
import { Text } from "../text/Text";
import type { PickerPanelProps } from "./types";

export interface PickerSheetOptions extends Pick<OverlayProps, "animationType" | "supportedOrientations"> {
  /** For the arrows of the sheet on iOS, which lead to the neighbouring fields. The sheet closes first. */
  onDownArrow?: () => void;
  onUpArrow?: () => void;
}

/** The select's picker on iOS: the system's wheel in a sheet, under a bar with arrows and a button. */
export function PickerSheet<Value>({
  doneText,
  isOpen,
  items,
  label = "",
  onClose,
  onDownArrow,
  onUpArrow,
  onValueChange,
  styles,
  value,
  ...overlay
}: PickerPanelProps<Value> & PickerSheetOptions) {
  const words = useWords();
  // One handler is enough to show both arrows; the one without a handler is disabled and dimmed.
  const hasArrows = Boolean(onUpArrow || onDownArrow);
  // A value that no item has gives -1, which becomes 0, so the picker stands on its first row.
  // This affects the display only and reports nothing.
  const position = Math.max(
    0,
    items.findIndex((item) => item.value === value),
  );

  const renderArrow = (name: string, Icon: IconComponent, move?: () => void) => (
    <Touchable
      accessibilityLabel={name}
      accessibilityRole="button"
      disabled={!move}
      onPress={() => {
        // The order matters: `Select` answers `onClose` by sending the accessibility focus back to
        // its own field, and that request must not follow the move to the neighbour.
        onClose();
        move?.();
      }}
      style={styles.modalButton}
    >
      <Icon style={[styles.inputIcon, !move && styles.disabled.inputIcon]} />
    </Touchable>
  );

  // `overlay` is spread first, so the props set below win over it. The picker's string is ignored
  // in `onChange`: index 2 yields `items[2].value`, which lets values be of any type, undefined
  // included.
  return (
    <Overlay
      {...overlay}
      accessibilityLabel={label}
      backdropStyle={{ backgroundColor: styles.backdropColor }}
      hasBox={false}
      isVisible={isOpen}
      onBackdropPress={onClose}
      overlayStyle={{ justifyContent: "flex-end" }}
    >
      <View style={styles.modalContainer}>
        <View style={styles.pickerSelect.toolbar}>
          <View style={styles.pickerSelect.chevronContainer}>
            {hasArrows && renderArrow(words.previousField, ChevronUpIcon, onUpArrow)}
            {hasArrows && renderArrow(words.nextField, ChevronDownIcon, onDownArrow)}
          </View>
          <Touchable accessibilityRole="button" onPress={onClose} style={styles.modalButton}>
            <Text h6 styles={styles.modalButtonDoneText}>
              {doneText}
            </Text>
          </Touchable>
        </View>
        <Picker
          accessibilityLabel={label}
          onChange={(_, index) => onValueChange(items[index].value, index)}
          options={items.map((item, index) => ({ label: item.label, value: String(index) }))}
          selectedValue={String(position)}
        />
        <BottomInset />
      </View>
    </Overlay>
  );
}

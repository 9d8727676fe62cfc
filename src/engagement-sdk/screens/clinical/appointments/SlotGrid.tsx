/*
 * Draws a day's slots as a two-column grid of buttons and marks the chosen one, or shows a text
 * when the day has none. The choice belongs to the parent: a press only reports the slot, and the
 * mark moves when a new `chosenId` comes back.
 */
import { View } from "react-native";
import { BodyCopy } from "../../../../components";
import { chosen } from "../../../../platform/interaction/chosen";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useStyles } from "../../../core/hooks";
import type { Slot } from "../../../model/clinical/appointments";
import { timesOf } from "./timesOf";

/** Two columns, in which the cells' borders meet in lines as thick as the outer edge. */
const getBorders = (index: number, count: number) => ({
  borderBottomWidth: count - index <= 2 ? 2 : 1,
  borderLeftWidth: index % 2 === 0 ? 2 : 1,
  borderRightWidth: index % 2 === 0 && index < count - 1 ? 1 : 2,
  borderTopWidth: index < 2 ? 2 : 1,
});

interface Props {
  /**
   * Left undefined when nothing is chosen on the day shown, so no cell is marked.
   */
  chosenId?: string;
  onSlotSelected: (slot: Slot) => void;
  slots: Slot[];
}

export function SlotGrid({ chosenId, onSlotSelected, slots }: Props) {
  const { noSlots } = useContent().cpccContent.cpccAppointmentContent.messages;
  const styles = useStyles().cpccAppointmentCalendarStyles;
  if (!slots.length) return <BodyCopy style={styles.noSlotAvailableText}>{noSlots}</BodyCopy>;
  // With five slots, the last one (index 4) has an empty place beside it, so its right and bottom
  // borders are 2 thick. Index 3 also gets a bottom border of 2, as nothing lies below it, while
  // index 2 gets 1.
  return (
    <View style={[styles.slotsWrapper, styles.slotsContainer]}>
      {slots.map((slot, index) => (
        <Touchable
          {...chosen(slot.id === chosenId)}
          accessibilityRole="button"
          key={slot.id}
          onPress={() => onSlotSelected(slot)}
          style={[styles.slotContainer, getBorders(index, slots.length), slot.id === chosenId && styles.selectedSlot]}
        >
          <BodyCopy style={slot.id === chosenId ? styles.selectedSlotText : styles.slotText}>
            {[slot.startTime, timesOf(slot)["{to}"]].join(" - ")}
          </BodyCopy>
        </Touchable>
      ))}
    </View>
  );
}

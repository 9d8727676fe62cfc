/*
 * Shows the select's wheel in a centred panel over a backdrop. Each choice goes straight from the
 * wheel to `onValueChange`, so the button and the backdrop have nothing to hand over: both just
 * call `onClose`, and dismissing the panel doesn't undo a choice.
 */
import { useRef } from "react";
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Overlay } from "../../platform/overlay/Overlay";
import { useAccessibility } from "../accessibility/useAccessibility";
import { useWords } from "../language/useWords";
import { Text } from "../text/Text";
import { spacing } from "../theme";
import type { PickerPanelProps } from "./types";
import { WheelPicker } from "./WheelPicker";

const window = { justifyContent: "center", paddingHorizontal: spacing.u20 } as const;

/** The select's picker on Android and in a browser: a panel with a title, a wheel and a button. */
export function WheelModal<Value>(props: PickerPanelProps<Value> & { title?: string }) {
  // `label` is the spoken name and `title` the visible one. Without a title the header is still
  // drawn and keeps its height.
  const { doneText, isOpen, items, label, onClose, onValueChange, styles, title, value } = props;
  const words = useWords();
  const { setAccessibilityFocus } = useAccessibility();
  // Lets `onShow` move the accessibility focus into the panel. That waits for the overlay to
  // appear, because a closed one has no wheel to focus.
  const wheel = useRef<View>(null);
  // The wheel doesn't loop here, so the row it reports is also the position in `items`.
  return (
    <Overlay
      accessibilityLabel={label}
      backdropLabel={words.dismissPicker}
      backdropStyle={{ backgroundColor: styles.backdropColor }}
      hasBox={false}
      isVisible={isOpen}
      onBackdropPress={onClose}
      onShow={() => setAccessibilityFocus(wheel)}
      overlayStyle={window}
    >
      <View style={styles.modalContainer}>
        <View style={styles.modalHeaderContainer}>
          {title ? (
            <Text h3 styles={styles.modalHeaderText}>
              {title}
            </Text>
          ) : null}
        </View>
        <WheelPicker
          accessibilityLabel={label}
          items={items}
          onValueChange={onValueChange}
          ref={wheel}
          styles={styles.wheelPicker}
          testID="wheelPicker"
          value={value}
        />
        <Touchable
          accessibilityRole="button"
          hitSlop={styles.modalButtonSlop}
          onPress={onClose}
          style={styles.modalButton}
        >
          <Text h6 styles={styles.modalButtonDoneText}>
            {doneText}
          </Text>
        </Touchable>
      </View>
    </Overlay>
  );
}

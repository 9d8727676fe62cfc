/*
 * Shows a title and a message above a row of buttons, inside an overlay. Once the overlay is up,
 * the screen reader's focus moves to the texts, which form one element and are read together.
 * Presses only call back: the popup stays until its owner sets `visible` to false.
 */
import { type ReactElement, useRef } from "react";
import { PixelRatio, View } from "react-native";
import { merge } from "../../platform/merge";
import { Overlay } from "../../platform/overlay/Overlay";
import { OverlayContent } from "../../platform/overlay/OverlayContent";
import { useAccessibility } from "../accessibility/useAccessibility";
import { Button } from "../buttons/Button";
import { useWords } from "../language/useWords";
import { Label } from "../text/Label";
import { type Themed, useStyles } from "../theme";

/**
 * `onPress` doesn't close the popup, so a button that should do so has to tell the owner.
 */
export interface PopupButton {
  onPress?: () => void;
  /** "cancel" draws the inverted button. */
  style?: "cancel" | "default";
  /**
   * Also the button's React key, so it must be unique within a popup.
   */
  text: string;
}

interface Props extends Themed<"popup"> {
  buttons?: PopupButton[];
  message?: string | ReactElement;
  /** Called by the backdrop, the phone's back button and the Escape key. */
  onRequestClose?: () => void;
  title?: string;
  visible?: boolean;
}

/** Buttons that can't have this much at the normal text size stand one under the other. */
const LEAST_BUTTON_WIDTH = 110;

/** A dialog in the middle of the screen. Only its owner closes it. */
export function Popup({ buttons = [], message, onRequestClose, styles: overrides, title, visible = true }: Props) {
  // `buttonSpacer` is no view here; only its width is read, as the gap between the buttons.
  const styles = useStyles("popup", overrides);
  const words = useWords();
  const { setAccessibilityFocus } = useAccessibility();
  // Focused from `onShow`, as there is no view to focus before the overlay has drawn its content.
  const texts = useRef<View>(null);
  // Grows with the text size up to a factor of 1.6: 110 at 1, 165 at 1.5, and 176 at 2 as at 1.6.
  const minWidth = LEAST_BUTTON_WIDTH * Math.min(PixelRatio.getFontScale(), 1.6);
  return (
    <Overlay
      accessibilityLabel={title || (typeof message === "string" ? message : words.alert)}
      backdropLabel={words.dismissPopup}
      backdropStyle={{ backgroundColor: styles.backdropColor }}
      hasBox={false}
      isVisible={visible}
      onBackdropPress={onRequestClose}
      onShow={() => setAccessibilityFocus(texts)}
      overlayStyle={styles.modalContentContainer}
    >
      <View style={styles.popupContainer}>
        <OverlayContent>
          <View accessibilityRole="alert" accessible ref={texts}>
            <Label h3 styles={styles.titleText}>
              {title}
            </Label>
            <Label body styles={styles.messageText}>
              {message}
            </Label>
          </View>
        </OverlayContent>
        {buttons.length > 0 && (
          <View style={[styles.buttonsContainer, { gap: Number(styles.buttonSpacer.width) }]}>
            {buttons.map(({ onPress, style, text }) => (
              <Button
                inverted={style === "cancel"}
                key={text}
                onPress={onPress}
                small
                styles={merge({ small: { container: { minWidth } } }, styles.button)}
                title={text}
              />
            ))}
          </View>
        )}
      </View>
    </Overlay>
  );
}

/*
 * Shows a title, a body text and free children in a centred card, with a row of buttons under a
 * rule. Visibility is wholly up to the owner: the buttons and the backdrop just run the callbacks
 * they were given, so a button that is to close the popup has to make its owner change
 * `isVisible`.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Overlay } from "../../platform/overlay/Overlay";
import { OverlayContent } from "../../platform/overlay/OverlayContent";
import { Button, ButtonType } from "../buttons/Button";
import { HorizontalRule } from "../layout/HorizontalRule";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import { H3 } from "../typography/headings";
import type { defaultPopupStyles } from "./overlays.style";

interface PopupButton {
  onPress?: () => void;
  /**
   * Label and React key at once, so the buttons of one popup need different texts.
   */
  text: string;
  /**
   * A button without a type is drawn as secondary.
   */
  type?: "primary" | "secondary";
}

interface Props extends Themed<typeof defaultPopupStyles> {
  body?: string;
  /**
   * The rule and the button row depend on the array itself, not on its length: leave it out for a
   * popup without buttons.
   */
  buttons?: PopupButton[];
  children?: ReactNode;
  isVisible?: boolean;
  /** Also called by the phone's back button and the Escape key. */
  onBackdropPress?: () => void;
  /**
   * Spoken label of the overlay as well; `||` lets `body` step in for an empty title as for a
   * missing one.
   */
  title?: string;
}

/**
 * Built once outside the component, so the buttons get the same object on each render. `flex: 0`
 * asks for no growth, and the limit of 100% keeps the width within the parent.
 */
const buttonStyles = { buttonText: { fontSize: 12 }, stretchGuard: { flex: 0, maxWidth: "100%" } } as const;

/** A question or a notice in the middle of the screen. It stays until its owner hides it. */
export function Popup({ body, buttons, children, isVisible = false, onBackdropPress, styleOverrides, title }: Props) {
  const styles = useStyles(({ popup }) => popup, styleOverrides);
  return (
    <Overlay
      accessibilityLabel={title || body}
      isVisible={isVisible}
      onBackdropPress={onBackdropPress}
      overlayStyle={styles.overlay}
    >
      <View style={styles.container}>
        <OverlayContent>
          {title ? (
            <H3 maxFontSizeMultiplier={1.4} styleOverrides={{ h3: styles.title }} testID={title}>
              {title}
            </H3>
          ) : null}
          {body ? <BodyCopy style={styles.body}>{body}</BodyCopy> : null}
          {children}
        </OverlayContent>
        {buttons && (
          <>
            <HorizontalRule />
            <View style={styles.buttonContainer}>
              {buttons.map(({ onPress, text, type }) => (
                <Button
                  buttonText={text}
                  key={text}
                  onPress={onPress}
                  styleOverrides={buttonStyles}
                  type={type === "primary" ? ButtonType.SMALL_PRIMARY_ACTIVE : ButtonType.SMALL_SECONDARY_ACTIVE}
                />
              ))}
            </View>
          </>
        )}
      </View>
    </Overlay>
  );
}

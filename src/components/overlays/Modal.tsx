/*
 * Puts a card with an optional title bar into an `Overlay`, which gets the visibility, the close
 * callback and the spoken label. The children follow the title bar, and a card at the bottom edge
 * ends with a `BottomInset`.
 */
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { BottomInset } from "../../platform/overlay/BottomInset";
import { Overlay } from "../../platform/overlay/Overlay";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { modalStyles } from "./overlays.style";

interface Props extends Themed<typeof modalStyles> {
  /** For a modal without a title. */
  accessibilityLabel?: string;
  children?: ReactNode;
  /**
   * Lays `rootContainerFixedBottom` over the root style; it comes later in the array, so its full
   * width replaces `auto`.
   */
  isFixedBottom?: boolean;
  /**
   * Shown when left out, unlike `Popup`, which is then hidden.
   */
  isVisible?: boolean;
  /**
   * Runs on a press on the backdrop; the card draws no close button of its own.
   */
  onClose?: () => void;
  /**
   * Also the spoken label when `accessibilityLabel` is null or undefined. An empty title draws no
   * bar.
   */
  title?: string;
}

/** A card above the app, in the middle or at the bottom edge. */
export function Modal({
  accessibilityLabel,
  children,
  isFixedBottom,
  isVisible = true,
  onClose,
  styleOverrides,
  title,
}: Props) {
  const styles = useStyles(({ modal }) => modal, styleOverrides);
  return (
    <Overlay
      accessibilityLabel={accessibilityLabel ?? title}
      isVisible={isVisible}
      onBackdropPress={onClose}
      overlayStyle={[styles.rootContainer, isFixedBottom && styles.rootContainerFixedBottom]}
    >
      <View style={styles.contentContainer}>
        {title ? (
          <View style={styles.titleContainer}>
            <Text accessibilityRole="header" aria-level={2} style={styles.titleText}>
              {title}
            </Text>
          </View>
        ) : null}
        {children}
        {isFixedBottom && <BottomInset />}
      </View>
    </Overlay>
  );
}

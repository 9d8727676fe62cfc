import { type ReactNode, useEffect, useMemo } from "react";
import {
  Modal,
  type ModalProps,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { accessibility } from "../accessibility";
import { ignoreSecondTap } from "../interaction/ignoreSecondTap";

export interface OverlayProps extends Omit<ModalProps, "children" | "style" | "transparent" | "visible"> {
  /** What the overlay is about, for screen readers. */
  accessibilityLabel?: string;
  backdropStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  isVisible: boolean;
  /** Called by a press beside the box, Android's back button, VoiceOver's escape gesture and the Escape key. */
  onBackdropPress?: () => void;
  overlayStyle?: StyleProp<ViewStyle>;
}

// What can be pressed takes the focus in a browser, and nobody would see where it is.
const Backdrop = Platform.OS === "web" ? View : Pressable;
const pressed = (press?: () => void): object => (Platform.OS === "web" ? { onClick: press } : { onPress: press });

/** A box above everything else, which is out of reach while it shows. The one opened last lies on top. */
export function Overlay({
  accessibilityLabel,
  animationType = "fade",
  backdropStyle,
  children,
  isVisible,
  onBackdropPress,
  overlayStyle,
  ...props
}: OverlayProps) {
  // Noted while drawing: once the modal is there, the focus is inside.
  const returnFocus = useMemo(() => (isVisible ? accessibility.rememberFocus() : undefined), [isVisible]);
  useEffect(() => returnFocus, [returnFocus]);
  if (!isVisible) return null;
  return (
    <Modal
      // A browser's modal is no dialog, and deaf to the Escape key, until its animation ends.
      animationType={Platform.OS === "web" ? "none" : animationType}
      aria-label={accessibilityLabel}
      onRequestClose={onBackdropPress}
      statusBarTranslucent
      {...props}
      transparent
      visible
    >
      <View onAccessibilityEscape={onBackdropPress} style={styles.window}>
        <Backdrop
          {...pressed(onBackdropPress)}
          accessible={false}
          aria-hidden
          importantForAccessibility="no"
          style={[StyleSheet.absoluteFill, styles.backdrop, ignoreSecondTap, backdropStyle]}
          testID="backdrop"
        />
        <View style={[styles.box, ignoreSecondTap, overlayStyle]}>{children}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
  box: { backgroundColor: "#ffffff", maxHeight: "90%", maxWidth: "100%", padding: 10 },
  window: { alignItems: "center", flex: 1, justifyContent: "center" },
});

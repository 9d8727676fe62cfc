import { type ReactNode, useEffect, useMemo } from "react";
import { Modal, type ModalProps, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { accessibility } from "../../platform/accessibility";

export interface OverlayProps extends Omit<ModalProps, "children" | "style" | "transparent" | "visible"> {
  /** What the overlay is about, for screen readers. */
  accessibilityLabel?: string;
  backdropStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  isVisible: boolean;
  /** Called by a press beside the box, the phone's back button and the Escape key. */
  onBackdropPress?: () => void;
  overlayStyle?: StyleProp<ViewStyle>;
}

/** A box above everything else, which is out of reach while it shows. The one opened last lies on top. */
export function Overlay({
  accessibilityLabel,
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
      animationType="fade"
      aria-label={accessibilityLabel}
      onRequestClose={onBackdropPress}
      statusBarTranslucent
      {...props}
      transparent
      visible
    >
      <View style={styles.window}>
        <Pressable
          accessible={false}
          aria-hidden
          focusable={false}
          importantForAccessibility="no"
          onPress={onBackdropPress}
          style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]}
          testID="backdrop"
        />
        <View style={[styles.box, overlayStyle]}>{children}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
  box: { backgroundColor: "#ffffff", maxHeight: "90%", maxWidth: "100%", padding: 10 },
  window: { alignItems: "center", flex: 1, justifyContent: "center" },
});

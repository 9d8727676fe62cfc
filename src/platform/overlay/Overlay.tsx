import { type ReactNode, useEffect, useMemo } from "react";
import {
  KeyboardAvoidingView,
  type ModalProps,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { accessibility } from "../accessibility";
import { ignoreSecondTap } from "../interaction/ignoreSecondTap";
import { useOverlayHost } from "./AboveModals";

export interface OverlayProps extends Omit<ModalProps, "children" | "style" | "transparent" | "visible"> {
  /** What the overlay is about, for screen readers. */
  accessibilityLabel?: string;
  /** Lets the screen reader of a phone reach the backdrop, as a button of this name. */
  backdropLabel?: string;
  backdropStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Without the box the children bring their own, and `overlayStyle` lays them out in the window. */
  hasBox?: boolean;
  isVisible: boolean;
  /** Called by a press beside the box, Android's back button, VoiceOver's escape gesture and the Escape key. */
  onBackdropPress?: () => void;
  overlayStyle?: StyleProp<ViewStyle>;
}

// The keyboard would cover the lower half of a box in the middle, and its field.
const Window = Platform.OS === "web" ? View : KeyboardAvoidingView;

// What can be pressed takes the focus in a browser, and nobody would see where it is.
const Backdrop = Platform.OS === "web" ? View : Pressable;
const pressed = (press?: () => void): object => (Platform.OS === "web" ? { onClick: press } : { onPress: press });

const named = (label?: string): ViewProps =>
  label && Platform.OS !== "web"
    ? { accessibilityLabel: label, accessibilityRole: "button" }
    : { accessible: false, "aria-hidden": true, importantForAccessibility: "no" };

/** A box above everything else, which is out of reach while it shows. The one opened last lies on top. */
export function Overlay({
  accessibilityLabel,
  animationType = "fade",
  backdropLabel,
  backdropStyle,
  children,
  hasBox = true,
  isVisible,
  onBackdropPress,
  overlayStyle,
  ...props
}: OverlayProps) {
  // Noted while drawing: once the modal is there, the focus is inside.
  const returnFocus = useMemo(() => (isVisible ? accessibility.rememberFocus() : undefined), [isVisible]);
  useEffect(() => returnFocus, [returnFocus]);
  const Host = useOverlayHost();
  if (!isVisible) return null;
  return (
    <Host
      // A browser's modal is no dialog, and deaf to the Escape key, until its animation ends.
      animationType={Platform.OS === "web" ? "none" : animationType}
      aria-label={accessibilityLabel}
      onRequestClose={onBackdropPress}
      statusBarTranslucent
      {...props}
      transparent
      visible
    >
      <Window
        behavior={hasBox ? "padding" : undefined}
        onAccessibilityEscape={onBackdropPress}
        style={[styles.window, hasBox ? styles.centered : [ignoreSecondTap, overlayStyle]]}
      >
        <Backdrop
          {...pressed(onBackdropPress)}
          {...named(backdropLabel)}
          style={[StyleSheet.absoluteFill, styles.backdrop, ignoreSecondTap, backdropStyle]}
          testID="backdrop"
        />
        {hasBox ? <View style={[styles.box, ignoreSecondTap, overlayStyle]}>{children}</View> : children}
      </Window>
    </Host>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
  box: { backgroundColor: "#ffffff", maxHeight: "90%", maxWidth: "100%", padding: 10 },
  centered: { alignItems: "center", justifyContent: "center" },
  window: { flex: 1 },
});

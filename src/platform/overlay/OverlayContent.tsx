import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { TextScrollView } from "../accessibility/TextScrollView";

/** The part of an overlay that scrolls when the screen is too low for it. */
export function OverlayContent({ children }: { children: ReactNode }) {
  return (
    <TextScrollView
      bounces={false}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.scrollView}
    >
      {children}
    </TextScrollView>
  );
}

const styles = StyleSheet.create({
  // Room for the touch area of a link on the last line.
  content: { paddingBottom: 12 },
  scrollView: { flexGrow: 0 },
});

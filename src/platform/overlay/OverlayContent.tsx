import { type ReactNode, useState } from "react";
import { Platform, ScrollView, StyleSheet } from "react-native";

/** The part of an overlay that scrolls when the screen is too low for it. */
export function OverlayContent({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const overflows = height > 0 && contentHeight > height + 1;
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={(_, next) => setContentHeight(next)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.scrollView}
      // A browser's keyboard can scroll only what it can focus.
      tabIndex={Platform.OS === "web" && overflows ? 0 : undefined}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Room for the touch area of a link on the last line.
  content: { paddingBottom: 12 },
  scrollView: { flexGrow: 0 },
});

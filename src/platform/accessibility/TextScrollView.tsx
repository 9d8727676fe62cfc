import { useState } from "react";
import { Platform, ScrollView, type ScrollViewProps } from "react-native";

/** A scroll view for what may hold no control. A browser's keyboard can scroll only what it can focus. */
export function TextScrollView(props: Omit<ScrollViewProps, "onContentSizeChange" | "onLayout">) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const overflows = height > 0 && contentHeight > height + 1;
  return (
    <ScrollView
      {...props}
      onContentSizeChange={(_, next) => setContentHeight(next)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      tabIndex={Platform.OS === "web" && overflows ? 0 : undefined}
    />
  );
}

import { type Ref, useRef, useState } from "react";
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";

/** Keeps the focused field above the keyboard: iOS insets the scroll view, on Android it gets shorter. */
export function FormScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const frame = useRef<View>(null);
  // A `KeyboardAvoidingView` knows only where it is in its parent, not how much header is above that.
  const [top, setTop] = useState(0);
  const measure = () => frame.current?.measure((_x, _y, _width, _height, _pageX, pageY) => setTop(pageY));
  return (
    <View onLayout={measure} ref={frame} style={styles.fill}>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={Platform.OS === "android"}
        keyboardVerticalOffset={top}
        style={styles.fill}
      >
        <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

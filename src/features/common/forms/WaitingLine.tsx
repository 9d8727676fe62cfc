/*
 * Shows a spinner beside a text and has the same text announced to screen readers.
 */
import { useEffect } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useAppContext } from "../../../app/base/AppContext";
import { accessibility } from "../../../platform/accessibility";
import { BodyCopy } from "../../../ui";

/** Says what the device is working on, while the rest of the form stays usable. */
export function WaitingLine({ text }: { text: string }) {
  const { colorSchema } = useAppContext();
  // The text is the dependency: it is announced on mount and again when it changes, but a render
  // with the same text stays silent.
  useEffect(() => {
    accessibility.announce(text);
  }, [text]);
  return (
    <View style={styles.row}>
      <ActivityIndicator aria-hidden color={colorSchema.pages.formColors.links} />
      <BodyCopy style={{ bodyCopy: styles.text }}>{text}</BodyCopy>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: "center", columnGap: 10, flexDirection: "row" },
  text: { flex: 1, marginTop: 0 },
});

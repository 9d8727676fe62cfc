/*
 * Sets a payment screen's content apart with a rule above it and an optional heading, and spaces
 * the children evenly so that they need no margins of their own.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { H2, HorizontalRule } from "../../../../ui";

/** A block of a payment screen, under a line. */
export const Section = ({ children, title }: { children?: ReactNode; title?: string }) => (
  <View style={styles.section}>
    <HorizontalRule />
    <View style={styles.content}>
      {title ? <H2 style={titleStyle}>{title}</H2> : null}
      {children}
    </View>
  </View>
);

const titleStyle = { h2: { fontSize: 22, lineHeight: 26 } };

const styles = StyleSheet.create({
  content: { marginTop: 20, rowGap: 10 },
  section: { marginTop: 20 },
});

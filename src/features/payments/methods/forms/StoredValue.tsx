/*
 * Puts a label above a value, with room for a picture beside them.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { BodyCopy, H5 } from "../../../../ui";

interface Props {
  label: string;
  picture?: ReactNode;
  value?: string;
}

/** What a form shows of a stored method and can't change. */
export const StoredValue = ({ label, picture, value }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <H5>{label}</H5>
      <BodyCopy style={{ bodyCopy: styles.value }}>{value}</BodyCopy>
    </View>
    {picture}
  </View>
);

/**
 * `texts` takes all the width that the picture leaves, so a long value wraps and the picture stays
 * at the end of the row.
 */
const styles = StyleSheet.create({
  row: { alignItems: "center", columnGap: 10, flexDirection: "row", marginTop: 24 },
  texts: { flex: 1 },
  value: { marginTop: 6 },
});

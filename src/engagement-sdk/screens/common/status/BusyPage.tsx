/*
 * Keeps the content mounted while the page is busy and lays a labelled spinner over it, so what
 * the children hold in state outlasts the wait.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { useAnnouncement } from "../../../../platform/accessibility/useAnnouncement";
import { useStyles } from "../../../core/hooks";
import { useWords } from "../../../core/words";

interface Props {
  children: ReactNode;
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A scrolling page that a spinner can cover. That is no modal: iOS can't open one while another closes. */
export function BusyPage({ children, isBusy, style }: Props) {
  const styles = useStyles().common.status;
  const { loading } = useWords();
  // As a hook this runs on each render, busy or not, and gets `undefined` while idle. Its result
  // goes on the cover, which exists only while `isBusy` is true.
  const announced = useAnnouncement(isBusy ? loading : undefined);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.pageContent, style]}>{children}</ScrollView>
      {isBusy && (
        <View {...announced} style={styles.busy}>
          <ActivityIndicator accessibilityLabel={loading} accessible color="white" size="large" />
        </View>
      )}
    </View>
  );
}

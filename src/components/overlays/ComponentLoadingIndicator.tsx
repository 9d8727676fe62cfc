/*
 * Draws a large spinner with a line of text under it, in a box that takes its place in the page.
 * Its look comes from the theme slice `loadingIndicator2` together with the caller's
 * `styleOverrides`, and the spinner's spoken label from `useWords`.
 */
import { ActivityIndicator, Text, View } from "react-native";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { componentLoadingIndicatorStyles } from "./overlays.style";

interface Props extends Themed<typeof componentLoadingIndicatorStyles> {
  isVisible?: boolean;
  loadingText?: string;
}

/** A spinner in the place of what is loading. */
export function ComponentLoadingIndicator({ isVisible, loadingText = "", styleOverrides }: Props) {
  const styles = useStyles(({ loadingIndicator2 }) => loadingIndicator2, styleOverrides);
  const words = useWords();
  // Both hooks stand above this return, because React needs the same hooks in the same order on
  // each render. A missing `isVisible` counts as hidden.
  if (!isVisible) return null;
  return (
    <View style={styles.rootContainer}>
      <ActivityIndicator
        accessibilityLabel={words.loading}
        accessible
        color={styles.indicator.color}
        size="large"
        testID="activityIndicator"
      />
      <Text style={styles.indicatorText}>{loadingText}</Text>
    </View>
  );
}

/*
 * Closes a list with a button for the next page and a way back to the top, each of which appears
 * only when the caller passes what it needs.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { Button, ButtonType } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import { ScrollToTop } from "../../../core/widgets/ScrollToTop";

interface Props {
  /**
   * Required even when there is no button to show it.
   */
  loadMoreText: string;
  /** Without it there is no button. */
  onLoadMore?: () => void;
  /** Without it there is no way back to the top. */
  scrollViewRef?: ComponentProps<typeof ScrollToTop>["scrollViewRef"];
}

/**
 * The spacers on both sides are rendered whether or not they hold anything, and share one style,
 * so the button keeps its place when the way to the top is missing.
 */
export function ListFooter({ loadMoreText, onLoadMore, scrollViewRef }: Props) {
  const styles = useStyles().healthNews.topicLandingPage;
  return (
    <View style={styles.loadMoreContainer}>
      <View style={styles.loadMoreContainerSpacer} />
      {onLoadMore && (
        <Button
          buttonText={loadMoreText}
          onPress={onLoadMore}
          styleOverrides={{
            buttonContainer: styles.loadMoreButtonContainer,
            stretchGuard: styles.loadMoreButtonStretchGuard,
          }}
          type={ButtonType.SMALL_PRIMARY_ACTIVE}
        />
      )}
      <View style={styles.loadMoreContainerSpacer}>
        {scrollViewRef && (
          <ScrollToTop
            scrollViewRef={scrollViewRef}
            styleOverrides={{ outerContainer: styles.scrollToTopOuterContainer }}
          />
        )}
      </View>
    </View>
  );
}

/*
 * Lists the member's saved items, loads them anew on focus and lets the member remove one after a
 * confirmation. A press on the bookmark only remembers the topic in toRemove, which opens the
 * popup, and answer then either forgets it or has the view model delete it. After a deletion the
 * shared news cache is told that the topic is no longer saved. Title, empty state, load status and
 * footer are the list's header and footer, so they scroll along with the rows.
 */
import { useRef, useState } from "react";
import { FlatList, View } from "react-native";
import { BodyCopy, EmptyStateBlock, H1 } from "../../../../components";
import { useContent, useEngagementSdk, useImages, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import type { Topic } from "../../../model/healthNews/topics";
import { describeFailure } from "../../../utils/describeFailure";
import { LoadStatus } from "../LoadStatus";
import { HealthNewsCell, Separator } from "../lists/HealthNewsCell";
import { ListFooter } from "../lists/ListFooter";
import { RemovalPopup } from "../lists/RemovalPopup";
import { navigateToCardDetail } from "../navigateToCardDetail";
import { useHealthNewsCache } from "../useHealthNewsCache";

/** The Saved tab. `onDismiss` leads from an empty list to the articles. */
export function HealthNewsSaved({ onDismiss }: { onDismiss: () => void }) {
  const { logger, navigate, track } = useEngagementSdk();
  const [viewModel, { category, error, labels, loading }] = useViewModel("healthNewsSaved");
  const { save } = useHealthNewsCache();
  const { loadMoreSaved } = useContent().healthNews.healthNews;
  const { png } = useImages();
  const styles = useStyles().healthNews.card;
  const list = useRef<FlatList<Topic>>(null);
  // The topic the popup asks about. The popup is visible exactly as long as this is set.
  const [toRemove, setToRemove] = useState<Topic>();
  const reload = () => void viewModel.reload();
  useNavFocusEffect(reload);

  // Before the first answer there is no category, and the list is drawn as empty. The header
  // therefore also looks at loading and error before it claims that nothing is saved.
  const topics = category?.topics ?? [];
  const trackTag = (tag: string) => track(EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE, `My Health News - ${tag}`);

  function answer(word: "No" | "Yes") {
    trackTag(`Remove Saved Item Modal - ${word} Button`);
    // The popup closes at once, without waiting for the request.
    setToRemove(undefined);
    // Clearing the state above doesn't change toRemove within this call: it still holds the topic
    // from the render in which the button was pressed.
    if (word === "No" || !toRemove) return;
    // The cache is updated only after the deletion succeeded, so a failure doesn't mark the topic
    // as unsaved on other pages.
    viewModel.deleteTopic(toRemove).then(
      () => save(toRemove, false),
      (failure) => {
        logger.warn("unable to remove a saved item", describeFailure(failure));
        reload(); // only the list tells whether it was removed all the same
      },
    );
  }

  const renderTopic = ({ item }: { item: Topic }) => (
    <HealthNewsCell
      category={item.category.name}
      image={{ uri: item.image }}
      onIconPress={(isSaved) => {
        trackTag("Saved Items - Remove Item Icon");
        // Nothing is removed yet: the topic is only put up for the question, and the row remains
        // until the answer is Yes.
        if (!isSaved) setToRemove(item);
      }}
      onPress={() => navigateToCardDetail(navigate, item)}
      selected={item.isSaved}
      title={item.title}
    />
  );

  // The header's texts come with the view model's state, so there is no header until the labels
  // have arrived.
  const header = labels && (
    <View>
      <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.pageTitle }}>
        {labels.savedlist}
      </H1>
      <BodyCopy style={styles.pageDescription}>{labels.savedDescription}</BodyCopy>
      {!topics.length && !loading && !error && (
        <View style={styles.empty}>
          <EmptyStateBlock
            buttonText={labels.viewarticles}
            image={png.healthNewsSaved}
            onPress={onDismiss}
            text={labels.nodatamsg}
          />
        </View>
      )}
    </View>
  );

  // The list draws separators only between rows, hence the extra one after the last. The way back
  // to the top is offered from six topics on: with five the footer gets no scroll reference.
  const footer = (
    <View>
      {topics.length > 0 && <Separator />}
      <LoadStatus error={error} loading={loading} onReload={reload} />
      <ListFooter
        loadMoreText={loadMoreSaved}
        onLoadMore={viewModel.canLoadMore ? () => void viewModel.loadMore() : undefined}
        scrollViewRef={topics.length > 5 ? list : undefined}
      />
    </View>
  );

  return (
    <>
      <FlatList
        contentContainerStyle={styles.contentContainer}
        data={topics}
        ItemSeparatorComponent={Separator}
        keyExtractor={({ topicId }, position) => `${position}:${topicId}`}
        ListFooterComponent={footer}
        ListHeaderComponent={header}
        ref={list}
        renderItem={renderTopic}
      />
      <RemovalPopup
        isVisible={Boolean(toRemove)}
        onDismiss={() => setToRemove(undefined)}
        onNo={() => answer("No")}
        onYes={() => answer("Yes")}
      />
    </>
  );
}

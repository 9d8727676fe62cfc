/*
 * Offers a search field above a list of categories. Submitted words go to the results screen as a
 * route parameter, so no search runs here; the view model loads only the categories. The field
 * stays outside the scroll view and so remains in place while the list moves.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { useEngagementSdk, useFeatures, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { RootScrollView, type ScrollHandle } from "../../../core/widgets/RootScrollView";
import { ScrollToTop } from "../../../core/widgets/ScrollToTop";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { LoadStatus } from "../LoadStatus";
import { ExploreList } from "./ExploreList";
import { SearchInput } from "./SearchInput";

export function HealthNewsSearchScreen() {
  const { navigate, track } = useEngagementSdk();
  const [viewModel, { error, loading, topics }] = useViewModel("healthNewsSearch");
  const styles = useStyles().healthNews.card;
  const showQurvane = useFeatures(EngagementFeatures.SHOW_QURVANE);
  // Shared by the scroll view, which fills it, and the button that scrolls it to the top.
  const scrollViewRef = useRef<ScrollHandle>(null);
  const [query, setQuery] = useState("");
  // Serves both the focus effect and the reload button, so a retry uses the current feature flag.
  const load = () => void viewModel.load(showQurvane);
  useNavFocusEffect(load, [showQurvane]);

  const trackTag = (tag: string) =>
    track(EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE, `My Health News - Search - ${tag}`);

  // Empties the field first, so that it is blank when the member comes back.
  function search(words: string) {
    setQuery("");
    navigate(EngagementRoutes.HEALTH_NEWS_SEARCH_RESULTS, { params: { query: words } });
  }

  // The loading state is passed on only while there are no topics, so a reload on focus leaves the
  // listed categories without it.
  return (
    <>
      <SearchInput
        onQueryChanged={setQuery}
        onSearch={search}
        onSearchDelete={() => trackTag("Delete Icon")}
        query={query}
      />
      <RootScrollView keyboardShouldPersistTaps="handled" ref={scrollViewRef} style={styles.exploreContainer}>
        <View style={styles.explore}>
          <LoadStatus error={error} loading={loading && !topics.length} onReload={load} />
          <ExploreList entries={topics} onOpen={({ title }) => trackTag(`Explore By Category - ${title}`)} />
        </View>
        {topics.length > 0 && <ScrollToTop scrollViewRef={scrollViewRef} />}
      </RootScrollView>
    </>
  );
}

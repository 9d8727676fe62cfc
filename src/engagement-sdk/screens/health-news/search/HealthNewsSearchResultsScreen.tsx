/*
 * Searches for the query in the route's parameters and lists the hits, with the outcome above them
 * and the loading state, errors and the offer of more below. A new search navigates to this same
 * route with another query, and the focus effect then loads it. What the member types is held
 * apart in displayQuery until it is submitted. When exploreTopics is set, the header shows
 * suggestions and categories.
 */
import { useEffect, useRef, useState } from "react";
import { FlatList, View } from "react-native";
import { BodyCopy, ZeroDataBlock } from "../../../../components";
import { useAnnouncement } from "../../../../platform/accessibility/useAnnouncement";
import { Language } from "../../../content/Language";
import {
  useContent,
  useEngagementSdk,
  useFeatures,
  useLanguage,
  useNavFocusEffect,
  useStyles,
  useSvgs,
} from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import type { SearchItem } from "../../../model/healthNews/contentHub";
import { LoadStatus } from "../LoadStatus";
import { HealthNewsCell, Separator } from "../lists/HealthNewsCell";
import { ListFooter } from "../lists/ListFooter";
import { navigateToCardDetail } from "../navigateToCardDetail";
import { ExploreList } from "./ExploreList";
import { SearchInput } from "./SearchInput";

const ROUTE = EngagementRoutes.HEALTH_NEWS_SEARCH_RESULTS;

/** A hit names no author, and the search covers only this one's library. */
const AUTHOR = "healthwise";

export function HealthNewsSearchResultsScreen() {
  const { query = "" } = useNavigationParams<typeof ROUTE>();
  const { navigate, track } = useEngagementSdk();
  const [viewModel, { error, exploreTopics, loading, searchTopics, total }] = useViewModel("healthNewsSearchResults");
  const { healthNews: texts, topicLandingPage } = useContent().healthNews;
  const styles = useStyles().healthNews.card;
  const { NoSearchResults } = useSvgs();
  const language = useLanguage();
  const showQurvane = useFeatures(EngagementFeatures.SHOW_QURVANE);
  const list = useRef<FlatList<SearchItem>>(null);
  const [displayQuery, setDisplayQuery] = useState(query);
  // The screen can stay mounted while its query changes, and useState takes its initial value only
  // once, so the field has to follow here.
  useEffect(() => setDisplayQuery(query), [query]);

  // Coming back from a hit focuses the screen again. If the view model still holds this query,
  // nothing is tracked or sent, and the loaded pages stay. The state is read from the view model
  // at the time of the call, not from the last render. An empty query is not tracked.
  function searchUnlessHeld() {
    if (query === viewModel.state.searchQuery) return;
    if (query) track(ROUTE, "pelora | my health news | search results", { "a.healthNewsQuery": query });
    void viewModel.load(showQurvane, query);
  }
  useNavFocusEffect(searchUnlessHeld, [query, showQurvane]);

  // Navigating with the same words would leave the effect's dependencies unchanged, so nothing
  // would run. They go straight to the search instead, which repeats it unless its result is held.
  const search = (words: string) =>
    words === query ? searchUnlessHeld() : navigate(ROUTE, { params: { query: words } });
  const loadMore = () => void viewModel.loadMore();

  // The texts bring their own leading blank: 1 gives "1 Result" and 5 gives "5 Results". A total
  // of 0 or none gives no count.
  const count = total ? `${total}${total === 1 ? texts.resultsSingular : texts.resultsPlural}` : undefined;
  // Topics to explore stand for a search without hits, so they put "0 Results" ahead of the count.
  const outcome = exploreTopics ? `0${texts.resultsPlural}` : count;
  const announced = useAnnouncement(outcome);

  // Prefers the member's language and falls back to the other. A hit with neither title yields
  // nothing and is filtered out of the list below.
  const titleOf = ({ data }: SearchItem) => {
    const { en, es } = data.title.consumer;
    return language === Language.ES ? es || en : en || es;
  };

  const renderHit = ({ item }: { item: SearchItem }) => {
    const { id, thumbnail, type } = item.data;
    return (
      <HealthNewsCell
        iconHidden
        image={thumbnail ? { uri: thumbnail } : undefined}
        onPress={() => navigateToCardDetail(navigate, { author: AUTHOR, contentType: type, topicId: id }, true)}
        title={titleOf(item)}
      />
    );
  };

  const header = (
    <View style={styles.resultsHeader}>
      {outcome ? <BodyCopy {...announced}>{outcome}</BodyCopy> : null}
      {exploreTopics && (
        <>
          <ZeroDataBlock bullets={texts.noResultsBullets} Icon={NoSearchResults} title={texts.noResultsTitle} />
          <ExploreList entries={exploreTopics} />
        </>
      )}
    </View>
  );

  // Reloading repeats the step that failed: the next page if hits are already listed, otherwise
  // the search itself. During an error the button for more is withheld, so that only the reload is
  // offered.
  const footer = (
    <View>
      <LoadStatus error={error} loading={loading} onReload={searchTopics.length ? loadMore : searchUnlessHeld} />
      <ListFooter
        loadMoreText={topicLandingPage.loadMoreButton}
        onLoadMore={viewModel.canLoadMore && !error ? loadMore : undefined}
        scrollViewRef={exploreTopics && list}
      />
    </View>
  );

  return (
    <>
      <SearchInput onQueryChanged={setDisplayQuery} onSearch={search} query={displayQuery} />
      <FlatList
        contentContainerStyle={styles.contentContainer}
        data={searchTopics.filter(titleOf)}
        ItemSeparatorComponent={Separator}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ data }, position) => `${position}:${data.id}`}
        ListFooterComponent={footer}
        ListHeaderComponent={header}
        ref={list}
        renderItem={renderHit}
      />
    </>
  );
}

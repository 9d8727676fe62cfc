/*
 * Shows the topics of the category or author named in the navigation parameters, and adds more on
 * request. One load function serves the first page, the retry after an error and the button for
 * more, so the view model has to keep track of how far it has got. Because that view model can
 * still hold another source's topics, its state is used only after isAbout confirms the match.
 */
import { useEffect, useRef } from "react";
import { BodyCopy, H1 } from "../../../components";
import { useContent, useEngagementSdk, useNavFocusEffect, useStyles } from "../../core/hooks";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../core/navigation/routeHooks";
import { useViewModel } from "../../core/useViewModel";
import { RootScrollView, type ScrollHandle } from "../../core/widgets/RootScrollView";
import { LoadStatus } from "./LoadStatus";
import { ListFooter } from "./lists/ListFooter";
import { TopicCards } from "./lists/TopicCards";

const ROUTE = EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE;

/** All topics of a category or an author, ten at a time. */
export function TopicLandingPage() {
  const { author, categoryId, categoryName } = useNavigationParams<typeof ROUTE>();
  const { track } = useEngagementSdk();
  const [viewModel, state] = useViewModel("healthNewsTopicLandingPage");
  const { healthNews, topicLandingPage: texts } = useContent().healthNews;
  const styles = useStyles().healthNews.topicLandingPage;
  const scrollViewRef = useRef<ScrollHandle>(null);

  const source = { author, categoryId };
  // State that belongs to another category or author counts as loading, so that its topics never
  // appear under this page's title.
  const { category, error, loading }: typeof state = viewModel.isAbout(source) ? state : { loading: true };
  const topics = category?.topics ?? [];
  const load = () => void viewModel.load(source);
  // After a failure the button for more gives way to the reload link of LoadStatus, which calls
  // the same load.
  const offersMore = Boolean(category) && viewModel.canLoadMore && !error;

  useNavFocusEffect(() => {
    // On a return to the page the topics already loaded are kept, and neither the view event nor a
    // load is repeated.
    if (viewModel.isAbout(source) && viewModel.state.category) return;
    track(ROUTE, "view", { categoryId });
    load();
  }, [author, categoryId]);

  // This waits for a name and follows its changes, apart from focus, so that coming back to the
  // page doesn't report it again.
  useEffect(() => {
    if (categoryName) track(ROUTE, `pelora | my health news | ${categoryName}`, undefined, "trackState");
  }, [categoryName, track]);

  return (
    <RootScrollView ref={scrollViewRef} showsVerticalScrollIndicator={false} style={styles.rootContainer}>
      <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.header }}>
        {categoryName || healthNews.title}
      </H1>
      <TopicCards look="topicPage" topics={topics} />
      {!topics.length && !loading && !error && !offersMore && <BodyCopy>{texts.empty}</BodyCopy>}
      <LoadStatus error={error} loading={loading} onReload={load} />
      <ListFooter
        loadMoreText={texts.loadMoreButton}
        onLoadMore={offersMore ? load : undefined}
        scrollViewRef={topics.length ? scrollViewRef : undefined}
      />
    </RootScrollView>
  );
}

/*
 * Builds the feed's first tab: an introduction, a section of new topics, topics from around the
 * web if the feature is on, and one section for each other category that has topics. A single view
 * model supplies the texts and topics and is loaded on focus, while AroundWeb loads its own.
 * Sections already there stay visible during a reload, so the spinner appears only while there are
 * none. The link to the interests leads back to the dashboard, which is told beforehand to scroll
 * to its end.
 */
import { useRef } from "react";
import { BodyCopy, BodyLink, H1, IconNames } from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useEngagementSdk, useFeatures, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { Screen } from "../../../core/Screen";
import { useViewModel } from "../../../core/useViewModel";
import { RootScrollView, type ScrollHandle } from "../../../core/widgets/RootScrollView";
import { ScrollToTop } from "../../../core/widgets/ScrollToTop";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import type { TopicList } from "../../../model/healthNews/topics";
import { LoadStatus } from "../LoadStatus";
import { AroundWeb } from "./AroundWeb";
import { NewsFeedSectionContainer } from "./NewsFeedSectionContainer";

export function ForYouPage() {
  const sdk = useEngagementSdk();
  const [viewModel, { error, forYouContent, loading, newTopics, otherCategories }] = useViewModel("healthNewsFeed");
  const { categoryMore } = useContent().healthNews.forYou;
  const styles = useStyles().healthNews.feed;
  const showAroundWeb = useFeatures(EngagementFeatures.SHOW_AROUND_WEB);
  const scrollViewRef = useRef<ScrollHandle>(null);
  const load = () => void viewModel.load();
  useNavFocusEffect(load);

  const { description, recommendedForYou, updateyourinterests } = forYouContent;
  // The first new topic gives its category to the whole section. Without new topics this is
  // undefined and the section is left out.
  const newCategory = newTopics[0]?.category;
  // Dropping empty categories also lets renderCategory read topics[0] without a check.
  const categories = otherCategories.filter(({ topics }) => topics.length);
  // The topics around the web don't count here, as their state is known only to AroundWeb.
  const hasSections = Boolean(newCategory || categories.length);
  const trackTag = (tag: string) => sdk.track(Screen.dashboard, `My Health News - For You - ${tag}`);

  function showInterests() {
    trackTag("Update Your Interests Link");
    // The request to scroll is placed before leaving, so that it is already there when the
    // dashboard comes back.
    sdk.getViewModel("dashboard").scrollToEndOnReturn();
    sdk.navigateBack();
  }

  // The position is part of the key, so a category that occurs twice, or two without an id, still
  // get different keys.
  function renderCategory({ categoryId, categoryName, topics }: TopicList, position: number) {
    // The list's own name comes first, then that of its first topic. An empty string counts as a
    // name here, since only null and undefined are passed over.
    const name = categoryName ?? topics[0].category.name ?? "";
    return (
      <NewsFeedSectionContainer
        categoryId={categoryId}
        headerText={name}
        key={`${position}:${categoryId}`}
        linkText={sprintf(categoryMore, name)}
        topics={topics}
      />
    );
  }

  return (
    <RootScrollView contentContainerStyle={styles.rootContainer} ref={scrollViewRef}>
      {recommendedForYou ? (
        <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.header }}>
          {recommendedForYou}
        </H1>
      ) : null}
      {description ? <BodyCopy style={styles.subheader}>{description}</BodyCopy> : null}
      {updateyourinterests ? (
        <BodyLink
          accessibilityRole="button"
          iconName={IconNames.CIRCLED_RIGHT}
          onPress={showInterests}
          styleOverrides={{ rootContainer: styles.updateInterestsLinkContainer }}
        >
          {updateyourinterests}
        </BodyLink>
      ) : null}
      {newCategory && (
        <NewsFeedSectionContainer
          categoryId={newCategory.id}
          headerText={newCategory.name ?? ""}
          linkText={newCategory.name ?? ""}
          topics={newTopics}
        />
      )}
      {showAroundWeb && <AroundWeb />}
      {categories.map(renderCategory)}
      <LoadStatus error={error} hasGutters loading={loading && !hasSections} onReload={load} />
      {hasSections && <ScrollToTop onPress={() => trackTag("Back to Top Button")} scrollViewRef={scrollViewRef} />}
    </RootScrollView>
  );
}

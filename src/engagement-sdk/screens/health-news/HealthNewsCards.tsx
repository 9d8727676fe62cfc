/*
 * Loads the newest topics when the dashboard gains focus and shows them as cards, under a title
 * and a link to the news feed. The view model's state picks the output: the load status while
 * there is no list, nothing for an empty list, and the whole block for a filled one. Presses on
 * the cards and their bookmarks are reported from here under dashboard tags, while TopicCards
 * draws the cards.
 */
import { View } from "react-native";
import { BodyLink, H2, IconNames } from "../../../components";
import { sprintf } from "../../content";
import { useContent, useEngagementSdk, useFeatures, useNavFocusEffect, useStyles } from "../../core/hooks";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { Screen } from "../../core/Screen";
import { useViewModel } from "../../core/useViewModel";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { Topic } from "../../model/healthNews/topics";
import { LoadStatus } from "./LoadStatus";
import { TopicCards } from "./lists/TopicCards";

/** The dashboard's block with the newest topics. Without any it shows nothing. */
export function HealthNewsCards() {
  const { navigate, track } = useEngagementSdk();
  const [viewModel, { error, loading, topics }] = useViewModel("healthNewsCard");
  const texts = useContent().healthNews.healthNews;
  const styles = useStyles().healthNews.card;
  const showCovid = useFeatures(EngagementFeatures.SHOW_COVID);
  const load = () => void viewModel.load(showCovid);
  // The flag is a dependency because load passes it on: when it changes, the topics are fetched
  // again with the new value.
  useNavFocusEffect(load, [showCovid]);

  // A missing list is not the same as an empty one. Once a list is there it stays on screen during
  // a later load or failure, since neither is looked at below.
  if (!topics) return <LoadStatus error={error} hasGutters loading={loading} onReload={load} />;
  if (!topics.length) return null;

  const trackTag = (tag: string, name: string = Screen.dashboard) => track(name, `My Health Dashboard - ${tag}`);

  function openFeed() {
    trackTag("More Health News Link", EngagementRoutes.HEALTH_NEWS_FEED);
    navigate(EngagementRoutes.HEALTH_NEWS_FEED);
  }

  function getRemovalTitle({ contentType }: Topic) {
    // A content type without a text yields undefined and therefore no title, instead of a sentence
    // with a gap in it.
    const kind = Object.entries(texts.contentTypes).find(([type]) => type === contentType)?.[1];
    return kind && sprintf(texts.unsaveModalTitleGeneric, kind);
  }

  return (
    <View style={styles.rootContainer}>
      <View style={styles.headContainer}>
        <H2 maxFontSizeMultiplier={1.5} styleOverrides={{ h2: styles.title }}>
          {texts.title}
        </H2>
        <BodyLink
          iconName={IconNames.CIRCLED_RIGHT}
          onPress={openFeed}
          styleOverrides={{ bodyLink: styles.viewAllButton }}
        >
          {texts.moreNewsButton}
        </BodyLink>
      </View>
      <TopicCards
        getRemovalTitle={getRemovalTitle}
        look="dashboard"
        onOpen={() => trackTag("My Health News Article Tile")}
        onSave={() => trackTag("My Health News - Save Article")}
        topics={topics}
      />
    </View>
  );
}

/*
 * Draws one section of the feed: a heading with a link beside it, and below them the first cards
 * of its topics. The link opens the landing page for the same category or author, where the rest
 * can be seen. The section loads nothing itself and shows what its parent hands over.
 */
import { View } from "react-native";
import { BodyLink, H3, IconNames } from "../../../../components";
import { Language } from "../../../content/Language";
import { useEngagementSdk, useLanguage, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { Screen } from "../../../core/Screen";
import type { Topic } from "../../../model/healthNews/topics";
import { TopicCards } from "../lists/TopicCards";

interface Props {
  /**
   * Callers give either this or a category id. Both are passed to the landing page as they are,
   * the missing one as undefined.
   */
  author?: string;
  categoryId?: string;
  /**
   * Besides being the heading, this is part of the tracking tag and becomes the title of the
   * landing page.
   */
  headerText: string;
  linkText: string;
  /**
   * Fewer than three topics are cut to one card and more to three: two topics show one card, five
   * show three. An empty list shows the heading without cards.
   */
  topics: Topic[];
}

/** A heading, a link to all topics of its category or author, and one card or three. */
export function NewsFeedSectionContainer({ author, categoryId, headerText, linkText, topics }: Props) {
  const { navigate, track } = useEngagementSdk();
  const styles = useStyles().healthNews.feed;
  // Spanish titles have one capital.
  const asWritten = useLanguage() === Language.ES ? ({ textTransform: "none" } as const) : undefined;

  function openTopicPage() {
    const route = EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE;
    track(route, `My Health News - For You - More ${headerText} News Link`);
    navigate(route, { params: { author, categoryId, categoryName: headerText } });
  }

  return (
    <View style={styles.section}>
      <View style={styles.whatsNewContainer}>
        <H3 maxFontSizeMultiplier={1.5} styleOverrides={{ h3: { ...styles.whatsNewHeader, ...asWritten } }}>
          {headerText}
        </H3>
        <BodyLink
          iconName={IconNames.CIRCLED_RIGHT}
          onPress={openTopicPage}
          styleOverrides={{
            bodyLink: { ...styles.whatsNewBodyLink, ...asWritten },
            rootContainer: styles.whatsNewBodyLinkContainer,
          }}
        >
          {linkText}
        </BodyLink>
      </View>
      <TopicCards
        look="feed"
        onSave={() => track(Screen.dashboard, "My Health News - For You - Save Icon")}
        topics={topics.slice(0, topics.length < 3 ? 1 : 3)}
      />
    </View>
  );
}

/*
 * Lists categories as large cards under a title, and opens the landing page of the one that is
 * tapped. Both search screens use it: one passes onOpen to track the tap, the other leaves it out.
 */
import { View } from "react-native";
import { CardLargeHorizontal, H1 } from "../../../../components";
import { spokenOnPhones } from "../../../../platform/accessibility/spoken";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useNavigate, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import type { ExploreEntry } from "../../../model/healthNews/content";

interface Props {
  entries: ExploreEntry[];
  /** For analytics: the list opens the category itself. */
  onOpen?: (entry: ExploreEntry) => void;
}

export function ExploreList({ entries, onOpen }: Props) {
  const navigate = useNavigate();
  const { exploreTitle } = useContent().healthNews.healthNews;
  const styles = useStyles().healthNews.card;
  // This stands after the hooks, since React needs them to run in the same order on every render.
  // An empty list hides the title too.
  if (!entries.length) return null;

  function open(entry: ExploreEntry) {
    // The caller hears of the tap before the screen changes.
    onOpen?.(entry);
    const params = { categoryId: entry.exploreId, categoryName: entry.title };
    navigate(EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE, { params });
  }

  // The position in the key keeps two entries with the same exploreId apart, as in "0:SLEEP" and
  // "3:SLEEP".
  const renderEntry = (entry: ExploreEntry, position: number) => (
    <Touchable
      {...spokenOnPhones(entry.title, entry.description)}
      accessibilityRole="button"
      key={`${position}:${entry.exploreId}`}
      onPress={() => open(entry)}
    >
      <CardLargeHorizontal
        body={entry.description}
        headline={entry.title}
        image={{ uri: entry.imagePath }}
        style={styles.exploreCard}
        styleOverrides={{ body: styles.exploreCardBody, h5: styles.exploreCardText, image: styles.exploreCardImage }}
      />
    </Touchable>
  );

  return (
    <View>
      <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.pageTitle }}>
        {exploreTitle}
      </H1>
      {entries.map(renderEntry)}
    </View>
  );
}

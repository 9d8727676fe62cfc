/*
 * Renders a list of topics as picture cards and handles their presses. Opening goes through
 * navigateToCardDetail and saving through the shared cache, while the callbacks merely tell the
 * caller about it. A removal takes a detour: the topic is kept in the state, which opens the
 * popup, and only "Yes" passes it on to the cache.
 */
import { type ComponentProps, useState } from "react";
import { PixelRatio, View } from "react-native";
import { MediaCard, MediaCardType } from "../../../../components";
import { useColumnWidth } from "../../../../platform/column";
import { createTapGuard } from "../../../../platform/interaction/createTapGuard";
import { useNavigate, useStyles } from "../../../core/hooks";
import type { Topic } from "../../../model/healthNews/topics";
import { navigateToCardDetail } from "../navigateToCardDetail";
import { useHealthNewsCache } from "../useHealthNewsCache";
import { type CardLook, getCardStyles } from "./cardLooks";
import { RemovalPopup } from "./RemovalPopup";
import { toPairs } from "./toPairs";

interface Props {
  /**
   * When this gives undefined, the popup falls back to its own title.
   */
  getRemovalTitle?: (topic: Topic) => string | undefined;
  look: CardLook;
  /** For analytics: the cards open and save their topics themselves. */
  onOpen?: () => void;
  onSave?: () => void;
  topics: Topic[];
}

/**
 * Each card keeps one guard for as long as it is mounted, so a double tap on its ribbon counts
 * once, and a tap on another card isn't held up by it.
 */
function TopicCard({ onIconPress, ...props }: ComponentProps<typeof MediaCard>) {
  const [guardTap] = useState(createTapGuard);
  return <MediaCard {...props} onIconPress={(isSaved) => void guardTap(async () => onIconPress?.(isSaved))} />;
}

/** The first topic as a large card, the others in rows of two. A bookmark saves at once, and asks before it removes. */
export function TopicCards({ getRemovalTitle, look, onOpen, onSave, topics: [first, ...others] }: Props) {
  const navigate = useNavigate();
  const { save } = useHealthNewsCache();
  const { healthNews } = useStyles();
  const [toRemove, setToRemove] = useState<Topic>();
  const columnWidth = useColumnWidth();
  // Must stay below the hooks, which have to run in the same order even when the list is empty.
  if (!first) return null;
  const { large, small } = getCardStyles(look, healthNews);
  const rowStyle =
    look === "topicPage"
      ? healthNews.topicLandingPage.topicContentRowContainer
      : healthNews.feed.topicHorizontalCardsContainer;
  // Larger text needs more room: a column of 360 counts as 360 at font scale 1, but as 240 at 1.5,
  // which leaves one card to a row.
  const hasRoomForTwo = columnWidth / PixelRatio.getFontScale() > 300; // else long words are split

  const propsOf = (topic: Topic) => ({
    image: { uri: topic.image },
    onIconPress(isSaved: boolean) {
      // isSaved is the state that the press asks for. A removal stops here, so onSave isn't called
      // for it.
      if (!isSaved) return setToRemove(topic);
      onSave?.();
      void save(topic, true);
    },
    onPress() {
      onOpen?.();
      navigateToCardDetail(navigate, topic);
    },
    selected: topic.isSaved,
    title: topic.title,
  });

  const renderSmall = (topic: Topic) => (
    <TopicCard {...propsOf(topic)} category={topic.category.name} styleOverrides={small} type={MediaCardType.SMALL} />
  );

  // The right half is rendered even when an odd count leaves it empty, so that the last card
  // doesn't spread over the whole row. The position keeps the keys apart if a topic appears twice.
  const renderRow = ([left, right]: Topic[], position: number) => (
    <View key={`${position}:${left.topicId}`} style={rowStyle}>
      <View style={healthNews.card.leftCardPlacement}>{renderSmall(left)}</View>
      {hasRoomForTwo && <View style={healthNews.card.rightCardPlacement}>{right && renderSmall(right)}</View>}
    </View>
  );

  return (
    <View>
      <TopicCard
        {...propsOf(first)}
        hideShadow={look === "dashboard"}
        styleOverrides={large}
        type={MediaCardType.VERTICAL}
      />
      {(hasRoomForTwo ? toPairs(others) : others.map((topic) => [topic])).map(renderRow)}
      <RemovalPopup
        isVisible={Boolean(toRemove)}
        onNo={() => setToRemove(undefined)}
        onYes={() => {
          // Saves before the state is cleared, which closes the popup.
          if (toRemove) void save(toRemove, false);
          setToRemove(undefined);
        }}
        title={toRemove && getRemovalTitle?.(toRemove)}
      />
    </View>
  );
}

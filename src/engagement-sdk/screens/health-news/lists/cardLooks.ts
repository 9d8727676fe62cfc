/*
 * Picks the style overrides for a group of cards by the place where they appear. The feed and the
 * topic page share all but the large card's title, and the dashboard replaces some entries of that
 * common base.
 */
import type { MediaCardStyles } from "../../../../components/pictureCards/MediaCard.style";
import type { Overrides } from "../../../../components/theme/sheet";
import type { SdkStyles } from "../../../styles";

export type CardLook = "dashboard" | "feed" | "topicPage";

type CardStyles = Overrides<MediaCardStyles>;

const hidden = { display: "none" } as const;

/** The styles of the large card and of the small ones, which take the width that their row gives them. */
export function getCardStyles(look: CardLook, { card, topicLandingPage }: SdkStyles["healthNews"]) {
  // The title chosen here holds for the feed and the topic page; the dashboard overrides it below.
  const large: CardStyles = {
    category: hidden,
    contentContainer: card.newsFeedHeaderCardContentContainer,
    imageContainer: card.largePicture,
    title: look === "feed" ? card.newsFeedHeaderCardTitle : topicLandingPage.mediaCardTitle,
  };
  const small: CardStyles = {
    category: card.newsFeedCardCategory,
    contentContainer: card.newsFeedCardContentContainer,
    imageContainer: card.smallPicture,
    rootContainer: card.smallCard,
    title: card.newsFeedCardTitle,
  };
  // The dashboard's entries come after the spread, so they win over the base.
  if (look !== "dashboard") return { large, small };
  return {
    large: {
      ...large,
      contentContainer: card.newsHeaderCardContentContainer,
      image: card.roundedPicture,
      rootContainerSuppressShadow: card.headerCardContainer,
      title: card.cardTitles,
    },
    small: { ...small, category: hidden, title: card.cardTitles },
  };
}

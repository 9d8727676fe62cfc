/*
 * Builds the card and swiper entries of the theme from the component colours, and the swiper
 * styles that depend on props. The two factories hold what is fixed for a theme.
 * `getComputedStyles` is called in each render of `Swiper`, which merges the result with the
 * caller's overrides, because card width follows the measured width.
 */
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { skerlColors } from "../theme/palette";
import { parts } from "../theme/parts";
import { scale, scaleIfWhole, spacing } from "../theme/scale";
import { centered, disc, fill, row, shadow, square } from "../theme/shapes";

/**
 * Serves as the card's padding and, negated, as the margin of full content. The two must stay
 * equal for that content to reach the edges of a base card.
 */
const PADDING = scale(20);
const RADIUS = scale(10);

/**
 * Full content cancels the padding on all sides and clips to the card's corners. The header and
 * footer variants square off the corners that face the rest of the card and put the padding back
 * on that side as a margin.
 */
export const makeCardStyles = ({ card }: ComponentsColors) => ({
  card: {
    ...parts({
      container: {
        ...shadow(skerlColors.BLACK, scale(2), scale(4)),
        alignItems: "center",
        backgroundColor: card.base.background,
        borderRadius: RADIUS,
        elevation: 4,
        justifyContent: "space-around",
        padding: PADDING,
        shadowOpacity: 0.12,
      },
      fullContentContainer: { alignSelf: "stretch", borderRadius: RADIUS, margin: -PADDING, overflow: "hidden" },
      fullContentHeaderContainer: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, marginBottom: PADDING },
      fullContentFooterContainer: { borderTopLeftRadius: 0, borderTopRightRadius: 0, marginTop: PADDING },
    }),
    row: parts({ container: { flex: 1 } }),
    medium: parts({ container: { padding: scale(16) } }),
    small: parts({ container: { padding: scale(12) } }),
    inverted: parts({ container: { backgroundColor: card.inverted.background } }),
  },
});

/**
 * `buttonFill` stands outside `parts` because it is a plain colour, handed to the icon's `fill`.
 * The active dot changes only its background, so moving between cards does not shift the row.
 */
export const makeSwiperStyles = ({ swiper }: ComponentsColors) => ({
  swiper: {
    ...parts({
      container: { marginBottom: scale(20), overflow: "hidden" },
      cardWrapper: { alignSelf: "center", paddingBottom: 10 },
      buttonsContainer: { ...fill, ...row, justifyContent: "space-between" },
      buttonContainer: {
        ...centered,
        ...disc(scale(36)),
        backgroundColor: swiper.button.background,
        margin: spacing.u10,
      },
      buttonIcon: square(scale(16)),
      paginationContainer: { ...row, justifyContent: "center", paddingVertical: spacing.u10 },
      paginationDot: {
        ...square(scale(8)),
        backgroundColor: swiper.dotInactive,
        borderRadius: scale(8),
        marginHorizontal: scale(2.5),
      },
      paginationDotActive: { backgroundColor: swiper.dotActive },
    }),
    buttonFill: swiper.button.fill,
  },
});

/** The negative margins let a swiper run under the side padding of its parent. */
export const getComputedStyles = (expandMargins: number, cardSpacing: number, width: number) =>
  parts({
    container: { marginHorizontal: -scaleIfWhole(expandMargins) },
    cardWrapper: { width: width - 2 * cardSpacing },
  });

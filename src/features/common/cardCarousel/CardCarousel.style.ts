/*
 * Default look of the carousel: the strip of slides, and under it a footer with the dots between
 * two links.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface CardCarouselStyle {
  activeDot: ViewStyle;
  dots: ViewStyle;
  footer: ViewStyle;
  /**
   * The negative margin cancels the padding of 12, so the link gets a wider area to press while
   * its text stays in line with the edge.
   */
  footerText: TextStyle;
  inactiveDot: ViewStyle;
  /**
   * Laid over `inactiveDot`, which has a border colour but no width of its own.
   */
  inactiveDotBorder: ViewStyle;
  leftLink: ViewStyle;
  rightLink: ViewStyle;
  rootContainer: ViewStyle;
  /**
   * A scroll view grows by default; zero keeps the strip as high as its slides.
   */
  strip: ViewStyle;
}

export const defaultStyle: StyleFunction<CardCarouselStyle> = ({ colorSchema }) => {
  const { dotColor, inactiveDotColor, inactiveDotColorBorder } = colorSchema.carousel.pagination;
  // Height and margins make 10 + 2 × 17 = 44, the footer's minimum height.
  const dot: ViewStyle = { borderRadius: 10, height: 10, marginHorizontal: 2.5, marginVertical: 17, width: 10 };
  const side: ViewStyle = { flexBasis: 0, flexGrow: 1 }; // as wide as the other, so that the dots stand in the middle
  return {
    activeDot: { ...dot, backgroundColor: dotColor },
    dots: { flexDirection: "row" },
    footer: { alignItems: "center", flexDirection: "row", minHeight: 44 },
    footerText: { marginHorizontal: -12, paddingHorizontal: 12, textAlign: "center" },
    inactiveDot: { ...dot, backgroundColor: inactiveDotColor, borderColor: inactiveDotColorBorder },
    inactiveDotBorder: { borderWidth: 1 },
    leftLink: { ...side, alignItems: "flex-start" },
    rightLink: { ...side, alignItems: "flex-end" },
    rootContainer: {},
    strip: { flexGrow: 0 },
  };
};

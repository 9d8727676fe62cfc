/*
 * Builds the styles for health news: cards, feed, topic page, article, recipe and video.
 * `healthNewsStyles` calls the builders that depend on the theme and adds the constants built at
 * load. Many colours come from the fixed `colorNames` and not from the colours passed in, so these
 * stay the same under another theme. `page` gives the screens a common background, and
 * `itemScreen` is spread into both article and recipe.
 */
import { sheet } from "../../../components/theme/sheet";
import { getScreenWidth } from "../../../platform/device/screen";
import { colorNames } from "../colorNames";
import type { SdkColors } from "../defaultSdkColors";
import {
  asIs,
  bottomBorder,
  cardShadow,
  centered,
  circle,
  fonts,
  GUTTER,
  noFlex,
  readable,
  row,
  sectionTitle,
  spreadRow,
  square,
  text,
  videoLayer,
  whiteBand,
} from "../mixins";

const page = { backgroundColor: colorNames.snow };

/** What the article and the recipe screen have in common. */
const itemScreen = sheet({
  bottomIconContainer: { ...whiteBand, flexDirection: "row", gap: GUTTER, marginTop: GUTTER },
  rootContainer: page,
  scrollToTopContainer: { marginBottom: GUTTER },
});

/**
 * `itemScreen` comes first, so an entry added here under one of its names would replace the shared
 * one for articles and leave recipes as they are.
 */
const article = sheet({
  ...itemScreen,
  articleSubtitle: { marginBottom: 12 },
  authorImage: { ...noFlex, alignSelf: "flex-start", height: 30, marginVertical: 8 },
  copyrightText: { marginTop: GUTTER },
  image: { backgroundColor: colorNames.cardgrey },
});

/**
 * Pictures take the full width and get their height from `aspectRatio`: a large one 335 wide is
 * 215 high, a small one 160 wide is 120 high. The left and right cards share a row equally after
 * the margin of 20, so 300 gives 140 each. `exploreCard` sets both `elevation` and `shadowOpacity`
 * to 0 because Android and iOS draw their shadows from different properties.
 */
function cardStyles({ healthNews }: SdkColors) {
  // Shared by `cardTitles`, which adds a top padding, and `newsFeedCardTitle`. `textTransform:
  // "none"` undoes a transform from a style applied earlier, and `as const` keeps it a literal
  // that the style type accepts.
  const cardTitle = { ...text(fonts.semibold, 15, 20), color: "#333", textTransform: "none" } as const;
  return sheet({
    cardTitles: { ...cardTitle, paddingTop: 26 },
    cell: { marginHorizontal: 0, marginVertical: GUTTER, margin: 0, paddingBottom: 8 },
    cellSeparator: { marginVertical: 0 },
    clearIcon: { color: colorNames.graniteGray },
    contentContainer: { padding: GUTTER },
    empty: { marginTop: GUTTER },
    explore: { ...page, padding: GUTTER },
    exploreCard: { backgroundColor: healthNews.backgroundColor, elevation: 0, marginTop: 12, shadowOpacity: 0 },
    exploreCardBody: { color: colorNames.white },
    exploreCardImage: { ...square(50), borderRadius: 8, marginRight: 6 },
    exploreCardText: { color: colorNames.white, fontSize: 16 },
    exploreContainer: { ...page, height: "100%" },
    footer: { ...centered, height: 64 },
    headContainer: { ...row, columnGap: 12, flexWrap: "wrap", marginBottom: 12 },
    headerCardContainer: { ...bottomBorder("#c6c6c6"), borderRadius: 0 },
    icon: { marginRight: 8 },
    largePicture: { aspectRatio: 67 / 43, height: "auto", width: "100%" },
    leftCardPlacement: { flex: 1 },
    loadMore: { alignSelf: "center" },
    loadMoreText: { textAlign: "center" },
    moreFooter: { ...centered, paddingVertical: GUTTER },
    newsCard: { backgroundColor: "#fff" },
    newsCardCategory: { marginBottom: 4 },
    newsContentContainer: { flexDirection: "row" },
    newsFeedCardCategory: { ...text(fonts.semibold, 13, 18), color: "#666", letterSpacing: 1.4 },
    newsFeedCardContentContainer: { paddingBottom: GUTTER, width: "100%" },
    newsFeedCardTitle: cardTitle,
    newsFeedHeaderCardContainer: { marginBottom: 4 },
    newsFeedHeaderCardContentContainer: { paddingBottom: GUTTER, paddingTop: 20 },
    newsFeedHeaderCardImage: { borderRadius: 0 },
    newsFeedHeaderCardTitle: {
      ...text(fonts.semibold, 18, 24),
      color: readable(healthNews.newsFeedHeaderCardTitle.color),
    },
    newsHeaderCardContentContainer: { paddingBottom: GUTTER, paddingHorizontal: 0, paddingTop: 0 },
    pageDescription: { marginBottom: 12 },
    pageTitle: { color: colorNames.black, marginBottom: 12 },
    resultsHeader: { gap: GUTTER },
    rightCardPlacement: { flex: 1, marginLeft: 20 },
    rootContainer: { backgroundColor: "#fff", padding: GUTTER },
    roundedPicture: { borderRadius: 10 },
    scrollToTop: { alignSelf: "flex-end" },
    searchButton: { ...centered, ...square(44) },
    searchContainer: { backgroundColor: colorNames.white, paddingHorizontal: GUTTER, paddingVertical: 12 },
    searchIcon: { color: colorNames.primaryColor },
    searchInput: { ...row, ...bottomBorder(colorNames.whats_new_line) },
    searchText: {
      color: colorNames.bodyText,
      flex: 1,
      fontFamily: fonts.regular,
      fontSize: 16,
      minHeight: 44,
      minWidth: 0,
    },
    smallCard: { width: "100%" },
    smallPicture: { aspectRatio: 4 / 3, height: "auto", width: "100%" },
    status: { paddingVertical: GUTTER },
    title: sectionTitle(),
    viewAllButton: { textAlign: "right" },
  });
}

/**
 * The icon has `zIndex` 150 and the mask 100, so the icon is drawn above the half-transparent
 * black when they are siblings. It should not become a child of the mask: `opacity` applies to a
 * view with its children, and the icon would then be half transparent too, despite its own value
 * of 1.
 */
const details = sheet({
  categoryText: { color: colorNames.graniteGray },
  contentSeparator: { marginVertical: GUTTER },
  copyrightText: { lineHeight: 18, marginTop: GUTTER },
  videoDurationText: {
    color: readable(colorNames.videoGrey),
    fontFamily: fonts.regular,
    letterSpacing: 0.06,
    lineHeight: 19,
  },
  videoIcon: { color: "white", opacity: 1, position: "absolute", zIndex: 150 },
  videoMask: { ...centered, backgroundColor: "black", opacity: 0.5, position: "absolute", width: "100%", zIndex: 100 },
});

/**
 * The left margin centres a button 182 wide, since 91 is half of that: on a screen 390 wide it is
 * 104. This holds when the parent starts at the left edge of the screen. The screen width is read
 * when the sheet is built, so a rotation needs a new call. The row `whatsNewContainer` wraps, so a
 * long heading and its link can take two lines, 4 apart.
 */
const feedStyles = ({ healthNews }: SdkColors) =>
  sheet({
    bottomButtonContainer: { ...spreadRow, marginBottom: 70, marginTop: GUTTER },
    header: { marginHorizontal: GUTTER, marginTop: GUTTER },
    loadMoreButtonContainer: { marginLeft: getScreenWidth() / 2 - 91 },
    rootContainer: { ...page, flexDirection: "column", minHeight: "100%" },
    scrollToTop: { position: "absolute", right: 0, top: 0 },
    scrollToTopContainer: { ...circle(40), backgroundColor: colorNames.primaryColor },
    scrollToTopIcon: { color: colorNames.white },
    section: { marginTop: 12, paddingHorizontal: GUTTER },
    subheader: { marginHorizontal: GUTTER, marginTop: 12 },
    topicHorizontalCardsContainer: { ...spreadRow, marginTop: GUTTER, width: "100%" },
    updateInterestsLinkContainer: { marginHorizontal: GUTTER, marginTop: 12 },
    whatsNewBodyLink: { fontSize: 15, textAlign: "right", textTransform: "capitalize" },
    whatsNewBodyLinkContainer: { flexShrink: 1 },
    whatsNewContainer: {
      ...spreadRow,
      alignItems: "center",
      columnGap: 12,
      flexWrap: "wrap",
      marginBottom: 12,
      marginTop: GUTTER,
      rowGap: 4,
    },
    whatsNewHeader: {
      color: readable(healthNews.newsFeedHeaderCardTitle.color),
      flexShrink: 1,
      textTransform: "capitalize",
    },
  });

/**
 * The theme supplies the card shadow and the colour of the nutrition icon; the other colours are
 * fixed. The author image is 30 high with a bottom margin of -15, so what follows moves up over
 * its lower half. Quantities do not shrink below their text and take at least 60, including 8 of
 * padding, which lines up the ingredient names after short quantities.
 */
function recipeStyles(colors: SdkColors) {
  // Used as it is for the directions; the content heading spreads it and then lowers `marginTop`
  // to 4, so that override has to come after the spread.
  const sectionHeader = { color: colorNames.bodyText, marginBottom: 12, marginTop: GUTTER };
  return sheet({
    ...itemScreen,
    authorImage: { height: 30, marginBottom: -15 },
    byLineText: asIs,
    contentSectionHeader: { ...sectionHeader, marginTop: 4 },
    descriptionText: { lineHeight: 18, marginBottom: 4 },
    directionsHeaderText: sectionHeader,
    directionsRowText: { marginBottom: 12 },
    ingredientRowContainer: { flexDirection: "row", marginBottom: 8, width: "100%" },
    ingredientRowQuantityText: { flexShrink: 0, minWidth: 60, paddingRight: 8 },
    nutritionInformationCaptionText: { color: colorNames.bodyText, fontFamily: fonts.bold, fontSize: 13 },
    nutritionInformationContainer: { ...cardShadow(colors), backgroundColor: colorNames.white, marginVertical: GUTTER },
    nutritionInformationRowContainer: {
      ...spreadRow,
      alignItems: "center",
      gap: 12,
      paddingHorizontal: GUTTER,
      paddingVertical: 15,
      width: "100%",
    },
    nutritionInformationRowDivider: { marginHorizontal: 20, marginVertical: 0 },
    nutritionInformationRowDividerFull: { marginVertical: 0, width: "100%" },
    nutritionInformationRowTitle: { color: colorNames.bodyText, flexShrink: 1 },
    nutritionInformationRowValue: { color: colorNames.bodyText, flexShrink: 0, minWidth: 40, textAlign: "right" },
    nutritionInformationTitle: { fontFamily: fonts.semibold },
    nutritionInformationTitleIcon: {
      color: colors.dashboard.healthNews.healthNewsRecipe.nutritionInformationTitleIcon.color,
    },
    recipeInformationContainer: { ...spreadRow, columnGap: 12, flexWrap: "wrap", marginVertical: 12, width: "100%" },
    recipeInformationText: { color: colorNames.graniteGray },
    recipeInformationValue: { color: colorNames.mediumGray },
    servingInformationText: { marginBottom: 12 },
  });
}

/**
 * The spacer of 52 equals the 40 circle from `feedStyles` plus the right margin of 12 set here.
 * With a spacer at one end of the row and the scroll button at the other, what lies between stays
 * centred, so the three numbers belong together. `width: undefined` is not the same as leaving the
 * key out: it replaces a width from a style applied earlier.
 */
const topicLandingPageStyles = ({ dashboard }: SdkColors) =>
  sheet({
    header: { marginVertical: GUTTER },
    loadMoreButtonContainer: { ...noFlex, minHeight: 30 },
    loadMoreButtonStretchGuard: noFlex,
    loadMoreContainer: { ...spreadRow, alignItems: "center", marginBottom: 60, marginTop: GUTTER, width: "100%" },
    loadMoreContainerSpacer: { width: 52 },
    mediaCardTitle: { color: readable(dashboard.healthNews.topicLandingPage.mediaCardTitle.color) },
    rootContainer: { ...page, paddingHorizontal: GUTTER },
    scrollToTopOuterContainer: { marginRight: 12, marginVertical: 0 },
    topicContentCardRootContainer: { ...noFlex, width: undefined },
    topicContentRowContainer: { ...spreadRow, marginTop: GUTTER },
  });

/**
 * The geometry comes from `videoLayer`, and this sheet adds the colours and a message style. A
 * change of position or size belongs there and reaches its other users as well.
 */
const video = sheet({
  closeButton: { color: colorNames.white },
  closeContainer: videoLayer.closeContainer,
  container: { ...videoLayer.container, backgroundColor: colorNames.black },
  message: { color: colorNames.white, padding: GUTTER, textAlign: "center" },
  player: videoLayer.player,
});

/**
 * `article`, `details` and `video` are the same objects on each call, while the other four are
 * computed again from `colors`.
 */
export const healthNewsStyles = (colors: SdkColors) => ({
  article,
  card: cardStyles(colors),
  details,
  feed: feedStyles(colors),
  recipe: recipeStyles(colors),
  topicLandingPage: topicLandingPageStyles(colors),
  video,
});

/*
 * Styles the carousel of action plans, the card that heads a plan and the in-app modal. The first
 * two are functions of the colour scheme and run for each style tree, while the modal's sheet uses
 * no scheme colours and is built once on load. All three take spacing and shapes from `mixins`, so
 * a change there moves them together with the other sheets.
 */
import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import {
  asIs,
  cardShadow,
  centered,
  circle,
  fonts,
  GUTTER,
  noFlex,
  readable,
  row,
  sectionShadow,
  sectionTitle,
  square,
  text,
} from "../mixins";

/**
 * Each dot is 13 wide inside a button of 44, which gives a finger enough room. That leaves (44 -
 * 13) / 2 = 15.5 of empty space under a dot, and the row's bottom margin of -12 takes most of it
 * back. Both kinds of dot have the same outer size, since React Native draws the border of 2
 * inside the 13, so the row doesn't shift when the active one changes.
 */
export const actionPlansCarouselStyles = ({ actionPlansCarousel: carousel, common }: SdkColors) =>
  sheet({
    activeDot: { ...square(13), backgroundColor: carousel.activeDot, borderRadius: 10 },
    bodyCopy: { marginBottom: 12, marginHorizontal: GUTTER },
    dotButton: { ...square(44), ...centered },
    dots: { ...row, flexWrap: "wrap", justifyContent: "center", marginBottom: -12 },
    headContainer: { ...row, gap: 12, marginBottom: 8, marginHorizontal: GUTTER },
    inactiveDot: {
      ...square(13),
      backgroundColor: carousel.inactiveDot,
      borderColor: carousel.inactiveDotBorderColor,
      borderRadius: 10,
      borderWidth: 2,
    },
    menuIcon: { color: carousel.menuIcon, fontSize: 18 },
    rootContainer: { ...sectionShadow("#cccccc"), paddingVertical: GUTTER },
    slideContent: { paddingBottom: 16, paddingHorizontal: 10, paddingTop: 20 },
    slideTitle: { marginBottom: 0, width: "auto" },
    title: sectionTitle(),
    viewAll: { color: readable(common.links) },
  });

/**
 * Takes the whole scheme and not just `actionPlans`, because `cardShadow` reads the shadow colour
 * from `common`.
 */
export function actionPlansHeaderCardStyles(colors: SdkColors) {
  const { actionPlans } = colors;
  // One fixed colour for the card's texts. It isn't part of the scheme, so a host changes it
  // through the style overrides, text by text.
  const color = "#333333";
  // In `stepContainer` the shadow mixin is spread first, so the keys written after it win where
  // both set the same one. `calendar` and `iconContainer` share a scheme colour and change
  // together.
  return sheet({
    calendar: { color: actionPlans.headerCard.iconContainerBackgroundColor },
    card: { alignSelf: "center" },
    content: { ...text(fonts.regular, 15, 20), color },
    footer: { ...row, columnGap: 8, flexWrap: "wrap", justifyContent: "space-between", marginTop: 16 },
    icon: { color: "white" },
    iconContainer: {
      ...circle(24),
      backgroundColor: actionPlans.headerCard.iconContainerBackgroundColor,
      marginRight: 12,
    },
    notLovingYourPlan: { ...text(fonts.regular, 16, 21), color, letterSpacing: -0.32 },
    readyForHealthierYou: { ...text(fonts.regular, 16, 20), color, marginTop: 8 },
    rootContainer: { paddingHorizontal: GUTTER },
    stepContainer: {
      ...cardShadow(colors),
      backgroundColor: "white",
      flexDirection: "row",
      marginTop: 16,
      padding: 16,
    },
    stepTexts: { flex: 1, gap: 4 },
    stepTitle: { ...text(fonts.semibold, 16, 22), color },
    today: { ...row, gap: 10, marginTop: 24 },
    todaysDate: { ...text(fonts.semibold, 16, 22), color, flexShrink: 1 },
  });
}

/**
 * The guard limits the button's width and `flexGrow` lets the button fill it: in a parent of 400
 * the guard takes 75%, which is 300, and its side margins 90 more. `minWidth: 0` lets the button
 * shrink below any minimum width set by a style that it is laid over.
 */
export const inAppModalStyles = sheet({
  button: { flexGrow: 1, minWidth: 0 },
  buttonStretchGuard: {
    ...noFlex,
    alignSelf: "center",
    justifyContent: "flex-start",
    marginHorizontal: 45,
    marginTop: 12,
    width: "75%",
  },
  description: asIs,
});

import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { circle, fonts, GUTTER, noFlex, readable, row, sectionShadow, sectionTitle, square, text } from "../mixins";

export const actionPlansCarouselStyles = ({ actionPlansCarousel: carousel, common }: SdkColors) =>
  sheet({
    activeDot: { ...square(13), backgroundColor: carousel.activeDot, borderRadius: 10 },
    bodyCopy: { marginBottom: 12, marginHorizontal: GUTTER },
    headContainer: { ...row, marginBottom: 8, marginHorizontal: GUTTER },
    inactiveDot: {
      ...square(13),
      backgroundColor: carousel.inactiveDot,
      borderColor: carousel.inactiveDotBorderColor,
      borderRadius: 10,
      borderWidth: 2,
      marginHorizontal: -40,
    },
    menuIcon: { color: carousel.menuIcon, fontSize: 18 },
    rootContainer: { ...sectionShadow("#cccccc"), paddingVertical: GUTTER },
    title: sectionTitle(),
    viewAll: { color: readable(common.links) },
  });

export function actionPlansHeaderCardStyles({ actionPlans }: SdkColors) {
  const color = "#333333";
  return sheet({
    content: { ...text(fonts.regular, 15, 20), color },
    icon: { color: "white" },
    iconContainer: {
      ...circle(24),
      backgroundColor: actionPlans.headerCard.iconContainerBackgroundColor,
      marginRight: 12,
    },
    notLovingYourPlan: { ...text(fonts.regular, 16, 21), color, letterSpacing: -0.32, marginTop: 16 },
    readyForHealthierYou: { ...text(fonts.regular, 16, 20), color, marginTop: 4 },
    rootContainer: { paddingHorizontal: GUTTER },
    stepContainer: { backgroundColor: "white", borderRadius: 10, marginTop: 12, padding: 16 },
    stepTitle: { ...text(fonts.semibold, 16, 22), color },
    todaysDate: { ...text(fonts.semibold, 16, 22), color, marginTop: GUTTER },
  });
}

export const inAppModalStyles = sheet({
  button: { marginBottom: 12 },
  buttonStretchGuard: { ...noFlex, justifyContent: "flex-start", marginHorizontal: 45, width: "75%" },
  description: { marginVertical: GUTTER, textAlign: "center" },
});

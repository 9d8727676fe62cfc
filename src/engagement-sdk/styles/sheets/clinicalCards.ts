/*
 * Styles the questionnaire card and the cpcc card of the dashboard. `clinicalCard` works out what
 * both have in common, and the two exported functions take it apart and give the pieces the names
 * their own card uses. A change in the shared function therefore shows on both cards.
 */
import { sheet } from "../../../components/theme/sheet";
import { isTablet } from "../../../platform/device/screen";
import type { SdkColors } from "../defaultSdkColors";
import { perPlatform } from "../device";
import { GUTTER, row, sectionShadow, sectionTitle } from "../mixins";

/**
 * `perPlatform` gets a top padding of 7 for Android and 11 for iOS, so the button label has to be
 * checked on both after a change.
 */
function clinicalCard({ questionnaire: { headerImage } }: SdkColors) {
  const container = { backgroundColor: headerImage.background, paddingHorizontal: GUTTER, paddingTop: GUTTER };
  return sheet({
    button: { minWidth: 10, paddingTop: perPlatform({ android: 7, ios: 11 }), width: "auto" },
    card: { flexDirection: "row", height: "auto", width: "auto" },
    container,
    image: { height: "100%", width: "100%" },
    // The pictures of these cards are dark enough for white text.
    overlay: { backgroundColor: "transparent" },
    root: sectionShadow(headerImage.shadowColor),
  });
}

/**
 * `container` is used under two keys, so the questionnaire and care plan containers stay alike.
 */
export function questionnaireCardStyles(colors: SdkColors) {
  const { button, card, container, image, overlay, root } = clinicalCard(colors);
  return sheet({
    dashBoardCardButtonSize: button,
    dashBoardCardText: { fontSize: 16, lineHeight: 22, width: "62%" },
    dashBoardCardTitle: { fontSize: 20, width: "70%" },
    dashboardCard: card,
    dashboardCardContainer: container,
    dashboardCarePlanCardContainer: container,
    dashboardImageContainer: image,
    headContainer: { ...row, paddingHorizontal: GUTTER, paddingTop: GUTTER },
    imageOverlay: overlay,
    rootContainer: root,
    title: sectionTitle(colors.questionnaire.headerImage.title),
  });
}

/**
 * Here `container` gets a gap for the cpcc card but not for the care plan one.
 */
export function cpccCardStyles(colors: SdkColors) {
  const { button, card, container, image, overlay, root } = clinicalCard(colors);
  // Read when the function runs: text and title take half the card on a tablet and their natural
  // width elsewhere.
  const width = isTablet() ? "50%" : "auto";
  return sheet({
    cpccCard: card,
    cpccCardButtonSize: button,
    cpccCardContainer: { ...container, gap: GUTTER },
    cpccCardText: { fontSize: 16, lineHeight: 22, width },
    cpccCardTitle: { fontSize: 20, width },
    cpccCarePlanCardContainer: container,
    cpccImageContainer: image,
    imageOverlay: overlay,
    rootContainer: root,
    textContainer: { flex: 1 },
  });
}

/*
 * Holds the look of the dashboard: the style's shape, its default values and the gap between
 * benefit cards. The gap is exported because the view subtracts it from the carousel's margin, so
 * both places must use the same constant.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface DashboardStyle {
  bannerText: TextStyle;
  bannerTitle: TextStyle;
  benefitCard: ViewStyle;
  benefitsHeader: TextStyle;
  benefitsHeaderContainer: ViewStyle;
  benefitsIcon: ViewStyle;
  card: ViewStyle;
  contentContainer: ViewStyle;
  gradientHeader: ViewStyle;
  healthDashboardIcon: TextStyle;
  memberInfo: ViewStyle;
  rootContainer: ViewStyle;
  rule: ViewStyle;
}

/** Half of the space between two benefit cards. */
export const CARD_GAP = 5;

export const defaultStyle: StyleFunction<DashboardStyle> = ({ colorSchema }) => {
  const { bannerHeading, layout } = colorSchema.pages;
  // Spread into the blocks that share the page's side margins, so they line up. `gradientHeader`
  // uses the same amount as padding instead, which lets its background reach the screen's edges,
  // and `contentContainer` sets no sides, since they would add to these.
  const sides: ViewStyle = { marginHorizontal: layout.paddingHorizontal };
  return {
    bannerText: { color: bannerHeading.textColor, marginTop: 5 },
    bannerTitle: { color: bannerHeading.textColor },
    benefitCard: { marginBottom: 4, marginHorizontal: CARD_GAP, minHeight: 100 },
    benefitsHeader: { flexShrink: 1 },
    benefitsHeaderContainer: { ...sides, alignItems: "center", flexDirection: "row", marginBottom: 15, marginTop: 20 },
    benefitsIcon: { height: 32, marginRight: 10, width: 32 },
    card: { ...sides, marginTop: 15 },
    contentContainer: { paddingBottom: 20 },
    gradientHeader: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 20 },
    healthDashboardIcon: { fontSize: 32 },
    memberInfo: { ...sides, marginTop: 20 },
    rootContainer: { flex: 1 },
    rule: { ...sides, marginTop: 25 },
  };
};

/*
 * Styles the dashboard and its parts: header bands, health sections, interest cards and the
 * interest selection page. `sectionStyles` is the common base that `dashboardStyles` and
 * `interestSelectionStyles` spread before their own entries. Bands that reach past their padded
 * parent take their offsets from `getBleed`, which is read whenever a sheet is built, so these
 * widths stay as they were until the function is called again.
 */
import { StyleSheet } from "react-native";
import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { getFirstWindowWidth } from "../device";
import {
  bottomBorder,
  centered,
  fixedCardShadow,
  GUTTER,
  noFlex,
  readable,
  row,
  sectionShadow,
  sectionTitle,
  square,
} from "../mixins";

/** How far a band reaches past the edge of its padded parent. */
const getBleed = () => getFirstWindowWidth() * 0.05;

const bandTitle = { color: "#ffffff", fontSize: 22, lineHeight: 32 };

/**
 * The tracker's negative margin and its padding are equal, so its white background extends to the
 * left while its content stays in place. With a window width of 400 the bleed is 20: the box
 * starts 20 further left and its content moves 20 back. Changing one without the other shifts the
 * content.
 */
function sectionStyles(colors: SdkColors) {
  const section = { backgroundColor: "#fafafa", paddingVertical: GUTTER };
  return sheet({
    actionPlansContainer: section,
    descriptionLabels: { color: "#4A4A4A", fontSize: 16, marginBottom: 12 },
    descriptionLink: { color: readable(colors.dashboard.descriptionLink), textDecorationLine: "underline" },
    headerLabels: { color: "#4A4A4A", fontSize: 18, marginBottom: 8 },
    interestsContainer: section,
    trackerContainer: { ...section, backgroundColor: "#ffffff", marginLeft: -getBleed(), paddingLeft: getBleed() },
    yourHealthContainer: section,
  });
}

export const dashboardStyles = (colors: SdkColors) =>
  sheet({
    ...sectionStyles(colors),
    container: { paddingHorizontal: GUTTER },
    healthNewsContainer: { paddingVertical: GUTTER },
    rootContainer: { flex: 1 },
  });

export const dashboardHeaderStyles = (colors: SdkColors) =>
  sheet({
    header: { ...bandTitle, letterSpacing: 0.7 },
    headerContainer: { backgroundColor: colors.dashboard.header.backgroundColor, paddingVertical: 10 },
  });

export const manageMyHealthHeaderStyles = ({ questionnaire: { headerImage } }: SdkColors) =>
  sheet({
    headerContainer: {
      ...row,
      ...sectionShadow(headerImage.shadowColor),
      paddingHorizontal: GUTTER,
      paddingTop: GUTTER,
    },
    title: sectionTitle(headerImage.title),
  });

/**
 * The bottom margin of -16 cancels the bottom padding of the last `item`, so the card does not end
 * in a double space; keep the two numbers equal. The separator is `hairlineWidth`, the thinnest
 * line the device draws well.
 */
export const yourHealthStyles = sheet({
  description: { marginTop: 8 },
  item: { paddingVertical: 16 },
  itemImage: { height: 60, width: 60 },
  itemSeperator: bottomBorder("#c1c1c1", StyleSheet.hairlineWidth),
  itemsContainer: { marginBottom: -16, marginTop: GUTTER },
  rootContainer: {
    ...fixedCardShadow,
    backgroundColor: "#fff",
    borderColor: "#ffffff",
    borderWidth: 1,
    margin: GUTTER,
    padding: GUTTER,
  },
  title: { marginTop: 4 },
});

/**
 * The edit button is a 44 square around a smaller icon; the negative margin moves it 10 to the
 * right, so the icon rather than its box comes closer to the edge.
 */
export const interestCardStyles = (colors: SdkColors) =>
  sheet({
    editButton: { ...centered, ...square(44), marginRight: -10 },
    editIcon: { color: colors.dashboard.descriptionLink },
    headContainer: { ...row, marginBottom: 4 },
    headerCardContainer: { ...bottomBorder("#c6c6c6"), paddingBottom: GUTTER },
    interestCard: { marginBottom: 10 },
    interestsIntro: { width: "100%" },
    rootContainer: { padding: GUTTER },
    saveButton: { ...noFlex, justifyContent: "center", marginTop: 12 },
    tiles: { flexDirection: "row", flexWrap: "wrap" },
    title: sectionTitle(),
  });

/**
 * At a window width of 400 the header reaches 20 past its parent on both sides, and its left
 * padding of 30 puts the title 10 inside the parent's edge. The action button is 370 wide there,
 * which leaves 15 on either side when it is centred in the full width.
 */
export const interestSelectionStyles = (colors: SdkColors) =>
  sheet({
    ...sectionStyles(colors),
    actionButtonContainer: {
      alignSelf: "center",
      borderColor: "blue",
      borderRadius: 10,
      borderWidth: 1,
      height: 44,
      marginVertical: 8,
      padding: 11,
      width: getFirstWindowWidth() - 30,
    },
    actionButtonText: { color: "black", fontSize: 16, textAlign: "center" },
    button: { ...noFlex, justifyContent: "center" },
    header: bandTitle,
    headerContainer: {
      backgroundColor: colors.dashboard.header.backgroundColor,
      marginHorizontal: -getBleed(),
      paddingLeft: getBleed() + 10,
      paddingVertical: 10,
    },
    internalImageContainer: { gap: 12, padding: GUTTER },
    rootContainer: { backgroundColor: "#fafafa", width: getFirstWindowWidth() },
  });

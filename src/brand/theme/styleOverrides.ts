/*
 * Computes the brand's style changes from a colour schema, grouped by component and then by style
 * name. The entries are partial and meant to be merged over the shared overrides: for H1 the
 * fontSize becomes 32 while the shared lineHeight of 36 stays.
 */
import { GREY_DARK, GREY_LIGHT, RED_DARK } from "../../ui/theme/colors";
import type { StyleOverrides } from "../../ui/theme/OverrideTable";

/**
 * Equal to the main colour in colorSchema but written out again, so the two have to be changed
 * together to stay the same.
 */
const BLUE = "#0071b4";
/**
 * Used for an open category and for its items. With an alpha of 0.05 the ground shows through, and
 * the tint deepens where two such layers overlap.
 */
const OPEN_CATEGORY = "rgba(0, 112, 118, 0.05)";

/** What the brand changes of the Medicaid look. */
export const styleOverrides: StyleOverrides = (colorSchema) => {
  // Only typefaces are taken from the schema. The colours below are constants, so a new colour in
  // the schema does not reach them.
  const { typeFaceBold, typeFaceHelper, typeFaceParagraph, typeFaceParagraphBold } = colorSchema;
  return {
    CallUsSection: {
      contactIconContainer: { marginRight: 10, padding: 5 },
    },
    CardCarousel: {
      footerText: { fontSize: 16 },
    },
    ContactUs: {
      sectionHeader: { fontFamily: typeFaceParagraphBold },
    },
    Dashboard: {
      benefitsHeader: { fontFamily: typeFaceBold },
    },
    FinePrint: {
      finePrint: { fontFamily: typeFaceParagraph },
    },
    H1: {
      h1: { fontSize: 32 },
    },
    H4: {
      h4: { fontSize: 18 },
    },
    LoginSecurity: {
      disclaimer: { fontSize: 12, lineHeight: 16 },
      paragraph: { lineHeight: 24 },
      sectionHeader: { fontSize: 14, lineHeight: 18 },
    },
    MedicaidFilters: {
      categoryFineText: { fontSize: 14 },
      expandedCategory: { backgroundColor: OPEN_CATEGORY },
      expandedCategoryItem: { backgroundColor: OPEN_CATEGORY },
    },
    MedicaidPrescriptionItem: {
      notEligibleText: { color: RED_DARK },
      requiresRenewalText: { color: RED_DARK },
      specialtyIndicator: { color: RED_DARK },
    },
    OnBoardingTopImageScreen: {
      image: { marginTop: -86 },
    },
    Onboard: {
      activeDot: { backgroundColor: BLUE },
      brandImage: { height: 30, width: 115 },
      inactiveDot: { backgroundColor: GREY_LIGHT, borderColor: GREY_DARK },
    },
    Paragraph: {
      paragraph: { lineHeight: 18 },
    },
    SearchBar: {
      searchField: { fontSize: 12 },
    },
    TextLink: {
      textLink: { lineHeight: 24 },
    },
    TopTab: {
      activeTabIndicator: { borderTopColor: BLUE },
      activeTabLabel: { color: BLUE, fontFamily: typeFaceBold, fontSize: 16 },
      tabLabel: { fontFamily: typeFaceHelper },
    },
  };
};

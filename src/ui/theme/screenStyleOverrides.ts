/*
 * Builds a table of style changes from a colour schema, keyed by component name, then by style
 * slot, then by style property. `styleOverrides` spreads this table after the kit's, so a
 * component named in both keeps only its entry from here, whole and unmerged. An entry need hold
 * only what differs, since properties it leaves out keep the component's own values. Keys have to
 * match the `name` and the slots of the component exactly; styleOverrides.test.ts fails when a
 * component it finds lacks a slot named here.
 */
import { GREY } from "./colors";
import type { StyleOverrides } from "./OverrideTable";

/** The Medicaid look of screens, by the names and slots of their views. */
export const screenStyleOverrides: StyleOverrides = (colorSchema) => {
  // Typefaces, icon sizes and text colours come from the schema handed in, so they change with it.
  // `GREY` is a fixed import and stays the same under every schema.
  const { iconSizes, pages, typeFace, typeFaceBold, typeFaceHelper, typeFaceParagraph } = colorSchema;

  // A null, as for `flex` in `Login`, unsets a property instead of giving it a value. In
  // `OrderDetails` the side wins over the shorthand: 30 at the top, 20 on the other three sides.
  // The `borderRadius` of 12 in `StepProgressor` is half of the 24 by 24 box and makes it a
  // circle, so the three numbers have to change together.
  return {
    // sign-in and account security
    AccountRecovery: {
      loginLink: { fontSize: 16 },
      subHeading: { lineHeight: 20 },
      subTitle: { lineHeight: 36 },
    },
    Eligibility: {
      paragraph: { lineHeight: 18 },
    },
    FormFieldValidator: {
      validatorList: { color: pages.text.paragraph },
      validatorText: { fontFamily: typeFaceHelper },
    },
    Login: {
      rootContainer: { flex: null, flexGrow: 1 },
    },
    LoginSecurity: {
      disclaimer: { fontSize: 14, lineHeight: 23 },
      paragraph: { fontSize: 16, lineHeight: 26 },
      sectionHeader: { fontFamily: typeFaceBold, fontSize: 16, lineHeight: 26 },
    },
    MaskableFormField: {
      iconContainer: { height: 24 },
      inputStyle: { fontFamily: typeFaceParagraph },
      maskIcon: { fontSize: iconSizes.medium },
    },
    ReviewInformation: {
      link: { fontSize: 16, textDecorationLine: "none" },
      paragraph: { fontSize: 16 },
    },
    SecurityQuestions: {
      dropDownTitle: { fontSize: 16, fontWeight: "500" },
    },

    // home, benefits and help
    Accessibility: {
      subTitle: { fontSize: 16, lineHeight: 26 },
    },
    Benefits: {
      benefitsSectionHeader: { fontSize: 26, lineHeight: 41 },
      subheader: { fontSize: 16 },
    },
    Dashboard: {
      gradientHeader: { marginTop: 0 },
    },
    FrequentQuestions: {
      question: { fontFamily: typeFaceBold },
    },
    MoreMenu: {
      appVersionText: { fontWeight: "400" },
    },
    TermsOfUse: {
      footerText: { fontFamily: typeFaceParagraph, fontSize: 12, lineHeight: 18 },
      subtitle: { fontFamily: typeFaceParagraph, fontSize: 12 },
    },

    // profile and member settings
    ContactInfoPhysicalAddresses: {
      address: { fontSize: 16, lineHeight: 24 },
    },
    PCPInfo: {
      headerLabel: { fontFamily: typeFaceBold, fontSize: 14, lineHeight: 18 },
    },

    // prescriptions
    ListExpandable: {
      itemToggleIcon: { fontSize: iconSizes.small },
    },
    MedicaidFilters: {
      title: { fontFamily: typeFaceBold },
    },
    SmallHeader: {
      header: { backgroundColor: colorSchema.pageHeader.background },
      safeArea: { backgroundColor: colorSchema.pageHeader.background },
    },

    // orders and pharmacy search
    OrderDetails: {
      rootContainer: { padding: 20, paddingTop: 30 },
    },
    PharmacySearch: {
      searchFieldResultsItemText: { fontSize: 16 },
    },
    PharmacySearchResultsList: {
      pharmacyEmptyListTitle: { fontFamily: colorSchema.typeFaceParagraphBold },
    },

    // checkout
    StepProgressor: {
      selectedStepText: { fontFamily: typeFaceBold },
      stepNumber: { fontSize: 12 },
      stepNumberContainer: { backgroundColor: GREY, borderRadius: 12, height: 24, width: 24 },
      stepText: { fontFamily: typeFace, fontSize: 12, textAlign: "center" },
      stepsContainer: { justifyContent: "space-evenly" },
    },
  };
};

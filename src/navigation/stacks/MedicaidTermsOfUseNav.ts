/*
 * Builds the stack for the terms of use: a landing page that opens first and a page for each entry
 * of the documents table. The table's keys become route names through documentPages, and titles
 * looks up a label for each of those names. The context is used for labels alone, and they are
 * read when titles is called.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { documentPages } from "./documentPages";
import { titleHeader } from "./headers";
import { legal } from "./screens/legal";

/**
 * The content ids can't be worked out from the route names: Statement shows "terms.changeTerms"
 * and YourSubmission shows "terms.submissions". Renaming a route therefore means changing its key
 * here and in titles, while its id stays as it is.
 */
const documents = {
  AppropriatenessOfContent: "terms.appropriateness",
  CaregiverAccess: "terms.caregiver",
  DigitalMillenniumCopyRightAct: "terms.digitalCopyright",
  Encryption: "terms.encryption",
  Legal: "terms.legal",
  Liability: "terms.noLiability",
  Limitations: "terms.limitations",
  LinkingToOtherSites: "terms.linkingApplications",
  MedicarePlans: "terms.medicarePlans",
  Miscellaneous: "terms.miscellaneous",
  Notices: "terms.notices",
  OutOfNetworkReimbursement: "terms.oonReimbursement",
  PasswordsAndAccount: "terms.passwords",
  PrivacyAndSecurity: "terms.privacySecurity",
  ProviderFinder: "terms.providerFinder",
  Questions: "terms.questions",
  Statement: "terms.changeTerms",
  Termination: "terms.termination",
  UseOfInformationAndResources: "terms.useInformation",
  UseOfMaterial: "terms.useMaterial",
  UseOfVoiceEnabledDevices: "terms.useOfVoiceEnabledDevices",
  YourSubmission: "terms.submissions",
};

export const MedicaidTermsOfUseNav = (context: AppContextInterface) =>
  createStack({
    first: "TermsOfUse",
    routes: { ...documentPages(documents), TermsOfUse: legal.TermsOfUse },
    header: (header) => titleHeader(header),
    titles: () => {
      // The label keys differ from the route names in their capitals, as in
      // menuItems.linkingtoOtherSites for LinkingToOtherSites, so each pair is written out instead
      // of being looked up by route name. Two titles come from elsewhere: Liability from title,
      // and the landing page from the labels of the More menu.
      const { menuItems, title } = context.labels.termsOfUse.landingPage;
      return {
        AppropriatenessOfContent: menuItems.appropriatenessofContent,
        CaregiverAccess: menuItems.caregiverAccess,
        DigitalMillenniumCopyRightAct: menuItems.digitalMillenniumCopyrightAct,
        Encryption: menuItems.encryption,
        Legal: menuItems.legal,
        Liability: title.liability,
        Limitations: menuItems.limitations,
        LinkingToOtherSites: menuItems.linkingtoOtherSites,
        MedicarePlans: menuItems.medicarePlans,
        Miscellaneous: menuItems.miscellaneous,
        Notices: menuItems.notices,
        OutOfNetworkReimbursement: menuItems.outofNetworkReimbursement,
        PasswordsAndAccount: menuItems.passwordsandAccount,
        PrivacyAndSecurity: menuItems.privacyandSecurity,
        ProviderFinder: menuItems.providerFinder,
        Questions: menuItems.questions,
        Statement: menuItems.statement,
        Termination: menuItems.termination,
        UseOfInformationAndResources: menuItems.useOfInformationAndResources,
        UseOfMaterial: menuItems.useOfMaterial,
        UseOfVoiceEnabledDevices: menuItems.useOfVoiceEnabledDevices,
        YourSubmission: menuItems.yourSubmission,
        TermsOfUse: context.labels.moreMenuCold.support.tou,
      };
    },
  });

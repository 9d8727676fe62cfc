/*
 * Builds the stack for the privacy policy: a landing page, a page for each entry of the documents
 * table, and the nested HIPAA stack. documentPages turns the table into routes, and titles names
 * those same routes from the labels. HipaaNavigator gets no title here; the stack behind it brings
 * its own header and titles.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { documentPages } from "./documentPages";
import { titleHeader } from "./headers";
import { legal } from "./screens/legal";
import { ZelbronaHipaaNav } from "./ZelbronaHipaaNav";

/**
 * Each key is a route name and has to be spelled the same in titles below, so a page added here
 * needs a second entry there.
 */
const documents = {
  AdServerCompanies: "privacy.adCompanies",
  ChangesToPolicy: "privacy.changesToPolicy",
  Cookies: "privacy.cookies",
  CorvantixHomeDeliveryNotice: "privacy.corvantixRxPharmacyNotice",
  CorvantixSpecialtyNotice: "privacy.corvantixRxSpecialtyNotice",
  Hipaa: "privacy.hipaa",
  HowToContactUs: "privacy.howToContactUs",
  InformedMembersChoices: "privacy.informedMembers",
  OurPledgeToMembers: "privacy.ourPledge",
  PersonalInformationAndPrivacy: "privacy.personalPrivacy",
  Security: "privacy.security",
  WhenNeedCare: "privacy.whenYouNeedCare",
};

export const MedicaidPrivacyPolicyNav = (context: AppContextInterface) =>
  createStack({
    first: "PrivacyPolicy",
    routes: {
      ...documentPages(documents),
      HipaaNavigator: ZelbronaHipaaNav(context),
      PrivacyPolicy: legal.PrivacyPolicy,
    },
    header: (header) => titleHeader(header),
    titles: () => {
      // Labels are read when titles is called, not when the stack is built, so a replaced
      // context.labels shows up at the next call.
      const texts = context.labels.privacyPolicy.navigator;
      return {
        AdServerCompanies: texts.adServerCompanies,
        ChangesToPolicy: texts.changesToPolicy,
        Cookies: texts.cookies,
        CorvantixHomeDeliveryNotice: texts.corvantixPbmPrivacy,
        CorvantixSpecialtyNotice: texts.corvantixSpecialtyPrivacy,
        Hipaa: texts.hipaaPrivacyPages,
        HowToContactUs: texts.howToContactUs,
        InformedMembersChoices: texts.informedMembersChoices,
        OurPledgeToMembers: texts.ourPledgeToMembers,
        PersonalInformationAndPrivacy: texts.personalInformationAndPrivacy,
        Security: texts.security,
        WhenNeedCare: texts.whenNeedCare,
        PrivacyPolicy: texts.privacyPolicy,
      };
    },
  });

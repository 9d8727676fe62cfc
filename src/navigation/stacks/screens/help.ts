import { placeholder } from "../placeholder";

/** The screens of the More menus: information, web pages, languages and chat. Each is loaded on its first visit. */
export const help = {
  Accessibility: () => require("../../../features/help/Accessibility").Accessibility,
  AppLanguages: () => require("../../../features/help/languages/AppLanguages").AppLanguages,
  BenefitsExternal: () => require("../../../features/help/webPages/BenefitsExternal").BenefitsExternal,
  ChatBot: placeholder(({ moreMenuHot }) => moreMenuHot.support.liveChat),
  ContactUs: () => require("../../../features/help/ContactUs").ContactUs,
  FrequentQuestions: () => require("../../../features/help/frequentQuestions/FrequentQuestions").FrequentQuestions,
  InAppBrowser: () => require("../../../features/common/browser/InAppBrowser").InAppBrowser,
  MedicaidAboutAppLandingPage: () =>
    require("../../../features/help/MedicaidAboutAppLandingPage").MedicaidAboutAppLandingPage,
  MedicaidPharmacyExternal: () =>
    require("../../../features/home/webPages/MedicaidPharmacyExternal").MedicaidPharmacyExternal,
  MedicaidPharmacyExternalMoreMenu: () =>
    require("../../../features/home/webPages/MedicaidPharmacyExternalMoreMenu").MedicaidPharmacyExternalMoreMenu,
  MessageUs: () => require("../../../features/help/webPages/MessageUs").MessageUs,
  MoreMenuCold: () => require("../../../features/menus/MoreMenuCold").MoreMenuCold,
  MoreMenuHot: () => require("../../../features/menus/MoreMenuHot").MoreMenuHot,
  RequestCall: () => require("../../../features/help/webPages/RequestCall").RequestCall,
  StateWebsite: () => require("../../../features/help/webPages/StateWebsite").StateWebsite,
  StaticContent: () => require("../../../features/common/staticContent/StaticContent").StaticContent,
  WasteFraudAbuse: () => require("../../../features/help/webPages/WasteFraudAbuse").WasteFraudAbuse,
  ZelbronaVisitWebsite: () => require("../../../features/help/webPages/ZelbronaVisitWebsite").ZelbronaVisitWebsite,
};

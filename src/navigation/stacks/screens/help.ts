import { placeholder } from "../placeholder";

/** The screens of the More menus: information, web pages, languages and chat. Each is loaded on its first visit. */
export const help = {
  Accessibility: placeholder("Accessibility"),
  AppLanguages: placeholder("AppLanguages"),
  AppLanguagesHot: placeholder("AppLanguagesHot"),
  BenefitsExternal: placeholder("BenefitsExternal"),
  ChatBot: placeholder("ChatBot"),
  ContactUs: placeholder("ContactUs"),
  FrequentQuestions: placeholder("FrequentQuestions"),
  InAppBrowser: placeholder("InAppBrowser"),
  MedicaidAboutAppLandingPage: placeholder("MedicaidAboutAppLandingPage"),
  MedicaidPharmacyExternal: placeholder("MedicaidPharmacyExternal"),
  MedicaidPharmacyExternalMoreMenu: placeholder("MedicaidPharmacyExternalMoreMenu"),
  MessageUs: placeholder("MessageUs"),
  MoreMenuCold: placeholder("MoreMenuCold"),
  MoreMenuHot: placeholder("MoreMenuHot"),
  RequestCall: placeholder("RequestCall"),
  StateWebsite: placeholder("StateWebsite"),
  StaticContent: placeholder("StaticContent"),
  WasteFraudAbuse: placeholder("WasteFraudAbuse"),
  ZelbronaVisitWebsite: placeholder("ZelbronaVisitWebsite"),
};

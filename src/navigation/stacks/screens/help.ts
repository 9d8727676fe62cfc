/** The screens of the More menus: information, web pages, languages and chat. Each is loaded on its first visit. */
export const help = {
  // The object has no type annotation, so TypeScript knows its exact keys and can check a use such
  // as `help.StaticContent`. A `Record<string, Screen>`, as `development` has, would give that up.
  Accessibility: () =>
    (require("../../../features/help/Accessibility") as typeof import("../../../features/help/Accessibility"))
      .Accessibility,
  AppLanguages: () =>
    (
      require("../../../features/help/languages/AppLanguages") as typeof import("../../../features/help/languages/AppLanguages")
    ).AppLanguages,
  BenefitsExternal: () =>
    (
      require("../../../features/help/webPages/BenefitsExternal") as typeof import("../../../features/help/webPages/BenefitsExternal")
    ).BenefitsExternal,
  ChatBot: () => (require("../../../features/chat/ChatBot") as typeof import("../../../features/chat/ChatBot")).ChatBot,
  ContactUs: () =>
    (require("../../../features/help/ContactUs") as typeof import("../../../features/help/ContactUs")).ContactUs,
  FrequentQuestions: () =>
    (
      require("../../../features/help/frequentQuestions/FrequentQuestions") as typeof import("../../../features/help/frequentQuestions/FrequentQuestions")
    ).FrequentQuestions,
  // The module lies under `features/common` and not in the help feature, so look for its other
  // users before you shape it to the More menus.
  InAppBrowser: () =>
    (
      require("../../../features/common/browser/InAppBrowser") as typeof import("../../../features/common/browser/InAppBrowser")
    ).InAppBrowser,
  MedicaidAboutAppLandingPage: () =>
    (
      require("../../../features/help/MedicaidAboutAppLandingPage") as typeof import("../../../features/help/MedicaidAboutAppLandingPage")
    ).MedicaidAboutAppLandingPage,
  // This page and `MedicaidPharmacyExternalMoreMenu` are separate modules of the home feature.
  // Each key leads to its own component, so a route must name the one it means.
  MedicaidPharmacyExternal: () =>
    (
      require("../../../features/home/webPages/MedicaidPharmacyExternal") as typeof import("../../../features/home/webPages/MedicaidPharmacyExternal")
    ).MedicaidPharmacyExternal,
  MedicaidPharmacyExternalMoreMenu: () =>
    (
      require("../../../features/home/webPages/MedicaidPharmacyExternalMoreMenu") as typeof import("../../../features/home/webPages/MedicaidPharmacyExternalMoreMenu")
    ).MedicaidPharmacyExternalMoreMenu,
  MessageUs: () =>
    (require("../../../features/help/webPages/MessageUs") as typeof import("../../../features/help/webPages/MessageUs"))
      .MessageUs,
  // Nothing here looks at whether a member is signed in. The stack that registers the route
  // chooses between this menu and `MoreMenuHot`.
  MoreMenuCold: () =>
    (require("../../../features/menus/MoreMenuCold") as typeof import("../../../features/menus/MoreMenuCold"))
      .MoreMenuCold,
  MoreMenuHot: () =>
    (require("../../../features/menus/MoreMenuHot") as typeof import("../../../features/menus/MoreMenuHot"))
      .MoreMenuHot,
  RequestCall: () =>
    (
      require("../../../features/help/webPages/RequestCall") as typeof import("../../../features/help/webPages/RequestCall")
    ).RequestCall,
  StateWebsite: () =>
    (
      require("../../../features/help/webPages/StateWebsite") as typeof import("../../../features/help/webPages/StateWebsite")
    ).StateWebsite,
  // One component serves many routes. `documentPages` wraps this entry with `given` once for each
  // document, and only `contentId` differs: the pair `Notice: "a1"` becomes a route `Notice` whose
  // page receives `contentId` "a1". `createOtherPages` passes the same entry on unwrapped, so on
  // that route the content id is not set by `given`.
  StaticContent: () =>
    (
      require("../../../features/common/staticContent/StaticContent") as typeof import("../../../features/common/staticContent/StaticContent")
    ).StaticContent,
  WasteFraudAbuse: () =>
    (
      require("../../../features/help/webPages/WasteFraudAbuse") as typeof import("../../../features/help/webPages/WasteFraudAbuse")
    ).WasteFraudAbuse,
  ZelbronaVisitWebsite: () =>
    (
      require("../../../features/help/webPages/ZelbronaVisitWebsite") as typeof import("../../../features/help/webPages/ZelbronaVisitWebsite")
    ).ZelbronaVisitWebsite,
};

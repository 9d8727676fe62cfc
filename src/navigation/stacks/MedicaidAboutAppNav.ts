/*
 * Builds the stack of pages about the app, with accessibility, privacy policy and terms of use
 * nested as stacks of their own. The labels are read when a title is asked for, so the titles
 * follow the chosen language.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { titleHeader } from "./headers";
import { MedicaidAccessibilityNav } from "./MedicaidAccessibilityNav";
import { MedicaidPrivacyPolicyNav } from "./MedicaidPrivacyPolicyNav";
import { MedicaidTermsOfUseNav } from "./MedicaidTermsOfUseNav";
import { help } from "./screens/help";

export const MedicaidAboutAppNav = (context: AppContextInterface) =>
  createStack({
    first: "MedicaidAboutAppLandingPage",
    routes: {
      Accessibility: MedicaidAccessibilityNav(context),
      LanguagesHot: help.AppLanguages,
      MedicaidAboutAppLandingPage: help.MedicaidAboutAppLandingPage,
      PrivacyPolicyHot: MedicaidPrivacyPolicyNav(context),
      TermsOfUseHot: MedicaidTermsOfUseNav(context),
      WasteFraudAbuse: help.WasteFraudAbuse,
    },
    // False means no header from this stack, which applies to WasteFraudAbuse alone.
    header: (header, { route }) => route.name !== "WasteFraudAbuse" && titleHeader(header),
    // Only this stack's own titled pages are listed; the accessibility stack, for one, brings its
    // own titles.
    titles: () => {
      const { aboutApp, appLanguage } = context.labels.moreMenuHot.support;
      return { LanguagesHot: appLanguage, MedicaidAboutAppLandingPage: aboutApp };
    },
  });

/*
 * Builds the More menu that is open without signing in, with help pages, languages, websites and
 * the nested stacks for accessibility, terms and privacy. The frequent questions get a fixed list
 * of four, whatever parameters the route carries.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { FAQuestions } from "../../types/FAQuestions";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { MedicaidAccessibilityNav } from "./MedicaidAccessibilityNav";
import { MedicaidPrivacyPolicyNav } from "./MedicaidPrivacyPolicyNav";
import { MedicaidTermsOfUseNav } from "./MedicaidTermsOfUseNav";
import { development } from "./screens/development";
import { help } from "./screens/help";

/**
 * These names must match the route keys, since the header function compares them with route.name;
 * a misspelt one would bring the title header back.
 */
const withoutHeader = ["StateWebsite", "WasteFraudAbuse"];

/** The More menu before signing in. */
export const ZelbronaColdStateMoreMenuNav = (context: AppContextInterface) =>
  createStack({
    first: "MoreMenuCold",
    routes: {
      AdminPanel: development.AdminPanel,
      FrequentQuestionsCold: given(help.FrequentQuestions, () => ({
        questions: [
          FAQuestions.GET_USERNAME_PASSWORD,
          FAQuestions.USE_USERNAME_PASSWORD,
          FAQuestions.WHERES_MY_DOCTOR,
          FAQuestions.CONTACT_US_NUMBER,
        ],
      })),
      Languages: help.AppLanguages,
      MedicaidAccessibilityNavigator: MedicaidAccessibilityNav(context),
      MedicaidTermOfUseNavigator: MedicaidTermsOfUseNav(context),
      MoreMenuCold: help.MoreMenuCold,
      PrivacyPolicyCold: MedicaidPrivacyPolicyNav(context),
      StateWebsite: help.StateWebsite,
      VisitWebsiteCold: help.ZelbronaVisitWebsite,
      WasteFraudAbuse: help.WasteFraudAbuse,
    },
    header: (header, { route }) => !withoutHeader.includes(route.name) && titleHeader(header),
    titles: () => {
      // Routes left out here are the two without a header and the three nested stacks.
      // VisitWebsiteCold does keep its header, so it needs a title and shares the menu's. "Admin
      // Panel" is fixed text and doesn't follow the labels.
      const { defaultTitle, frequentQuestions, languages } = context.labels.moreMenuCold.navigator;
      return {
        AdminPanel: "Admin Panel",
        FrequentQuestionsCold: frequentQuestions,
        Languages: languages,
        MoreMenuCold: defaultTitle,
        VisitWebsiteCold: defaultTitle,
      };
    },
  });

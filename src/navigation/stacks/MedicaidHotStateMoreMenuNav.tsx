/*
 * Builds the stack behind the More tab, where the menu leads to help pages, outside pages and
 * nested stacks such as claims and profile. Pages for the in-app browser take their address from
 * the action's parameters or from the app's content, through a function, so it isn't fixed when
 * the tree is built. The header is chosen by position first and by route name second.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { FAQuestions } from "../../types/FAQuestions";
import { BrandedHeader } from "../../ui/brandedHeader";
import type { MoreMenuHotActions } from "../actions";
import { createStack } from "../tree/createNavigators";
import { ClaimsNavigator } from "./ClaimsNavigator";
import { given } from "./given";
import { isFirstPage, titleHeader } from "./headers";
import { MedicaidAboutAppNav } from "./MedicaidAboutAppNav";
import { MedicaidChatBotNav } from "./MedicaidChatBotNav";
import { MedicaidEngagementNav } from "./MedicaidEngagementNav";
import { help } from "./screens/help";
import { linkedPage } from "./webPages";
import { ZelbronaBenefitsNavigator } from "./ZelbronaBenefitsNavigator";
import { ZelbronaProfileNav } from "./ZelbronaProfileNav";

/**
 * Routes that get a titled header from this stack; each name must also have its entry in `titles`
 * below.
 */
const withTitle = ["ContactUs", "FrequentQuestionsHot"];

/** The More tab. */
export const MedicaidHotStateMoreMenuNav = (context: AppContextInterface) =>
  createStack({
    first: "MoreMenuHot",
    routes: {
      AboutApp: MedicaidAboutAppNav(context),
      BenefitsExternal: help.BenefitsExternal,
      BenefitsNavigator: ZelbronaBenefitsNavigator(),
      ClaimsNavigator: ClaimsNavigator(context),
      ContactUs: help.ContactUs,
      Engagement: MedicaidEngagementNav(context),
      FamilyHealthRecord: given<MoreMenuHotActions.FAMILY_HEALTH_PRESSED>(help.InAppBrowser, ({ externalUrl }) => ({
        url: externalUrl,
      })),
      FrequentQuestionsHot: given(help.FrequentQuestions, () => ({
        questions: [FAQuestions.WHERES_MY_DOCTOR, FAQuestions.CONTACT_US_NUMBER],
      })),
      LiveChat: MedicaidChatBotNav(context),
      MedicaidPharmacyExternal: help.MedicaidPharmacyExternal,
      MedicaidPharmacyExternalMoreMenu: help.MedicaidPharmacyExternalMoreMenu,
      MessageUs: help.MessageUs,
      MoreMenuHot: help.MoreMenuHot,
      MyHealthDashboardExternal: given(help.InAppBrowser, () => ({ url: context.content.deeplinks.myHealthDashboard })),
      ProfileNavigator: ZelbronaProfileNav(context),
      ProgramsExternal: given(help.InAppBrowser, () => ({ url: context.content.deeplinks.programs })),
      RequestCall: help.RequestCall,
      StaticContent: help.StaticContent,
      StaticContentBrowser: linkedPage,
    },
    // There are three outcomes: the brand's header on the first page, a title for the names in
    // `withTitle`, and false for the rest. ClaimsNavigator falls in the last group, as it supplies
    // headers itself.
    header: (header, { route }) => {
      // Must come before the check by name, since MoreMenuHot isn't in `withTitle` and would end
      // up without a header.
      if (isFirstPage(header)) return <BrandedHeader />;
      return withTitle.includes(route.name) && titleHeader(header);
    },
    // Only the pages of `withTitle` ask for a title here, so the other routes need none.
    titles: () => {
      const { contactUs, frequentQuestions } = context.labels.moreMenuHot.support;
      return { ContactUs: contactUs, FrequentQuestionsHot: frequentQuestions };
    },
    withoutSwipe: ["LiveChat"],
  });

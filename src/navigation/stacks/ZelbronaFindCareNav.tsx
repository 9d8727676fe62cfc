/*
 * Builds the stack for finding care: a landing page, a row of routes that share the webPage
 * screen, and a nurse page showing fixed content.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { BrandedHeader } from "../../ui/brandedHeader";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { isFirstPage, titleHeader } from "./headers";
import { help } from "./screens/help";
import { home } from "./screens/home";
import { webPage } from "./webPages";

/** The Find Care tab. */
export const ZelbronaFindCareNav = (context: AppContextInterface) =>
  createStack({
    first: "FindCare",
    routes: {
      CheckSymptoms: webPage,
      CommunityResources: webPage,
      DoctorsHospitals: webPage,
      FindCare: home.ZelbronaFindCare,
      FindCareChangePcp: webPage,
      FindCareFindPharmacy: webPage,
      HealthRisksScreener: webPage,
      TalkToNurse: given(help.StaticContent, () => ({ contentId: "nurse.care" })),
    },
    header: (header, { route }) => {
      // The first page is settled before the name is looked at, so the check below concerns later
      // pages.
      if (isFirstPage(header)) return <BrandedHeader />;
      // The web pages yield false here, which is why TalkToNurse is the one route with a title.
      return route.name === "TalkToNurse" && titleHeader(header);
    },
    titles: () => ({ TalkToNurse: context.labels.findCare.talkToNurse.title }),
  });

import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { documentPages } from "./documentPages";
import { titleHeader } from "./headers";

/**
 * A state page added here needs no entry in titles, which works from the route name.
 */
const documents = {
  HipaaPageDc: "privacy.hipaaDc",
  HipaaPageGa: "privacy.hipaaGa",
  HipaaPageIa: "privacy.hipaaIa",
  HipaaPageMd: "privacy.hipaaMd",
  HipaaPageNj: "privacy.hipaaNj",
  HipaaPageTn: "privacy.hipaaTn",
  HipaaPageTx: "privacy.hipaaTx",
  HipaaPageWa: "privacy.hipaaWa",
  WeTakePrivacy: "privacy.takeSeriously",
};

/** How health data is kept private, with the notice of each state. */
export const ZelbronaHipaaNav = (context: AppContextInterface) =>
  createStack({
    first: "WeTakePrivacy",
    routes: documentPages(documents),
    header: (header) => titleHeader(header),
    titles: ({ name }) => {
      const { hipaaPrivacyPages, weTakePrivacy } = context.labels.privacyPolicy.navigator;
      // The result holds just the route asked for. HipaaPageTx gives an object whose single key
      // HipaaPageTx has the shared title hipaaPrivacyPages; WeTakePrivacy gets its own.
      return { [name]: name === "WeTakePrivacy" ? weTakePrivacy : hipaaPrivacyPages };
    },
  });

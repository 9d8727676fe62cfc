import { HipaaPagesActions } from "../actions";

/** The HIPAA notice of each state is a page of the brand. */
export const hipaaRoutesByAction: Record<string, string> = {
  [HipaaPagesActions.HIPAA_PAGE_DC_PRESSED]: "HipaaPageDc",
  [HipaaPagesActions.HIPAA_PAGE_GA_PRESSED]: "HipaaPageGa",
  [HipaaPagesActions.HIPAA_PAGE_IA_PRESSED]: "HipaaPageIa",
  [HipaaPagesActions.HIPAA_PAGE_MD_PRESSED]: "HipaaPageMd",
  [HipaaPagesActions.HIPAA_PAGE_NJ_PRESSED]: "HipaaPageNj",
  [HipaaPagesActions.HIPAA_PAGE_TN_PRESSED]: "HipaaPageTn",
  [HipaaPagesActions.HIPAA_PAGE_TX_PRESSED]: "HipaaPageTx",
  [HipaaPagesActions.HIPAA_PAGE_WA_PRESSED]: "HipaaPageWa",
};

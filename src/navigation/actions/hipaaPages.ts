/** Raised by links of content documents: the HIPAA notice of each state. */
export enum HipaaPagesActions {
  HIPAA_PAGE_DC_PRESSED = "hipaaPageDcPressed",
  HIPAA_PAGE_GA_PRESSED = "hipaaPageGaPressed",
  HIPAA_PAGE_IA_PRESSED = "hipaaPageIaPressed",
  HIPAA_PAGE_MD_PRESSED = "hipaaPageMdPressed",
  HIPAA_PAGE_NJ_PRESSED = "hipaaPageNjPressed",
  HIPAA_PAGE_TN_PRESSED = "hipaaPageTnPressed",
  HIPAA_PAGE_TX_PRESSED = "hipaaPageTxPressed",
  HIPAA_PAGE_WA_PRESSED = "hipaaPageWaPressed",
}

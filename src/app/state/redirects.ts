/** Where a push notification asks to go. */
export enum PushRedirects {
  RENEWAL_BENEFITS = "RenewalBenefits",
}

/** Where a quick action of the home screen asks to go. */
export enum QuickActionRedirects {
  ID_CARD = "IdCard",
  RENEWAL_BENEFITS = "RenewalBenefits",
}

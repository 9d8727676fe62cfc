import { replace } from "./Reducer";

/** Where a push notification asks to go. */
export enum PushRedirects {
  RENEWAL_BENEFITS = "RenewalBenefits",
}

export const PushNotificationAppStateActions = { setPushRedirect: replace("pushRedirect") };

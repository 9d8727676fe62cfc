import { ManageToggleType } from "../../../app/state/reducers/ManageAutoCartReducers";
import { ManageAutoActions } from "../../../navigation/actions";

export type AutoType = ManageToggleType.REFILL | ManageToggleType.RENEW;

/** What differs between automatic refill and automatic renewal: field names, actions and the keys of labels. */
export const autoServices = {
  [ManageToggleType.REFILL]: {
    action: ManageAutoActions.AUTO_REFILL_TOGGLE_SWITCHED,
    canOrderNow: "refill",
    isEligible: "isAutoRefillEligible",
    isEnrolled: "isAutoRefillEnrolled",
    texts: {
      confirmation: "renderUnenrollConfirmModal",
      enrolled: "enrollRefillSuccessMessage",
      notEnrolled: "enrollRefillErrorMessage",
      notOrdered: "placeOrderErrorMessage",
      page: "autoRefill",
      switch: "refillSwitch",
      unenrolled: "unenrollRefillSuccessMessage",
    },
  },
  [ManageToggleType.RENEW]: {
    action: ManageAutoActions.AUTO_RENEW_TOGGLE_SWITCHED,
    canOrderNow: "renew",
    isEligible: "isAutoRenewEligible",
    isEnrolled: "isAutoRenewEnrolled",
    texts: {
      confirmation: "renderUnenrollConfirmRenewModal",
      enrolled: "enrollRenewSuccessMessage",
      notEnrolled: "enrollRenewErrorMessage",
      notOrdered: "placeOrderRenewErrorMessage",
      page: "autoRenew",
      switch: "renewSwitch",
      unenrolled: "unenrollRenewSuccessMessage",
    },
  },
} as const;

export const autoTypes: AutoType[] = [ManageToggleType.REFILL, ManageToggleType.RENEW];

export enum RadioType {
  ENROLL = "Enroll",
  REFILL_AND_ENROLL = "Refill and Enroll",
}

/**
 * Tells the row whose switch started an enrollment how it ended. `isOrdered` is undefined for an order that may have been
 * placed: the member has been told where to look for it.
 */
export type ManageAutoCallback = (isEnrolled: boolean, isOrdered: boolean | undefined, choice: RadioType) => void;

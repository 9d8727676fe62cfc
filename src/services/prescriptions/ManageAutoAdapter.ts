import type { AutoPrescriptionPreferences } from "../../types";
import { pick } from "../pick";

/** What the member wants for a prescription, in the screens' words or in the gateway's. */
export interface AutoPreferencesChange extends AutoPrescriptionPreferences {
  uniqueRxId: string;
  updatedAutoRefill?: boolean;
  updatedAutoRenew?: boolean;
}

export const ManageAutoAdapter = {
  toDTO(change: AutoPreferencesChange) {
    return {
      ...pick(change, "isAutoRefillEligible", "isAutoRenewEligible", "uniqueRxId"),
      isAutoRefillEnrolled: change.isAutoRefillEnrolled ?? change.updatedAutoRefill,
      isAutoRenewEnrolled: change.isAutoRenewEnrolled ?? change.updatedAutoRenew,
    };
  },
};

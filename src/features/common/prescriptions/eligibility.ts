import type { PrescriptionInfo } from "../../../types";

type Candidate = Partial<PrescriptionInfo> | null | undefined;

/** Home delivery always takes orders from the app, the specialty pharmacy only for some prescriptions. */
export const acceptsDigitalRefill = (prescription: Candidate) =>
  !prescription?.isSpecialty || Boolean(prescription.eligibility?.acceptDigitalRefill);

export const isEligibleForRefill = (prescription: Candidate) => Boolean(prescription?.eligibility?.refill);

export const isEligibleForRenewal = (prescription: Candidate) => Boolean(prescription?.eligibility?.renew);

/** Whether the member can order it in the app now. */
export const isEligibleForRefillOrRenew = (prescription: Candidate) =>
  acceptsDigitalRefill(prescription) && (isEligibleForRefill(prescription) || isEligibleForRenewal(prescription));

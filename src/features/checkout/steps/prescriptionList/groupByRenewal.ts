import type { PrescriptionInfo } from "../../../../types";

const hasRenewalOnly = ({ eligibility, renewStatus }: PrescriptionInfo) =>
  Boolean(!eligibility.refill && eligibility.renew && renewStatus);

/** Groups by what a prescription is eligible for, whichever list of the cart holds it. */
export const groupByRenewal = (prescriptions: PrescriptionInfo[]) => ({
  refills: prescriptions.filter((prescription) => !hasRenewalOnly(prescription)),
  renewals: prescriptions.filter(hasRenewalOnly),
});

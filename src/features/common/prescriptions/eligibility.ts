import { capitalizeFirstLetter } from "../../../app/shared/texts";
import { mapRefillStatus, mapRenewStatus, type PrescriptionInfo, REQUIRES_RENEWAL } from "../../../types";

export { prescriptionInCart, prescriptionsCount } from "../../../app/state/prescriptionsInCart";

type Prescription = Partial<PrescriptionInfo> | null | undefined;

/** Home delivery always takes orders from the app, the specialty pharmacy only for some prescriptions. */
export const acceptsDigitalRefill = (prescription: Prescription) =>
  !prescription?.isSpecialty || Boolean(prescription.eligibility?.acceptDigitalRefill);

export const isEligibleForRefill = (prescription: Prescription) => Boolean(prescription?.eligibility?.refill);

export const isEligibleForRenewal = (prescription: Prescription) => Boolean(prescription?.eligibility?.renew);

/** Whether the member can order it in the app now. */
export const isEligibleForRefillOrRenew = (prescription: Prescription) =>
  acceptsDigitalRefill(prescription) && (isEligibleForRefill(prescription) || isEligibleForRenewal(prescription));

/** Only home delivery sends medicine without being asked. */
export function isEligibleForAutoRefillOrAutoRenew(prescription: Prescription) {
  if (!prescription || prescription.isSpecialty) return false;
  const { isAutoRefillEligible, isAutoRenewEligible } = prescription.autoPrescriptionPreferences ?? {};
  return Boolean(isAutoRefillEligible || isAutoRenewEligible);
}

const refillStatuses = mapRefillStatus();
const renewStatuses = mapRenewStatus();

/** The status to show: that of the refill, else that of the renewal. Texts that the app doesn't know stay as sent. */
export function getPrescriptionRefillRenewStatus(prescription: Prescription): string {
  const { refillStatus, renewStatus } = prescription ?? {};
  if (refillStatus) return refillStatuses.get(refillStatus) ?? refillStatus;
  return renewStatus ? (renewStatuses.get(renewStatus) ?? renewStatus) : "";
}

export const isPrescriptionRequiringRenewal = (prescription: Prescription) =>
  getPrescriptionRefillRenewStatus(prescription) === REQUIRES_RENEWAL;

/** The server may send null for any of them. */
function readDrug(prescription: Prescription) {
  const { dosage, form, name } = prescription?.drugInfo ?? {};
  return { dosage: dosage ?? "", form: form ?? "", name: name ?? "" };
}

export const getPrescriptionName = (prescription: Prescription) => readDrug(prescription).name;

/** Such as "Lipitor 20 mg Tablet ", with a blank at its end. */
export function getPrescriptionNameWithDosage(prescription: Prescription) {
  const { dosage, form, name } = readDrug(prescription);
  return `${name} ${dosage.toLowerCase()} ${capitalizeFirstLetter(form)} `;
}

export function getDrugName(prescription: Prescription) {
  if (!prescription?.drugInfo) return "";
  const { dosage, form, name } = readDrug(prescription);
  return `${name} ${dosage} ${form}`;
}

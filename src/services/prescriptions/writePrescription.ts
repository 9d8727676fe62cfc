/*
 * Turns a prescription of the app back into the shape of the gateway's record. Fields that both
 * sides share are copied, some are renamed or derived, and the rest are filled with empty texts or
 * fixed values. The result therefore can't restore everything: a future fill date or a last status
 * date, for one, is written as an empty text whatever the prescription holds.
 */
import { LineOfBusinessType, type PrescriptionInfo, type StatusReasonCode } from "../../types";
import { pick } from "../pick";
import { statusReasons } from "./statusReasons";

/** Fields that the gateway's record has and the app's lacks. */
const blank = (...names: string[]) => Object.fromEntries(names.map((name) => [name, ""]));

/**
 * One object serves as both the hold and the discontinue detail of every record written, so
 * changing it in one place changes it everywhere.
 */
const noDetail = blank("statusDescription", "statusReasonCode", "statusReasonDescription");

/** A prescription as the gateway holds it. */
export function writePrescription(prescription: PrescriptionInfo) {
  // These parts are read without a check, so a prescription lacking any of them makes the function
  // throw.
  const { eligibility, opportunity, prescribedTo, prescriber, statusDetails } = prescription;
  // An invalid date would be written as the text "Invalid Date", so it is left undefined. A valid
  // one keeps only its local day, such as "Mon Apr 15 2019".
  const lastFilled = Number.isNaN(prescription.lastFilled.getTime())
    ? undefined
    : prescription.lastFilled.toDateString();
  // Some values change their names on the way: `id` becomes `uniqueFill`, `supply` becomes
  // `supplyInfo` and `dob` becomes `dateOfBirth`. The copay is written twice, as `estimatedCopay`
  // and as `lastPaid`.
  return {
    ...pick(prescription, "autoPrescriptionPreferences", "contractUid", "deliverySystem", "dispensingStoreDetails"),
    ...pick(prescription, "dosageDirections", "drugInfo", "estimatedCopay", "expirationDate", "fulfilledBy"),
    ...pick(prescription, "prescriptionStatus", "refillStatus", "remainingRefills", "renewStatus", "rxNumber"),
    ...pick(prescription, "shipsWithColdPack", "uniqueRxId"),
    ...blank("ancillaryProduct", "estimatedDeliveryDate", "fillDate", "fillStatusDateTime", "futureFillDate"),
    ...blank("genericAvailable", "gpiCode", "lastStatusDate", "memberAction", "memberUid", "orderNumber", "payAmount"),
    ...blank("paymentAccount", "prescribedNumberOfRefills", "prescriptionSystemKey", "prescriptionSystemName"),
    ...blank("refillQuantity", "refillReadyDate", "rxIssueDate", "therapeuticCategory", "thirdParty"),
    acceptDigitalRefill: false,
    archived: true,
    currentFillNumber: "0",
    discontinueDetail: noDetail,
    fillDetails: {
      ...blank("currentFillNumber", "fulfilledBy", "prescribedNumberOfRefills", "refillQuantity", "refillReadyDate"),
      ...blank("refillStatus", "statusDateTime", "uniqueFill"),
      acceptDigitalRefill: eligibility.acceptDigitalRefill,
      filled90DayAtZOD: false,
      firstFill: true,
      fromRefills: true,
      lastFilled,
      refillEligible: true,
      remainingRefills: null,
      tooSoonToRefill: true,
    },
    firstFill: false,
    fromRefills: true,
    holdDetail: noDetail,
    lastFilled,
    lastPaid: prescription.estimatedCopay,
    lineOfBusiness: prescription.isSpecialty ? LineOfBusinessType.SPECIALTY : LineOfBusinessType.PBM,
    maintenanceChoice: false,
    opportunity: {
      ...pick(opportunity, "opportunityId", "opportunityType"),
      optoutEligible: opportunity.optOutEligible,
      pharmacy: null,
    },
    patientName: [prescribedTo.firstName, prescribedTo.lastName].join(""),
    prescribedTo: {
      ...pick(prescribedTo, "firstName", "lastName"),
      ...blank("emailAddress", "middleName", "participantId"),
      dateOfBirth: prescribedTo.dob,
    },
    prescriber: {
      ...pick(prescriber, "firstName", "lastName"),
      ...blank("npiKey", "phoneNumber"),
      fullName: [prescriber.firstName, prescriber.lastName].join(""),
    },
    refillEligible: eligibility.refill,
    renewEligible: eligibility.renew,
    specialty: prescription.isSpecialty,
    statusDetails: {
      statusDescription: statusDetails.statusDescription ?? "",
      statusReasonCode: getStatusReasonCodeToDto(statusDetails.statusReasonCode),
      statusReasonDescription: statusDetails.statusReasonDescription ?? "",
    },
    storeDetails: null,
    supplyInfo: prescription.supply,
    tooSoonToRefill: false,
    uniqueFill: prescription.id,
  };
}

/** Of two codes for one reason, the first. */
function getStatusReasonCodeToDto(reason?: StatusReasonCode | null) {
  // The search runs from name to code, against the direction of the table. The empty list stands
  // in when nothing matches, so that taking the first element gives undefined instead of throwing.
  const [code] = [...statusReasons].find(([, known]) => known === reason) ?? [];
  // A prescription without a reason comes through here as well, so null and undefined are also
  // logged.
  if (!code) console.warn(`Status reason code ${reason} not found`);
  return code;
}

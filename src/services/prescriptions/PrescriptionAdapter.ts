/*
 * Turns one prescription record from the gateway into the object that the app works with. The main
 * reader copies plain texts and leaves the nested parts, such as store, supply, opportunity and
 * status, to the small readers below it. Missing values get a fallback suited to their type: an
 * empty text, NaN, an invalid date or no refills. Unknown status texts and reason codes don't stop
 * the reading but leave a warning in the log. The way back to the gateway is written elsewhere and
 * only attached here as toDTO.
 */
import { isRecord } from "../../app/shared/merge";
import { readDate } from "../../platform/dates";
import {
  type OpportunityInfo,
  OpportunityType,
  type PrescriptionInfo,
  RefillRenewStatus,
  type ServerRecord,
  type StatusDetails,
  type StoreDetails,
  type SupplyInfo,
} from "../../types";
import { PharmacyAdapter } from "../pharmacies/PharmacyAdapter";
import { asFlag, asNumber, asRecord, asText, ifRecord, pickFlags, pickTexts } from "../readers";
import { readDrug } from "./readDrug";
import { statusReasons } from "./statusReasons";
import { writePrescription } from "./writePrescription";

/**
 * Typed as plain strings because includes on a list of the enum's type would not accept an
 * arbitrary text from the gateway.
 */
const knownStatuses: string[] = Object.values(RefillRenewStatus);

/** An invalid date when there is none. A text without a zone is a time of the member's own calendar. */
const toDate = (text?: string) => readDate(text, "MM/DD/YYYY")?.toDate() ?? new Date(Number.NaN);

/** A day without a time is midnight in UTC, which is how the screens show it. */
const toUtcDate = (text?: string) => toDate(text?.replace(/^\d{4}-\d\d-\d\d$/, "$&T00:00Z"));

export const PrescriptionAdapter = {
  fromDTO(dto: ServerRecord): PrescriptionInfo {
    // Both default to an empty text, so the check and the result work with strings and never with
    // undefined.
    const [refillStatus = "", renewStatus = ""] = [asText(dto.refillStatus), asText(dto.renewStatus)];
    refillRenewStatusCheck(refillStatus, renewStatus);
    // The fill details feed several parts of the result: eligibility, last fill date, opportunity
    // and remaining refills.
    const fill = asRecord(dto.fillDetails);
    const person = asRecord(dto.prescribedTo);
    // Where two fields can hold the same thing, the first record wins: storeDetails before
    // dispensingStoreDetails, supply before supplyInfo. The copay falls back to lastPaid even when
    // the estimate is an empty text. The dates are treated differently on purpose: a
    // futureFillDate of "2024-03-05" is read as "2024-03-05T00:00Z", midnight in UTC, while a
    // lastStatusDate of "2024-03-05T10:00Z" is cut to "2024-03-05" and read as a day of the
    // member's own calendar.
    return {
      ...pickTexts(dto, "contractUid", "expirationDate", "fillDate", "fulfilledBy", "memberUid", "payAmount"),
      ...pickTexts(dto, "paymentAccount", "prescriptionStatus", "rxNumber"),
      autoPrescriptionPreferences: {
        ...pickFlags(dto.autoPrescriptionPreferences, "isAutoRefillEligible", "isAutoRefillEnrolled"),
        ...pickFlags(dto.autoPrescriptionPreferences, "isAutoRenewEligible", "isAutoRenewEnrolled"),
      },
      deliverySystem: asText(dto.deliverySystem) ?? "",
      dispensingStoreDetails: readStore(asRecord([dto.storeDetails, dto.dispensingStoreDetails].find(isRecord))),
      dosageDirections: asText(dto.dosageDirections) ?? "",
      drugInfo: readDrug(asRecord(dto.drugInfo)),
      eligibility: {
        acceptDigitalRefill: asFlag(fill.acceptDigitalRefill),
        refill: asFlag(dto.refillEligible),
        renew: asFlag(dto.renewEligible),
      },
      estimatedCopay: asText(dto.estimatedCopay) || asText(dto.lastPaid) || "",
      futureFillDate: toUtcDate(asText(dto.futureFillDate)),
      id: asText(dto.uniqueFill),
      isOriginalFill: asText(dto.currentFillNumber) === "0",
      isSpecialty: asFlag(dto.specialty) ?? false,
      // A zone's name in brackets goes: only some engines read it.
      lastFilled: toDate(asText(fill.lastFilled)?.split(" (")[0]),
      lastStatusDate: toDate(asText(dto.lastStatusDate)?.split("T")[0]),
      opportunity: { ...readOpportunity(dto.opportunity), filled90DayAtZOD: asFlag(fill.filled90DayAtZOD) },
      prescribedTo: { ...pickTexts(person, "firstName", "lastName"), dob: asText(person.dateOfBirth) },
      prescriber: pickTexts(dto.prescriber, "firstName", "lastName"),
      refillStatus,
      remainingRefills: asNumber(fill.remainingRefills) ?? 0,
      renewStatus,
      shipsWithColdPack: asFlag(dto.shipsWithColdPack),
      statusDetails: readStatus(asRecord(dto.statusDetails)),
      supply: readSupply(asRecord([dto.supply, dto.supplyInfo].find(isRecord))),
      therapeuticCategory: asText(dto.therapeuticCategory) ?? "",
      uniqueRxId: asText(dto.uniqueRxId) ?? "",
    };
  },

  toDTO: writePrescription,
};

/** Unknown texts are shown as they are; the log tells that the gateway has new ones. */
function refillRenewStatusCheck(refill: string, renew: string) {
  // One unknown status is enough for the warning, which then names both.
  if (knownStatuses.includes(refill) && knownStatuses.includes(renew)) return;
  console.warn(`Unknow status combination, refill status: '${refill}', renew status: '${renew}' `);
}

/**
 * A missing or unreadable number becomes NaN, which equals nothing, itself included; test for it
 * with Number.isNaN.
 */
const readStore = (store: ServerRecord): StoreDetails => ({
  ...pickTexts(store, "dispensingStoreCity", "dispensingStorePharmacyName", "dispensingStoreType"),
  dispensingStoreNpiNumber: asNumber(store.dispensingStoreNpiNumber) ?? Number.NaN,
  dispensingStoreNumber: asNumber(store.dispensingStoreNumber) ?? Number.NaN,
});

/**
 * Cuts the decimals off without rounding: "30.000" becomes "30", and "2.5" becomes "2".
 */
const readSupply = ({ duration, quantity }: ServerRecord): SupplyInfo => ({
  duration: asText(duration),
  quantity: asText(quantity)?.split(".")[0],
});

/**
 * Without a record the opportunity is NONE and can't be opted out of. A record that lacks only its
 * type is also NONE but keeps its id and pharmacy. The caller adds the 90-day flag, which comes
 * from the fill details.
 */
function readOpportunity(dto: unknown): OpportunityInfo {
  if (!isRecord(dto)) return { opportunityType: OpportunityType.NONE, optOutEligible: false };
  return {
    opportunityId: asText(dto.opportunityId),
    opportunityType: asText(dto.opportunityType) ?? OpportunityType.NONE,
    optOutEligible: asFlag(dto.optoutEligible),
    pharmacy: ifRecord(dto.pharmacy, PharmacyAdapter.fromFindPharmaciesDTO),
  };
}

/**
 * Apart from the reason code, missing texts become empty ones.
 */
const readStatus = (status: ServerRecord): StatusDetails => ({
  endDate: asText(status.endDate) ?? "",
  orderStatus: asText(status.orderStatus) ?? "",
  startDate: asText(status.startDate) ?? "",
  statusDescription: asText(status.statusDescription) ?? "",
  statusReasonCode: getStatusReasonCodeFromDto(asText(status.statusReasonCode)),
  statusReasonDescription: asText(status.statusReasonDescription) ?? "",
});

/**
 * Tells two cases apart: null means that the gateway sent no code, undefined that it sent one
 * missing from statusReasons. Only the second is logged.
 */
function getStatusReasonCodeFromDto(code?: string) {
  if (!code) return null;
  const reason = statusReasons.get(code);
  if (!reason) console.warn(`Unkown status code, code: '${code}' `);
  return reason;
}

import { dayjs } from "../../platform/dates";
import {
  type AutoPrescriptionPreferences,
  type DrugInfo,
  type OpportunityInfo,
  OpportunityType,
  type PersonInfo,
  type PrescriberInfo,
  type PrescriptionInfo,
  RefillRenewStatus,
  type StatusDetails,
  type StoreDetails,
  type SupplyInfo,
} from "../../types";
import { pick } from "../pick";
import { statusReasons } from "./statusReasons";

type Copied =
  | "contractUid"
  | "expirationDate"
  | "fillDate"
  | "fulfilledBy"
  | "memberUid"
  | "payAmount"
  | "paymentAccount"
  | "prescriptionStatus"
  | "rxNumber"
  | "shipsWithColdPack"
  | "uniqueRxId";

/** The gateway's record, as far as the app reads it. Any field may be null. */
export interface PrescriptionDto extends Pick<PrescriptionInfo, Copied> {
  autoPrescriptionPreferences?: AutoPrescriptionPreferences | null;
  currentFillNumber?: string;
  deliverySystem?: string;
  dispensingStoreDetails?: StoreDetails | null;
  dosageDirections?: string;
  drugInfo?: (DrugInfo & { sensitive?: boolean }) | null;
  estimatedCopay?: string | number;
  fillDetails?: {
    acceptDigitalRefill?: boolean;
    filled90DayAtZOD?: boolean;
    lastFilled?: string;
    remainingRefills?: number;
  } | null;
  futureFillDate?: string;
  lastPaid?: string | number;
  lastStatusDate?: string;
  opportunity?: { opportunityId?: string; opportunityType: string; optoutEligible?: boolean } | null;
  prescribedTo?: (PersonInfo & { dateOfBirth?: string }) | null;
  prescriber?: PrescriberInfo | null;
  refillEligible?: boolean;
  refillStatus?: string;
  renewEligible?: boolean;
  renewStatus?: string;
  specialty: boolean;
  statusDetails?: (Omit<StatusDetails, "statusReasonCode"> & { statusReasonCode?: string }) | null;
  storeDetails?: StoreDetails | null;
  supply?: SupplyInfo | null;
  supplyInfo?: SupplyInfo | null;
  therapeuticCategory?: string;
  uniqueFill?: string;
}

const knownStatuses: string[] = Object.values(RefillRenewStatus);

/** An invalid date when there is none. A text without a zone is a time of the member's own calendar. */
const readDate = (text?: string) => dayjs(text || Number.NaN).toDate();

export const PrescriptionAdapter = {
  fromDTO(dto: PrescriptionDto): PrescriptionInfo {
    refillRenewStatusCheck(dto);
    const preferences = dto.autoPrescriptionPreferences ?? {};
    const drug = dto.drugInfo ?? {};
    const { acceptDigitalRefill, filled90DayAtZOD, lastFilled, remainingRefills } = dto.fillDetails ?? {};
    const person = dto.prescribedTo ?? {};
    const supply = dto.supply ?? dto.supplyInfo ?? {};
    return {
      ...pick(dto, "contractUid", "expirationDate", "fillDate", "fulfilledBy", "memberUid", "payAmount"),
      ...pick(dto, "paymentAccount", "prescriptionStatus", "rxNumber", "shipsWithColdPack", "uniqueRxId"),
      autoPrescriptionPreferences: {
        ...pick(preferences, "isAutoRefillEligible", "isAutoRefillEnrolled"),
        ...pick(preferences, "isAutoRenewEligible", "isAutoRenewEnrolled"),
      },
      deliverySystem: dto.deliverySystem || "",
      dispensingStoreDetails: readStore(dto),
      dosageDirections: dto.dosageDirections || "",
      drugInfo: {
        ...pick(drug, "controlledSubstance", "deaScheduling", "dosage", "form", "name", "ndcNumber"),
        isSensitive: drug.isSensitive ?? drug.sensitive,
      },
      eligibility: { acceptDigitalRefill, refill: dto.refillEligible, renew: dto.renewEligible },
      // The number 0 is an amount too: nothing to pay.
      estimatedCopay: String(dto.estimatedCopay ?? "") || String(dto.lastPaid ?? ""),
      futureFillDate: new Date(dto.futureFillDate || Number.NaN),
      id: dto.uniqueFill,
      isOriginalFill: dto.currentFillNumber === "0",
      isSpecialty: dto.specialty,
      // A zone's name in brackets goes: only some engines read it.
      lastFilled: readDate(lastFilled?.split(" (")[0]),
      lastStatusDate: readDate(dto.lastStatusDate?.split("T")[0]),
      opportunity: { ...readOpportunity(dto), filled90DayAtZOD },
      prescribedTo: { ...pick(person, "firstName", "lastName"), dob: person.dateOfBirth },
      prescriber: pick(dto.prescriber ?? {}, "firstName", "lastName"),
      refillStatus: dto.refillStatus || "",
      remainingRefills: remainingRefills || 0,
      renewStatus: dto.renewStatus || "",
      statusDetails: readStatus(dto),
      supply: { duration: supply.duration, quantity: supply.quantity?.split(".")[0] },
      therapeuticCategory: dto.therapeuticCategory || "",
    };
  },
};

/** Unknown texts are shown as they are; the log tells that the gateway has new ones. */
function refillRenewStatusCheck({ refillStatus, renewStatus }: PrescriptionDto) {
  const [refill, renew] = [refillStatus || "", renewStatus || ""];
  if (knownStatuses.includes(refill) && knownStatuses.includes(renew)) return;
  console.warn(`Unknow status combination, refill status: '${refill}', renew status: '${renew}' `);
}

function readStore({ dispensingStoreDetails, storeDetails }: PrescriptionDto): StoreDetails {
  const store = storeDetails ?? dispensingStoreDetails ?? {};
  return {
    ...pick(store, "dispensingStoreCity", "dispensingStorePharmacyName", "dispensingStoreType"),
    dispensingStoreNpiNumber: Number(store.dispensingStoreNpiNumber ?? Number.NaN),
    dispensingStoreNumber: Number(store.dispensingStoreNumber ?? Number.NaN),
  };
}

function readOpportunity({ opportunity }: PrescriptionDto): OpportunityInfo {
  if (!opportunity) return { opportunityType: OpportunityType.NONE, optOutEligible: false };
  return { ...pick(opportunity, "opportunityId", "opportunityType"), optOutEligible: opportunity.optoutEligible };
}

function readStatus({ statusDetails }: PrescriptionDto): StatusDetails {
  const status = statusDetails ?? {};
  return {
    endDate: status.endDate || "",
    orderStatus: status.orderStatus || "",
    startDate: status.startDate || "",
    statusDescription: status.statusDescription || "",
    statusReasonCode: getStatusReasonCodeFromDto(status.statusReasonCode),
    statusReasonDescription: status.statusReasonDescription || "",
  };
}

function getStatusReasonCodeFromDto(code?: string) {
  if (!code) return null;
  const reason = statusReasons.get(code);
  if (!reason) console.warn(`Unkown status code, code: '${code}' `);
  return reason;
}

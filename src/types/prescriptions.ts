/*
 * Describes prescriptions, their refill and renewal states, drug prices and the member's medical
 * profile. Only the enums, the constants and two map builders exist at run time. The builders turn
 * a server status into the text to show: the refill map gives each known status back unchanged,
 * and the renewal map starts from it and replaces one entry. `PrescriptionInfo` is the central
 * type, gathering the smaller ones for drug, supply, store, prescriber and status; its
 * `uniqueRxId` also names the prescription in an opt-out request.
 */
import type { Address } from "./addresses";
import type { PersonInfo } from "./member";
import type { PharmacyInfo, PharmacyPartialError } from "./pharmacies";
import type { ServerRecord } from "./ServerRecord";

/**
 * These values are the keys of both status maps, and a lookup is exact. A member added here
 * reaches the maps only once it is also listed in `mapRefillStatus`.
 */
export enum RefillRenewStatus {
  AVAILABLE_NOW = "Available now",
  CALL_REFILL = "Please call for refill",
  CANCELED = "Canceled",
  DISCONTINUED = "Discontinued",
  EMPTY_STATUS = "",
  FUTURE_FILL = "Future Fill",
  INACTIVE = "Inactive",
  IN_PROCESS = "In process",
  /**
   * Differs from `IN_PROCESS` by one capital letter. Both are needed, since a map lookup for "In
   * Process" doesn't find "In process".
   */
  IN_PROCESS_CAPS = "In Process",
  NOT_APPLICABLE = "N/A",
  ONE_TIME_RENEWAL = "One time renew",
  /**
   * Differs from `ONE_TIME_RENEWAL` by a hyphen only, and needs its own entry for the same reason.
   */
  ONE_TIME_RENEWAL_ALTERNATE = "One-time renew",
  SHIPPED_ZOD = "Shipped to ZOD Retail Store",
  SHIPPED_OTHER = "Shipped to Other",
  SHIPPED_PATIENT = "Shipped to Patient",
  SHIPPED_PRESCRIBER = "Shipped to Prescriber",
}

/**
 * Not a key of either status map, so looking it up gives `undefined`.
 */
export const READY_FOR_REFILL = "Ready for refill";
/**
 * Takes the place of one text: for "Available now" the refill map gives "Available now" and the
 * renewal map gives "Requires renewal".
 */
export const REQUIRES_RENEWAL = "Requires renewal";

/** Why an order line is where it is, in the order of the server's numeric codes. */
export enum StatusReasonCode {
  /**
   * Keep the order and add nothing in between: the values are names, so only a member's position
   * reflects its numeric code.
   */
  IN_PROCESS_REQUESTING_PRESCRIBER_INFO = "IN_PROCESS_REQUESTING_PRESCRIBER_INFO",
  IN_PROCESS_EVALUATING_PRESCRIBER_RESPONSE = "IN_PROCESS_EVALUATING_PRESCRIBER_RESPONSE",
  IN_PROCESS_PROCESSING_PRESCRIPTION = "IN_PROCESS_PROCESSING_PRESCRIPTION",
  IN_PROCESS_CHECKING_INVENTORY = "IN_PROCESS_CHECKING_INVENTORY",
  IN_PROCESS_REVIEWING_PRESCRIPTION = "IN_PROCESS_REVIEWING_PRESCRIPTION",
  IN_PROCESS_DISPENSING_PRESCRIPTION = "IN_PROCESS_DISPENSING_PRESCRIPTION",
  IN_PROCESS_MORE_INFORMATION_NEEDED = "IN_PROCESS_MORE_INFORMATION_NEEDED",
  SHIPPED_PRESCRIPTION = "SHIPPED_PRESCRIPTION",
  FUTURE_FILL_PRESCRIPTION_SCHEDULED_FOR_PROCESSING = "FUTURE_FILL_PRESCRIPTION_SCHEDULED_FOR_PROCESSING",
  FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_AUTO_REFILL_OR_RENEW = "FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_AUTO_REFILL_OR_RENEW",
  ON_HOLD_PROVIDE_CONSENT_TO_SHIP = "ON_HOLD_PROVIDE_CONSENT_TO_SHIP",
  ON_HOLD_WAITING_FOR_PRESCRIBER_RESPONSE = "ON_HOLD_WAITING_FOR_PRESCRIBER_RESPONSE",
  ON_HOLD_PROBLEM_WITH_PAYMENT = "ON_HOLD_PROBLEM_WITH_PAYMENT",
  ON_HOLD_PRESCRIPTION_ORDER_IS_ON_HOLD = "ON_HOLD_PRESCRIPTION_ORDER_IS_ON_HOLD",
  ON_HOLD_WAITING_FOR_PRESCRIBER_AUTHORIZATION = "ON_HOLD_WAITING_FOR_PRESCRIBER_AUTHORIZATION",
  CANCELED_UNABLE_TO_GET_PRESCRIBER_INFORMATION = "CANCELED_UNABLE_TO_GET_PRESCRIBER_INFORMATION",
  CANCELED_DRUG_NOT_COVERED_IN_PLAN = "CANCELED_DRUG_NOT_COVERED_IN_PLAN",
  CANCELED_PRESCRIPTION_EXPIRED = "CANCELED_PRESCRIPTION_EXPIRED",
  CANCELED_NO_REFILLS_REMAINING = "CANCELED_NO_REFILLS_REMAINING",
  CANCELED_PRESCRIBER_DENIED_PRESCRIPTION = "CANCELED_PRESCRIBER_DENIED_PRESCRIPTION",
  CANCELED_DRUG_AND_ALTERNATE_NOT_AVAILABLE = "CANCELED_DRUG_AND_ALTERNATE_NOT_AVAILABLE",
  CANCELED_NOT_ADVISED_TO_TAKE_DRUG = "CANCELED_NOT_ADVISED_TO_TAKE_DRUG",
  CANCELED_UNABLE_TO_FILL_PRESCRIPTION = "CANCELED_UNABLE_TO_FILL_PRESCRIPTION",
  CANCELED_YOU_OR_FAMILY_MEMBER_CANCELED_PRESCRIPTION = "CANCELED_YOU_OR_FAMILY_MEMBER_CANCELED_PRESCRIPTION",
  /**
   * From here on the groups are mixed, canceled beside on hold and future fill, because the codes
   * set the order. Sorting by name would lose it.
   */
  MOVED_PRESCRIPTION_MOVED_TO_NEW_ORDER = "MOVED_PRESCRIPTION_MOVED_TO_NEW_ORDER",
  CANCELED_PROCESSED_RETURNED_PRESCRIPTION = "CANCELED_PROCESSED_RETURNED_PRESCRIPTION",
  ON_HOLD_PRESCRIPTION_HELD_AS_REQUESTED = "ON_HOLD_PRESCRIPTION_HELD_AS_REQUESTED",
  CANCELED_COVERAGE_IS_INVALID = "CANCELED_COVERAGE_IS_INVALID",
  IN_PROCESS_PROCESSING_REQUEST_TO_DISPENSE_FROM_PHARMACY = "IN_PROCESS_PROCESSING_REQUEST_TO_DISPENSE_FROM_PHARMACY",
  ON_HOLD_WAITING_FOR_PRESCRIBER_TO_APPROVE_PRESCRIPTION_OR_PRESCRIBE_NEW_DRUG = "ON_HOLD_WAITING_FOR_PRESCRIBER_TO_APPROVE_PRESCRIPTION_OR_PRESCRIBE_NEW_DRUG",
  ON_HOLD_PLACED_CONSENT_REQUEST_ON_FILE = "ON_HOLD_PLACED_CONSENT_REQUEST_ON_FILE",
  ON_HOLD_DENIED_CONSENT_TO_SHIP = "ON_HOLD_DENIED_CONSENT_TO_SHIP",
  FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_DADARUZER_PROGRAM = "FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_DADARUZER_PROGRAM",
  /**
   * The odd spelling is part of the value too, so correcting it would change what is compared.
   */
  CANCELED_PRESCRIPTION_EXPIRED_NO_RECOMMENED_ACTION = "CANCELED_PRESCRIPTION_EXPIRED_NO_RECOMMENED_ACTION",
  CANCELED_FUTURE_FILL_DATE_IS_INVALID = "CANCELED_FUTURE_FILL_DATE_IS_INVALID",
  FUTURE_FILL_REASON_NOT_AVAILABLE = "FUTURE_FILL_REASON_NOT_AVAILABLE",
  CANCELED_FAMILY_PRESCRIPTIONS_CANNOT_BE_FILLED = "CANCELED_FAMILY_PRESCRIPTIONS_CANNOT_BE_FILLED",
}

/** Status text of the server to the text shown. Each call gives a new map. */
export const mapRefillStatus = (): Map<string, string> =>
  new Map(
    [
      RefillRenewStatus.AVAILABLE_NOW,
      RefillRenewStatus.CALL_REFILL,
      RefillRenewStatus.CANCELED,
      RefillRenewStatus.DISCONTINUED,
      RefillRenewStatus.EMPTY_STATUS,
      RefillRenewStatus.FUTURE_FILL,
      RefillRenewStatus.INACTIVE,
      RefillRenewStatus.IN_PROCESS,
      RefillRenewStatus.IN_PROCESS_CAPS,
      RefillRenewStatus.NOT_APPLICABLE,
      RefillRenewStatus.ONE_TIME_RENEWAL,
      RefillRenewStatus.ONE_TIME_RENEWAL_ALTERNATE,
      RefillRenewStatus.SHIPPED_ZOD,
      RefillRenewStatus.SHIPPED_PATIENT,
      RefillRenewStatus.SHIPPED_PRESCRIBER,
      RefillRenewStatus.SHIPPED_OTHER,
    ].map((status) => [status, status]),
  );

/** As `mapRefillStatus`, but what could be refilled now has to be renewed. */
export const mapRenewStatus = (): Map<string, string> =>
  mapRefillStatus().set(RefillRenewStatus.AVAILABLE_NOW, REQUIRES_RENEWAL);

export enum PharmacyPricingType {
  MAIL = "MAIL",
  RETAIL = "RETAIL",
}

export enum OpportunityType {
  /**
   * Casing varies between members, "ChannelChoice" here and "RXM90" below, and equality is exact.
   */
  CHANNEL_CHOICE = "ChannelChoice",
  CHOICE = "Choice",
  COMPLETE = "Complete",
  RXM90 = "RXM90",
  NONE = "",
}

export enum RollUpSelectType {
  SELECT_ALL = "SelectAll",
  SELECT_PRESCRIPTION = "SelectPrescription",
  SWITCH_TO_90DAYS_SUPPLY = "SwitchTo90DaysSupply",
}

export enum ConditionTypes {
  ALLERGY = "Allergies",
  DIAGNOSES = "Health Conditions",
}

/** The medical profile's entries for "none known". */
export const NO_KNOWN_DRUG_ALLERGY_CODE = "10";
/**
 * Such an entry is a `Condition` like the others, so a list holding only this one has length 1
 * though it names no condition.
 */
export const NO_KNOWN_DIAGNOSIS_CODE = "NO_KNOWN_DIAGNOSIS_CODE";

/** Whether a drug alternative is covered. */
export enum CoverageStatus {
  COVERED = "Covered",
  /**
   * One word, unlike the "Not included" that `CoverageInfo` may hold, so the two fields can't
   * share a check.
   */
  NOT_COVERED = "NotCovered",
}

export interface DrugInfo {
  controlledSubstance?: boolean;
  deaScheduling?: string;
  dosage?: string;
  form?: string;
  isSensitive?: boolean;
  name?: string;
  ndcNumber?: string;
}

/**
 * Texts, not numbers: compared as they are, "90" is greater than "100", so convert them first.
 */
export interface SupplyInfo {
  duration?: string;
  frequency?: string;
  quantity?: string;
}

/**
 * Eligible and enrolled are separate flags, and the type allows any mix, so neither can be worked
 * out from the other.
 */
export interface AutoPrescriptionPreferences {
  isAutoRefillEligible?: boolean;
  isAutoRefillEnrolled?: boolean;
  isAutoRenewEligible?: boolean;
  isAutoRenewEnrolled?: boolean;
}

export interface Eligibility {
  acceptDigitalRefill?: boolean;
  refill?: boolean;
  renew?: boolean;
}

export interface OpportunityInfo {
  filled90DayAtZOD?: boolean;
  opportunityId?: string;
  /** An `OpportunityType`; the empty text when there is nothing to save. */
  opportunityType: string;
  optOutEligible?: boolean;
  pharmacy?: PharmacyInfo;
}

export interface StatusDetails {
  endDate?: string;
  orderStatus?: string;
  startDate?: string;
  statusDescription?: string;
  /**
   * May be null as well as absent, and both mean that no reason is given.
   */
  statusReasonCode?: StatusReasonCode | null;
  statusReasonDescription?: string;
}

/**
 * Store number and NPI are numbers here but text in `PharmacyInfo`, and 123 never strictly equals
 * "123". Convert one side before comparing.
 */
export interface StoreDetails {
  dispensingStoreCity?: string;
  dispensingStoreNpiNumber?: number;
  dispensingStoreNumber?: number;
  dispensingStorePharmacyName?: string;
  dispensingStoreType?: string;
}

/**
 * The full name and its parts are independent and optional, so a display needs a fallback from one
 * to the other.
 */
export interface PrescriberInfo {
  address?: Address;
  faxNumber?: string;
  firstName?: string;
  fullName?: string;
  lastName?: string;
  middleName?: string;
  npiNumber?: string;
  phoneNumber?: string;
  prescriberId?: string;
}

/**
 * The nested objects are required though nearly all their fields are optional: readers can write
 * `statusDetails.orderStatus` without a null check, and code that builds a prescription has to
 * supply at least an empty object. Read `futureFillDate` with UTC methods: midnight UTC on 1 March
 * 2030 is still 28 February in New York.
 */
export interface PrescriptionInfo {
  autoPrescriptionPreferences: AutoPrescriptionPreferences;
  contractUid?: string;
  deliverySystem: string;
  dispensingStoreDetails: StoreDetails;
  dosageDirections: string;
  drugInfo: DrugInfo;
  eligibility: Eligibility;
  /** Decimal text without a currency sign; empty when the server gives no amount. */
  estimatedCopay: string;
  expirationDate?: string;
  fillDate?: string;
  fulfilledBy?: string;
  /** Midnight UTC of the day; like all dates here invalid when the server sends none. */
  futureFillDate: Date;
  id?: string;
  isOriginalFill: boolean;
  isSpecialty: boolean;
  /**
   * An invalid `Date` is truthy, so test `getTime()` for NaN before use; `toISOString()` throws on
   * one.
   */
  lastFilled: Date;
  lastStatusDate: Date;
  memberUid?: string;
  /**
   * Text, unlike `futureFillDate` and `lastFilled`, so it can't be compared with them directly.
   */
  nextFillDate?: string;
  opportunity: OpportunityInfo;
  payAmount?: string | number;
  paymentAccount?: string;
  prescribedTo: PersonInfo;
  prescriber: PrescriberInfo;
  prescriptionStatus?: string;
  /** A `RefillRenewStatus`, or another text that the server chose. */
  refillStatus: string;
  remainingRefills: number;
  /**
   * Plain text, so it may be missing from `mapRenewStatus`; its lookup then gives `undefined`, and
   * the caller needs a fallback.
   */
  renewStatus: string;
  rxNumber?: string;
  shipsWithColdPack?: boolean;
  statusDetails: StatusDetails;
  supply: SupplyInfo;
  therapeuticCategory: string;
  /** Names the prescription in lists, carts and orders. */
  uniqueRxId: string;
}

export interface AllPrescriptionsInfo {
  /**
   * The object is required but may be empty, so its presence doesn't mean an error. Test a flag or
   * the code in it.
   */
  pharmacyPartialError: Partial<PharmacyPartialError>;
  prescriptions: PrescriptionInfo[];
}

export interface PrescriptionsResponse {
  /** What the member can refill or renew now. */
  actionablePrescriptions: AllPrescriptionsInfo;
  /**
   * Carries an error of its own, so one list can be incomplete while the other isn't.
   */
  nonActionablePrescriptions: AllPrescriptionsInfo;
}

/**
 * An alias of `string`: the compiler doesn't stop another id, such as `rxNumber`, from being
 * passed.
 */
export type UniqueRxId = string;
export type ManageAutoRequest = ServerRecord;
export type PrescriptionFillHistory = ServerRecord;
export type HideSuppressPrescription = ServerRecord;
export type HideSuppressPrescriptionDetails = ServerRecord;

/** One allergy or diagnosis. */
export interface Condition {
  /** The member has it. */
  answer?: boolean;
  code: string;
  name?: string;
}

export interface MedicalProfile {
  /**
   * Both lists are required, so a missing answer can't show as `undefined`. Check `isPartial`
   * before taking an empty list to mean that there is nothing on file.
   */
  allergies: Condition[];
  diagnoses: Condition[];
  id?: string;
  isCompleted?: boolean;
  /** The answer left out a list. Saving would erase what is on file, and a new member couldn't name their allergies. */
  isPartial?: boolean;
  memberDetails?: PersonInfo;
  memberUid?: string;
}

/**
 * `Partial` reaches only the top level: a list may be left out, but each condition in a list that
 * is sent still needs its `code`.
 */
export type UpdateMedicalProfileRequest = Partial<MedicalProfile>;

export interface DrugOptOutRequest {
  ndcId?: string;
  opportunityId?: string;
  uniqueRxId: string;
}

/** A city or ZIP code that the gateway suggests. */
export interface PlaceCompletion {
  description: string;
  /** Names the place in a search for a prescriber. */
  reference: string;
}

export interface FindPhysicianRequest {
  address: Address;
  firstName: string;
  lastName: string;
}

/**
 * Names the drug by `ndcId`, where `DrugOptions` carries a whole `DrugInfo` with `ndcNumber`; the
 * pharmacy fields differ in name as well.
 */
export interface DrugDetailRequest {
  contractUid?: string;
  ndcId?: string;
  pharmacyId?: string;
  /** True when left out. */
  retailPrice?: boolean;
  selectedMemberUid?: string;
  supplyInfo?: SupplyInfo;
}

/** Amounts are decimal texts, or such as "N/A". */
export interface DrugPrice {
  /**
   * Convert with care: `Number("N/A")` is NaN, and a sum that includes it is NaN too.
   */
  employerCost?: { cost?: string };
  memberCost?: { cost?: string };
  rejectionMessages?: { settlementCode?: string; settlementDesc?: string }[];
}

/**
 * The three prices are independent, and each may be missing or carry rejection messages instead of
 * a cost.
 */
export interface DrugDetails {
  isBrandName?: boolean;
  mailPrice?: DrugPrice;
  name?: string;
  retailPrice?: DrugPrice;
  specialtyPrice?: DrugPrice;
  strength?: string;
}

export interface DrugOptions {
  contractUid?: string;
  drugInfo: DrugInfo;
  /** The pharmacy's NPI. */
  pharmacyIdentifier?: string;
  selectedMemberUid?: string;
  supplyInfo?: SupplyInfo;
}

export interface CoverageInfo {
  daysSupplyPriced?: string;
  /** Such as "Covered" or "Not included". */
  drugCoverageStatus?: string;
  estimatedOutOfPocketCost?: string;
  quantityPriced?: string;
}

/**
 * The price at one pharmacy; a `DrugAlternative` holds a list of these, so the cost of an
 * alternative depends on which entry is read.
 */
export interface PricingDetails {
  coverageInfo?: CoverageInfo;
  pharmacyInfo?: PharmacyInfo;
}

export interface DrugAlternative {
  alternativeMedication?: DrugInfo & { supplyInfo?: SupplyInfo };
  contractUid?: string;
  isGeneric?: boolean;
  pricingDetails?: PricingDetails[];
}

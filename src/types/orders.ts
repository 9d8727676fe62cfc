/*
 * Describes the data of pharmacy orders, from choosing a shipping option or pickup time to
 * placing, listing and cancelling. Apart from the enums and one constant, nothing here exists at
 * run time, so a server answer isn't checked against these shapes. `PrescriptionInfo` is the
 * shared item: an `OrderInfo` lists several, a `MailOrderInfo` carries one, and a
 * `RetailOrderRequest` reaches them through `PrescriptionOrder`. The result of placing an order is
 * split into a pharmacy and a specialty half, and names prescriptions by `uniqueRxId`.
 */
import type { Address } from "./addresses";
import type { PersonInfo } from "./member";
import type { PharmacyInfo, PharmacyPartialError } from "./pharmacies";
import type { DrugInfo, PrescriberInfo, PrescriptionInfo, StatusDetails } from "./prescriptions";

export enum OrderType {
  FAST_START = "FAST_START",
  NEW = "NEW",
  REFILL_ONLY = "REFILL_ONLY",
  UNKNOWN_TYPE = "UNKNOWN_TYPE",
}

/** The status descriptions of an order's prescriptions, in lower case. */
export enum ORDER_STATUS {
  /**
   * Equality is case-sensitive: "Shipped" equals no member until it is put in lower case.
   */
  CANCELED = "canceled",
  CANNOT_FILL = "cannot fill",
  FUTURE_FILL = "future fill",
  /**
   * "in process" and "in progress" are separate values, so a check for one misses the other.
   */
  IN_PROCESS = "in process",
  IN_PROGRESS = "in progress",
  ON_HOLD = "on hold",
  PICKED_UP = "picked up",
  READY = "ready for pick up",
  SHIPPED = "shipped",
}

/** The error code of an order that may have been placed, though no response says so. */
export const ORDER_UNCONFIRMED = "order.unconfirmed";

export enum ShippingType {
  NEXT_DAY_DELIVERY = "NEXT_DAY_DELIVERY",
  TWO_DAY_DELIVERY = "TWO_DAY_DELIVERY",
  STANDARD_DELIVERY = "STANDARD_DELIVERY",
}

export enum LineOfBusinessType {
  PBM = "PBM",
  SPECIALTY = "SPECIALTY",
}

export enum AnswerType {
  CHECKBOX = "CHECKBOX",
  RADIO_QUESTION = "RADIO_QUESTION",
  TEXT = "TEXT",
  NUMBER = "NUMBER",
  DATE = "DATE",
  DOSE_LEFT_QUESTIONS = "DOSE_LEFT_QUESTIONS",
}

export enum ResponseFieldIndicator {
  /**
   * Some values have spaces where their keys have underscores, so a value can't be built from its
   * key.
   */
  ALLERGY_DETAILS = "ALLERGY DETAILS",
  DOSE_LEFT = "DOSE_LEFT",
  DOSE_LEFT_IND = "DOSE LEFT IND",
  NEXT_DOSE = "NEXT_DOSE",
}

export interface ShippingOption {
  /**
   * Null and absent are both allowed, so a check against `undefined` alone lets null through.
   */
  address?: Address | null;
  /** Decimal text. */
  cost?: string | null;
  endDate?: string;
  /** "MM-DD-YYYY" texts of the specialty pharmacy. */
  possibleDeliveryDates?: string[];
  shippingType?: ShippingType | null;
  signatureRequired?: boolean;
  startDate?: string;
}

export interface ShippingOptionsRequest {
  address: Address;
  includeSpecialtyDates?: boolean;
  orderType: OrderType;
  shipsWithColdPack: boolean;
}

export interface ShippingOptionsResponse {
  shippingOptions: ShippingOption[];
}

export interface TrackingInfo {
  trackingNumber?: string;
  trackingUrl?: string;
}

/**
 * Only `orderType` and `prescriptions` are required; even the order number may be missing, so
 * check it before using it as a key.
 */
export interface OrderInfo {
  lineOfBusiness?: LineOfBusinessType;
  /** "YYYY-MM-DD" */
  orderDate?: string;
  orderNumber?: string;
  /**
   * Plain text, not `ORDER_STATUS`, so the compiler doesn't catch a comparison that differs in
   * case.
   */
  orderStatus?: string;
  orderType: OrderType;
  patientName?: string;
  /**
   * Convert before adding: with the text "5", `payAmount + 1` gives "51", not 6.
   */
  payAmount?: string | number;
  pickupDate?: string;
  pickupTime?: string;
  prescriptions: PrescriptionInfo[];
  /** Of an order that is picked up. */
  shippedToStoreNumber?: string | number;
  shippingAddress?: Address;
  shippingCost?: string;
  shippingOption?: ShippingOption;
  trackingInfo?: TrackingInfo;
}

export interface GetOrdersResponse {
  ordersInfo: OrderInfo[];
  /** Only from a gateway that tells when a part of the orders is missing. */
  pharmacyPartialError?: PharmacyPartialError;
}

/**
 * Every field is optional, so the compiler accepts an empty object; the caller has to see that the
 * order is named.
 */
export interface CancelOrder {
  orderNumber?: string;
  previouslyEnrolledInAutoRefill?: boolean;
  previouslyEnrolledInAutoRenewal?: boolean;
  rxNumber?: string;
}

export interface UniqueRxIds {
  uniqueRxIds: string[];
}

/**
 * An alias, not a copy: a field added to `UniqueRxIds` becomes part of this request too.
 */
export type ShipConsentRequest = UniqueRxIds;

export interface OrderDetailRequest {
  contractUid: string;
  memberUid?: string;
  orderNumber?: string;
}

export interface OrderDetailAddress extends Address {
  firstName?: string;
  lastName?: string;
}

/**
 * Looser than `PrescriptionInfo`: every field may be missing, and `futureFillDate` is text here
 * but a `Date` there, so one can't replace the other.
 */
export interface ProductOrder {
  drugInfo?: DrugInfo & { orderType?: string };
  futureFillDate?: string;
  payAmount?: string | number;
  prescribedTo?: PersonInfo;
  rxNumber?: string;
  statusDetails?: StatusDetails;
  uniqueRxId?: string;
}

export interface OrderDetailResponse {
  orderDate?: string;
  payAmount?: string | number;
  paymentAccount?: string;
  prescriptions?: ProductOrder[];
  shippingAddress?: OrderDetailAddress;
  shippingCost?: string | number;
  shippingMethod?: string;
  totalCost?: string | number;
  totalDrugCost?: string | number;
}

export interface OrderErrorDetails {
  statusCode?: string;
  statusDescription?: string;
  /**
   * Not a single id as elsewhere, but lists of ids grouped by what is wrong with them.
   */
  uniqueRxId?: {
    refill?: string[];
    renewExpired?: string[];
    renewZeroRefill?: string[];
  };
}

/**
 * Tied to a contract, where `SpecialtyDetails` is tied to a member; their `orderDetails` share no
 * field, so each half needs its own reading.
 */
export interface PbmDetails {
  address?: Address;
  contractUid?: string;
  errorDetails?: OrderErrorDetails;
  orderDetails?: { statusCode?: string; statusDesc?: string };
}

export interface SpecialtyDetails {
  address?: Address;
  errorDetails?: OrderErrorDetails;
  memberUid?: string;
  orderDetails?: { orderConfirmationNumber?: string; purchaseId?: string };
}

/**
 * Successes and failures can arrive together: of two prescriptions, one may be in
 * `successfulPharmacyOrders` and the other in `failedSpecialtyOrders`. Each list may also be
 * absent, so give it a default before looping.
 */
export interface PlaceOrderResponse {
  errorDetails?: { pharmacyPartialError?: PharmacyPartialError; statusDescription?: string };
  failedPharmacyOrders?: { uniqueRxId: string }[];
  failedSpecialtyOrders?: { uniqueRxId: string }[];
  pbmDetails?: PbmDetails[];
  specialtyDetails?: SpecialtyDetails[];
  successfulPharmacyOrders?: { uniqueRxId: string }[];
  successfulSpecialtyOrders?: { uniqueRxId: string }[];
}

export interface RetailPickupRequest {
  orderType: string;
  storeId?: string | null;
  storeTimeZone: string;
}

/** The pickup hours of one day. */
export interface RetailDateTime {
  /** "YYYY-MM-DD" */
  date?: string;
  dayOfWeek?: string;
  isHoliday?: boolean;
  pharmacyTime?: string[];
}

export type PickupDateTime = RetailDateTime;

export interface GetStorePickupDateAndTimeResponse {
  /**
   * Both levels may be missing, so reach the days with optional chaining.
   */
  pickUpDetails?: { pharmacyDayInfo?: RetailDateTime[] };
}

/**
 * One pharmacy and one prescriber serve the whole request, while each `PrescriptionOrder` has a
 * pickup time of its own.
 */
export interface RetailOrderRequest {
  orderDetails?: PrescriptionOrder[];
  pharmacyInfo?: PharmacyInfo;
  prescriber?: PrescriberInfo;
}

export interface ValidateSpecialtyOrderRequest {
  address: Address;
  isDeliveryAddress: boolean;
  rxNumbers: string[];
}

export interface ValidateSpecialtyOrderResponse {
  /**
   * Absent isn't false: `isPOBox === false` fails for a missing answer, while `!isPOBox` holds.
   */
  isPOBox?: boolean;
  isValidated?: boolean;
  validationDescription?: string;
}

export interface DeliveryInfo {
  deliverySystem?: string;
  endDate?: string;
  startDate?: string;
}

export interface ShipToInfo {
  address?: Address;
  shippedTo?: PersonInfo;
}

/**
 * Holds exactly one prescription, so two prescriptions take two of these. An address fits both in
 * `shipTo` and in `shippingOption`, and the type doesn't keep the two equal.
 */
export interface MailOrderInfo {
  contact?: PersonInfo;
  contractUid?: string;
  deliveryInfo?: DeliveryInfo;
  opportunityId?: string;
  paymentAccountName?: string;
  prescriber?: PrescriberInfo;
  prescription: PrescriptionInfo;
  shipTo?: ShipToInfo;
  shippingOption: ShippingOption;
}

export type MailOrderRequest = MailOrderInfo;

export interface PrescriptionOrder {
  deliveryInfo?: DeliveryInfo;
  pickupDate?: string;
  pickupTime?: string;
  prescriptions?: PrescriptionInfo[];
}

/*
 * Describes bill pay: what is owed, the methods to pay it, single and recurring payments, and the
 * history. `PaymentMethod` is the shared piece: bills, payments, method updates and autopay all
 * carry it. Amounts may arrive as texts or as numbers, so arithmetic needs a conversion first.
 * Many account fields allow null besides being optional.
 */
import type { ServerRecord } from "../ServerRecord";
import type { Address } from "./member";

/** The kind of a bill-pay payment method. */
export enum PaymentType {
  BANK_ACCOUNT = "BANK_ACCOUNT",
  CREDIT_CARD = "CREDIT_CARD",
}

/**
 * The general checking and savings values stand beside personal and business ones, so a test for
 * checking accounts has to cover three members.
 */
export enum BankPaymentType {
  BUSINESS_CHECKING = "BUSINESS_CHECKING",
  BUSINESS_SAVINGS = "BUSINESS_SAVINGS",
  CHECKING_ACCOUNT = "CHECKING_ACCOUNT",
  PERSONAL_CHECKING = "PERSONAL_CHECKING",
  PERSONAL_SAVINGS = "PERSONAL_SAVINGS",
  SAVINGS_ACCOUNT = "SAVINGS_ACCOUNT",
  SPECIALITY_ACCOUNT = "SPECIALITY_ACCOUNT",
}

export enum CreditCardPaymentType {
  AMERICAN_EXPRESS = "AMERICAN_EXPRESS",
  DISCOVER = "DISCOVER",
  MASTERCARD = "MASTERCARD",
  VISA = "VISA",
}

export enum UpdatePaymentAction {
  CREATE = "CREATE",
  DELETE = "DELETE",
  MODIFY = "MODIFY",
}

export interface AccountHolderInfo {
  billingAddress?: Address;
  nameOnAccount?: string;
  nickname?: string;
}

/**
 * One shape serves bank accounts and cards. The compiler accepts a routing number next to a
 * `cardType`, so `accountType` on the payment method has to tell which fields apply.
 */
export interface AccountDetails {
  accountID?: string;
  accountName?: string;
  accountNumber?: string;
  bankAccountType?: BankPaymentType | null;
  cardType?: CreditCardPaymentType | null;
  companyName?: string;
  encryptedAccountNumber?: string;
  expirationMonth?: number | null;
  expirationYear?: number | null;
  relationshipToAccountHolder?: string;
  routingNumber?: string | null;
}

/**
 * Both names stand for the same type, so swapping a bank account for a card raises no compile
 * error.
 */
export type BankAccountDetails = AccountDetails;
export type CreditCardAccountDetails = AccountDetails;

export interface PaymentMethod {
  accountDetails?: AccountDetails;
  accountHolderInfo?: AccountHolderInfo;
  accountType?: PaymentType;
  /**
   * May be null or missing, so check it before passing it to `UpdateAutopayRequest`, whose
   * `tokenId` does not accept null.
   */
  tokenId?: string | null;
}

export interface BillSummary {
  accountNumber?: string;
  /**
   * With a text, `+` joins instead of adding: "10.50" + 5 gives "10.505".
   */
  amountDue?: string | number;
  brand?: string;
  dueDate?: string;
  hcid?: string;
  memberName?: string;
  memberSequenceNumber?: string;
  minDue?: string;
  /**
   * The text "false" is truthy, so a bare condition would take it for an overdue bill. Handle the
   * text and the boolean separately.
   */
  overdue?: boolean | string;
  paidToDate?: string | null;
  paymentAmount?: string | number;
  paymentProcess?: string;
  paymentStatus?: string;
  paymentTrackingNumber?: string;
  pendingPayment?: PaymentMethod;
  planId?: string;
  planName?: string;
  productId?: string;
  recurringPaymentIndicator?: string;
  summaryBillNo?: string;
}

export interface MakePayment {
  /**
   * The bill is required, but its fields are not, so `{}` satisfies the type; check the amount and
   * account before sending.
   */
  bill: BillSummary;
  paymentMethod: PaymentMethod;
}

export interface CancelPaymentRequest {
  paymentConfirmationNo?: string;
}

export interface UpdatePaymentMethodRequest {
  /**
   * All three actions share one shape, so a deletion has to supply a `paymentMethod` as well.
   */
  action: UpdatePaymentAction;
  paymentMethod: PaymentMethod;
}

export interface UpdateAutopayRequest {
  payDate: string;
  paymentType: string;
  /**
   * Spelt `planID` and `productID` here but `planId` and `productId` in `BillSummary`, so
   * spreading a bill into this request would not fill them.
   */
  planID?: string;
  productID?: string;
  recurType: string;
  tokenId?: string;
}

export interface Autopay {
  payDate?: string;
  /**
   * Both parts may be missing even when `payment` is there, so each level needs its own check.
   */
  payment?: { bill?: BillSummary; paymentMethod?: PaymentMethod };
}

export interface PaymentMethods {
  paymentMethods?: PaymentMethod[];
  recurringPaymentTokenIds?: string[];
}

export interface PastPayment {
  accountNumber?: string;
  amountPaid?: string | number;
  datePaid?: string;
  memberName?: string;
  paymentMode?: string;
  planName?: string;
}

export interface PaymentHistory {
  /**
   * Missing and empty are different values, though both leave nothing to list.
   */
  completedPayments?: PastPayment[];
}

export interface PaymentConfirmation {
  confirmation?: {
    confirmationNumber?: string;
    contractCode?: string;
    message?: string;
    paymentAmount?: string | number;
  };
  emailAddress?: string;
}

export type PaymentAccountInformation = ServerRecord;
export type PaymentCancellationInfo = ServerRecord;
export type PaymentDetails = ServerRecord;
export type PaymentStatus = ServerRecord;
export type PayNow = ServerRecord;
export type TransactionDetails = ServerRecord;

export interface Contributions {
  /**
   * Convert both values before comparing them: as texts, "900" is greater than "1000", which would
   * report a limit as exceeded.
   */
  currentContribution?: string | number;
  maximumContribution?: string | number;
}

import type { Address } from "./addresses";
import type { PersonInfo } from "./member";
import type { PharmacyLob } from "./pharmacies";
import type { ServerRecord } from "./ServerRecord";

export enum PaymentType {
  BANK_ACCOUNT = "BANK_ACCOUNT",
  CREDIT_CARD = "CREDIT_CARD",
  SPECIALITY_ACCOUNT = "SPECIALITY_ACCOUNT",
  CHECK_ACCOUNT = "CHECK_ACCOUNT",
  SAVINGS_ACCOUNT = "SAVINGS_ACCOUNT",
  BUSINESS_CHECKING = "BUSINESS_CHECKING",
  BUSINESS_SAVINGS = "BUSINESS_SAVINGS",
  VISA = "VISA",
  MASTERCARD = "MASTERCARD",
}

export enum BankAccountType {
  CHECKING_ACCOUNT = "CHECKING_ACCOUNT",
  SAVINGS_ACCOUNT = "SAVINGS_ACCOUNT",
  NONE = "NONE",
}

export enum AccountTypes {
  BANK = "bank",
  CREDIT = "credit",
  SPECIALTY = "specialty",
}

export enum PayNowAction {
  DELETE = "DELETE",
  ADD = "ADD",
  UPDATE = "UPDATE",
}

export enum PaymentIndicator {
  FULL_AMOUNT = 0,
  PARTIAL_AMOUNT = 1,
}

export enum PaymentFrequency {
  ONE_TIME = 0,
  RECURRING = 1,
}

export enum TransactionMode {
  ADD = 0,
  EDIT = 1,
  NONE = 2,
}

/** A card or bank account, of the home-delivery pharmacy, the specialty pharmacy or bill pay. */
export interface PaymentMethod {
  accountID?: string;
  accountName?: string;
  accountNumber?: string;
  accountType?: string;
  bankAccountType?: BankAccountType;
  billingAddress?: Address;
  /** The most that one automatic payment takes; 0 or absent for no limit. */
  chargeLimit?: number;
  companyName?: string;
  creditCardType?: string | null;
  encryptedAccountNumber?: string;
  /** "MM/YYYY" */
  expirationDate?: string;
  firstName?: string;
  /** Only of a method that is charged automatically: a day of the month in digits, or "IMMEDIATE". */
  frequency?: string;
  isDefaultMethod?: boolean;
  isExclusiveToMember?: boolean;
  isFSA?: boolean;
  lastName?: string;
  paymentType?: PaymentType | null;
  relationshipToCardHolder?: string;
  routingNumber?: string;
  tokenId?: string;
}

export type BankAccount = PaymentMethod;
export type CreditCard = PaymentMethod;
export type NewCreditCardRequest = CreditCard;

/** A balance of the pharmacy, with its holder and payment methods where the server gives them. */
export interface AccountInfo {
  /** Decimal text. */
  accountBalance?: string;
  accountBalancePaymentInfo?: {
    achAuthorizationRequired?: boolean;
    recentPayment?: boolean;
    recentPaymentAmount?: string;
  };
  accountHolder?: PersonInfo;
  accountId?: string;
  accountType?: AccountTypes;
  isAccountEnrolled?: boolean;
  isFlexSpendingAccount?: boolean;
  lastPaymentAmount?: string;
  memberUid?: string;
  paymentMethods?: PaymentMethod[];
}

export type PaymentAccount = AccountInfo;
export type GetAccountsRequest = ServerRecord;

export interface AccountBalance {
  pbmAccounts: AccountInfo[];
  specialtyAccounts: AccountInfo[];
  totalBalance?: string;
  totalPbmBalance?: string;
  totalSpecialtyBalance?: string;
}

export type AccountPlanLevelBalance = ServerRecord;

export interface AddUpdateSpecialtyAccountRequest {
  memberUid?: string;
  /** `isRecurring: false` ends the method's automatic payments. */
  paymentMethod: PaymentMethod & { isRecurring?: boolean };
  transactionMode: TransactionMode;
}

export type AddUpdateSpecialityAccountResponse = ServerRecord;

/** The payment of an account balance that the member is preparing. */
export interface PayAccountBalanceCart {
  amountDue: number;
  paymentAmount: number;
  selectedPbmPaymentMethod: PaymentMethod | null;
  selectedSpecialtyAccount: AccountInfo;
  selectedSpecialtyPaymentMethod: PaymentMethod | null;
  /** The accounts whose last payment got no response: a `memberUid`, or "PBM" for home delivery. */
  unansweredAccounts?: string[];
}

/** The error code of a payment that got no response, and may have been charged. */
export const PAYMENT_UNANSWERED = "payment.unanswered";

export interface Payment {
  accountInfo?: AccountInfo;
  billingAddress?: Address;
  paymentAmount?: number | string;
  paymentCurrency?: string;
  paymentMethod?: PaymentMethod;
  updatedBy?: string;
}

export interface PaymentHistory {
  activity?: string;
  adjustmentAmount?: string;
  itemName?: string;
  lineOfBusiness?: PharmacyLob;
  orderNumber?: string;
  transactionAmount?: string;
  transactionDate?: string;
}

export interface BillPaySummary {
  accountNumber?: string;
  amountDue?: number;
  brand?: string;
  dueDate?: string;
  hcid?: string;
  memberName?: string;
  memberSequenceNumber?: string;
  minDue?: string;
  overDue?: boolean | string;
  paidToDate?: string;
  paymentAmount?: string;
  paymentProcess?: string;
  paymentStatus?: string;
  paymentTrackingNumber?: string;
  pendingPayment?: PaymentMethod | null;
  planId?: string;
  planName?: string;
  productId?: string;
  recurringPaymentIndicator?: string;
  summaryBillNo?: string;
}

export interface RecurringPaymentMethod {
  payment?: { bill?: BillPaySummary; paymentMethod?: PaymentMethod };
  paymentDate?: string;
}

export interface BillPaymentMethods {
  paymentMethods: PaymentMethod[];
  recurringPaymentTokenIds?: string[];
}

export interface BillPaymentConfirmation {
  confirmationNumber?: string;
  contractCode?: string;
  emailAddress?: string;
  message?: string;
  paymentAmount?: string | number;
}

export interface CompletedBillPayment {
  accountNumber?: string;
  amountPaid?: number;
  datePaid?: string;
  memberName?: string;
  paymentMode?: string;
  planName?: string;
}

export interface PowerAccountDetails {
  memberCurrentContribution?: string | number;
  memberMaximumContribution?: string | number;
  remainingBalance?: string | number;
  stateCurrentContribution?: string | number;
  stateMaximumContribution?: string | number;
}

export interface PowerAccountTransaction {
  balance?: string;
  claimNumber?: string;
  transactionAmount?: string;
  transactionDate?: string;
  transactionStatus?: string;
  transactionType?: string;
}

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

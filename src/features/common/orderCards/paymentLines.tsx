/*
 * Builds the text lines that describe a payment method. `getPaymentCardProps` masks the account
 * name by payment type, then adds the expiry of a card or the account type of a bank account. The
 * expiry is a plain string while valid and a `Text` element once expired, hence the `ReactNode`
 * results.
 */
import type { ReactNode } from "react";
import { Text, type TextStyle } from "react-native";
import { getMaskedBankName, getMaskedName } from "../../../app/shared/masks";
import { formatExpirationDate, isExpired } from "../../../app/shared/paymentMethods";
import type { LabelTree } from "../../../labels/types";
import { BankAccountType, type PaymentMethod, PaymentType } from "../../../types";

interface Style {
  expiredText?: TextStyle;
}

/** "Expires 05/2027", or the same with the expired label in its own style. */
export function getExpirationFromCreditCard(
  { expirationDate }: PaymentMethod,
  expiredLabel: string,
  expiresLabel: string,
  style?: Style,
): ReactNode {
  const date = formatExpirationDate(expirationDate, true) ?? "";
  if (!isExpired(expirationDate)) return `${expiresLabel} ${date}`;
  return <Text style={style?.expiredText}>{`${expiredLabel} ${date} `}</Text>;
}

/**
 * `as const` keeps the literal key names, so that `texts[...]` is checked against the labels.
 */
const accountTypeNames = {
  [BankAccountType.CHECKING_ACCOUNT]: "checkingAccount",
  [BankAccountType.NONE]: "noAccountType",
  [BankAccountType.SAVINGS_ACCOUNT]: "savingsAccount",
} as const;

/** Two lines for a card's `content`: the masked name, and the expiry or the account type. None without a method. */
export function getPaymentCardProps(
  { paymentCard: texts }: LabelTree,
  method: PaymentMethod | null | undefined,
  style?: Style,
): ReactNode[] {
  // A payment type outside the enum is treated like a missing method.
  if (!method?.paymentType || !Object.values(PaymentType).includes(method.paymentType)) return [];
  const { accountName = "", bankAccountType, paymentType } = method;
  if (paymentType === PaymentType.CREDIT_CARD) {
    return [getMaskedName(accountName), getExpirationFromCreditCard(method, texts.expired, texts.expires, style)];
  }
  // "BANK-C-5103" ends in "**5103". Without an account type the second line is an empty string, so
  // the result still has two entries.
  return [getMaskedBankName(accountName), bankAccountType ? texts[accountTypeNames[bankAccountType]] : ""];
}

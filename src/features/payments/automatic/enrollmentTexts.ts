/*
 * Turns the charge limit and the frequency of an enrolled method into sentences, and its account
 * into a short name. Both sentence functions branch the same way: first on whether the charge
 * follows an order or a day of the month, then on whether there is a limit. They differ in the
 * labels they draw on, so a new kind of frequency has to be handled in both.
 */
import { formatText } from "../../../app/base/formatLabel";
import { formatCurrency } from "../../../app/shared/texts";
import type { LabelTree } from "../../../labels/types";
import type { Languages, PaymentMethod } from "../../../types";
import { formatDay } from "../../../ui/links/formatDay";
import { IMMEDIATE } from "./paymentDays";

/** When and how much an enrolled method is charged, as the settings say it. */
export function getChargeRule(labels: LabelTree, { chargeLimit, frequency = "" }: PaymentMethod, language: Languages) {
  const texts = labels.setUpAutomaticPayments.chargeDisclaimers;
  // Formatted in any case, but used only when the limit is neither missing nor 0.
  const limit = formatCurrency(chargeLimit);
  if (frequency === IMMEDIATE) {
    return chargeLimit ? formatText(texts.immediateWithPayAmount, limit) : texts.immediateNoPayAmount;
  }
  const day = formatDay(frequency, language);
  return chargeLimit ? formatText(texts.withDateWithPayAmount, limit, day) : formatText(texts.withDateNoPayAmount, day);
}

/** The same in the words of the enrollment's confirmation. */
export function getChargeRecap(labels: LabelTree, { chargeLimit, frequency = "" }: PaymentMethod, language: Languages) {
  const texts = labels.pharmacy.automaticPaymentsEnabledSpecialty.enrollmentInfo;
  const limit = formatCurrency(chargeLimit);
  if (frequency === IMMEDIATE) {
    return chargeLimit
      ? formatText(texts.chargeBalanceLimitImmediate, limit, texts.specialtyOrderDate)
      : formatText(texts.chargeMe, texts.specialtyOrderDate);
  }
  // The amount and the schedule are separate labels joined by a space. A limit of 150 and the
  // frequency "23" give "Charge me the full balance up to $150.00 monthly every 23rd of the
  // month".
  const charge = chargeLimit ? formatText(texts.chargeBalanceLimit, limit) : texts.chargeFullBalance;
  return `${charge} ${formatText(texts.everyNthOfTheMonth, formatDay(frequency, language))}`;
}

/** "VISA ****1234"; a bank account has no company. */
export const getEnrolledMethodName = ({ accountName = "", accountNumber, companyName = "" }: PaymentMethod) =>
  `${companyName} ****${(accountNumber || accountName).slice(-4)}`.trim();

import { formatText } from "../../../app/base/formatLabel";
import type { LabelTree } from "../../../labels/types";
import type { AccountInfo } from "../../../types";
import { isAccountEnrolled } from "../billPay/shared/accountFacts";

/** How many of these accounts pay automatically, and the link that goes with it. None when several all do. */
export function getEnrollmentStatus({ pharmacy }: LabelTree, accounts: AccountInfo[]): { link?: string; text: string } {
  const { enrolled, notEnrolled, setup, someEnrolled, viewSettings } = pharmacy.makePayment.automaticPaymentSection;
  const count = accounts.filter(isAccountEnrolled).length;
  if (count === 0) return { link: setup, text: notEnrolled };
  if (count < accounts.length) return { link: setup, text: formatText(someEnrolled, count, accounts.length) };
  return { link: count === 1 ? viewSettings : undefined, text: enrolled };
}

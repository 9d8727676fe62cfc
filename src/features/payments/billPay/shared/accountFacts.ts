/*
 * Derives what the payment screens ask about a specialty account. Every function accepts a missing
 * account, so callers can pass a lookup's result straight on.
 */
import { toAmount } from "../../../../app/shared/texts";
import type { AccountInfo } from "../../../../types";

/**
 * The check on `memberUid` keeps a missing id from matching an account that has none either.
 */
export const findAccount = (accounts: AccountInfo[], memberUid?: string) =>
  accounts.find((account) => memberUid && account.memberUid === memberUid);

/** Nothing is due on an account that is in credit. */
export const getAmountDue = (account?: AccountInfo) => Math.max(toAmount(account?.accountBalance), 0);

export const getHolderName = (account?: AccountInfo) =>
  [account?.accountHolder?.firstName, account?.accountHolder?.lastName].filter(Boolean).join(" ");

/**
 * Needs accounts that went through `withPaymentInfo`, which adds the payment info.
 */
export const isPaymentPending = (account?: AccountInfo) => Boolean(account?.accountBalancePaymentInfo?.recentPayment);

/** The method that is charged automatically. */
export const getEnrolledPaymentMethod = (account?: AccountInfo) =>
  account?.paymentMethods?.find(({ frequency }) => frequency);

export const isAccountEnrolled = (account?: AccountInfo) => Boolean(getEnrolledPaymentMethod(account));

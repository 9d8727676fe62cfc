/*
 * Turns the gateway's balance record into the app's `AccountBalance`: the three totals, the PBM
 * accounts and the specialty accounts. The amounts are read as texts, not as numbers.
 */
import type { AccountBalance, AccountInfo, ServerRecord } from "../../types";
import { asFlag, asRecord, asRecords, asText, pickTexts } from "../readers";

export const AccountBalanceAdapter = {
  fromDTO(dto: ServerRecord): AccountBalance {
    return {
      pbmAccounts: asRecords(dto.pbmAccountInfo).map((account) => pickTexts(account, "accountBalance", "accountId")),
      specialtyAccounts: asRecords(dto.specialtyAccountInfo).map(readSpecialtyAccount),
      totalBalance: asText(dto.totalAccountBalance),
      totalPbmBalance: asText(dto.totalPbmAccountBalance),
      totalSpecialtyBalance: asText(dto.totalSpecialtyAccountBalance),
    };
  },
};

/**
 * A specialty account is identified by its member: `accountId` is filled from `memberUid`, whereas
 * a PBM account brings an `accountId` of its own.
 */
function readSpecialtyAccount(dto: ServerRecord): AccountInfo {
  const payment = asRecord(dto.accountBalancePaymentInfo);
  return {
    accountBalance: asText(dto.accountBalance),
    accountBalancePaymentInfo: {
      achAuthorizationRequired: asFlag(payment.achAuthorizationRequiredIndicator),
      recentPayment: asFlag(payment.recentPayment),
      recentPaymentAmount: asText(payment.recentPaymentAmount),
    },
    accountId: asText(dto.memberUid),
  };
}

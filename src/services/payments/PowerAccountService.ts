/*
 * Fetches the balance and contributions of a power account, and its transactions, each through a
 * cache of its own. A getter asks the server inside the cache's loader and passes the answer to
 * one of the two readers above the class. What is cached is therefore the converted record, not
 * the raw answer.
 */
import { POWER_ACCOUNT_DETAIL_INFORMATION, POWER_ACCOUNT_TRANSACTION_HISTORY } from "../../network/endpoints";
import type { ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asNumber, asRecords, asText, pickTexts, requireRecord } from "../readers";

/**
 * Flattens the two nested contribution records into one level, prefixing the names with member or
 * state so that the equal field names do not collide.
 */
function readDetailInformation(answer: ServerRecord) {
  const member = requireRecord(answer.memberContributions);
  const state = requireRecord(answer.stateContributions);
  return {
    memberCurrentContribution: asNumber(member.currentContribution),
    memberMaximumContribution: asNumber(member.maximumContribution),
    remainingBalance: asNumber(answer.remainingBalance),
    stateCurrentContribution: asNumber(state.currentContribution),
    stateMaximumContribution: asNumber(state.maximumContribution),
  };
}

/**
 * Lifts the nested transactionDetails to the level of the balance and the claim number.
 */
const readTransactionHistory = ({ transactions }: ServerRecord) => ({
  transaction: asRecords(transactions).map(({ claimId, remainingBalance, transactionDetails }) => ({
    ...pickTexts(transactionDetails, "transactionAmount", "transactionDate", "transactionStatus", "transactionType"),
    balance: asText(remainingBalance),
    claimNumber: asText(claimId),
  })),
});

/** The account of a health plan into which the member and the state pay. */
export class PowerAccountService extends AbstractService {
  /**
   * The cache types are derived from the readers, so a field added to a reader reaches callers
   * without a second declaration.
   */
  private readonly detailInformation = new ReadCache<ReturnType<typeof readDetailInformation>>();
  private readonly transactionHistory = new ReadCache<ReturnType<typeof readTransactionHistory>>();

  getDetailInformation() {
    return this.detailInformation.read(async () =>
      readDetailInformation(await this.ask(POWER_ACCOUNT_DETAIL_INFORMATION)),
    );
  }

  getTransactionHistory() {
    return this.transactionHistory.read(async () =>
      readTransactionHistory(await this.ask(POWER_ACCOUNT_TRANSACTION_HISTORY)),
    );
  }
}

import { POWER_ACCOUNT_DETAIL_INFORMATION, POWER_ACCOUNT_TRANSACTION_HISTORY } from "../../network/endpoints";
import type { MiddlewareTypes } from "../../types/middleware";
import { AbstractService } from "../AbstractService";
import { pick } from "../pick";
import { ReadCache } from "../ReadCache";

type Amount = string | number;

interface DetailInformationDto {
  memberContributions: MiddlewareTypes.Contributions;
  remainingBalance?: Amount;
  stateContributions: MiddlewareTypes.Contributions;
}

interface TransactionHistoryDto {
  transactions?: {
    claimId?: string;
    remainingBalance: Amount;
    transactionDetails?: {
      transactionAmount?: Amount;
      transactionDate?: string;
      transactionStatus?: string;
      transactionType?: string;
    } | null;
  }[];
}

const readDetailInformation = ({
  memberContributions,
  remainingBalance,
  stateContributions,
}: DetailInformationDto) => ({
  memberCurrentContribution: memberContributions.currentContribution,
  memberMaximumContribution: memberContributions.maximumContribution,
  remainingBalance,
  stateCurrentContribution: stateContributions.currentContribution,
  stateMaximumContribution: stateContributions.maximumContribution,
});

const readTransactionHistory = ({ transactions }: TransactionHistoryDto) => ({
  transaction: (transactions ?? []).map(({ claimId, remainingBalance, transactionDetails }) => ({
    ...pick(transactionDetails ?? {}, "transactionDate", "transactionStatus", "transactionType"),
    balance: remainingBalance.toString(),
    claimNumber: claimId,
    transactionAmount: transactionDetails?.transactionAmount?.toString(),
  })),
});

/** The account of a health plan into which the member and the state pay. */
export class PowerAccountService extends AbstractService {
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

import type { AccountBalance, AccountInfo } from "../../types";
import { pick } from "../pick";

interface AccountBalanceDto {
  pbmAccountInfo?: AccountInfo[] | null;
  specialtyAccountInfo?: SpecialtyAccountInfoDto[] | null;
  totalAccountBalance?: string;
  totalPbmAccountBalance?: string;
  totalSpecialtyAccountBalance?: string;
}

interface SpecialtyAccountInfoDto {
  accountBalance?: string;
  accountBalancePaymentInfo?: {
    achAuthorizationRequiredIndicator?: boolean;
    recentPayment?: boolean;
    recentPaymentAmount?: string;
  } | null;
  memberUid?: string;
}

export const AccountBalanceAdapter = {
  fromDTO(dto: AccountBalanceDto): AccountBalance {
    return {
      pbmAccounts: (dto.pbmAccountInfo ?? []).map((account) => pick(account, "accountBalance", "accountId")),
      specialtyAccounts: (dto.specialtyAccountInfo ?? []).map((account) => readSpecialtyAccount(account)),
      totalBalance: dto.totalAccountBalance,
      totalPbmBalance: dto.totalPbmAccountBalance,
      totalSpecialtyBalance: dto.totalSpecialtyAccountBalance,
    };
  },
};

function readSpecialtyAccount(dto: SpecialtyAccountInfoDto): AccountInfo {
  const payment = dto.accountBalancePaymentInfo ?? {};
  return {
    accountBalance: dto.accountBalance,
    accountBalancePaymentInfo: {
      ...pick(payment, "recentPayment", "recentPaymentAmount"),
      achAuthorizationRequired: payment.achAuthorizationRequiredIndicator,
    },
    accountId: dto.memberUid,
  };
}

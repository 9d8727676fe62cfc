import { useAppContext } from "../../../../app/base/AppContext";
import { getMaskedBankName } from "../../../../app/shared/masks";
import type { PaymentMethod } from "../../../../types";
import { StoredValue } from "../forms/StoredValue";
import { getAccountTypeName } from "../methodTexts";

/** The kind and the last digits of a bank account, which can't be changed. Specialty accounts come without a kind. */
export function StoredBankAccount({ account }: { account: PaymentMethod }) {
  const { labels } = useAppContext();
  const texts = labels.pharmacy.bankAccountForm;
  const kind = [account.companyName, getAccountTypeName(labels, account)].filter(Boolean).join("\n");
  const number = account.accountNumber || account.accountName;
  return (
    <>
      {kind ? <StoredValue label={texts.accountTypeDetails} value={kind} /> : null}
      <StoredValue label={texts.accountNumberDetails} value={number && getMaskedBankName(number)} />
    </>
  );
}

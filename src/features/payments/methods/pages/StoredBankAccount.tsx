import { useAppContext } from "../../../../app/base/AppContext";
import { getMaskedBankName } from "../../../../app/shared/masks";
import type { PaymentMethod } from "../../../../types";
import { StoredValue } from "../forms/StoredValue";
import { getAccountTypeName } from "../methodTexts";

interface Props {
  account: PaymentMethod;
  /** For a layout of the specialty pharmacy, the only one that tells the routing number. */
  showRoutingNumber?: boolean;
}

/** The kind and the last digits of a bank account, which can't be changed. Specialty accounts come without a kind. */
export function StoredBankAccount({ account, showRoutingNumber }: Props) {
  const { labels } = useAppContext();
  const texts = labels.pharmacy.bankAccountForm;
  const kind = [account.companyName, getAccountTypeName(labels, account)].filter(Boolean).join("\n");
  const number = account.accountNumber || account.accountName;
  const { routingNumber } = account;
  return (
    <>
      {kind ? <StoredValue label={texts.accountTypeDetails} value={kind} /> : null}
      <StoredValue label={texts.accountNumberDetails} value={number && getMaskedBankName(number)} />
      {showRoutingNumber && (
        <StoredValue label={texts.routingNumberDetails} value={routingNumber && getMaskedBankName(routingNumber)} />
      )}
    </>
  );
}

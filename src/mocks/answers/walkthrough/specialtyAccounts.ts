import { MOCK_GET_SPECIALTY_ACCOUNTS, type SpecialtyPaymentMethod } from "../fixtures/specialtyAccounts";
import type { JsonRecord } from "../MockData";
import { addOrUpdateSpecialtyMockPaymentData } from "../mutators/addOrUpdateSpecialtyMockPaymentData";

/** The gateway keeps what names a payment method in its details. */
function detail({ accountName, accountNumber, paymentDetail, paymentMethodId, ...method }: SpecialtyPaymentMethod) {
  const { method: paymentMethod, ...details } = paymentDetail as JsonRecord;
  const { routingNumber } = method;
  return {
    ...method,
    paymentDetail: { ...details, accountName, accountNumber, paymentMethod, paymentMethodId, routingNumber },
  };
}

/** The sample accounts in the gateway's own shape. */
export const getSpecialtyAccounts = () =>
  MOCK_GET_SPECIALTY_ACCOUNTS.map((account) => ({ ...account, paymentMethods: account.paymentMethods.map(detail) }));

export function saveSpecialtyMethod(body: string): void {
  const { method, ...change } = JSON.parse(body);
  addOrUpdateSpecialtyMockPaymentData(
    JSON.stringify({ ...change, paymentDetail: { method } }),
    MOCK_GET_SPECIALTY_ACCOUNTS,
  );
}

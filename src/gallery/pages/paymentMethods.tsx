/*
 * Exhibits of the payment method forms, rendered from the real feature components with made-up
 * data. Saving goes to a handler that does nothing, and the edit form and the stored account show
 * the same bank account.
 */
import { AddPaymentMethodView } from "../../features/payments/methods/pages/AddPaymentMethodView";
import { EditPaymentMethodView } from "../../features/payments/methods/pages/EditPaymentMethodView";
import { StoredBankAccount } from "../../features/payments/methods/pages/StoredBankAccount";
import { MedicaidBankAccountForm } from "../../features/payments/methods/sheets/MedicaidBankAccountForm";
import { PaymentType } from "../../types";
import type { Exhibits } from "../Exhibit";

/**
 * Being async, it returns a promise that resolves at once, so a form that awaits it proceeds as
 * after a successful save.
 */
const onSave = async () => {};

/**
 * Shared by two exhibits, so a change to the address or the routing number shows in both.
 */
const bankAccount = {
  accountName: "EFT-5521",
  billingAddress: { city: "Fernbridge", state: "VA", streetAddress1: "1508 Larkspur Lane", zipCode: "23220" },
  paymentType: PaymentType.BANK_ACCOUNT,
  routingNumber: "051099847",
};

/** The forms of payment methods, in the variants that this brand doesn't mount. */
export const paymentMethods: Exhibits = {
  AddPaymentMethodView: () => <AddPaymentMethodView isSpecialty onSave={onSave} />,
  EditPaymentMethodView: () => (
    <EditPaymentMethodView editablePaymentMethod={bankAccount} isSpecialty onSave={onSave} />
  ),
  "StoredBankAccount, with its routing number": () => <StoredBankAccount account={bankAccount} showRoutingNumber />,
  "MedicaidBankAccountForm, with the example check": () => (
    <MedicaidBankAccountForm onSave={onSave} showExampleContainer />
  ),
};

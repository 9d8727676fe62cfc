import { AddPaymentMethodView } from "../../features/payments/methods/pages/AddPaymentMethodView";
import { EditPaymentMethodView } from "../../features/payments/methods/pages/EditPaymentMethodView";
import { PaymentType } from "../../types";
import type { Exhibits } from "../Exhibit";

const onSave = async () => {};

const bankAccount = {
  accountName: "EFT-5521",
  billingAddress: { city: "Fernbridge", state: "VA", streetAddress1: "1508 Larkspur Lane", zipCode: "23220" },
  paymentType: PaymentType.BANK_ACCOUNT,
};

/** The page forms with the billing address of the specialty pharmacy. */
export const paymentMethods: Exhibits = {
  AddPaymentMethodView: () => <AddPaymentMethodView isSpecialty onSave={onSave} />,
  EditPaymentMethodView: () => (
    <EditPaymentMethodView editablePaymentMethod={bankAccount} isSpecialty onSave={onSave} />
  ),
};

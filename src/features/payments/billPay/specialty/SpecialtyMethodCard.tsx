import { PaymentCard } from "../../../common/orderCards/PaymentCard";
import type { SpecialtyFormProps } from "./SpecialtyPaymentForm";

type Props = Pick<SpecialtyFormProps<unknown>, "account" | "onPressChangePaymentMethod" | "paymentMethod">;

/** The method that a specialty form charges, or why there is none. */
export const SpecialtyMethodCard = ({ account, onPressChangePaymentMethod, paymentMethod }: Props) => (
  <PaymentCard
    arePaymentsPresent={Boolean(account?.paymentMethods?.length)}
    isDefaultNecessary={false}
    isSpecialty
    onActionPress={onPressChangePaymentMethod}
    paymentMethod={paymentMethod}
  />
);

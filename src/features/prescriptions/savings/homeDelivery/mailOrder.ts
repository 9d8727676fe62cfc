/*
 * Decides whether a home delivery order can go out and builds its request. Three of the checks are
 * exported, so other code can ask about the address, the payment method or the automatic services
 * separately. `toMailOrder` runs the address and payment checks along with those for prescriber,
 * card expiry and shipping, and builds the request only when all of them pass.
 */
import {
  type Address,
  type AutoPrescriptionPreferences,
  type MailOrderRequest,
  type PaymentMethod,
  PaymentType,
  type PrescriptionInfo,
  type ShippingOption,
  ShippingType,
} from "../../../../types";
import { isCardExpired } from "../../../common/orderCards";
import { isPrescriberValid } from "../prescriber/prescriberNames";

export interface MailOrderInputs {
  address: Address;
  paymentMethod: PaymentMethod;
  prescription: PrescriptionInfo;
  shippingOption: ShippingOption | null;
}

/**
 * An empty string counts as missing, so all four parts need text. Their format isn't checked.
 */
export const isAddressValid = ({ city, state, streetAddress1, zipCode }: Address) =>
  Boolean(streetAddress1 && city && state && zipCode);

export const isPaymentMethodValid = ({ paymentType }: PaymentMethod) =>
  paymentType === PaymentType.CREDIT_CARD || paymentType === PaymentType.BANK_ACCOUNT;

/** Whether an automatic service is on offer that the prescription doesn't have yet. */
export const canStillEnroll = (preferences: AutoPrescriptionPreferences) =>
  Boolean(
    (preferences.isAutoRefillEligible && !preferences.isAutoRefillEnrolled) ||
      (preferences.isAutoRenewEligible && !preferences.isAutoRenewEnrolled),
  );

/** Nothing while something that the order needs is missing. */
export function toMailOrder(inputs: MailOrderInputs): MailOrderRequest | undefined {
  const { address, paymentMethod, prescription, shippingOption } = inputs;
  const { contractUid, deliverySystem, opportunity, prescribedTo, prescriber } = prescription;
  // The caller gets the same `undefined` for each failed check, so it can't tell from the result
  // which input was at fault.
  if (!isAddressValid(address) || !isPrescriberValid(prescriber)) return undefined;
  if (!isPaymentMethodValid(paymentMethod) || isCardExpired(paymentMethod)) return undefined;
  // The optional chaining also turns away a `null` option, which lets the request below read its
  // dates without another check.
  if (shippingOption?.shippingType !== ShippingType.STANDARD_DELIVERY) return undefined;
  return {
    contact: prescribedTo,
    contractUid,
    deliveryInfo: { deliverySystem, endDate: shippingOption.endDate, startDate: shippingOption.startDate },
    opportunityId: opportunity.opportunityId,
    paymentAccountName: paymentMethod.accountName,
    prescriber,
    prescription,
    shippingOption,
    shipTo: { address, shippedTo: prescribedTo },
  };
}

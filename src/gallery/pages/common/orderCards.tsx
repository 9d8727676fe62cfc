/*
 * Shows the cards of cart, checkout and order details with fixed data and handlers that do
 * nothing. One payment card, one shipping option, one scheduled prescription and the address from
 * the addresses page feed the entries, and variants change or leave out a single part of them.
 * Entries without an address or payment show what the cards draw when that data is absent.
 */
import {
  CheckoutButton,
  CheckoutSection,
  MedicaidOrderItems,
  MedicaidPaymentMethodCard,
  MedicaidShippingAddressInfo,
  OrderTotal,
  PaymentCard,
  ShippingAddressCard,
  ShippingDetails,
  ShippingOptionsCard,
} from "../../../features/common/orderCards";
import { PaymentType, ShippingType, StatusReasonCode } from "../../../types";
import type { Exhibits } from "../../Exhibit";
import { samplePrescription } from "../../samplePrescription";
import { sampleAddress } from "./addresses";

const ignore = () => {};
/**
 * Dated far ahead so that it counts as valid. The expired entry copies it and changes only the
 * date to 05/2020.
 */
const card = { accountName: "VISA-4242", expirationDate: "05/2039", paymentType: PaymentType.CREDIT_CARD };
/**
 * The cost is text, not a number, and OrderTotal is given this same text beside a numeric subTotal
 * of 12.5. The dates are written year first, as in "2027-05-31".
 */
const shipping = {
  cost: "17.0",
  endDate: "2027-06-02",
  shippingType: ShippingType.TWO_DAY_DELIVERY,
  startDate: "2027-05-31",
};
/**
 * Months count from 0 in Date.UTC, so (2027, 0, 15) is 15 January 2027. The fill date and the
 * status are set together, so that the item describes a future fill consistently.
 */
const scheduled = samplePrescription("ATORVASTATIN", {
  futureFillDate: new Date(Date.UTC(2027, 0, 15)),
  statusDetails: {
    statusDescription: "Future Fill",
    statusReasonCode: StatusReasonCode.FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_AUTO_REFILL_OR_RENEW,
  },
});

export const orderCards: Exhibits = {
  MedicaidShippingAddressInfo: () => (
    <MedicaidShippingAddressInfo hasColdPack onActionPress={ignore} shippingAddress={sampleAddress} />
  ),
  "MedicaidShippingAddressInfo, no address": () => <MedicaidShippingAddressInfo onActionPress={ignore} />,
  MedicaidPaymentMethodCard: () => (
    <MedicaidPaymentMethodCard onChangePaymentMethodPress={ignore} paymentMethod={card} />
  ),
  // Uses the scheduled prescription, so the entry shows an item with a future fill and not an
  // ordinary one.
  MedicaidOrderItems: () => <MedicaidOrderItems onRemovePrescriptionPressed={ignore} prescription={scheduled} />,
  OrderTotal: () => <OrderTotal isChargedAtCheckoutVisible shippingCost={shipping.cost} subTotal={12.5} />,
  ShippingAddressCard: () => <ShippingAddressCard shippingAddress={sampleAddress} />,
  "ShippingAddressCard, no address": () => <ShippingAddressCard />,
  // The selected option is the shared `shipping` object, so its cost here agrees with the one in
  // OrderTotal.
  ShippingOptionsCard: () => <ShippingOptionsCard isFooterTextVisible selectedShippingOption={shipping} />,
  "PaymentCard, expired": () => <PaymentCard paymentMethod={{ ...card, expirationDate: "05/2020" }} />,
  "PaymentCard, nothing to pay": () => <PaymentCard isPaymentNecessary={false} />,
  ShippingDetails: () => (
    <ShippingDetails onPressTracking={ignore} shippedOn="2027-05-29" shippingAddress={sampleAddress} />
  ),
  CheckoutSection: () => <CheckoutSection cartItemCount={2} onPressCheckout={ignore} subtotal={12.5} />,
  CheckoutButton: () => <CheckoutButton isCartEmpty numberOfItems={3} onPress={ignore} />,
};

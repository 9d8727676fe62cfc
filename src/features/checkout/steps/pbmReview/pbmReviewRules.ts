import { findSameMethod, getDefaultPaymentMethod } from "../../../../app/shared/paymentMethods";
import {
  type Address,
  type MemberProfile,
  OrderType,
  type PaymentMethod,
  type PrescriptionCartCheckout,
  type ShippingOption,
  type ShippingOptionsRequest,
  ShippingType,
} from "../../../../types";
import { getHomeAddress, getPharmacyHomeDeliveryAddress, isAddressPOBox } from "../../../common/addresses";
import { isCardExpired } from "../../../common/orderCards";

/** Where an order goes unless the member says otherwise. */
export function chooseDeliveryAddress(addresses: Address[], { addresses: ofProfile }: MemberProfile) {
  // The profile has a record without lines for an address that isn't on file.
  const known = [...addresses, ofProfile?.home, ofProfile?.mailing].flatMap((address) =>
    address?.streetAddress1 ? address : [],
  );
  return getPharmacyHomeDeliveryAddress(known) ?? getHomeAddress(known);
}

/** The chosen method as the list has it now (a card may have been renewed). Without one that is on file, the default. */
export function choosePaymentMethod(methods: PaymentMethod[], chosen: PaymentMethod | null) {
  const method = findSameMethod(methods, chosen) ?? getDefaultPaymentMethod(methods);
  return method?.accountName ? method : null;
}

/** The chosen speed with the dates and cost that are offered now, else standard delivery. */
export function chooseShippingOption(options: ShippingOption[], chosen: ShippingOption | null) {
  const find = (type?: ShippingType | null) => type && options.find(({ shippingType }) => shippingType === type);
  return find(chosen?.shippingType) ?? find(ShippingType.STANDARD_DELIVERY);
}

/** Absent while there is no address, or nothing to ship. */
export function getShippingOptionsRequest(checkout: PrescriptionCartCheckout): ShippingOptionsRequest | undefined {
  const address = checkout.cart.pharmacy.deliveryAddress;
  if (!address || !checkout.selectedPharmacyPrescriptions.length) return undefined;
  const shipsWithColdPack = checkout.pbmShipsWithColdPack;
  return { address, includeSpecialtyDates: false, orderType: OrderType.NEW, shipsWithColdPack };
}

export const isColdPackToPOBox = ({ cart, pbmShipsWithColdPack }: PrescriptionCartCheckout) =>
  pbmShipsWithColdPack && isAddressPOBox(cart.pharmacy.deliveryAddress);

/** Whether the home-delivery half can be ordered as it is. An emptied half doesn't hold up the other. */
export function isPharmacyOrderComplete(checkout: PrescriptionCartCheckout) {
  if (!checkout.selectedPharmacyPrescriptions.length) return checkout.selectedSpecialtyPrescriptions.length > 0;
  const { deliveryAddress, paymentMethod, selectedShippingOption } = checkout.cart.pharmacy;
  const canPay = checkout.pharmacyAmountDue <= 0 || (paymentMethod && !isCardExpired(paymentMethod));
  return Boolean(deliveryAddress && !isColdPackToPOBox(checkout) && selectedShippingOption?.shippingType && canPay);
}

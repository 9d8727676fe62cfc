import {
  OrderType,
  type PrescriptionCart,
  type PrescriptionCartCheckout,
  type ShippingOption,
  type ShippingOptionsRequest,
  type SpecialtyQuestion,
} from "../../../../types";
import { isAddressPOBox } from "../../../common/addresses";

/** How the order reaches the member. The value is the key of the option's label. */
export type ShippingMethod = "homeDelivery" | "storePickup";

/** The method that the member chose on an earlier visit, if they got as far as an address. */
export function getShippingMethod({ specialty }: PrescriptionCart): ShippingMethod | undefined {
  if (specialty.deliveryAddress) return "homeDelivery";
  return specialty.pickupAddress ? "storePickup" : undefined;
}

export const getShippingAddress = ({ specialty }: PrescriptionCart, method?: ShippingMethod) =>
  method && (method === "homeDelivery" ? specialty.deliveryAddress : specialty.pickupAddress);

export function getShippingDatesRequest(
  checkout: PrescriptionCartCheckout,
  method?: ShippingMethod,
): ShippingOptionsRequest | undefined {
  const address = getShippingAddress(checkout.cart, method);
  if (!address || !checkout.selectedSpecialtyPrescriptions.length) return undefined;
  const shipsWithColdPack = checkout.specialtyShipsWithColdPack;
  return { address, includeSpecialtyDates: true, orderType: OrderType.NEW, shipsWithColdPack };
}

/** The response also holds the options of the home-delivery pharmacy, which have no dates. */
export const getShippingDatesFromResponse = (options: ShippingOption[]) =>
  options.find(({ possibleDeliveryDates }) => possibleDeliveryDates?.length)?.possibleDeliveryDates ?? [];

export const getInitialShippingDate = (selected: string | undefined, dates: string[]): string | undefined =>
  dates.find((date) => date === selected) ?? dates[0];

export const isColdPackToPOBox = ({ cart, specialtyShipsWithColdPack }: PrescriptionCartCheckout) =>
  specialtyShipsWithColdPack && isAddressPOBox(cart.specialty.deliveryAddress);

export const isSignatureRequiredForDelivery = (records: SpecialtyQuestion[]) =>
  records.some(({ signatureRequired }) => signatureRequired);

/** `dates` are those offered for the current address. An emptied half doesn't hold up the other. */
export function isSpecialtyOrderComplete(checkout: PrescriptionCartCheckout, dates: string[]) {
  if (!checkout.selectedSpecialtyPrescriptions.length) return checkout.selectedPharmacyPrescriptions.length > 0;
  return dates.some((date) => date === checkout.cart.specialty.selectedShippingDate) && !isColdPackToPOBox(checkout);
}

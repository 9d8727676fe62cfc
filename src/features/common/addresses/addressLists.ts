/*
 * Picks addresses out of a list and compares them by their lines. The finders return the first
 * match, or undefined when there is none. No function here changes the list that it gets.
 */
import { type Address, AddressType } from "../../../types";

export const getDefaultAddress = (addresses: Address[]) => addresses.find(({ isDefaultAddress }) => isDefaultAddress);

export const getHomeAddress = (addresses: Address[]) =>
  addresses.find(({ addressType }) => addressType === AddressType.HOME_ADDRESS);

export const getPharmacyHomeDeliveryAddress = (addresses: Address[]) =>
  addresses.find(({ addressType }) => addressType === AddressType.PHARMACY_HOME_DELIVERY);

const comparedFields = ["streetAddress1", "streetAddress2", "city", "state", "zipCode"] as const;

/**
 * A missing line equals an empty one, so clearing an optional line that was never filled counts as
 * no change. Case and blanks do matter: "Macon" and "MACON" differ.
 */
export const haveSameLines = (one: Address, other: Address) =>
  comparedFields.every((field) => (one[field] ?? "") === (other[field] ?? ""));

/** Leaves the home address out when another entry has exactly the same lines. */
export function removeDuplicateAddress(addresses: Address[]) {
  // Without a home address, or without a match for it, the caller gets the same array back and not
  // a copy.
  const home = getHomeAddress(addresses);
  if (!home) return addresses;
  const others = addresses.filter(({ id }) => id !== home.id);
  return others.some((other) => haveSameLines(other, home)) ? others : addresses;
}

import equal from "fast-deep-equal";
import type { Address, PrescriptionCart } from "../../../types";
import type { AppState } from "../AppState";

type Half = PrescriptionCart[keyof PrescriptionCart];

/**
 * Takes each delivery address of both carts, and the one that a switch to home delivery is sent to, from `onFile`: the
 * very same record, else the one of its type. An address that isn't there stays, and so does a pickup store.
 */
function takeAddresses(
  { manageAutoCart, prescriptionCart, selectedAddress }: AppState,
  onFile: (Address | undefined)[],
) {
  const known = onFile.flatMap((address) => (address?.streetAddress1 ? address : []));
  const find = (address: Address) =>
    known.find((one) => equal(one, address)) ??
    known.find(({ addressType }) => addressType && addressType === address.addressType) ??
    address;
  const update = <H extends Half>(half: H): H =>
    half.deliveryAddress ? { ...half, deliveryAddress: find(half.deliveryAddress) } : half;
  const updateCart = ({ pharmacy, specialty }: PrescriptionCart) => ({
    pharmacy: update(pharmacy),
    specialty: update(specialty),
  });
  return {
    manageAutoCart: updateCart(manageAutoCart),
    prescriptionCart: updateCart(prescriptionCart),
    selectedAddress: find(selectedAddress),
  };
}

/** Both carts hold copies of the member's addresses, which these keep as they are on file. */
export const CartAddressReducers = {
  /** After a save. */
  replaceInCarts: (state: AppState, saved: Address) => takeAddresses(state, [saved]),

  /** After the list was read. The home and mailing address that the member picks are those of the profile. */
  refreshInCarts(state: AppState, addresses: Address[]) {
    const { home, mailing } = state.memberProfile.addresses ?? {};
    return takeAddresses(state, [home, mailing, ...addresses]);
  },
};

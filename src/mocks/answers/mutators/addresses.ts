/*
 * Adds to and replaces in the address list it is given, always in place, so that later reads of
 * that list see the change.
 */
import type { AddressRecord } from "../fixtures/addresses";
import { freeId } from "./freeId";

export function addMockAddress(body: string, addresses: AddressRecord[]): void {
  const taken = addresses.map(({ id }) => id);
  // The new id comes after the spread and so wins over one in the body.
  addresses.push({ ...JSON.parse(body), id: freeId(100, taken) });
}

/** Replaces the first address of the same id as a whole. */
export function updateMockAddress(body: string, addresses: AddressRecord[]): void {
  const address: AddressRecord = JSON.parse(body);
  const position = addresses.findIndex(({ id }) => id === address.id);
  if (position >= 0) addresses[position] = address;
}

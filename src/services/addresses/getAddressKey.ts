import type { Address } from "../../types";

/** The same text for an address however it is written: case and blanks around a field make no other address. */
export function getAddressKey({ city, state, streetAddress1, streetAddress2, zipCode }: Address): string {
  const fields = [city, state, streetAddress1, streetAddress2, zipCode];
  return fields.map((field) => field?.trim().toUpperCase()).join("\n");
}

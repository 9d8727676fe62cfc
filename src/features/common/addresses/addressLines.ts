import type { Address } from "../../../types";

export const truncate = (text: string | undefined, maximum: number) =>
  text && text.length > maximum ? `${text.slice(0, maximum)}...` : text;

/** A copy with lines short enough for a card. For display only: never store or send it. */
export function truncateAddress(address: Address | null | undefined, street1 = 14, street2 = 14, city = 9) {
  if (!address) return undefined;
  return {
    ...address,
    city: truncate(address.city, city),
    streetAddress1: truncate(address.streetAddress1, street1),
    streetAddress2: truncate(address.streetAddress2, street2),
  };
}

/** The lines of an address as cards show them. */
export function propsFromShippingAddress(address: Address | null | undefined): string[] | undefined {
  if (!address) return undefined;
  const { city, state, storeName, streetAddress1, streetAddress2, zipCode } = address;
  const cityLine = [city, [state, zipCode].filter(Boolean).join(" ")].filter(Boolean).join(", ");
  return [storeName, streetAddress1, streetAddress2, cityLine].filter((line): line is string => Boolean(line));
}

/** "1 Main St, Macon, GA 31201". */
export const getOneLineAddress = ({ city, state, streetAddress1, zipCode }: Address = {}) =>
  propsFromShippingAddress({ city, state, streetAddress1, zipCode })?.join(", ");

import type { Address } from "../../../../types";

const formatZipCode = (zipCode = "") => zipCode.replace(/^(.{5})-?(?=.)/, "$1-");

const joinLines = ({ streetAddress1, streetAddress2 }: Address, cityLine?: string) =>
  [streetAddress1, streetAddress2, cityLine].filter((line) => line?.trim()).join("\n");

/** A delivery address; empty when none is on file. */
export function formatAddress(address?: Address): string {
  if (!address?.streetAddress1) return "";
  const { city = "", state, zipCode } = address;
  return joinLines(address, state && `${city}, ${state} ${formatZipCode(zipCode)}`);
}

/** A home or mailing address, which has its comma after the state; empty when none is on file. */
export function formatProfileAddress(address?: Address): string {
  if (!address?.streetAddress1) return "";
  const { city = "", state = "", zipCode } = address;
  return joinLines(address, `${city} ${state}, ${formatZipCode(zipCode)}`);
}

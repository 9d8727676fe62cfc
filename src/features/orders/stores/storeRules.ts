import { trimZipCode } from "../../../app/shared/inputFilters";
import { type Coordinates, getDistanceFromLatLong } from "../../../app/shared/location";
import type { PharmacyInfo } from "../../../types";

/** A search by number may answer with another store. A store number can arrive as a number, a ZIP code with nine digits. */
export const isStoreOfOrder = ({ address, id }: PharmacyInfo, storeNumber: number | string, zipCode = "") =>
  id === String(storeNumber) && trimZipCode(address?.zipCode ?? "") === trimZipCode(zipCode);

/** Miles, to four significant digits and at most two decimals. */
export function getRoundedDistance(from: Coordinates, to: Coordinates) {
  const miles = getDistanceFromLatLong(from.latitude, from.longitude, to.latitude, to.longitude);
  return Number(Number(miles.toPrecision(4)).toFixed(2));
}

/** The link that starts the navigation app, or a maps page in a browser. */
export function getDirectionsLink({ address = {}, name = "" }: PharmacyInfo, platform: string) {
  const place = encodeURIComponent([address.streetAddress1, address.city, address.state].filter(Boolean).join(", "));
  if (platform === "android") return `google.navigation:?q=${place}(${encodeURIComponent(name)})`;
  return platform === "ios" ? `maps:0,0?daddr=${place}` : `https://maps.google.com/?daddr=${place}`;
}

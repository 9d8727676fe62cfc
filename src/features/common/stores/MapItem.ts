import type { ReactElement } from "react";
import type { Coordinates } from "../../../app/shared/location";
import type { PharmacyInfo } from "../../../types";

export interface MapItem extends Coordinates, Pick<PharmacyInfo, "address" | "distance" | "id" | "name"> {
  /** Rendered in place of the marker icon. */
  marker?: ReactElement;
}

/** Nothing for a pharmacy without coordinates, which has no place on a map. */
export function mapPharmacyToMapItem({ address, distance, id, name }: PharmacyInfo): MapItem | undefined {
  const { latitude, longitude } = address ?? {};
  if (latitude === undefined || longitude === undefined) return undefined;
  // 0, 0 lies in the ocean: it is how records say "unknown".
  return latitude || longitude ? { address, distance, id, latitude, longitude, name } : undefined;
}

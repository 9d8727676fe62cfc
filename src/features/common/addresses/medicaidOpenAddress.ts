import { mapsApiConfig } from "../../../app/config/mapsApiConfig";
import { openAddress } from "../../../app/shared/location";
import type { Address } from "../../../types";

/** Shows an address in the maps app. */
export const medicaidOpenAddress = (address: Address, onError?: (failure: unknown) => void) =>
  openAddress(address, mapsApiConfig.apiKey, onError);

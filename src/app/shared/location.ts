import { Platform } from "react-native";
import type { LabelTree } from "../../labels/types";
import { alert } from "../../platform/alert";
import { http } from "../../platform/http";
import { links } from "../../platform/links";
import { location } from "../../platform/location";
import type { Address, GeolocationPosition } from "../../types";
import { trimZipCode } from "./inputFilters";

export interface Coordinates {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS_IN_MILES = 3958.8;

type AlertTexts = LabelTree["locationAlert"];

/** Asks for the device's position; the member may refuse. An iPhone then offers its settings, with `labels.locationAlert`. */
export function currentLocation(
  onSuccess: (position: GeolocationPosition) => void,
  onFailure: () => void,
  texts: AlertTexts,
): void {
  const isIOS = Platform.OS === "ios";
  location.getPosition({ highAccuracy: isIOS, maximumAge: isIOS ? 2000 : undefined, timeout: 200000 }).then(
    (coords) => onSuccess({ coords }),
    async () => {
      if (isIOS) await offerSettings(texts);
      onFailure();
    },
  );
}

async function offerSettings({ cancel, message, settings, title }: AlertTexts) {
  if (await alert.ask(title, message, cancel, settings)) await links.open("app-settings:").catch(() => {});
}

/** The distance in miles; all arguments are degrees. */
export function getDistanceFromLatLong(lat1: number, long1: number, lat2: number, long2: number): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const a =
    Math.sin(radians(lat2 - lat1) / 2) ** 2 +
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * Math.sin(radians(long2 - long1) / 2) ** 2;
  return EARTH_RADIUS_IN_MILES * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

/** The address as a value for a link. */
const encodeAddress = ({ streetAddress1 = "", city = "", state = "", zipCode = "" }: Address) =>
  encodeURIComponent(`${streetAddress1} ${city}, ${state} ${trimZipCode(zipCode)}`);

/** Looks an address up at the maps web service; fails when it finds nothing. */
export async function geocode(address: Address, apiKey: string): Promise<Coordinates> {
  const { bodyString = "" } = await http.request(
    `https://maps.googleapis.com/maps/api/geocode/json?address=${encodeAddress(address)}&key=${encodeURIComponent(apiKey)}`,
    { method: "GET", headers: { "Strict-Transport-Security": "max-age=31536000; includeSubDomains; preload" } },
  );
  const { lat, lng } = JSON.parse(bodyString).results[0].geometry.location;
  return { latitude: lat, longitude: lng };
}

type OnError = (failure: unknown) => void;

/** Shows a point in the system's maps app, or on a maps page where there is none. */
export async function openLatLong(address: Address, latitude: number, longitude: number, onError: OnError = () => {}) {
  const point = `${encodeURIComponent(latitude)},${encodeURIComponent(longitude)}`;
  const label = encodeURIComponent(address.streetAddress1 ?? "");
  const host = Platform.OS === "ios" ? "maps.apple.com" : "maps.google.com";
  const url = Platform.OS === "android" ? `geo:${point}?q=${label}` : `https://${host}/?ll=${point}&q=${label}`;
  await links.open(url).catch(onError);
}

export async function openAddress(address: Address, apiKey: string, onError: OnError = () => {}) {
  // Safari silently blocks a window that opens after a request. So the maps page looks the address up.
  if (Platform.OS === "web") return links.open(`https://maps.google.com/?q=${encodeAddress(address)}`).catch(onError);
  try {
    const { latitude, longitude } = await geocode(address, apiKey);
    openLatLong(address, latitude, longitude, onError);
  } catch (failure) {
    onError(failure);
  }
}

import { mapsApiConfig } from "../../app/config/mapsApiConfig";

export interface GooglePlacesServiceConfig {
  /** A secret of the build: it belongs in no log. */
  apiKey: string;
  baseUrl: string;
}

export const googlePlacesServiceConfig: GooglePlacesServiceConfig = {
  apiKey: mapsApiConfig.apiKey,
  baseUrl: process.env.EXPO_PUBLIC_PLACES_URL ?? "https://places.example.com",
};

/**
 * Carries the settings of a position request, the position that answers it and the results of a
 * place search. The constructor parameters become read-only properties, and swapping the two times
 * would still compile.
 */
export class GeolocationOptions {
  /** The two times are in milliseconds. */
  constructor(
    readonly enableHighAccuracy: boolean,
    readonly maximumAge: number,
    readonly timeout: number,
  ) {}
}

export interface GeolocationCoordinates {
  accuracy?: number | null;
  /**
   * Zero is a real height, so test for null or undefined, not for truth.
   */
  altitude?: number | null;
  latitude: number;
  longitude: number;
}

export interface GeolocationPosition {
  coords: GeolocationCoordinates;
  timestamp?: number;
}

export interface PlaceSuggestion {
  label?: string;
  placeId?: string;
}

export interface PlaceDetails {
  city?: string;
  latitude: number;
  longitude: number;
  state?: string;
}

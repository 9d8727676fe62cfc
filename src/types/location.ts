export class GeolocationOptions {
  /** The two times are in milliseconds. */
  constructor(
    readonly enableHighAccuracy: boolean,
    readonly maximumAge: number,
    readonly timeout: number,
  ) {}
}

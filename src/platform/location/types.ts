export interface Position {
  latitude: number;
  longitude: number;
  /** Radius in metres. */
  accuracy: number;
}

export interface PositionOptions {
  highAccuracy?: boolean;
  /** A position that the device found this many ms ago will do. */
  maximumAge?: number;
  timeout?: number;
}

export interface LocationService {
  /** Tells whether the app may ask for the position, without asking the member. */
  isAllowed(): Promise<boolean>;
  /** Asks the member for the permission when it was neither given nor refused for good. */
  requestPermission(): Promise<boolean>;
  /** Asks for the permission if need be; rejects when it is refused or no position comes within `timeout` ms. */
  getPosition(options?: PositionOptions): Promise<Position>;
  /** The places that the system's own directory finds for an address; a browser has none and finds nothing. */
  geocode(address: string): Promise<Omit<Position, "accuracy">[]>;
}

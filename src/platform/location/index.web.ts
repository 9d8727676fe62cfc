import type { LocationService, Position } from "./types";

export type * from "./types";

const permission = async () => (await globalThis.navigator?.permissions?.query({ name: "geolocation" }))?.state;

export const location: LocationService = {
  isAllowed: async () => (await permission()) === "granted",
  // The browser asks when the position is read, not before.
  requestPermission: async () => (await permission()) !== "denied",

  getPosition: ({ highAccuracy = false, maximumAge, timeout = 200000 } = {}) =>
    new Promise<Position>((resolve, reject) => {
      if (!globalThis.navigator?.geolocation) return reject(new Error("This browser tells no position"));
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude, accuracy } }) => resolve({ latitude, longitude, accuracy }),
        (error) => reject(new Error(error.message)),
        { enableHighAccuracy: highAccuracy, maximumAge, timeout },
      );
    }),

  geocode: async () => [],
};

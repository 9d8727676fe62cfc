import {
  Accuracy,
  geocodeAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";
import type { LocationService } from "./types";

export type * from "./types";

export const location: LocationService = {
  isAllowed: async () => (await getForegroundPermissionsAsync()).granted,
  requestPermission: async () => (await requestForegroundPermissionsAsync()).granted,

  async getPosition({ highAccuracy = false, maximumAge, timeout = 200000 } = {}) {
    if (!(await this.requestPermission())) throw new Error("The member did not allow the use of the position");
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error("No position came in time")), timeout);
    });
    try {
      const accuracy = highAccuracy ? Accuracy.High : Accuracy.Balanced;
      const recent = maximumAge ? await getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
      const { coords } = await Promise.race([recent ?? getCurrentPositionAsync({ accuracy }), late]);
      return { latitude: coords.latitude, longitude: coords.longitude, accuracy: coords.accuracy ?? 0 };
    } finally {
      clearTimeout(timer);
    }
  },

  geocode: async (address) => (await geocodeAsync(address)).map(({ latitude, longitude }) => ({ latitude, longitude })),
};

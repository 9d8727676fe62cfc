/** The maps web service, which finds places and addresses. Its key belongs in no log. */
export const mapsApiConfig = { apiKey: process.env.EXPO_PUBLIC_PLACES_KEY ?? "" };

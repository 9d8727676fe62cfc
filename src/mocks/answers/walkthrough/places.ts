/**
 * Stands in for a place search with two fixed places: the suggestions give out their ids, and the
 * description turns an id back into address parts and coordinates, in the shape of a Google Places
 * answer.
 */
interface Place {
  placeId: string;
  city: string;
  state: string;
  stateName: string;
  latitude: number;
  longitude: number;
}

const places: Place[] = [
  {
    placeId: "fernbridge",
    city: "Fernbridge",
    state: "VA",
    stateName: "Virginia",
    latitude: 37.5389,
    longitude: -77.4353,
  },
  {
    placeId: "alder-point",
    city: "Alder Point",
    state: "VA",
    stateName: "Virginia",
    latitude: 37.2715,
    longitude: -76.7072,
  },
];

/** The same places whatever is searched for. */
export const suggestPlaces = () => ({
  predictions: places.map(({ city, placeId, state }) => ({
    description: `${city}, ${state}, USA`,
    place_id: placeId,
  })),
});

export function describePlace(body: string) {
  const { place_id } = JSON.parse(body);
  // An unknown id gets the first place, so the app has a location to go on with whatever it sends.
  const place = places.find(({ placeId }) => placeId === place_id) ?? places[0];
  return {
    result: {
      address_components: [
        { long_name: place.city, short_name: place.city, types: ["locality"] },
        { long_name: place.stateName, short_name: place.state, types: ["administrative_area_level_1"] },
      ],
      geometry: { location: { lat: place.latitude, lng: place.longitude } },
    },
  };
}

interface AutocompleteDto {
  predictions?: { description?: string; place_id?: string }[];
}

interface DetailsDto {
  result: {
    address_components: { long_name: string; short_name: string; types: string[] }[];
    geometry: { location: { lat: number; lng: number } };
  };
}

export const GooglePlacesAutocompleteAdapter = {
  fromDTO({ predictions }: AutocompleteDto) {
    return predictions
      ?.filter(({ description, place_id }) => description && place_id)
      .map(({ description, place_id }) => ({ label: description, placeId: place_id }));
  },
};

export const GooglePlacesDetailsAdapter = {
  /** The city's short and the state's long name. */
  fromDTO({ result: { address_components, geometry } }: DetailsDto) {
    const find = (kind: string) => address_components.findLast(({ types }) => types.includes(kind));
    return {
      city: find("locality")?.short_name,
      latitude: geometry.location.lat,
      longitude: geometry.location.lng,
      state: find("administrative_area_level_1")?.long_name,
    };
  },
};

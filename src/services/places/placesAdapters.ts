/*
 * Reads the two kinds of answer that a places lookup gives: suggestions for a typed text, and the
 * position, city and state of one place. The suggestions adapter leaves out incomplete entries,
 * while the details adapter insists on a latitude and longitude.
 */
import type { ServerRecord } from "../../types";
import { asNumber, asRecord, asText, ifList, pickTexts, required, requireRecords } from "../readers";
export const GooglePlacesAutocompleteAdapter = {
  fromDTO({ predictions }: ServerRecord) {
    return ifList(predictions, (prediction) => {
      const { description: label, place_id: placeId } = pickTexts(prediction, "description", "place_id");
      // Both texts are needed, since the label is shown and the id finds the place; undefined
      // takes the entry out of the list.
      return label && placeId ? { label, placeId } : undefined;
    });
  },
};

export const GooglePlacesDetailsAdapter = {
  /** The city's short and the state's long name. A place without a position is of no use to a search. */
  fromDTO({ result }: ServerRecord) {
    const { address_components, geometry } = asRecord(result);
    const { lat, lng } = asRecord(asRecord(geometry).location);
    // Reversed so that find meets the last component first: of two localities A and B, in that
    // order, B gives the city.
    const lastFirst = requireRecords(address_components).reverse();
    // A component without a list of types gives undefined here, which counts as no match.
    const find = (kind: string) => lastFirst.find(({ types }) => ifList(types, asText)?.includes(kind));
    return {
      city: asText(find("locality")?.short_name),
      latitude: required(asNumber(lat)),
      longitude: required(asNumber(lng)),
      state: asText(find("administrative_area_level_1")?.long_name),
    };
  },
};

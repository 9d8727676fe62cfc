/*
 * Turns a typed text into place completions: the search text is both the request parameter and the
 * cache key, so each text has its own entry. The predictions in the answer then go one by one
 * through readPlace, which yields one completion or none.
 */
import { GET_PLACES } from "../../network/endpoints";
import type { PlaceCompletion, ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asText, requireRecords } from "../readers";

/**
 * Returns a list so that flatMap can drop a prediction without a description by flattening an
 * empty list.
 */
function readPlace(prediction: ServerRecord) {
  const description = asText(prediction.description);
  if (!description) return [];
  // An empty text falls through as a missing one does: with placeId empty and id "7" the reference
  // is "7", and with neither it is the description.
  return { description, reference: asText(prediction.placeId) || asText(prediction.id) || description };
}

/** Completes a city, state or ZIP code through the gateway. */
export class PlacesService extends AbstractService {
  private readonly places = new ReadCache<PlaceCompletion[]>();

  getPlaces(searchInput: string): Promise<PlaceCompletion[]> {
    return this.places.read(async () => {
      const { predictions } = await this.ask(GET_PLACES.applyParams([["searchInput", searchInput]]));
      return requireRecords(predictions).flatMap(readPlace);
    }, searchInput);
  }
}

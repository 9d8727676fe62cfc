import { GET_PLACES } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asText, requireRecords } from "../readers";

/** Completes a city, state or ZIP code through the gateway. */
export class PlacesService extends AbstractService {
  private readonly places = new ReadCache<string[]>();

  getPlaces(searchInput: string): Promise<string[]> {
    return this.places.read(async () => {
      const { predictions } = await this.ask(GET_PLACES.applyParams([["searchInput", searchInput]]));
      return requireRecords(predictions).flatMap(({ description }) => asText(description) ?? []);
    }, searchInput);
  }
}

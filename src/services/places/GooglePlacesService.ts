import type { Logger } from "../../app/shared/Logger";
import { http } from "../../platform/http";
import type { GooglePlacesServiceConfig } from "./googlePlacesServiceConfig";
import type { GooglePlacesAutocompleteAdapter, GooglePlacesDetailsAdapter } from "./placesAdapters";

/** Finds places through a public web service, which is no part of the gateway. */
export class GooglePlacesService {
  constructor(
    private readonly config: GooglePlacesServiceConfig,
    private readonly autocompleteAdapter: GooglePlacesAutocompleteAdapter,
    private readonly detailsAdapter: GooglePlacesDetailsAdapter,
    private readonly logger: Logger,
  ) {}

  async getAutocomplete(input: string) {
    const answer = await this.ask(
      "autocomplete",
      { input, components: "country:us" },
      { "Strict-Transport-Security": "max-age=31536000; includeSubDomains; preload" },
    );
    return this.autocompleteAdapter.fromDTO(answer);
  }

  async getPlace(placeId: string) {
    return this.detailsAdapter.fromDTO(await this.ask("details", { place_id: placeId }));
  }

  private async ask(operation: string, query: Record<string, string>, headers?: Record<string, string>) {
    const { apiKey, baseUrl } = this.config;
    const pairs = Object.entries({ key: apiKey, ...query }).map(
      ([name, value]) => `${name}=${encodeURIComponent(value)}`,
    );
    const url = `${baseUrl}/maps/api/place/${operation}/json?${pairs.join("&")}`;
    const { bodyString = "", status } = await http.request(url, { headers, method: "GET" });
    this.logger.info("completed response: ", { status });
    return JSON.parse(bodyString);
  }
}

import type { Logger } from "../../app/shared/Logger";
import { GOOGLE_PLACES_AUTOCOMPLETE, GOOGLE_PLACES_DETAILS, type ServiceEndpoint } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import { http } from "../../platform/http";
import type { ServerRecord } from "../../types";
import { requireRecord } from "../readers";
import { googlePlacesServiceConfig } from "./googlePlacesServiceConfig";
import { GooglePlacesAutocompleteAdapter, GooglePlacesDetailsAdapter } from "./placesAdapters";

/** Finds places through a public web service, which is no part of the gateway. */
export class GooglePlacesService {
  constructor(
    private readonly logger: Logger,
    private readonly middlewareService: Pick<MiddlewareService, "getSampleAnswer">,
  ) {}

  async getAutocomplete(input: string) {
    const answer = await this.ask(
      GOOGLE_PLACES_AUTOCOMPLETE,
      "autocomplete",
      { input, components: "country:us" },
      { "Strict-Transport-Security": "max-age=31536000; includeSubDomains; preload" },
    );
    return GooglePlacesAutocompleteAdapter.fromDTO(answer);
  }

  async getPlace(placeId: string) {
    return GooglePlacesDetailsAdapter.fromDTO(await this.ask(GOOGLE_PLACES_DETAILS, "details", { place_id: placeId }));
  }

  private async ask(
    endpoint: ServiceEndpoint,
    operation: string,
    query: Record<string, string>,
    headers?: Record<string, string>,
  ): Promise<ServerRecord> {
    const sample = await this.middlewareService.getSampleAnswer(endpoint, JSON.stringify(query));
    if (sample?.bodyString) return requireRecord(JSON.parse(sample.bodyString));
    const { apiKey, baseUrl } = googlePlacesServiceConfig;
    const pairs = Object.entries({ key: apiKey, ...query }).map(
      ([name, value]) => `${name}=${encodeURIComponent(value)}`,
    );
    const url = `${baseUrl}/maps/api/place/${operation}/json?${pairs.join("&")}`;
    const { bodyString = "", status } = await http.request(url, { headers, method: "GET" });
    this.logger.info("completed response: ", { status });
    return requireRecord(JSON.parse(bodyString));
  }
}

import type { ServiceEndpoint } from "./endpoints";

/** What the middleware gets in place of the gateway's reply. It has no status and no headers. */
export interface MockAnswerRecord {
  bodyString: string;
}

/** Answers requests on the device from sample data. */
export interface MockDataService {
  /**
   * Resolves to a record with the answer's JSON text, or for the response type "base64" to the answer itself. Fails for
   * a request without a sample answer. Reads the request's path parameters before its first wait, so call it in the same
   * step as `applyParams`.
   */
  callService(endpoint: ServiceEndpoint, body?: string, responseType?: string): Promise<MockAnswerRecord | unknown>;
}

/** Says which requests are answered on the device. */
export interface MockDataServiceConfig {
  /** The flag of each request, in the order of display. Edit it in place: a change counts from the next request on. */
  readonly mockConfig: Map<ServiceEndpoint, boolean>;
  isMocked(endpoint: ServiceEndpoint): boolean;
}

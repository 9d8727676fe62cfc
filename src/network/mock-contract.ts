import type { ServiceEndpoint } from "./endpoints";

/** Stands in for the gateway's reply, without its status and headers. */
export interface MockAnswer {
  /** The answer as JSON text. */
  bodyString?: string;
  /** The content of a file, for the response type "base64": then the answer comes as it is, with no `bodyString`. */
  data?: string;
}

/** Answers requests on the device from sample data. */
export interface MockDataService {
  /**
   * Fails for a request without a sample answer. Reads the request's path parameters before its first wait, so call it
   * in the same step as `applyParams`.
   */
  callService(endpoint: ServiceEndpoint, body?: string, responseType?: string, language?: string): Promise<MockAnswer>;
}

/** Says which requests are answered on the device. */
export interface MockDataServiceConfig {
  /** The flag of each request, in the order of display. Edit it in place: a change counts from the next request on. */
  readonly mockConfig: Map<ServiceEndpoint, boolean>;
  isMocked(endpoint: ServiceEndpoint): boolean;
}

/** How the sample gateway receives members. Edit it in place: a change counts from the next sign-in on. */
export interface SampleSignIn {
  /** Sign-in, registration and recovery go on with a one-time code, and a few entries are refused. */
  asksSecondFactor: boolean;
  /** The member has a renewal date, and it is near. */
  isRenewalDue: boolean;
}

export interface SampleAnswers {
  readonly config: MockDataServiceConfig;
  readonly service: MockDataService;
  readonly signIn: SampleSignIn;
  /** What to open in place of a web page that sample content names. */
  toAddress(address: string): string;
}

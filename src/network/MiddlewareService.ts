import { EnvironmentConfig } from "../app/config/EnvironmentConfig";
import type { HttpAnswer } from "../platform/http";
import { uuid } from "../platform/random";
import type { EndpointPaths, ServiceEndpoint } from "./endpoints";
import type { MockAnswer, MockDataService, MockDataServiceConfig } from "./mock-contract";
import type { ServiceProvider } from "./PinSSLServiceProvider";
import type { Headers, ServiceConfig } from "./ServiceConfig";
import type { SessionHandler } from "./SessionHandler";
import { mayHaveSession, whileSessionLasts, withoutSession } from "./sessionGuards";

export enum Methods {
  PATCH = "PATCH",
  POST = "POST",
  PUT = "PUT",
  GET = "GET",
  DELETE = "DELETE",
}

/** What a request comes back with. A sample answer holds the content alone. */
export type ServiceAnswer = Partial<HttpAnswer> & MockAnswer;

export type ResponseHandler<T> = (answer: ServiceAnswer) => T;

export const DEFAULT_RESPONSE_HANDLER = (answer: ServiceAnswer) => answer;

/** The one road of all services to the gateway: builds each request and takes the session from its answer. */
export class MiddlewareService {
  constructor(
    private readonly endpoints: EndpointPaths,
    private readonly serviceConfig: ServiceConfig,
    private readonly serviceProvider: ServiceProvider,
    /** A release build has no sample answers. */
    private readonly mockDataService: MockDataService | undefined,
    private readonly mockDataServiceConfig: Pick<MockDataServiceConfig, "isMocked"> | undefined,
    private readonly sessionHandler: SessionHandler,
    /** The paths known by now; they serve the requests that `endpoints` lacks. */
    private readonly getCurrentEndpoints: () => EndpointPaths = () => ({}),
  ) {}

  /**
   * Sends one request. Everything up to the address is done before the first wait, so call it in the same step as
   * `applyParams`. Fails with the server's error body, or whatever the response handler throws.
   */
  async callService<T = ServiceAnswer>(
    endpoint: ServiceEndpoint,
    responseHandler: ResponseHandler<T | PromiseLike<T>> = DEFAULT_RESPONSE_HANDLER as ResponseHandler<T>,
    body?: string,
    headers?: Headers,
    timeout?: number,
    responseType?: string,
  ): Promise<T> {
    const method = this.getMethodFromString(endpoint.method);
    if (method !== Methods.GET && this.serviceConfig.isEmulation?.()) throw this.getEmulationError();
    const sample = this.getSampleAnswer(endpoint, body, responseType);
    if (sample) return responseHandler(await whileSessionLasts(this.sessionHandler, sample));

    const url = this.getUrl(endpoint);
    const hasSession = mayHaveSession(url, this.serviceConfig);
    const allHeaders = { ...this.serviceConfig.headers, ...this.getAdditionalHeaders(), ...headers };
    const answer = await whileSessionLasts(
      this.sessionHandler,
      this.serviceProvider.callService(
        url,
        body,
        hasSession ? allHeaders : withoutSession(allHeaders),
        method,
        timeout,
        false,
        responseType,
      ),
    );
    if (hasSession) {
      this.updateBaseUrl(answer.headers);
      this.sessionHandler.handleSession(answer.headers);
    }
    return responseHandler(answer);
  }

  /** The answer of the device, for a request that the sample data answers. */
  getSampleAnswer(endpoint: ServiceEndpoint, body?: string, responseType?: string): Promise<MockAnswer> | undefined {
    if (!this.mockDataServiceConfig?.isMocked(endpoint)) return undefined;
    return this.mockDataService?.callService(endpoint, body, responseType, this.language);
  }

  /** The language that the next answer comes in. */
  get language() {
    return this.serviceConfig.headers?.["x-kwex-language"];
  }

  /** Call it once a sign-in is complete: the next answers bring the member's own values. */
  onLogin() {
    this.sessionHandler.zuvsmc = "";
    this.sessionHandler.token = "";
  }

  getAdditionalHeaders(): Headers {
    const { yvuToken, zuvsmc, zuvToken } = this.sessionHandler;
    return {
      "meta-senderapp": "zuvmbl",
      "yvu-token": yvuToken,
      zuvsmc,
      "zuv-token": zuvToken || "Q",
      transactionid: uuid(),
    };
  }

  getUrl(endpoint: ServiceEndpoint): string {
    const path = endpoint.endpoint({ ...this.getCurrentEndpoints(), ...this.endpoints });
    if (!path) throw new Error(`No path for request ${endpoint.name}`);
    const memberUid = this.serviceConfig.memberUid?.();
    const filled = path.replace("{memberUid}", () => {
      if (!memberUid) throw new Error(`No member id for request ${endpoint.name}`);
      return encodeURIComponent(memberUid);
    });
    return filled.startsWith("https://") ? filled : this.serviceConfig.baseUrl() + filled;
  }

  getMethodFromString(text: string): Methods {
    const method = text.toUpperCase();
    return Object.hasOwn(Methods, method) ? (method as Methods) : Methods.GET;
  }

  getEmulationError() {
    return { errorCode: "emulation.500", errorMessage: "nonnonono emulation" };
  }

  /** Follows a session cookie of a state's member portal to that state's gateway, where the build names one. */
  updateBaseUrl(headers: Headers) {
    const cookie = headers["Set-Cookie"] ?? headers["set-cookie"] ?? "";
    const domain = this.cookieHasSmSessionDomain(cookie) && this.extractCookieDomain(cookie);
    if (!domain || this.serviceConfig.baseUrl().includes(domain)) return;
    const previous = this.serviceConfig.defaultUrl;
    const next = this.getBaseUrlByCookieDomain(domain);
    if (next === previous) return;
    this.serviceConfig.defaultUrl = next;
    console.info(`updated serviceConfig baseUrl from ${previous} to ${next}`);
  }

  cookieHasSmSessionDomain(cookie: string) {
    return cookie.startsWith("SMSESSION=") && cookie.includes("domain=");
  }

  extractCookieDomain(cookie: string): string | undefined {
    const piece = cookie.split(";").find((part) => part.includes("domain=."));
    return piece?.split("=")[1].slice(1);
  }

  getBaseUrlByCookieDomain(domain: string): string {
    const state = EnvironmentConfig.cookieDomainStates.get(domain);
    const url = state && this.serviceConfig.hotStateBaseUrls?.get(state);
    if (!url) console.warn(`no matching hotstate url found for cookie domain ${domain}`);
    return url || this.serviceConfig.baseUrl();
  }
}

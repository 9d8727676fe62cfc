import { describeFailure } from "../app/shared/describeFailure";
import type { Logger } from "../app/shared/Logger";
import { type HttpAnswer, http } from "../platform/http";
import { isRecord } from "../platform/merge";
import type { Provider } from "../types";
import type { Headers, ServiceConfig } from "./ServiceConfig";

export interface ServiceProvider {
  /** Fails with the server's error body and its `httpStatus`, or with a record of the code "1" when no answer came. */
  callService(
    url: string,
    body?: string,
    headers?: Headers,
    method?: string,
    timeout?: number,
    isUnpinned?: boolean,
    responseType?: string,
  ): Promise<HttpAnswer>;
}

/** The road to the member gateway: one request over a connection that accepts only the gateway's certificates. */
export class PinSSLServiceProvider implements ServiceProvider {
  constructor(
    private readonly logger: Logger,
    private readonly serviceConfig: Pick<ServiceConfig, "certs" | "timeoutInterval">,
    private readonly isSslPinningDisabled: Provider<boolean>,
  ) {
    // Each sign-in period starts without the cookies of the last one.
    http.resetCookies();
  }

  async callService(
    url: string,
    body?: string,
    { ResetCookies, ...headers }: Headers = {},
    method = "GET",
    timeout?: number,
    isUnpinned = false,
    responseType?: string,
  ): Promise<HttpAnswer> {
    const isDisabled = this.isSslPinningDisabled.get();
    // What a query asks for may tell of the member's health.
    const [address] = url.split("?");
    this.logger.info(
      `making service call to ${address} with method ${method} and is isSslPinningDisabled ${isDisabled}`,
    );
    try {
      if (ResetCookies) await http.resetCookies();
      const answer = await http.request(url, {
        body,
        headers: Object.fromEntries(Object.entries(headers).filter(([, value]) => value)),
        isConfidential: true,
        method,
        responseType,
        sslPinning: isUnpinned || isDisabled ? undefined : { certs: this.serviceConfig.certs },
        timeoutInterval: timeout ?? this.serviceConfig.timeoutInterval ?? 45000,
      });
      this.logger.info("completed response: ", { status: answer.status });
      return answer;
    } catch (failure) {
      try {
        this.report(failure);
      } finally {
        this.throwError(failure);
      }
    }
  }

  throwError(failure: unknown): never {
    const { bodyString, status } = Object(failure) as Partial<HttpAnswer>;
    if (status || bodyString) throw withStatus(readErrorBody(bodyString), status); // the connection is fine
    throw { errorCode: "1", errorMessage: "", errorTitle: "Connectivity Error", primaryButtonTitle: "OK" };
  }

  private report(failure: unknown) {
    const description = describeFailure(failure);
    this.logger.warn("error in service call:", description);
    this.logger.error(`error in service call: ${JSON.stringify(description, null, "\t")}`);
  }
}

/** Empty for a body that is no record, such as a proxy's error page. */
function readErrorBody(text = "") {
  try {
    const body: unknown = JSON.parse(text);
    return isRecord(body) ? body : {};
  } catch {
    return {};
  }
}

/** The body may have a `status` of its own. A copy of the record is still the body as it came. */
const withStatus = (body: Record<string, unknown>, status?: number) =>
  Object.defineProperty(body, "httpStatus", { enumerable: false, value: status });

import type { ServiceEndpoint } from "../network/endpoints";
import type { MiddlewareService, ServiceAnswer } from "../network/MiddlewareService";

/**
 * What the services of the member API share. An operation fails with whatever its request failed with. Fill a
 * request's path (`applyParams`) in the same step as the call that sends it.
 */
export abstract class AbstractService {
  constructor(protected readonly middlewareService: MiddlewareService) {}

  /** Throws for a body that is missing or no JSON. */
  protected parseResponse<T = any>({ bodyString = "" }: ServiceAnswer): T {
    return JSON.parse(bodyString);
  }

  /** Leaves unset fields out and keeps null. */
  protected stringify(value: unknown): string {
    return JSON.stringify(value);
  }

  /** Sends a record, if there is one, and gives the parsed answer. */
  protected ask<T = any>(endpoint: ServiceEndpoint, record?: unknown): Promise<T> {
    return this.middlewareService.callService<T>(
      endpoint,
      (answer) => this.parseResponse(answer),
      this.stringify(record),
    );
  }

  /** Sends a record, if there is one, where the content of the answer doesn't matter. */
  protected send(endpoint: ServiceEndpoint, record?: unknown): Promise<ServiceAnswer> {
    return this.middlewareService.callService(endpoint, undefined, this.stringify(record));
  }
}

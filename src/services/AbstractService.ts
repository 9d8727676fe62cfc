import type { ServiceEndpoint } from "../network/endpoints";
import type { MiddlewareService, ServiceAnswer } from "../network/MiddlewareService";
import { isWebPage } from "../platform/http/isWebPage";
import { markStaleAfter } from "../platform/http/markStaleAfter";
import { mayHaveArrived } from "../platform/http/mayHaveArrived";
import { createServiceError, type ServerRecord } from "../types";
import { requireRecord, requireRecords } from "./readers";

function refuseWebPage(answer: ServiceAnswer) {
  if (isWebPage(answer.bodyString)) throw new Error("A web page came in place of the answer");
  return answer;
}

/**
 * What the services of the member API share. An operation fails with whatever its request failed with. Fill a
 * request's path (`applyParams`) in the same step as the call that sends it.
 */
export abstract class AbstractService {
  constructor(protected readonly middlewareService: MiddlewareService) {}

  /** Throws for a body that is missing or no JSON. */
  protected parseResponse({ bodyString = "" }: ServiceAnswer): unknown {
    return JSON.parse(bodyString);
  }

  /** Leaves unset fields out and keeps null. */
  protected stringify(value: unknown): string {
    return JSON.stringify(value);
  }

  /** Sends a record, if there is one, and gives the parsed answer, whatever it is. */
  protected askValue(endpoint: ServiceEndpoint, record?: unknown): Promise<unknown> {
    return this.middlewareService.callService(endpoint, (answer) => this.parseResponse(answer), this.stringify(record));
  }

  /** Fails unless the answer is a record. */
  protected async ask(endpoint: ServiceEndpoint, record?: unknown): Promise<ServerRecord> {
    return requireRecord(await this.askValue(endpoint, record));
  }

  /** Fails unless the answer is a list, and gives its records. */
  protected async askList(endpoint: ServiceEndpoint, record?: unknown): Promise<ServerRecord[]> {
    return requireRecords(await this.askValue(endpoint, record));
  }

  /** Sends a record, if there is one, where the content of the answer doesn't matter, unless it is a web page. */
  protected send(endpoint: ServiceEndpoint, record?: unknown): Promise<ServiceAnswer> {
    return this.middlewareService.callService(endpoint, refuseWebPage, this.stringify(record));
  }

  /** `markStaleAfter`; what must not be repeated unchecked fails with `unansweredCode` when it may have been carried out. */
  protected async write<T>(writing: Promise<T>, markStale: () => void, unansweredCode?: string): Promise<T> {
    try {
      return await markStaleAfter(writing, markStale);
    } catch (failure) {
      throw unansweredCode && mayHaveArrived(failure) ? createServiceError(unansweredCode) : failure;
    }
  }
}

/*
 * Keeps a map from each endpoint to its open stream and payload, so a second subscription to the
 * same endpoint is refused while the first stands. Results of the repetition and of a run out of
 * turn go through the same stream and so reach the same callback.
 */
import type { ServiceEndpoint } from "../endpoints";
import type { ErrorConfig, PollingOptions, ServiceExecutor } from "../ServiceExecutor";
import type { PollingStream } from "./PollingStream";

interface SubscriptionOptions<T> {
  endpoint: ServiceEndpoint;
  params?: PollingOptions;
  callback(result: T): void;
}

/** The requests that are repeated while something shows their results: at most one subscription for each. */
export class ServiceSubscriptionHandler {
  private readonly serviceSubscriptions = new Map<ServiceEndpoint, { payload: unknown; stream: PollingStream }>();

  constructor(private readonly executor: ServiceExecutor) {}

  createSubscription<T>({ callback, endpoint, params }: SubscriptionOptions<T>): boolean {
    if (this.serviceSubscriptions.has(endpoint)) return false;
    const stream = this.executor.subscribe(endpoint, params);
    // The stream starts with null, which is withheld from the callback. So is every other falsy
    // result, such as 0 or an empty string.
    stream.subscribe((result) => result && callback(result as T));
    this.serviceSubscriptions.set(endpoint, { payload: params?.payload, stream });
    return true;
  }

  deleteSubscription(endpoint: ServiceEndpoint): boolean {
    this.serviceSubscriptions.get(endpoint)?.stream.close();
    return this.serviceSubscriptions.delete(endpoint);
  }

  deleteAllSubscriptions() {
    for (const endpoint of [...this.serviceSubscriptions.keys()]) this.deleteSubscription(endpoint);
  }

  /** Runs the request once, out of turn. */
  invokeSubscription(endpoint: ServiceEndpoint, showLoadingIndicator = false, errorConfig?: ErrorConfig): boolean {
    const subscription = this.serviceSubscriptions.get(endpoint);
    // False means that nothing is subscribed; true means only that the request was started, not
    // that it succeeded.
    if (!subscription) return false;
    const { payload, stream } = subscription;
    this.executor
      .execute(endpoint, { payload, showLoadingIndicator, ...(errorConfig && { errorConfig }) })
      .then((result) => stream.next(result))
      .catch(() => {}); // the member has been told
    return true;
  }
}

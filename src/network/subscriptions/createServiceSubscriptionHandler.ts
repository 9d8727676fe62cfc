/*
 * Builds handlers that hold one object for each subscribed endpoint, able to run its request out
 * of turn and to start or end the listening. `open` makes that object around a stream of the
 * executor, but the callback gets nothing until `setActive(true)`. Repeated results and those of
 * `invoke` share the stream.
 */
import type { ServiceEndpoint } from "../endpoints";
import type { ErrorConfig, PollingOptions, ServiceExecutor } from "../ServiceExecutor";
import type { PollingStream } from "./PollingStream";

interface SubscriptionOptions<T> {
  endpoint: ServiceEndpoint;
  params?: PollingOptions;
  callback(result: T): void;
}

interface ServiceSubscription {
  /** Runs the request once, out of turn. */
  invoke(showLoadingIndicator?: boolean, errorConfig?: ErrorConfig): void;
  observer: PollingStream;
  setActive(isActive: boolean): void;
}

/** The requests that are repeated while something shows their results: at most one subscription for each. */
export class ServiceSubscriptionHandler {
  readonly serviceSubscriptions = new Map<ServiceEndpoint, ServiceSubscription>();

  constructor(private readonly executor: ServiceExecutor) {}

  createSubscription<T>(options: SubscriptionOptions<T>): boolean {
    if (this.serviceSubscriptions.has(options.endpoint)) return false;
    const subscription = this.open(options);
    this.serviceSubscriptions.set(options.endpoint, subscription);
    // The entry is in the map before the callback is attached, so a callback that runs at once
    // already finds its subscription there.
    subscription.setActive(true);
    return true;
  }

  deleteSubscription(endpoint: ServiceEndpoint): boolean {
    this.serviceSubscriptions.get(endpoint)?.setActive(false);
    return this.serviceSubscriptions.delete(endpoint);
  }

  deleteAllSubscriptions() {
    for (const endpoint of [...this.serviceSubscriptions.keys()]) this.deleteSubscription(endpoint);
  }

  invokeSubscription(endpoint: ServiceEndpoint, showLoadingIndicator = false, errorConfig?: ErrorConfig): boolean {
    const subscription = this.serviceSubscriptions.get(endpoint);
    subscription?.invoke(showLoadingIndicator, errorConfig);
    // Tells whether there was a subscription to run, not how the request ended.
    return subscription !== undefined;
  }

  private open<T>({ endpoint, params, callback }: SubscriptionOptions<T>): ServiceSubscription {
    const observer = this.executor.subscribe<T>(endpoint, params);
    // Stays true once set, so a second `setActive(true)` doesn't attach the callback again.
    let isListening = false;
    return {
      observer: observer as PollingStream,
      invoke: (showLoadingIndicator = false, errorConfig) => {
        this.executor
          .execute<T>(endpoint, { payload: params?.payload, showLoadingIndicator, ...(errorConfig && { errorConfig }) })
          .then((result) => observer.next(result))
          .catch(() => {}); // the member has been told
      },
      // Falsy results, such as the null that the stream starts with, don't reach the callback.
      // Ending closes the stream for good, so whoever wants results again creates a new
      // subscription.
      setActive: (isActive) => {
        if (!isActive) observer.close();
        else if (!isListening) observer.subscribe((result) => result && callback(result));
        isListening ||= isActive;
      },
    };
  }
}

export const createServiceSubscriptionHandler = (executor: ServiceExecutor) => new ServiceSubscriptionHandler(executor);

import equal from "fast-deep-equal";
import { describeFailure } from "../app/shared/describeFailure";
import { ErrorModalHandler } from "../app/shared/handlers/ErrorModalHandler";
import { LoadingIndicatorHandler } from "../app/shared/handlers/LoadingIndicatorHandler";
import type { Logger } from "../app/shared/Logger";
import { merge } from "../app/shared/merge";
import type { ServiceEndpoint } from "./endpoints";
import type { FiledError } from "./errors";
import { PollingStream } from "./subscriptions/PollingStream";

/** A failure as the member is told of it: the record of the error catalogue for its code. */
export type DisplayRecord = FiledError;

/** What one caller wants to happen when its request fails. Every function gets the code of the record shown. */
export interface ErrorConfig {
  /** False keeps the error modal closed for this code; the caller then tells the member itself. */
  showModal?(code: string): boolean;
  primaryButtonAction?(code: string): void;
  secondaryButtonAction?(code: string): void;
  tertiaryButtonAction?(code: string): void;
  /** The modal was closed by a press outside it. */
  onPressBackground?(code: string): void;
  /** The modal stays open: hide it when the footer leaves the screen. */
  onPressFooter?(code: string): void;
  footerText?(code: string): string;
  /** A link of the message was pressed. Without it the link's address opens. */
  onPressLinkAction?(argument?: unknown): void;
}

/** What one caller gives along with its request. */
export interface CallOptions<P = unknown> {
  payload?: P;
  /** Keeps the busy overlay up until the request has settled; true unless given. */
  showLoadingIndicator?: boolean;
  errorConfig?: ErrorConfig;
  headers?: Record<string, string>;
}

/** The options of a call; a request that takes a payload can't go without them. */
export type CallArguments<Payload> = undefined extends Payload
  ? [options?: CallOptions<Payload>]
  : [options: CallOptions<Payload> & { payload: Payload }];

export interface PollingOptions<P = unknown> extends CallOptions<P> {
  /** Milliseconds between two runs; without it there is one run. */
  interval?: number;
  /** Gives the payload of each run; `payload` stands in where it gives none. */
  getPayload?(): P | undefined;
  /** The first run counts for the busy overlay; later ones never do. */
  showLoadingIndicatorFirstCall?: boolean;
  /** Hands over results that equal the one before, too. */
  alwaysReturnResults?: boolean;
}

export interface Router {
  route(endpoint: ServiceEndpoint, params: CallOptions, environment: string, logger: Logger): Promise<unknown>;
}

const defaults: CallOptions = { showLoadingIndicator: true, errorConfig: { showModal: () => true } };

const standByRouter: Router = { route: async () => ({}) };

/** The door through which screens send requests: keeps the busy overlay up and tells the member of failures. */
export class ServiceExecutor {
  readonly subjectMap = new Map<string, PollingStream>();
  private activeCallCount = 0;

  constructor(
    private readonly environment: string,
    private readonly getMappedException: (failure: unknown) => DisplayRecord,
    private readonly logger: Logger,
    private router: Router = standByRouter,
    private readonly defaultServiceParams = defaults,
  ) {}

  /** Fails with a `DisplayRecord`, which the member has seen unless `showModal` declined its code. */
  async execute<P, A>(endpoint: ServiceEndpoint<P, A>, ...[params]: CallArguments<NoInfer<P>>): Promise<A> {
    const options = merge<CallOptions>(this.defaultServiceParams, params);
    this.startLoadingIndicator(options);
    try {
      return (await this.routeServiceCall(endpoint, options)) as A;
    } catch (failure) {
      return await this.handleException(failure, options);
    } finally {
      this.finishLoadingIndicator(options);
    }
  }

  /** Repeats a request and streams its results; a failed run gives a record that holds only `errorCode`. */
  subscribe<T = unknown>(endpoint: ServiceEndpoint, params?: PollingOptions): PollingStream<T> {
    const options = merge<PollingOptions>(this.defaultServiceParams, params);
    let isCounted = options.showLoadingIndicatorFirstCall;
    if (isCounted) this.startLoadingIndicator(options);
    const release = () => {
      if (isCounted) this.finishLoadingIndicator(options);
      isCounted = false;
    };

    let last: unknown;
    const run = async () => {
      try {
        const payload = options.getPayload?.() ?? options.payload;
        const result = await this.routeServiceCall(endpoint, { ...options, payload });
        if (options.alwaysReturnResults || !equal(result, last)) {
          last = result;
          stream.next(result as T);
        }
      } catch (failure) {
        const { code, errorCode } = Object(failure);
        stream.next({ errorCode: code ?? errorCode } as T);
      }
      release();
    };
    const first = setTimeout(run, 0);
    const later = options.interval ? setInterval(run, options.interval) : undefined;

    const stream = new PollingStream<T>(() => {
      clearTimeout(first);
      clearInterval(later);
      release();
      this.subjectMap.delete(endpoint.name);
    });
    this.subjectMap.set(endpoint.name, stream as PollingStream);
    return stream;
  }

  /** Later calls, and later runs of a repeated request, go through this router. */
  updateRouter(router: Router) {
    this.router = router;
  }

  async routeServiceCall(endpoint: ServiceEndpoint, params: CallOptions): Promise<unknown> {
    return this.router.route(endpoint, params, this.environment, this.logger);
  }

  startLoadingIndicator({ showLoadingIndicator }: CallOptions) {
    if (!showLoadingIndicator) return;
    this.activeCallCount += 1;
    LoadingIndicatorHandler.show();
  }

  finishLoadingIndicator({ showLoadingIndicator }: CallOptions) {
    if (!showLoadingIndicator) return;
    this.activeCallCount -= 1;
    if (this.activeCallCount === 0) LoadingIndicatorHandler.hide();
  }

  async handleException(failure: unknown, { errorConfig }: CallOptions): Promise<never> {
    this.logger.warn("caught exception in service executor:", describeFailure(failure));
    const error = this.getMappedException(failure);
    if (errorConfig?.showModal?.(error.errorCode)) ErrorModalHandler.show(error, errorConfig);
    throw error;
  }
}

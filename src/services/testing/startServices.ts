import { Logger, LogLevel } from "../../app/shared/Logger";
import { getInitialAppState } from "../../app/state/AppState";
import * as requests from "../../network/endpoints";
import { MedicaidRouter } from "../../network/MedicaidRouter";
import { MedicaidServiceConfig } from "../../network/MedicaidServiceConfig";
import { MiddlewareService } from "../../network/MiddlewareService";
import { PinSSLServiceProvider } from "../../network/PinSSLServiceProvider";
import { type CallOptions, ServiceExecutor } from "../../network/ServiceExecutor";
import { SessionHandler } from "../../network/SessionHandler";
import { type HttpRequest, http } from "../../platform/http";
import { Provider } from "../../types";
import { createEventBus, type ServiceMessage } from "../ServiceActions";
import { createServices, type ServiceInputs } from "../ServiceFactories";

interface Sent extends HttpRequest {
  /** Method and path, such as "GET secure/idcard". */
  request: string;
  /** The parsed body. */
  record?: unknown;
}

/** Every request of the catalogue has a path here: its own name where the built-in table has none. */
const allPaths = Object.fromEntries([
  ...Object.keys(requests).map((name) => [name, name]),
  ...Object.entries(requests.defaultEndpointPaths),
]);

interface Options extends Partial<ServiceInputs> {
  /** Path templates in place of the usual ones. */
  paths?: Record<string, string>;
}

/** The real pipeline and services; only the HTTP client is a recording. Fails requests with their unmapped failure. */
export function startServices({ paths, ...inputs }: Options = {}) {
  const sent: Sent[] = [];
  const answers: unknown[] = [];
  jest.spyOn(http, "resetCookies").mockResolvedValue();
  jest.spyOn(http, "request").mockImplementation(async (url, request = {}) => {
    const path = url.replace("https://gateway.example.com/", "");
    const record = request.body === undefined ? undefined : JSON.parse(request.body);
    sent.push({ ...request, request: `${request.method} ${path}`, ...(record !== undefined && { record }) });
    const answer = answers.length ? await answers.shift() : {};
    if (answer instanceof Failure)
      throw { status: answer.status, headers: {}, bodyString: JSON.stringify(answer.record) };
    const bodyString = typeof answer === "string" ? answer : JSON.stringify(answer);
    return { status: 200, headers: {}, bodyString, data: bodyString };
  });
  for (const channel of ["info", "warn"] as const) jest.spyOn(console, channel).mockImplementation(() => {});

  const context = { state: getInitialAppState() };
  context.state.memberContext.mbrUid = "M1";
  const logger = new Logger(false, LogLevel.WARN);
  const session = new SessionHandler();
  const config = new MedicaidServiceConfig(context, session);
  const middleware = new MiddlewareService(
    { ...allPaths, ...paths },
    config,
    new PinSSLServiceProvider(logger, config, new Provider(() => false)),
    { callService: async () => ({}) },
    { isMocked: () => false },
    session,
  );
  const eventBus = createEventBus();
  const events: ServiceMessage[] = [];
  eventBus.subscribe((message) => events.push(message));
  const services = createServices({
    eventBus,
    handleYvuToken: () => {},
    isTwoFactorEnabled: true,
    logger,
    middleware,
    mockModeProvider: new Provider(() => false),
    onAppInit: () => {},
    onPostInit: () => {},
    ...inputs,
  });
  const executor = new ServiceExecutor("SIT1", (failure) => failure as never, logger, new MedicaidRouter(services));

  return {
    context,
    eventBus,
    /** Every message of the bus so far. */
    events,
    middleware,
    /** For the operations that the router doesn't know. */
    services,
    session,
    /** Every request so far. */
    sent,
    /** Queues what the next requests come back with: a record, a body text, a `Failure` or a promise. Later ones get "{}". */
    answer: (...next: unknown[]) => void answers.push(...next),
    // biome-ignore lint/suspicious/noExplicitAny: these tests send and read what the types don't allow, as a gateway may.
    execute: <T = any>(endpoint: requests.ServiceEndpoint, payload?: unknown, options?: CallOptions) =>
      executor.execute(endpoint, { payload, errorConfig: { showModal: () => false }, ...options }) as Promise<T>,
  };
}

/** An answer with an error status: a refusal, unless it is 500 or more. */
export class Failure {
  constructor(
    readonly record: unknown = { errorCode: "made.up" },
    readonly status = 422,
  ) {}
}

/*
 * Runs service requests through the executor, router and middleware against a small HTTP gateway,
 * and checks what goes out, what comes back and how failures surface. A request goes from the
 * executor to a router, on to one of the services and then to the middleware, which calls the
 * gateway or the sample service. Every test builds its own pipeline or executor, so session,
 * content and app state don't leak between tests. What is shared is the gateway, renewed around
 * each test, and the handlers for the error modal and the loading indicator, which are registered
 * globally. Tests steer a run by setting `gateway.answer` and changing `context.state`, then read
 * `gateway.received`.
 */
import { ErrorModalHandler } from "../app/shared/handlers/ErrorModalHandler";
import { LoadingIndicatorHandler } from "../app/shared/handlers/LoadingIndicatorHandler";
import { Logger, LogLevel } from "../app/shared/Logger";
import { getInitialAppState } from "../app/state/AppState";
import type { RouterServices } from "../services/ServiceFactories";
import { Languages, Provider, StateLob } from "../types";
import { AppContent } from "./content/AppContent";
import {
  APP_INIT,
  CANCEL_ORDER,
  GET_ID_CARDS,
  GET_PAYMENT_HISTORY,
  LOGOUT,
  type ServiceEndpoint,
  UPDATE_EMAIL,
} from "./endpoints";
import { findError } from "./errors";
import { MedicaidRouter } from "./MedicaidRouter";
import { MedicaidServiceConfig } from "./MedicaidServiceConfig";
import { MiddlewareService, type ServiceAnswer } from "./MiddlewareService";
import { PinSSLServiceProvider } from "./PinSSLServiceProvider";
import { type CallOptions, ServiceExecutor } from "./ServiceExecutor";
import { SessionHandler } from "./SessionHandler";
import { startGateway } from "./testing/startGateway";

type Gateway = Awaited<ReturnType<typeof startGateway>>;

/**
 * Throws on text that isn't JSON, so a page sent with status 200 still ends as a failure of the
 * request.
 */
const parse = ({ bodyString = "" }: ServiceAnswer) => JSON.parse(bodyString);

let gateway: Gateway;
beforeEach(async () => {
  // Has to be done before `createPipeline` runs, which reads `gateway.baseUrl` at once.
  gateway = await startGateway();
  // The spies keep the test output quiet and also record the calls, which the test about the log
  // reads back.
  jest.spyOn(console, "warn").mockImplementation(() => {});
  jest.spyOn(console, "info").mockImplementation(() => {});
});
afterEach(async () => {
  await gateway.stop();
  jest.restoreAllMocks();
});

/** The real pipeline; a few small services stand for the service layer. */
function createPipeline({ isMocked = false } = {}) {
  // Content and configuration hold this same object, so a test may replace `context.state` or
  // change it in place between two requests. Replacing the context itself would cut them off from
  // the change.
  const context = { state: getInitialAppState() };
  const content = new AppContent(context);
  const session = new SessionHandler();
  const config = new MedicaidServiceConfig(context, session);
  // Sends requests to the test's own gateway. A test that needs another target must overwrite this
  // after `createPipeline`.
  config.defaultUrl = gateway.baseUrl;
  const logger = new Logger(false, LogLevel.INFO);
  // The table of paths goes in twice: as it is now, and as a function that reads
  // `content.endpoints` anew, so that paths taken in later can be found. `isMocked` gives one
  // answer for all requests, and a sample answer carries the endpoint's name to show where it came
  // from.
  const middleware = new MiddlewareService(
    content.endpoints,
    config,
    new PinSSLServiceProvider(logger, config, new Provider(() => false)),
    { callService: async (endpoint) => ({ bodyString: JSON.stringify({ sample: endpoint.name }) }) },
    { isMocked: () => isMocked },
    session,
    () => content.endpoints,
  );
  // Holds just the operations that these tests reach through the router, hence the cast.
  const services = {
    accountService: { getPaymentHistory: () => middleware.callService(GET_PAYMENT_HISTORY, parse) },
    appDataService: {
      // `applyParams` and `callService` run in one step. With a wait between them, another request
      // of the same constant could put in its own parameters first.
      appInit: (appId: string, language: string, version = "v1") =>
        middleware.callService(
          APP_INIT.applyParams([
            ["appId", appId],
            ["language", language],
            ["version", version],
          ]),
          parse,
        ),
    },
    idCardsService: { getIdCards: () => middleware.callService(GET_ID_CARDS, parse) },
    liveChatService: { closeOpenChat: async () => {} },
    logoutService: { logout: () => middleware.callService(LOGOUT, undefined, "{}") },
    memberProfileService: {
      updateEmail: (payload: unknown) => middleware.callService(UPDATE_EMAIL, parse, JSON.stringify(payload)),
    },
    ordersService: {
      cancelOrder: (order: string) =>
        middleware.callService(CANCEL_ORDER.applyParams([["orderNumber", order]]), parse, "{}"),
    },
  } as unknown as RouterServices;
  const getMappedException = (failure: unknown) => {
    // `Object` turns null or undefined into an empty object, so taking it apart can't throw.
    // `code` wins and `errorCode` steps in when it is undefined: `{ errorCode: "auth.401.13" }` is
    // looked up as "auth.401.13". The language is read at the time of the failure.
    const { errorCode, code = errorCode } = Object(failure);
    return findError(content.exceptions[context.state.selectedLanguage], code);
  };
  // These services take other payloads than the real ones.
  const executor: { execute(endpoint: ServiceEndpoint, options?: CallOptions): Promise<unknown> } = new ServiceExecutor(
    "SIT1",
    getMappedException,
    logger,
    new MedicaidRouter(services),
  );
  return { config, content, context, executor, middleware, session };
}

test("a request carries the standing headers, the member's session and its body", async () => {
  const { context, executor } = createPipeline();
  gateway.answer = () => ({
    headers: { "smsession-cookie": "SMSESSION=abc; path=/", "x-kwex-token": " token ", zuvsmc: "smc" },
    body: { ok: true },
  });

  // Must settle before the second request starts, because its answer fills the session that the
  // second one is expected to carry.
  await expect(executor.execute(UPDATE_EMAIL, { payload: { email: "a@b.c" } })).resolves.toEqual({ ok: true });
  context.state = {
    ...context.state,
    selectedLanguage: Languages.ES,
    memberContext: { stateLob: StateLob.GA },
    userData: { ...context.state.userData, userName: "maria" },
  };
  await executor.execute(GET_ID_CARDS);

  const [first, second] = gateway.received;
  expect(first).toMatchObject({ method: "POST", path: "/secure/profile/email", body: '{"email":"a@b.c"}' });
  expect(first.headers).toMatchObject({
    "content-type": "application/json",
    "meta-senderapp": "zuvmbl",
    "x-kwex-appid": "RODIVA",
    "x-kwex-appversion": "1.4.1",
    "x-kwex-language": "EN",
    "x-kwex-state": "RODIVA",
    "x-routing-key": "4",
    "zuv-token": "Q",
    transactionid: expect.stringMatching(/^[\da-f-]{36}$/),
  });
  // No answer has set a session yet when the first request leaves.
  expect(first.headers).not.toHaveProperty("cookie");
  expect(second).toMatchObject({ method: "GET", path: "/secure/idcard", body: "" });
  // The token arrived as " token " and goes out trimmed. User name, language and state come from
  // the replaced state, so they are read per request.
  expect(second.headers).toMatchObject({
    cookie: "SMSESSION=abc; path=/",
    smuser: "maria",
    "x-kwex-language": "ES",
    "x-kwex-state": "GA",
    "x-kwex-token": "token",
    "zuv-smsession": "SMSESSION=abc; path=/",
    zuvsmc: "smc",
  });
  expect(second.headers.transactionid).not.toBe(first.headers.transactionid);
});

test("two requests of one constant at the same time keep their own parameters", async () => {
  const { executor } = createPipeline();
  await Promise.all(["EN", "ES"].map((payload) => executor.execute(APP_INIT, { payload })));
  // Sorted because the two requests may arrive in either order.
  expect(gateway.received.map(({ path }) => path).sort()).toEqual([
    "/public/content/RODIVA_EN_pre_v1",
    "/public/content/RODIVA_ES_pre_v1",
  ]);
});

describe("paths", () => {
  test("come from the start-up content where the built-in table has none, as soon as it is there", async () => {
    const { content, executor } = createPipeline();
    // With no path known, the request fails before it reaches the gateway: the list at the end of
    // the test has no trace of it.
    await expect(executor.execute(CANCEL_ORDER, { payload: "7/1" })).rejects.toMatchObject({ errorCode: "500" });
    // LOGOUT has a built-in path, so "elsewhere" must not replace it. CANCEL_ORDER has none and
    // takes this one, with "7/1" encoded as "7%2F1" so that its slash doesn't split the path.
    content.takeIn({ endpoints: { CANCEL_ORDER: "orders/{orderNumber}/cancel", LOGOUT: "elsewhere" } }, Languages.EN);
    await executor.execute(CANCEL_ORDER, { payload: "7/1" });
    await executor.execute(LOGOUT);
    expect(gateway.received.map(({ path }) => path)).toEqual(["/orders/7%2F1/cancel", "/secure/logout"]);
  });

  test("name the signed-in member", async () => {
    const { context, executor } = createPipeline();
    context.state.memberContext = { mbrUid: "12 3" };
    await executor.execute(GET_PAYMENT_HISTORY);
    expect(gateway.received[0].path).toMatch(/get-payment-history\/12%203$/);
  });

  // The second address has a familiar-looking name before the "@", where a URL keeps user info, so
  // its real host is the part after it. The third merely ends in the same letters as a plan host,
  // without the dot that would make it a subdomain.
  test.each([
    ["https://services.example.com/cancel", true],
    ["https://gateway.example.com@elsewhere.example/cancel", false],
    ["https://notexample.com/cancel", false],
  ])("that lead to %s: the session goes along is %s", async (address, hasSession) => {
    const { content, context, session } = createPipeline();
    session.cookie = "SMSESSION=secret";
    // The answer also tries to set a new session cookie, so the test covers both directions: what
    // is sent and what is taken in.
    const callService = jest.fn().mockResolvedValue({ status: 200, headers: { "smsession-cookie": "SMSESSION=x" } });
    const config = new MedicaidServiceConfig(context, session);
    content.updateEndpoints({ CANCEL_ORDER: address }, Languages.EN);
    const middleware = new MiddlewareService(
      content.endpoints,
      config,
      { callService },
      { callService: jest.fn() },
      { isMocked: () => false },
      session,
    );
    await middleware.callService(CANCEL_ORDER.applyParams([]), undefined, "{}", { SMUSER: "maria" });
    const [url, , headers] = callService.mock.calls[0];
    expect(url).toBe(address);
    // `toEqual` rejects extra headers, so neither the cookie nor the caller's own SMUSER may slip
    // through. The last check shows that such a host can't replace the stored session either.
    if (hasSession) expect(headers).toMatchObject({ Cookie: "SMSESSION=secret", SMUSER: "maria" });
    else expect(headers).toEqual({ "Content-Type": "application/json", "x-kwex-language": "EN" });
    expect(session.cookie).toBe(hasSession ? "SMSESSION=x" : "SMSESSION=secret");
  });
});

describe("a failure", () => {
  const show = jest.fn();
  beforeEach(() => {
    // `show` is shared by the tests of this group, and calls left from one would upset the check
    // that nothing was shown.
    show.mockClear();
    ErrorModalHandler.register({ show, hide: jest.fn() });
  });

  // "toString" is a name that every plain object inherits, so a careless lookup would find a
  // function in place of an error. The body "null" is valid JSON but has no properties to read.
  // Both must end in the general code "500".
  test.each([
    ["a code of the catalogue", { status: 401, body: { errorCode: "auth.401.13" } }, "auth.401.13"],
    ["a code that the catalogue lacks", { status: 409, body: { errorCode: "toString" } }, "500"],
    ["an empty record", { status: 500, body: "null" }, "500"],
    ["no body", { status: 503, body: "" }, "500"],
    ["a page in place of JSON", { status: 502, body: "<html>" }, "500"],
    ["a success that can't be read", { status: 200, body: "<html>" }, "500"],
  ])("with %s is shown and told to the caller", async (_kind, answer, errorCode) => {
    const { executor } = createPipeline();
    gateway.answer = () => answer;
    const errorConfig = { onPressFooter: jest.fn() };
    await expect(executor.execute(GET_ID_CARDS, { errorConfig })).rejects.toMatchObject({ errorCode });
    expect(show).toHaveBeenCalledWith(expect.objectContaining({ errorCode }), expect.objectContaining(errorConfig));
  });

  test("without an answer is shown in the member's language", async () => {
    const { config, context, executor } = createPipeline();
    context.state.selectedLanguage = Languages.ES;
    // Replaces the gateway with a local port where no server is expected, so the request fails
    // without any HTTP answer.
    config.defaultUrl = "http://127.0.0.1:1/";
    await expect(executor.execute(GET_ID_CARDS)).rejects.toMatchObject({
      errorTitle: "No podemos conectarnos con nuestro servicio",
    });
  });

  test("that the caller declines is told to the caller alone", async () => {
    const { executor } = createPipeline();
    gateway.answer = () => ({ status: 401, body: { errorCode: "made.up" } });
    const showModal = jest.fn(() => false);
    await expect(executor.execute(GET_ID_CARDS, { errorConfig: { showModal } })).rejects.toMatchObject({
      errorCode: "500",
    });
    // The caller is asked with the mapped code, "500", and not with the unknown one from the
    // answer. Returning false keeps the modal closed, yet the promise still rejects.
    expect(showModal).toHaveBeenCalledWith("500");
    expect(show).not.toHaveBeenCalled();
  });

  test("leaves nothing of an answer in the log", async () => {
    const { executor } = createPipeline();
    gateway.answer = () => ({ status: 400, body: "diagnosis" });
    await executor.execute(GET_ID_CARDS).catch(() => {});
    const lines = [...jest.mocked(console.warn).mock.calls, ...jest.mocked(console.info).mock.calls];
    expect(lines.join()).toContain("error in service call");
    // Looks for a fragment, since the message of a JSON syntax error can quote the start of the
    // text it failed on.
    expect(lines.join()).not.toContain("diag");
  });
});

test("while a member is emulated nothing is written, but everything can be read", async () => {
  const { context, executor } = createPipeline();
  context.state.isEmulation = true;
  // The write is refused on the device: the gateway sees the later read alone.
  await expect(executor.execute(UPDATE_EMAIL, { payload: {} })).rejects.toMatchObject({ errorCode: "emulation.500" });
  await executor.execute(GET_ID_CARDS);
  expect(gateway.received.map(({ path }) => path)).toEqual(["/secure/idcard"]);
});

test("sample answers need no gateway", async () => {
  const { executor } = createPipeline({ isMocked: true });
  await expect(executor.execute(GET_ID_CARDS)).resolves.toEqual({ sample: "GET_ID_CARDS" });
  expect(gateway.received).toEqual([]);
});

test("the busy overlay stays up until the last request that asked for it has settled", async () => {
  const { executor } = createPipeline();
  const steps: string[] = [];
  LoadingIndicatorHandler.register({ show: () => steps.push("show"), hide: () => steps.push("hide") });
  let release = () => {};
  // A promise runs its function at once, so `release` is the real one before any request starts.
  const held = new Promise<void>((done) => {
    release = done;
  });
  gateway.answer = async ({ path }) => {
    if (path === "/secure/idcard") await held;
    return { status: path === "/secure/logout" ? 500 : 200 };
  };

  // Two requests ask for the overlay, hence two "show". The failed LOGOUT adds no "hide", as the
  // held request is still open. After `release` the overlay goes, and only then does the caller's
  // own `then` add "slow". The silent request leaves no step.
  const slow = executor.execute(GET_ID_CARDS).then(() => steps.push("slow"));
  const silent = executor.execute(APP_INIT, { payload: "EN", showLoadingIndicator: false });
  await executor.execute(LOGOUT).catch(() => steps.push("failed"));
  await silent;
  release();
  await slow;
  expect(steps).toEqual(["show", "show", "failed", "hide", "slow"]);
});

test("a payload that is an object of a class reaches its service as that object", async () => {
  const route = jest.fn(async (_endpoint: ServiceEndpoint, { payload }: { payload?: unknown }) => payload);
  const executor = new ServiceExecutor("SIT1", jest.fn(), new Logger(false, LogLevel.WARN), { route });
  // The getter sits on the prototype, so a copy made by spreading or through JSON would lose
  // `total`.
  class Checkout {
    get total() {
      return 5;
    }
  }
  await expect(executor.execute(LOGOUT as ServiceEndpoint, { payload: new Checkout() })).resolves.toHaveProperty(
    "total",
    5,
  );
});

test("an executor answers with an empty record until it has a router, which then gets its own defaults", async () => {
  const defaults = { headers: { a: "default", b: "default" } };
  const executor = new ServiceExecutor("SIT1", jest.fn(), new Logger(false, LogLevel.WARN), undefined, defaults);
  expect(await executor.execute(LOGOUT)).toEqual({});
  // This router hands back the options it was given, which makes the merge visible: headers are
  // merged one by one, so the caller's "b" wins while the default "a" stays.
  executor.updateRouter({ route: async (_endpoint, options) => options });
  expect(await executor.execute(LOGOUT, { headers: { b: "own" } })).toEqual({ headers: { a: "default", b: "own" } });
});

/*
 * Exercises the dashboard's connection to the app with a real application context and a started
 * SDK, while HTTP, the console and navigation are replaced by spies. Tests begin with `open`,
 * which signs a member in and starts the dashboard. They then change the gateway's answer or the
 * app's state, act through the SDK, and check what was sent, opened or dispatched. The spies and
 * the SDK's instance sit on shared objects, so the former are restored after each test and the
 * latter is cleared before each start.
 */
import { ZelbronaAppContext } from "../../brand/ZelbronaAppContext";
import {
  Engagement,
  EngagementFeatures,
  EngagementRoutes,
  type EngagementSDK,
  type SsoPayload,
} from "../../engagement-sdk";
import type { RootContainer } from "../../navigation/tree/RootContainer";
import { type HttpAnswer, type HttpRequest, http } from "../../platform/http";
import { links } from "../../platform/links";
import { findPhoneNumber } from "../../platform/links/findPhoneNumber";
import { Languages, type MemberContext, MemberRestrictions, StateLob } from "../../types";
import { ErrorModalHandler } from "../shared/handlers/ErrorModalHandler";
import { startEngagement } from "./startEngagement";

const GATEWAY = "https://gateway.example.com/";
const SIGN_ON = `${GATEWAY}secure/sso/zizidavuriz`;

/**
 * A timer runs only after the promise callbacks that are already queued, so awaiting this lets
 * chains finish that need no timer of their own.
 */
const pause = () => new Promise((done) => setTimeout(done, 0));

/** The app with a member signed in and the dashboard opened, on a gateway that gives `gateway.answer`. */
async function open(member: MemberContext = {}) {
  const sent: (HttpRequest & { url: string })[] = [];
  // The request mock reads `answer` anew for each request, so a test can replace it after `open`
  // has returned.
  const gateway = { answer: async (): Promise<Partial<HttpAnswer>> => ({}) };
  jest.spyOn(http, "resetCookies").mockResolvedValue();
  jest.spyOn(http, "request").mockImplementation(async (url, request) => {
    sent.push({ ...request, url });
    // The gateway's answer is spread last and may override any default. For an address with RODIVA
    // in it, `false` is spread, which adds nothing: such a request is recorded, but neither waits
    // for the test's answer nor fails with it.
    return { bodyString: "{}", headers: {}, status: 200, ...(!url.includes("RODIVA") && (await gateway.answer())) };
  });
  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  for (const channel of ["debug", "group", "info", "log"] as const) jest.spyOn(console, channel).mockImplementation();

  const context = new ZelbronaAppContext();
  // Returning true matters: the navigation service takes `false` to mean that no route was found,
  // and would then tell the member so.
  const dispatch = jest.fn(() => true);
  context.getNavigationHandler().__provideNavigator({ dispatch } as unknown as RootContainer);
  const navigate = jest.spyOn(context.getNavigationHandler(), "navigate").mockResolvedValue();
  const signIn = async (who: MemberContext) => {
    // `who` comes last, so it replaces only what it names: `{ mbrUid: "m2" }` keeps the IA
    // default.
    await context.appStateActions.memberContext.setMemberContext({ mbrUid: "m1", stateLob: StateLob.IA, ...who });
    await context.appStateActions.login.isLoggedIn(true);
    Object.assign(context.getSessionHandler(), { cookie: "SMSESSION=secret", zuvToken: "token" });
  };
  await signIn(member);
  context.updateAppData({ deeplinks: { baseUrl: "https://portal.example.com", voduRewardsSso: SIGN_ON } });
  // The instance is static and outlives a test. A leftover one would belong to the context of an
  // earlier test.
  Engagement.instance = undefined;
  await startEngagement(context);
  await pause();
  const sdk = Engagement.instance as unknown as EngagementSDK;
  return { context, dispatch, fetch: sdk.config.swaggerFetchAPI, gateway, navigate, sdk, sent, signIn, warn };
}

afterEach(() => jest.restoreAllMocks());

describe("the configuration", () => {
  test("follows switches, restrictions, texts and language", async () => {
    const restrictions = [MemberRestrictions.MINOR_MEMBER];
    const { context, sdk } = await open({ restrictionInfo: { restrictionMessage: "", restrictions } });
    const { BADGES, CAREPLAN, PROGRAMS_WEBMD_HEALTH_RISK, PROGRAMS_YOUR_CARE } = EngagementFeatures;
    const areOn = () =>
      [BADGES, PROGRAMS_YOUR_CARE, PROGRAMS_WEBMD_HEALTH_RISK, CAREPLAN].map((one) => sdk.features.value.has(one));
    // MINOR_MEMBER stands beside PROGRAMS_WEBMD_HEALTH_RISK in the feature table, so that one is
    // off, while PROGRAMS_YOUR_CARE depends on another restriction and stays. CAREPLAN has no row
    // in the table, so no switch can turn it on.
    expect(areOn()).toEqual([true, true, false, false]);
    expect(sdk.serviceParams).toMatchObject({
      basePath: `${GATEWAY}secure/engagement`,
      mbrUid: "m1",
      stateLob: "IAMCD",
    });

    const viewModel = sdk.getViewModel("dashboard");
    context.updateAppData({
      featureFlags: [{ enabled: false, featureName: "ENGAGEMENT_BADGES" }],
      labels: { engagement: { dashboard: { labels: { header: "My Health" } } } },
    });
    await pause();
    expect(areOn()).toEqual([false, true, false, false]);
    expect(sdk.content.value.dashboard.labels.header).toBe("My Health");
    // This compares identity: new content must reach the dashboard without replacing its view
    // models. Only the logout test expects another object.
    expect(sdk.getViewModel("dashboard")).toBe(viewModel);

    await context.appStateActions.languages.updateSelectedLanguage(Languages.ES);
    expect(sdk.content.value.dashboard.labels.header).toBe("Mi panel de salud");
  });

  test("sends an event's data after its action", async () => {
    const { context, sdk } = await open();
    const track = jest.spyOn(context.getAnalyticsService(), "track").mockImplementation();
    sdk.track("News", "bookmark-on", { topicId: "1" });
    expect(track.mock.calls).toEqual([[{ name: "News" }, 'bookmark-on{"topicId":"1"}']]);
  });
});

test("nothing of a member outlasts the logout, and the next one is picked up without new content", async () => {
  const { context, dispatch, fetch, gateway, sdk, sent, signIn } = await open();
  const viewModel = sdk.getViewModel("dashboard");
  // Filled in once the gateway is asked, which lets the test hold the answer back until after the
  // logout.
  let arrive = (_answer: object) => {};
  gateway.answer = () => new Promise((resolve) => (arrive = resolve));
  const settled = jest.fn();
  // The same spy takes success and failure, so that a promise which settles either way is noticed.
  sdk.services.value.badgesContentService.getContent().then(settled, settled);
  sdk.headerListener.next("Step 3");
  await pause();

  await context.appStateActions.logout.clearAppState();
  // The answer arrives only after the logout. The session guard has to leave the dashboard's
  // promise pending, so `settled` must not be called.
  arrive({});
  await pause();
  sdk.navigate(EngagementRoutes.BADGES);
  // Not awaited, because after a logout this promise never settles and the test would hang.
  void fetch(GATEWAY, { body: "{}", method: "PUT" }); // as an open article does that the logout closes
  await pause();
  expect(sent.filter(({ method }) => method === "PUT")).toEqual([]);
  expect([settled.mock.calls, dispatch.mock.calls, sdk.headerListener.value]).toEqual([[], [], ""]);
  expect(sdk.getViewModel("dashboard")).not.toBe(viewModel);
  // Without a stateLob the parameter is an empty string, not the bare suffix "MCD".
  expect(sdk.serviceParams).toMatchObject({ mbrUid: undefined, stateLob: "" });

  await signIn({ mbrUid: "m2" });
  context.engagement?.updateIfStale();
  expect(sdk.serviceParams.mbrUid).toBe("m2");
});

describe("a request", () => {
  test("is pinned, and carries the session to the plan's hosts only", async () => {
    const { fetch, sent } = await open();
    await fetch(`${GATEWAY}a`, { body: "{}", headers: { "Accept-Language": "EN" }, method: "post" });
    // The host begins with "example.com" but belongs to another domain, so comparing only the
    // start of the address would not be enough to keep the session from it.
    await fetch("https://example.com.evil.test/a", { method: "GET" });
    expect(sent[0]).toMatchObject({
      body: "{}",
      headers: {
        "Accept-Language": "EN",
        Cookie: "SMSESSION=secret",
        "zuv-smsession": "SMSESSION=secret",
        "zuv-token": "token",
      },
      method: "POST",
      sslPinning: expect.anything(),
    });
    // toEqual also fails on an additional header, so this shows that the cookie and both zuv-
    // headers are gone.
    expect(sent[1].headers).toEqual({ "Content-Type": "application/json", "x-kwex-language": "EN" });
  });

  // Posted queries are recognised by a literal part of the address. The third row holds the same
  // parameters in another order and is therefore refused.
  test.each([
    ["GET", "a", true],
    ["POST", "secure/engagement/member/secure/api/tcp/engage/graphql?cached=true&op=programs", true],
    ["POST", "secure/engagement/member/secure/api/tcp/engage/graphql?op=programs&cached=true", false],
    ["PUT", "secure/engagement/member/secure/api/tcp/engage/graphql?cached=true&op=programs", false],
    ["HEAD", "a", false],
  ])("in emulation: %s %s", async (method, path, isSent) => {
    const { context, fetch, sent } = await open();
    await context.appStateActions.emulation.isEmulation(true);
    const isAnswered = await fetch(GATEWAY + path, { method }).then(Boolean, () => false);
    // A refusal has to come before anything is sent, so both values follow from `isSent`: a
    // request that was sent and then failed would give [false, 1].
    expect([isAnswered, sent.length]).toEqual([isSent, Number(isSent)]);
  });

  test("may be answered without a body", async () => {
    const { fetch, gateway } = await open();
    gateway.answer = async () => ({ bodyString: "", status: 204, statusText: "No Content" });
    const { status, statusText } = await fetch(GATEWAY, { method: "DELETE" });
    expect([status, statusText]).toEqual([204, "No Content"]);
  });

  // The status of the HTTP answer counts, whatever the body holds: JSON without a status, HTML,
  // nothing, or a status of its own, as in the last row, where 410 must not replace 404.
  test.each([
    ['{"code":"badges.404"}', 404],
    ["<html>Not found</html>", 404],
    ["", 404],
    ['{"status":410}', 404],
  ])("refused with 404 and the body %j has the status %d", async (bodyString, status) => {
    const { fetch, gateway } = await open();
    gateway.answer = () => Promise.reject({ bodyString, status: 404 });
    await expect(fetch(GATEWAY, { method: "GET" })).rejects.toHaveProperty("httpStatus", status);
  });
});

describe("a link", () => {
  // Each row pairs a payload with the one place where it may open. An empty object means that
  // nothing opens and the member gets the apology.
  test.each<[SsoPayload, { inApp?: object; outside?: string; route?: string }]>([
    [
      { ssoType: "static-link", url: "{secure_host}/care" },
      { inApp: { externalUrl: "https://portal.example.com/care", useSMCookie: true } },
    ],
    [
      { ssoSubType: "dadadaVorevuRer", ssoType: "static-link", url: "https://a.test" },
      { inApp: { useSMCookie: false } },
    ],
    [{ ssoType: "external-link", url: "{secure_host}/a" }, { outside: "https://portal.example.com/a" }],
    [
      { additionalParams: { phone: "1-800-555-0100 (TTY 711)" }, ssoType: "call-link" },
      { outside: "tel:1-800-555-0100" },
    ],
    [{ ssoType: "app-link", url: "ContactUs" }, { route: "ContactUs" }],
    [{ ssoType: "external-link", url: "javascript:alert(1)" }, {}],
    [{ ssoType: "static-link", url: "intent://scan" }, {}],
    [{ ssoType: "call-link" }, {}],
    [{ ssoType: "email-link", url: "mailto:a@example.com" }, {}],
    [{ ssoSubType: "web", ssoType: "sso", url: "https://a.test" }, {}],
  ])("%j", async (payload, { inApp, outside, route }) => {
    const { dispatch, navigate, sdk } = await open();
    const openOutside = jest.spyOn(links, "open").mockResolvedValue();
    const tell = jest.spyOn(ErrorModalHandler, "show");
    await sdk.config.ssoNavigate(payload);
    const apology = { errorMessage: expect.stringMatching(/isn’t available right now/) };
    // toMatchObject compares the length of arrays, so an empty one stands for no call at all, here
    // and in the checks below.
    expect(tell.mock.calls).toMatchObject(inApp || outside || route ? [] : [[apology, {}]]);
    expect(navigate.mock.calls.flat()).toMatchObject(inApp ? [{ navigationParams: inApp }] : []);
    expect(openOutside.mock.calls.flat()).toEqual(outside ? [outside] : []);
    expect(dispatch.mock.calls.flat()).toMatchObject(route ? [{ routeName: route }] : []);
  });

  // The first complete number wins and keeps its punctuation. "24/7" is passed over, and a number
  // that is one digit short gives nothing.
  test.each([
    ["800-555-0100 TTY 711", "800-555-0100"],
    ["(800) 555-0100, TTY: 1-800-555-0199", "(800) 555-0100"],
    ["+1 800 555 0100 ext. 2", "+1 800 555 0100"],
    ["24/7 line: 800-555-0100", "800-555-0100"],
    ["18005550100", "18005550100"],
    ["1-800-555-010", undefined],
    ["711", undefined],
  ])("of %j dials %j", (text, number) => expect(findPhoneNumber(text)).toBe(number));

  test("to the rewards site asks for the sign-on once, and again after a failure", async () => {
    const { gateway, navigate, sdk, sent, warn } = await open({ stateLob: StateLob.WV });
    const tell = jest.spyOn(ErrorModalHandler, "show");
    const follow = (url: string) => sdk.config.ssoNavigate({ ssoSubType: "ZIZIDAVURIZ", ssoType: "sso", url });
    // The gateway still answers `{}`. The missing samlUrl makes the sign-on fail, and since
    // nothing is kept, the next link has to ask again.
    await follow("/lost");
    expect(warn.mock.calls.join()).toContain("error calling voduRewardsSso");
    expect(tell).toHaveBeenCalledTimes(1);

    const ssoParameters = { SAMLRequest: "a+b", RelayState: "https://hub.test/" };
    gateway.answer = async () => ({
      bodyString: JSON.stringify({ samlUrl: "https://{site}.hub.test/saml", ssoParameters }),
    });
    await follow("/shop?a=1");
    await follow("cart");
    // The member's WV selects the site "bostrel". The path joins RelayState before the encoding,
    // so the "?" of "/shop?a=1" turns into %3F and doesn't start a second query.
    const start = "https://bostrel.hub.test/saml?SAMLRequest=a%2Bb&RelayState=https%3A%2F%2Fhub.test%2F";
    expect(navigate.mock.calls.map(([{ navigationParams }]) => navigationParams?.externalUrl)).toEqual([
      `${start}shop%3Fa%3D1`,
      `${start}cart`,
    ]);
    // Three links make two requests: the failed one, and one whose answer serves both "/shop?a=1"
    // and "cart".
    expect(sent.map(({ headers, url }) => [url, headers?.["meta-senderapp"]])).toEqual(
      Array(2).fill([SIGN_ON, "zuvmbl"]),
    );
  });
});

/*
 * Runs the SDK against a fake phone and canned answers, and checks when the aggregator's session
 * is started and ended. Time is fake too: the tests move it on by hand, then compare the session
 * calls or the requests sent. Several cases have the member change while something is being waited
 * for.
 */
import { healthStores } from "../../../../platform/healthStores";
import { fakeHealthStores } from "../../../testing/fakeHealthStores";
import { inTurn, type Options, type SentRequest, startSdk, withStatus } from "../../../testing/openEngagementScreen";

const phone = fakeHealthStores();
/**
 * Moves the clock on and lets pending promises run; with 0 only what is already due happens.
 */
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

const stepsFrom = (type: string) => ({ metrics: [{ name: "steps", selectedDeviceType: type }] });
/**
 * Each member has a token of their own, so a session started with the wrong one would show.
 */
const deviceTypes = ({ line }: SentRequest) => {
  const member = line.includes("/m1/") ? "one" : "two";
  return { validicMobileToken: `secret-${member}`, validicOrgId: "org", validicProxyId: "p", validicUserId: member };
};
const start = (summary: object = stepsFrom("google_fit_sdk"), config?: Options["config"]) =>
  startSdk({ answers: { deviceTypes, summary }, config });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the session runs while the phone's store feeds a metric, and no token reaches the debug record", async () => {
  // The second answer equals the first and must not touch the session; the third moves steps to
  // another tracker, which ends it.
  const { sdk } = start(inTurn(stepsFrom("google_fit_sdk"), stepsFrom("google_fit_sdk"), stepsFrom("fitbit")));
  const service = sdk.services.value.deviceIntegrationService;
  await pass();
  expect(phone.user).toEqual({ org_id: "org", user_id: "one", user_token: "secret-one" });
  expect(phone.subscriptions).toContain("stepCount");
  phone.listeners["validic:session:onsuccess"]({ user: phone.user });
  expect(sdk.debugGetValue("validic.success")).toContain('"user_id": "one"');
  expect(JSON.stringify(sdk.debugInfo.value)).not.toContain("secret");

  await Promise.all([service.loadSummary(true), service.loadConnectionData(), pass()]);
  expect(phone.sessionCalls).toEqual(["start one"]);
  await Promise.all([service.loadSummary(true), pass()]);
  expect(phone.sessionCalls).toEqual(["start one", "end"]);
});

test("another member's session ends a second before this one's starts", async () => {
  phone.user = { org_id: "org", user_id: "other", user_token: "t" };
  start();
  await pass(999);
  expect(phone.sessionCalls).toEqual(["end"]);
  await pass(1);
  expect(phone.sessionCalls).toEqual(["end", "start one"]);
});

test("a member who signs in while the phone asks for permission gets the session, and the first one never does", async () => {
  let answer = () => {};
  phone.question = new Promise<void>((resolve) => (answer = resolve));
  const { sdk } = start();
  await pass();
  sdk.updateServiceParams({ mbrUid: "m2" });
  await pass();
  // The first member's step resumes here, finds itself outdated and gives way to one for m2.
  answer();
  await pass(5000);
  expect(phone.sessionCalls).toEqual(["start two"]);
});

test("nor does a member who logs out while the old session ends", async () => {
  phone.user = { org_id: "org", user_id: "other", user_token: "t" };
  const { sdk } = start();
  // Half way through the pause that follows the end of the old session.
  await pass(500);
  sdk.updateServiceParams({ mbrUid: undefined });
  await pass(5000);
  expect(phone.sessionCalls).toEqual(["end"]);
});

test("a failed load is tried three times, 1 and 2 seconds apart, and no more for a member who has gone", async () => {
  const { sdk, sentTo } = start(withStatus(500));
  const counts = [];
  // Adds up to 999, 1000, 2999, 3000 and 63000 ms: just before and at each retry, then long after
  // the last.
  for (const milliseconds of [999, 1, 1999, 1, 60_000]) {
    await pass(milliseconds);
    counts.push(sentTo("summary").length);
  }
  expect(counts).toEqual([1, 2, 2, 3, 3]);

  sdk.updateServiceParams({ mbrUid: "m2" });
  await pass(500);
  sdk.updateServiceParams({ mbrUid: undefined });
  await pass(60_000);
  // The logout comes before the retry that is due at 1000 ms, and the connection data is not asked
  // for either.
  expect(sentTo("/m2/")).toHaveLength(1);
});

test("without the feature or without the SDK nothing is asked for", async () => {
  const withoutFeature = start(undefined, { staticFeatures: [] });
  // Has to come after the first start, which shows that a missing feature alone is enough.
  healthStores.sdk = undefined;
  const withoutSdk = start();
  await pass(5000);
  expect([withoutFeature.sent, withoutSdk.sent, phone.sessionCalls]).toEqual([[], [], []]);
});

/*
 * Checks how the switches follow from the defaults, the flag records and the member's
 * restrictions, and when a change is announced. Each test builds its own registry with `create`
 * and pushes records into `content`. Switches change synchronously, so they can be read right
 * after a push, but `onChange` comes in a later microtask, so the test that counts its calls has
 * to wait.
 */
import { ReplaySubject } from "../../platform/streams";
import { type AppData, MemberRestrictions } from "../../types";
import { Logger, LogLevel } from "../shared/Logger";
import { getInitialAppState } from "../state/AppState";
import { FeatureNames } from "./FeatureNames";
import { Features } from "./Features";

/**
 * A timer fires after the pending microtasks, so the announcement that `replace` queued has run by
 * then.
 */
const settled = () => new Promise((done) => setTimeout(done));

/**
 * The earlier records are replayed inside the constructor of `Features`, so they belong to the
 * state that counts as already announced.
 */
function create(...earlier: AppData[]) {
  const appContext = { state: getInitialAppState(), logger: new Logger(false, LogLevel.WARN) };
  const content = new ReplaySubject<AppData>();
  for (const record of earlier) content.next(record);
  const onChange = jest.fn();
  const features = new Features(appContext, content, onChange);
  return { appContext, content, onChange, features };
}

const flag = (featureName: unknown, enabled?: unknown) => ({ featureFlags: [{ featureName, enabled }] }) as AppData;

test("25 of the 183 switches start off", () => {
  const { features } = create();
  const names = Object.values(FeatureNames);
  expect([names.length, names.filter((name) => !features.isRendered(name)).length]).toEqual([183, 25]);
  expect(features.isRendered(["CLAIMS", "PHARMACY"])).toBe(true);
  expect(features.isRendered(["CLAIMS", "BILL_PAY"])).toBe(false);
});

test("flags of both languages apply in the order of their arrival and stay", () => {
  const { content, features } = create();
  // Both entries set the same key of one map, so the later false wins.
  content.next({ featureFlags: [...flag("CLAIMS", true).featureFlags!, ...flag("CLAIMS", false).featureFlags!] });
  // Without `enabled` a flag counts as true, which turns on a switch that starts off.
  content.next(flag("BILL_PAY"));
  content.next({});
  expect([features.isRendered("CLAIMS"), features.isRendered("BILL_PAY")]).toEqual([false, true]);
});

test("malformed content changes no switch, and later content is still taken in", () => {
  const { appContext, content, features } = create();
  const error = jest.spyOn(appContext.logger, "error").mockImplementation(() => {});
  const before = new Map(features.features);
  // The first three aren't arrays and yield no entries. In the fourth, null is read as an empty
  // entry, and `toString` is refused because only own keys of `FeatureNames` count.
  for (const flags of [null, {}, "CLAIMS", [null, { featureName: "toString" }, { featureName: "IN_YOUR_COMUMNITY" }]])
    content.next({ featureFlags: flags } as AppData);
  content.next(null as unknown as AppData);
  expect(features.features).toEqual(before);
  expect(error).toHaveBeenCalledWith("Unable to set feature for featureName: IN_YOUR_COMUMNITY");
  // Null doesn't trigger the default of `enabled`, and nothing but true itself turns a switch on.
  content.next(flag("CLAIMS", null));
  expect(features.isRendered("CLAIMS")).toBe(false);
});

test("a signed-in member's restrictions switch what they may change", () => {
  const { appContext, content, features } = create();
  const names = ["PROFILE_VOICE_NUMBERS", "ADD_EDIT_ALTERNATE_ADDRESS", "ADD_EDIT_HOME_ADDRESS"] as const;
  content.next({});
  expect(names.map((name) => features.isRendered(name))).toEqual([true, false, true]);
  appContext.state.memberContext.restrictionInfo = { restrictions: [MemberRestrictions.HOME_ADDRESS_CHANGE] };
  content.next({});
  // Once restriction info exists, each listed switch is set from it, so the alternate address,
  // which isn't restricted here, goes from off to on.
  expect(names.map((name) => features.isRendered(name))).toEqual([true, true, false]);
});

test("a change is announced once for a burst of content, and only when a switch differs", async () => {
  const { content, features, onChange } = create(flag("CLAIMS", false));
  expect(features.isRendered("CLAIMS")).toBe(false);
  content.next(flag("CLAIMS", false));
  await settled();
  expect(onChange).not.toHaveBeenCalled();
  content.next(flag("PHARMACY", false));
  // This record arrives before the microtask queued by the one above has run, so both share one
  // announcement.
  content.next(flag("BILL_PAY", true));
  await settled();
  expect(onChange).toHaveBeenCalledTimes(1);
  features.disableEngagement();
  await settled();
  expect(onChange).toHaveBeenCalledTimes(2);
  expect([features.isRendered("ENGAGEMENT"), features.isRendered("ENGAGEMENT_DEEPLINK_MHD")]).toEqual([false, true]);
  features.dispose();
  content.next(flag("CLAIMS", true));
  expect(features.isRendered("CLAIMS")).toBe(false);
});

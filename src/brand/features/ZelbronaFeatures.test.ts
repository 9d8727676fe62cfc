/*
 * Checks how the brand's switches combine with plan, state and content flags. Each test feeds
 * records through a subject into a real `ZelbronaFeatures` and then reads the resulting switches
 * or counts the engagement set-ups.
 */
import type { FeatureName } from "../../app/features/Features";
import { Logger, LogLevel } from "../../app/shared/Logger";
import { getInitialAppState } from "../../app/state/AppState";
import { ReplaySubject } from "../../platform/streams";
import { type AppData, StateLob, ZelbronaPlanType } from "../../types";
import { ZelbronaFeatures } from "./ZelbronaFeatures";

/**
 * Records passed here are emitted before the features exist, so they arrive as a replay when the
 * features subscribe.
 */
function create(...earlier: AppData[]) {
  const appContext = {
    state: getInitialAppState(),
    logger: new Logger(false, LogLevel.WARN),
    initializeEngagement: jest.fn(),
  };
  const appData = new ReplaySubject<AppData>();
  for (const record of earlier) appData.next(record);
  return { appContext, appData, features: new ZelbronaFeatures(appContext, appData) };
}

test("the brand's own list holds before sign-in", () => {
  const { features } = create();
  expect(features.isRendered(["MULTI_STATE", "LIVE_CHAT"])).toBe(true);
  expect(features.isRendered("EXPLANATION_OF_BENEFITS")).toBe(false);
});

// TN and TX switch APPTENTIVE on, while NJ has no state entry and keeps the brand's false. The
// last row's plan has no entry either, so vision stays on.
test.each<[StateLob, ZelbronaPlanType | undefined, on: FeatureName[], off: FeatureName[]]>([
  [
    StateLob.TN,
    undefined,
    ["APPTENTIVE", "STATE_PLAN_URL"],
    ["PHARMACY", "FIND_PHARMACY", "COMMUNICATION_PREFERENCES", "RENEWAL_BENEFITS"],
  ],
  [StateLob.NJ, ZelbronaPlanType.NJ_UNKNOWN, ["PLAN_BENEFITS"], ["APPTENTIVE"]],
  [
    StateLob.TX,
    ZelbronaPlanType.VODU_PERINATE,
    ["APPTENTIVE", "PLAN_BENEFITS"],
    ["BENEFITS_DENTAL_CARE", "BENEFITS_VISION"],
  ],
  [StateLob.DC, ZelbronaPlanType.TAVINKIDS, ["MEMBER_MATERIALS", "BENEFITS_VISION"], ["APPTENTIVE"]],
])("a member of %s in the plan %s", (stateLob, zelbronaPlanType, on, off) => {
  const { appContext, appData, features } = create();
  // The member context has to be set before the record is sent, as the update reads it to choose
  // plan and state.
  appContext.state.memberContext = { stateLob, stateSpecificContext: { zelbronaPlanType } };
  appData.next({});
  // Filtering down to the names that are wrong makes a failure list them.
  expect(on.filter((name) => !features.isRendered(name))).toEqual([]);
  expect(off.filter((name) => features.isRendered(name))).toEqual([]);
  // A restricted feature is still rendered: the NJ row expects PLAN_BENEFITS to be on and
  // restricted at once.
  expect(features.isRestricted("PLAN_BENEFITS")).toBe(zelbronaPlanType === ZelbronaPlanType.NJ_UNKNOWN);
});

test("a flag of the content wins over the tables and lifts a restriction", () => {
  const { appContext, appData, features } = create();
  appContext.state.memberContext = { stateSpecificContext: { zelbronaPlanType: ZelbronaPlanType.STAR_KIDS } };
  // The first flag has no `enabled` and still counts as on.
  appData.next({ featureFlags: [{ featureName: "PLAN_BENEFITS" }, { featureName: "APPTENTIVE", enabled: true }] });
  expect(features.isRendered(["APPTENTIVE", "PLAN_BENEFITS"])).toBe(true);
  expect(features.isRestricted("PLAN_BENEFITS")).toBe(false);
});

test("the engagement screens are set up after each update, but once for a whole replay", async () => {
  const { appContext, appData } = create({}, {}, {});
  // The set-up follows asynchronously, so the test lets a timer pass first. Three replayed records
  // then give one call, and the single record sent later gives the second.
  await new Promise((done) => setTimeout(done));
  expect(appContext.initializeEngagement).toHaveBeenCalledTimes(1);
  appData.next({});
  await new Promise((done) => setTimeout(done));
  expect(appContext.initializeEngagement).toHaveBeenCalledTimes(2);
});

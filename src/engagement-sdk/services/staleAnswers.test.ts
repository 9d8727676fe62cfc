/*
 * Checks that a write discards the answers it may have made outdated. Each row pairs a write with
 * a read whose answer is kept; the read is repeated after two failed writes, and the number of GET
 * requests shows whether the kept answer was used.
 */
import { MetricType } from "../model/devices/MetricType";
import type { Services } from "./defaultServices";
import { inTurn, startServices, withStatus } from "./testing/startServices";

type Call = (services: Services) => Promise<unknown>;

const activity = { actionPlanId: "p", activityId: "a", taskId: "t" };
const plans: Call = (s) => s.actionPlansService.getActionPlanData();
const news: Call = (s) => s.contentHubService.getContent("m1");
const report = {
  activityCode: "",
  activityCompletionDate: "",
  activityInfo: [],
  activityName: "",
  userIdentifier: "m1",
};

// The second function of a row must read something that the first one can change.
test.each<[string, Call, Call]>([
  ["the start of a plan", (s) => s.actionPlansService.registerActionPlan("p"), plans],
  ["the rating of an activity", (s) => s.actionPlansService.updateActivity({ ...activity, feedback: [] }), plans],
  [
    "a choice of interests",
    (s) => s.interestsService.updateInterests({ interestTypes: [] }),
    (s) => s.interestsService.getInterests(),
  ],
  ["saved news", (s) => s.contentHubService.updateContentItem("m1", { contents: [] }), news],
  [
    "a chosen tracker",
    (s) => s.deviceIntegrationService.setMetricDevices([[MetricType.Steps, "a"]]),
    (s) => s.deviceIntegrationService.loadSummary(),
  ],
  [
    "a reported activity",
    (s) => s.selfReportingService.postSelfReporting(report),
    (s) => s.bexService.getBexIncentives(undefined),
  ],
  [
    "a reported activity and the credited ones",
    (s) => s.selfReportingService.postSelfReporting(report),
    (s) => s.bexService.getBexActivities(),
  ],
])("after a lost answer to %s the server is asked again; a refusal changes nothing", async (_, write, read) => {
  // One sequence serves both methods, so a row needn't say whether it sends POST or PUT.
  const write409Then504 = inTurn(withStatus(409), withStatus(504));
  const services = startServices({
    "v2/member": { actionPlans: [] },
    "ACTION-PLANS": { addDeviceScreen: {}, dialogs: {}, listScreen: {}, widget: {} },
    GET: { metrics: [] },
    POST: write409Then504,
    PUT: write409Then504,
  });
  // Reads first and then counts, so the total includes a request made by this very read.
  const countReads = async () => {
    await read(services);
    return services.sent.filter(({ line }) => /^GET api/.test(line)).length;
  };
  expect(await countReads()).toBe(1);
  await expect(write(services)).rejects.toMatchObject({ httpStatus: 409 });
  // A 409 means that the server refused and changed nothing, so the kept answer still holds.
  expect(await countReads()).toBe(1);
  await expect(write(services)).rejects.toMatchObject({ httpStatus: 504 });
  // After a 504 the write may have been carried out all the same, so the count rises to 2.
  expect(await countReads()).toBe(2);
});

/*
 * Tests of the device service and of the converters behind it. Some start the service with
 * prepared answers and then look at its results, at the requests in `sent` and at the logged
 * `warnings`; others call `toSummaryData`, `toDeviceConnectionsData` or `toChartData` directly
 * with a small server answer. Two things run through them: when a kept answer may be used again,
 * and how a metric without a selected device is repaired.
 */
import { dayjs } from "../../../platform/dates";
import type { ChartData } from "../../model/devices/ChartData";
import { LocalDateRange, MetricInterval } from "../../model/devices/LocalDateRange";
import { MetricType } from "../../model/devices/MetricType";
import { inTurn, lateAnswer, MEMBER, startServices, withStatus } from "../testing/startServices";
import { toChartData, toDeviceConnectionsData, toSummaryData } from "./converters";
import { DeviceIntegrationService, tzOffsetHours } from "./DeviceIntegrationService";

/**
 * Without an argument `selectedDeviceType` is undefined while two devices are connected, which is
 * the state the repair is meant for.
 */
const steps = (selectedDeviceType?: string) => ({
  metrics: [
    { name: "steps", value: 9, date: "2021-04-02", selectedDeviceType, connectedDeviceTypes: ["fitbit", "nokia"] },
  ],
});
const identity = { validicMobileToken: "t", validicOrgId: "o", validicProxyId: "p", validicUserId: "u" };

// Part hours are cut off towards zero: -210 minutes are -3.5 hours and give -3, 345 are 5.75 and
// give 5. `toBe` tells 0 from -0, so the last row also demands a plain 0.
test.each([
  [-210, -3],
  [345, 5],
  [-30, 0],
])("a zone %d minutes off is %d hours off", (minutes, hours) => {
  expect(tzOffsetHours(() => dayjs().utcOffset(minutes))).toBe(hours);
});

test("answers are kept for 20 seconds, and a forced load drops both", async () => {
  const { context, sent } = startServices({ summary: steps("fitbit"), deviceTypes: identity });
  let now = dayjs(new Date(2021, 0, 1));
  // The closure reads the variable `now` at each call, so moving it below moves the service's
  // clock.
  const service = new DeviceIntegrationService(context, () => now);
  // The rounds happen at 0, 19 and 21 seconds. The second is answered from what is kept, the third
  // is past the 20 seconds and asks again, so six loads make four requests.
  for (const seconds of [0, 19, 2]) {
    now = now.add(seconds, "second");
    await service.loadSummary(false);
    await service.loadConnectionData();
  }
  // The clock stands still here, so the second `deviceTypes` request can only come from the forced
  // load having dropped the connection data too.
  await service.loadSummary(true);
  await service.loadConnectionData();
  expect(sent.map(({ line }) => line.replace(`GET ${MEMBER}/deviceIntegration/`, ""))).toEqual([
    "summary?tzOffset=-5&nutrition=true",
    "deviceTypes",
    "summary?tzOffset=-5&nutrition=true",
    "deviceTypes",
    "summary?tzOffset=-5&refresh=y&nutrition=true",
    "deviceTypes",
  ]);
  expect(service.$validicUserData.value).toMatchObject({ accessToken: "t", userId: "u", marketplaceToken: null });
});

test("a summary asked for before a change is neither kept nor published after a newer one", async () => {
  const late = lateAnswer(steps("fitbit"));
  const { deviceIntegrationService: service } = startServices({ summary: inTurn(late, steps("nokia")), PUT: {} });
  // Not awaited: this read has to be still open while the device is changed and the summary is
  // read again.
  const first = service.loadSummary();
  await service.setMetricDevices([[MetricType.Steps, "nokia"]]);
  await service.loadSummary();
  // The older answer, with fitbit, comes in last. It must replace neither the kept summary nor the
  // published selection, which both say nokia by now.
  late.arrive();
  await first;
  expect(await service.loadSummary()).toMatchObject({ selectedDeviceTypes: { steps: "nokia" } });
  expect(service.$selectedDeviceTypes.value.steps).toBe("nokia");
});

test("a metric without a selected device gets its first connected one", async () => {
  const { deviceIntegrationService: service, sent } = startServices({
    summary: inTurn(steps(), steps("fitbit")),
    PUT: {},
  });
  // The repair takes three requests in this order: the summary, a PUT that selects fitbit as the
  // first of the connected types, and a summary with `refresh=y` that shows the new selection.
  expect(await service.loadSummaryAndAutoFixEdgeCase()).toMatchObject({ allSelectedDevices: ["fitbit"] });
  expect(sent[1].body).toBe('{"metrics":[{"name":"steps","selectedDeviceType":"fitbit"}]}');
  expect(sent[2].line).toContain("refresh=y");
});

test("a repair that fails leaves the summary as it is, and logs only the status", async () => {
  const { deviceIntegrationService: service, warnings } = startServices({ summary: steps(), PUT: withStatus(500) });
  // The failed PUT doesn't reject the load. The caller gets the summary as first read, with no
  // device selected.
  expect(await service.loadSummaryAndAutoFixEdgeCase()).toMatchObject({ allSelectedDevices: [] });
  expect(warnings).toEqual([
    'Error setting metric devices {"status":500}',
    "DeviceIntegration: Could not fix edge case scenario.",
  ]);
});

test("loads resolve with an error in place of their result", async () => {
  const { deviceIntegrationService: service } = startServices({
    summary: {},
    deviceTypes: () => Promise.reject({ code: "engage.403" }),
  });
  // The rejection is a plain object and not an Error; its `code` comes back as the message of the
  // result.
  expect(await service.loadConnectionData()).toMatchObject({ message: "engage.403" });
  const chart = service.getChartData(MetricType.Fat, MetricInterval.daily, dayjs(), dayjs());
  // `Promise.all` would reject if one load did, so reaching the loop body shows that they
  // resolved. Callers have to check the result for an Error, as a `catch` won't see it.
  for (const result of await Promise.all([service.loadSummary(), service.loadDeviceTagLines(), chart])) {
    expect(result).toBeInstanceOf(Error);
  }
});

// The last column says whether a repair is needed. A connected device alone doesn't decide it: the
// metric must be a known one, and the same phone store counts for steps but not for calories.
test.each([
  ["an unknown metric", { name: "pulse", connectedDeviceTypes: ["polar"] }, false],
  ["calories from the phone's store", { name: "calories", connectedDeviceTypes: ["google_fit_sdk"] }, false],
  ["steps from the phone's store", { name: "steps", connectedDeviceTypes: ["google_fit_sdk"] }, true],
  ["an empty selection", { name: "fat", selectedDeviceType: "", connectedDeviceTypes: ["fitbit"] }, true],
])("%s and the need for a repair", (_, metric, needsRepair) => {
  const summary = toSummaryData({ metrics: [metric] });
  expect(summary.needsFixingEdgeCase).toBe(needsRepair);
  // `Number` turns the flag into the expected length: one mapping when a repair is needed,
  // otherwise none.
  expect(summary.getFixedMetricMapping()).toHaveLength(Number(needsRepair));
  expect(summary.trackedHealthMetrics()).toEqual([]);
});

test("new devices are in conflict only when the server says so", () => {
  // `pulse` is not a known metric, so only `sleep` is left in the conflict below.
  const newlyConnectedDeviceTypes = [{ deviceType: "a", deviceTypeName: "A", supportedMetrics: ["sleep", "pulse"] }];
  const conflicts = (conflictInd: boolean) =>
    toSummaryData({ metrics: [], devices: { conflictInd, newlyConnectedDeviceTypes } }).conflictedDeviceTypes;
  expect(conflicts(false)).toEqual([]);
  expect(conflicts(true)).toEqual([{ deviceType: "a", deviceDisplayName: "A", metricTypes: ["sleep"] }]);
});

test("trackers get whole addresses, their tag lines and an order; the phone's store joins them", () => {
  // The answer lists Zeal before iHealth, and the result turns them round; comparing the names by
  // character code would not, as a capital Z sorts before a small i. Polar is connected and so
  // isn't addable. `withTagLines` replaces only the lines it is given, so iHealth keeps its old
  // one.
  const data = toDeviceConnectionsData({
    ...identity,
    deviceTypes: [
      { type: "z", displayName: "Zeal", logoUrl: "//host/z.png", connectUrl: "" },
      { type: "i", displayName: "iHealth", tagline: "old", connectUrl: "http://host/i" },
      { type: "p", displayName: "Polar", isConnected: true, disconnectUrl: "//host/p?token=abc&x=1" },
    ],
  }).withTagLines({ z: "new" });
  // The token is taken from the disconnect address of the connected device: all that follows
  // `token=`, with the `&x=1`.
  expect(data.validicMarketplaceToken).toBe("abc&x=1");
  expect(data.addableDevices).toMatchObject([
    { type: "i", tagline: "old", connectUrl: "http://host/i" },
    { type: "z", tagline: "new", connectUrl: null, logoUrl: "https://host/z.png" },
  ]);
  const store = data.connections[0].copy({ type: "nokia", isSpecial: true });
  const withStore = data.withExtraConnections(toSummaryData(steps()), [store]);
  // `withExtraConnections` returns a new object and leaves `data` as it was, hence false before
  // true.
  expect([data.hasConnectedSpecialDevices(), withStore.hasConnectedSpecialDevices()]).toEqual([false, true]);
  // The special connection is not offered for removal, only Polar is.
  expect(withStore.getRemovableConnections()).toMatchObject([{ type: "p" }]);
});

test("a chart takes the series of its interval, with sleep in hours", () => {
  const logs = [
    { date: "2021-04", value: 27000 },
    { date: "April", value: 1 },
    { date: "2021-05-02", value: 0 },
  ];
  const chart = (interval: MetricInterval): ChartData =>
    toChartData(
      { metricLists: [{ intervalType: "M", logs }] },
      MetricType.Sleep,
      new LocalDateRange(dayjs(), dayjs(), interval),
    );
  // Each point is a day number counted from 1970 and a value. April 2021 becomes its first day,
  // 18718, and 27000 seconds are 7.5 hours. The log dated `April` is dropped as unreadable, while
  // a value of 0 is kept.
  expect([...chart(MetricInterval.monthly).data]).toEqual([
    [18718, 7.5],
    [18749, 0],
  ]);
  // The answer has a monthly list only, so a daily chart finds no series.
  expect(chart(MetricInterval.daily).hasNoData).toBe(true);
});

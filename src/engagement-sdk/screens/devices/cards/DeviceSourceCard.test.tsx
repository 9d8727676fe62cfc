/*
 * Opens the card with faked answers and follows it through its states: values on the dashboard,
 * the invitation, the list in an action plan, and an error with a retry. What the member would
 * hear or press is checked, along with the requests sent and the screens opened.
 */
import { screen } from "@testing-library/react-native";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { fakeHealthStores } from "../../../testing/fakeHealthStores";
import { inTurn, openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { press } from "../../../testing/press";
import { DeviceSourceCard } from "./DeviceSourceCard";

/**
 * A summary with a single value, measured by the tracker that is selected for it.
 */
const measured = (name: string, value: number, type = "fitbit") => ({
  metrics: [{ date: "2021-06-16", name, selectedDeviceType: type, value }],
});

test("the dashboard shows the latest values, asks the trackers anew, and opens a category", async () => {
  // The first summary holds a weight of 0 and the next one 164, so the two labels below tell the
  // loads apart.
  const { moves, sentTo } = openEngagementScreen(<DeviceSourceCard inActionPlan={false} />, {
    answers: { summary: inTurn(measured("weight", 0), measured("weight", 164)) },
  });
  // A value of 0 counts as no data.
  await screen.findByRole("button", { name: "Weight, No Data lbs" });
  expect(screen.getByText("Calories")).toBeTruthy();
  await press("Refresh");
  await press("Weight, 164 lbs");
  // Two summaries were loaded, but only the press on "Refresh" may ask the trackers to sync.
  expect(sentTo("refresh=y")).toHaveLength(1);
  expect(moves).toMatchObject([
    { params: { metricCategory: "weight" }, routeName: EngagementRoutes.MANAGE_DEVICE_LANDING },
  ]);
});

// Without a tracker the invitation leads to adding one. With Fitbit connected for steps but not
// selected, it leads to the landing screen instead.
test.each([
  ["no tracker", [], EngagementRoutes.MANAGE_DEVICE_ADD],
  ["none selected", [{ connectedDeviceTypes: ["fitbit"], name: "steps" }], EngagementRoutes.MANAGE_DEVICE_LANDING],
])("with %s it invites the member", async (_, metrics, routeName) => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // The PUT fails on purpose: the invitation has to come all the same.
  const { moves } = openEngagementScreen(<DeviceSourceCard inActionPlan={false} />, {
    answers: { PUT: withStatus(500), summary: { metrics } },
  });
  await press("Add Device or App");
  expect(moves).toMatchObject([{ routeName }]);
});

test("with the nutrition tracker it shows the rows even without a tracker", async () => {
  // The same empty summary as in the case without a tracker above, but the feature makes the card
  // show its rows.
  openEngagementScreen(<DeviceSourceCard inActionPlan={false} />, {
    answers: { summary: { metrics: [] } },
    features: [EngagementFeatures.NUTRITION_TRACKER],
  });
  await screen.findByRole("button", { name: "Nutrition, No Data kCal" });
});

test("in an action plan, a member whom the tracker service doesn't know is invited", async () => {
  // This one code means an unknown member, so the rejection must end in the invitation and not in
  // the error.
  openEngagementScreen(<DeviceSourceCard inActionPlan />, {
    answers: { deviceTypes: () => Promise.reject({ code: "engage.devices.404" }) },
  });
  await screen.findByRole("button", { name: "Add Device or App" });
});

describe("with a health store", () => {
  fakeHealthStores();

  test("an action plan lists what is linked, also after a retry", async () => {
    // Kept in a variable because the test removes the failing answer before it retries.
    const answers: Record<string, object> = {
      deviceTypes: withStatus(500),
      summary: measured("steps", 1, "google_fit_sdk"),
    };
    // The fake clock moves along with real time, or the waiting queries below would never time
    // their next look.
    jest.useFakeTimers({ advanceTimers: true });
    openEngagementScreen(<DeviceSourceCard inActionPlan />, { answers });
    await screen.findByText("There was a problem loading your device data");
    delete answers.deviceTypes;
    await press(/Try Again/, "link");
    await screen.findByRole("button", { name: "Google Fit" });
    // Reads the buttons in the order of the tree, so this pins the order of the tiles and that no
    // other button is left.
    expect(screen.getAllByRole("button").map(({ props }) => props.accessibilityLabel)).toEqual([
      "Fitbit",
      "Withings",
      "Google Fit",
    ]);
    jest.useRealTimers();
  });
});

/*
 * Renders the whole landing screen with prepared answers and drives it as a member would, by
 * pressing radios, tabs, arrows and links. The checks cover both what is on the screen and what
 * was sent: openEngagementScreen hands back the requests and the navigation moves. The last group
 * runs as an iPhone with fake health stores.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { onIPhone } from "../../../../testing/onIPhone";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { fakeHealthStores } from "../../../testing/fakeHealthStores";
import { openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { press } from "../../../testing/press";
import { DevicesLandingScreen } from "./DevicesLandingScreen";

/**
 * Waits until no loading indicator is left, including those hidden from accessibility, which a
 * plain query would pass over.
 */
const loaded = () =>
  waitFor(() => expect(screen.queryAllByLabelText("Loading", { includeHiddenElements: true }).length).toBe(0));

// Each row gives the answer to the update, the message expected, and the tracker that should be
// selected at the end. After a failed update the old choice must still stand.
test.each([
  [undefined, "You've successfully updated your steps tracking preferences.", "Withings"],
  [withStatus(500), "Couldn't update steps because a network problem occurred.", "Fitbit"],
])("a member chooses another tracker for steps %#", async (answer, message, chosen) => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  const { sentTo } = openEngagementScreen(<DevicesLandingScreen />, { answers: { PUT: () => answer?.() } });
  // The preferences are absent at first because there are no choices before the landing data has
  // arrived.
  expect(screen.queryByText("Tracking Preferences")).toBeNull();
  await press("Withings", "radio");
  // Pressing a radio only asks for confirmation; the update goes out after the next press.
  expect(screen.getByText("Confirm Withings as new tracking preference for Steps")).toBeTruthy();
  await press("Update");
  await screen.findByText(message);
  await loaded();
  expect(screen.getByRole("radio", { checked: true, name: chosen })).toBeTruthy();
  // The device type that is sent differs from the name on the radio button.
  expect(sentTo("PUT")[0].record).toEqual({ metrics: [{ name: "steps", selectedDeviceType: "nokia" }] });
  // The chart's values are requested once on opening and again after the choice, since the chart
  // is mounted anew. The count is the same when the update fails.
  expect(sentTo("metrics=steps")).toHaveLength(2);

  await press("Sleep", "tab");
  await loaded();
  // Switching tabs loads the landing data again for the new category, and the message about steps
  // must not survive that.
  expect(screen.queryByText(message)).toBeNull();
  expect(screen.queryByRole("radio")).toBeNull();
  // Without the rewards feature, nothing may be asked of the rewards service.
  expect(sentTo("REWARDS")).toEqual([]);
});

// The summary has no metrics, so nutrition shows its graph with "---" as the value, while the
// steps tab invites the member to link a device.
test("nutrition has four graphs and a reward's link, and needs no tracker where steps do", async () => {
  const { moves } = openEngagementScreen(<DevicesLandingScreen />, {
    answers: { summary: { metrics: [] } },
    features: [EngagementFeatures.NUTRITION_TRACKER, EngagementFeatures.MYREWARDS],
    params: { metricCategory: "nutrition" },
  });
  await screen.findByText("Today's Calories");
  expect(screen.getByText("---")).toBeTruthy();
  // At the first graph there is no previous one, and the range already reaches today, so both
  // arrows are disabled.
  for (const name of ["Show Previous Graph", "Next Date"]) expect(screen.getByRole("button", { name })).toBeDisabled();
  await press("Show Next Graph");
  await screen.findByText("Today's Carbs");
  await press("Log your calories", "link");
  // Exactly one move is expected, which shows that paging to the next graph doesn't navigate.
  expect(moves).toMatchObject([{ params: { activityId: "NUTRITION", navigateToActivityTracker: true } }]);

  await press("Steps", "tab");
  await loaded();
  expect(screen.getByRole("button", { name: "Link Device or App" })).toBeTruthy();
});

describe("on an iPhone whose steps come from Apple Health", () => {
  onIPhone();
  const phone = fakeHealthStores();

  test("a member has the history sent again", async () => {
    // Steps come from the phone itself here, and the feature that hides the message about missing
    // steps is off, so the link can appear.
    const summary = { metrics: [{ name: "steps", selectedDeviceType: "apple_health" }] };
    openEngagementScreen(<DevicesLandingScreen />, { answers: { summary }, features: [] });
    await press("Missing Data?", "link");
    await press("Resync The Data");
    await loaded();
    // One request for the history went out, and the drawer closed after the press.
    expect([phone.historyRequests, Boolean(screen.queryByText("Resync The Data"))]).toEqual([1, false]);
  });
});

/*
 * Drives the three linking screens against mocked answers, a replaced browser visit and a fake
 * phone health store. A test opens one screen, presses as a member would, and then checks the
 * recorded requests, tracking events and navigation moves. Moves are only recorded, so a test that
 * spans several screens passes the parameters of a move to show by itself. Spies are set inside
 * the tests and undone after each, so none of them depends on an earlier one.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { View } from "react-native";
import { http } from "../../../../platform/http";
import { redirectCatcher } from "../../../../platform/redirectCatcher";
import { onIPhone } from "../../../../testing/onIPhone";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { linkSampleTracker, unlinkMockTracker } from "../../../mocks/walkthrough";
import { fakeHealthStores } from "../../../testing/fakeHealthStores";
import {
  inTurn,
  lateAnswer,
  type Options,
  openEngagementScreen,
  withStatus,
} from "../../../testing/openEngagementScreen";
import { press } from "../../../testing/press";
import { AddRemoveDeviceScreen } from "./AddRemoveDeviceScreen";
import { AddSpecialDeviceScreen } from "./AddSpecialDeviceScreen";
import { PrimaryTrackerScreen } from "./PrimaryTrackerScreen";

/**
 * The name is a pattern, so "Garmin" also finds "Garmin Connect". Without checked, the switch is
 * found in either position; with it, the query waits until the switch has got there.
 */
const findSwitch = (name: string, checked?: boolean) =>
  screen.findByRole("switch", { checked, name: new RegExp(name) });
const flip = (name: string) => press(new RegExp(name), "switch");
/**
 * No tracker holds a metric in this summary, so linking another one meets no conflict and the
 * choice of metrics is skipped.
 */
const noMetrics = { metrics: [] };

/** As in a release, which has no sample trackers. */
const openList = (answers?: Options["answers"]) =>
  openEngagementScreen(<AddRemoveDeviceScreen />, { answers, config: { samples: undefined } });

/** The member visits the tracker's site, and links `type` there or declines. */
function onSite(type?: string) {
  // Returned while still empty and filled at each visit, so a test can read it later to see which
  // sites were opened and how many.
  const urls: string[] = [];
  jest.spyOn(redirectCatcher, "visit").mockImplementation(async (getUrl) => {
    urls.push(getUrl("http://localhost:5000"));
    // Linking finishes before the visit resolves, so a summary fetched after the visit already
    // contains the tracker.
    if (type) await linkSampleTracker(type);
    return true;
  });
  return urls;
}

let warn: jest.SpyInstance;
beforeEach(() => {
  // Keeps expected warnings out of the output, and records them for the test that searches them
  // for the token.
  warn = jest.spyOn(console, "warn").mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

describe("a tracker with a site of its own", () => {
  test("is linked there, and takes over the metrics that the member leaves on", async () => {
    const urls = onSite("garmin");
    const { comeBack, moves, sentTo, show, tracked } = openList();
    await flip("Garmin");
    await waitFor(() => expect(moves).toMatchObject([{ routeName: EngagementRoutes.MANAGE_DEVICE_CONFLICT }]));
    // The local address that onSite passes to getUrl comes back percent-encoded in redirect_uri.
    expect(urls).toEqual([
      "https://marketplace.example.org/connect/garmin?token=made-up&redirect_uri=http%3A%2F%2Flocalhost%3A5000",
    ]);
    expect(tracked).toEqual([["AddDevice", "Activity Tracking - Garmin Connect - Connection Success"]]);

    // The screen gets exactly the parameters that the list sent, so the test also covers what the
    // two screens agree on.
    show(<PrimaryTrackerScreen />, { ...moves[0].params });
    await flip("Sleep");
    const save = screen.getByRole("button", { name: "Save" });
    fireEvent.press(save);
    // The second press comes while the first save is still under way, and must not send a second
    // PUT.
    fireEvent.press(save);
    await waitFor(() => expect(moves).toHaveLength(2));
    // Sleep was switched off above, so of the tracker's metrics only steps is taken over.
    expect(sentTo("PUT").map(({ record }) => record)).toEqual([
      { metrics: [{ name: "steps", selectedDeviceType: "garmin" }] },
    ]);

    show(<AddRemoveDeviceScreen />, { ...moves[1].params });
    await findSwitch("Garmin", true);
    expect(screen.getByText("You've connected Garmin Connect.")).toBeTruthy();
    // The route still holds the same pageAlert object, so the list finds it in its ref and clears
    // the alert instead of congratulating twice.
    comeBack();
    await findSwitch("Garmin", true);
    expect(screen.queryByText("Congratulations!")).toBeNull();
  });

  test("is not congratulated on when the member declines", async () => {
    // The visit reports true here as well, so only the refreshed summary can tell that nothing was
    // linked.
    onSite();
    const { moves, sentTo, tracked } = openList();
    await flip("Garmin");
    await waitFor(() => expect(sentTo("refresh=y")).toHaveLength(1));
    await findSwitch("Garmin", false);
    expect([Boolean(screen.queryByText("Congratulations!")), moves, tracked]).toEqual([false, [], []]);
  });

  test("is reported as linked, with a warning, when only the summary fails", async () => {
    onSite("garmin");
    // Only the request with refresh=y fails. The visit has succeeded by then, so the switch must
    // still end up on.
    openList({ "refresh=y": withStatus(500) });
    await flip("Garmin");
    await screen.findByText("Your Garmin Connect was added, but may not show up in your account immediately.");
    await findSwitch("Garmin", true);
  });

  test("opens one site after a double tap, also when the second one hits the next tracker", async () => {
    const urls = onSite();
    openList();
    const garmin = await findSwitch("Garmin");
    const polar = await findSwitch("Polar");
    // Both switches were found beforehand, so the three presses follow each other with no wait
    // between them and the later two meet the guard while the first visit is open.
    for (const one of [garmin, garmin, polar]) fireEvent.press(one);
    await findSwitch("Garmin", false);
    expect(urls).toHaveLength(1);
  });

  test("says so when no browser opens", async () => {
    jest.spyOn(redirectCatcher, "visit").mockRejectedValue(new Error("no browser"));
    openList();
    await flip("Garmin");
    await screen.findByText("Something went wrong adding your Garmin Connect. Please try again.");
  });

  // The status decides the message alone; the number of requests and the tracking are the same for
  // both rows.
  test.each([
    [200, "You've successfully disconnected your Fitbit."],
    [403, "Something went wrong trying to remove Fitbit."],
  ])("is unlinked by a request without the session; status %d", async (status, message) => {
    const request = jest.spyOn(http, "request");
    // The body carries the token too, so the last check also catches an answer that is copied into
    // tracking or a warning.
    jest.spyOn(globalThis, "fetch").mockResolvedValue(new Response("token=made-up", { status }));
    const { sentTo, tracked } = openList();
    await flip("Fitbit");
    // Cancelling must leave the tracker linked, or the next press would start linking it and no
    // Remove button would appear.
    await press("Cancel");
    await flip("Fitbit");
    await press("Remove");
    await screen.findByText(message);
    // The message can appear before the reload has ended, so the requests are counted only once
    // the spinner is gone.
    await waitFor(() => expect(screen.queryAllByLabelText("Loading").length).toBe(0));
    expect(request.mock.calls).toEqual([
      ["https://marketplace.example.org/disconnect/fitbit?token=made-up", { method: "GET" }],
    ]);
    // The first count covers the requests recorded for the engagement service, where unlinking
    // must not appear; the second is the one reload of the summary.
    expect([sentTo("disconnect").length, sentTo("refresh=y").length]).toEqual([0, 1]);
    expect(tracked.at(-1)).toEqual([
      "ManageDevices",
      "Activity Tracker - Confirm Disconnect Tracker Modal - Confirm Button",
      { deviceSource: "fitbit" },
    ]);
    expect(JSON.stringify([tracked, warn.mock.calls])).not.toContain("made-up");
  });

  test("is reported as unlinked when it is, though the browser hides the site's answer", async () => {
    jest.spyOn(http, "request").mockImplementation(async () => {
      // Unlinks first and throws afterwards, so the request looks failed although it worked. The
      // success message then has to rest on the tracker's real state.
      await unlinkMockTracker("fitbit");
      throw new TypeError("Failed to fetch");
    });
    openList();
    await flip("Fitbit");
    await press("Remove");
    await screen.findByText("You've successfully disconnected your Fitbit.");
    await findSwitch("Fitbit", false);
  });

  test.each([
    ["is told on the list", <AddRemoveDeviceScreen key="list" />, [{ params: { pageAlert: { type: "error" } } }]],
    ["is not fetched back from elsewhere", <View key="elsewhere" />, []],
  ])("a member who leaves before the metrics are saved %s", async (_, next, expected) => {
    // The answer is a failure that stays pending until arrive is called, which keeps the save open
    // while the member moves on.
    const late = lateAnswer(withStatus(500)());
    const params = { deviceName: "Polar", deviceType: "polar", supportedMetrics: ["steps"] };
    const { moves, sdk, show } = openEngagementScreen(<PrimaryTrackerScreen />, {
      answers: { PUT: () => late },
      params,
    });
    fireEvent.press(screen.getByRole("button", { name: "Save" }));
    // Leaving must come before the answer arrives; the other way round, the save would end on its
    // own screen.
    show(next);
    late.arrive();
    // Waiting for the end of the save gives the empty list of moves its meaning, since before that
    // no move could be expected anyway.
    await waitFor(() => expect(sdk.getViewModel("primaryTracker").state.busy).toBe(false));
    expect(moves).toMatchObject(expected);
  });

  test("stays linked when its metrics can't be saved, and the list says so", async () => {
    const params = { deviceName: "Polar", deviceType: "polar", supportedMetrics: ["steps"] };
    const { moves } = openEngagementScreen(<PrimaryTrackerScreen />, { answers: { PUT: withStatus(500) }, params });
    await press("Save");
    await waitFor(() => expect(moves).toMatchObject([{ params: { pageAlert: { headline: "Error", type: "error" } } }]));
  });
});

test("a list that fails loads again, and a build without the aggregator's SDK offers no health store", async () => {
  // The first request fails, and undefined leaves the second to the usual answer.
  openList({ deviceTypes: inTurn(withStatus(500), undefined) });
  await press(/Try Again/, "link");
  // Waits for text from the loaded list, or the absence checked next would hold simply because
  // nothing is there yet.
  await screen.findByText("Watches for outdoor sports.");
  expect(screen.queryByText("Google Fit")).toBeNull();
});

describe("the phone's health store", () => {
  // One object for both directions: tests set what the phone allows, and read from it what was
  // subscribed to.
  const phone = fakeHealthStores();
  const openStore = (deviceType: string, answers?: Options["answers"]) =>
    openEngagementScreen(<AddSpecialDeviceScreen />, { answers, params: { deviceType } });

  test("stands among the trackers by its name", async () => {
    const { moves } = openList();
    await flip("Google Fit");
    // The pattern also covers Apple Health, so its absence from the result is checked as well.
    // Matches come in the order on screen, which puts Google Fit between the two others.
    const names = screen.getAllByText(/^(Garmin Connect|Google Fit|iHealth|Apple Health)$/);
    expect(names.map(({ props }) => props.children)).toEqual(["Garmin Connect", "Google Fit", "iHealth"]);
    expect(moves).toMatchObject([{ params: { deviceType: "google_fit_sdk" } }]);
  });

  test("asks until it may read everything, then gets its metrics", async () => {
    // Only steps can be read, so calories and weight are the two that the text and the tracking
    // event report as declined.
    phone.allows = ["stepCount"];
    const { moves, sentTo, tracked } = openStore("google_fit_sdk", { summary: noMetrics });
    await press("Connect to Google Fit");
    await screen.findByText(/following measurements: Calories, Weight$/);
    expect(tracked[1]).toEqual([
      "Google Fit",
      "Device Integration – Local Permissions Result",
      { deniedMetrics: "calories,weight", deviceType: "google_fit_sdk", grantedMetrics: "steps" },
    ]);

    // With nothing declined any more, the button changes from Update Permissions to Continue.
    phone.allows = ["nutrition", "stepCount", "weight"];
    await press("Update Permissions");
    await press("Continue");
    await waitFor(() => expect(moves).toMatchObject([{ params: { pageAlert: { headline: "Congratulations!" } } }]));
    expect(sentTo("PUT")[0].record).toEqual({
      metrics: ["calories", "steps", "weight"].map((name) => ({ name, selectedDeviceType: "google_fit_sdk" })),
    });
  });

  test.each([
    [
      "another tracker has a metric",
      {},
      { deviceName: "Google Fit", supportedMetrics: ["calories", "steps", "weight"] },
    ],
    ["the metrics can't be saved", { PUT: withStatus(500), summary: noMetrics }, { pageAlert: { type: "error" } }],
  ])("when %s", async (_, answers, params) => {
    const { moves } = openStore("google_fit_sdk", answers);
    await press("Connect to Google Fit");
    await press("Continue");
    await waitFor(() => expect(moves).toMatchObject([{ params }]));
  });

  test.each([{ allowsActivity: false }, { allows: [] }])("is left without a word after %j", async (refusal) => {
    Object.assign(phone, refusal);
    const { moves } = openStore("google_fit_sdk");
    await press("Connect to Google Fit");
    // The match is exact, so the empty params prove that no alert goes along; toMatchObject would
    // let one pass.
    await waitFor(() =>
      expect(moves).toEqual([{ params: {}, routeName: EngagementRoutes.MANAGE_DEVICE_ADD, type: "navigate" }]),
    );
    expect(phone.subscriptions).toEqual([]);
  });

  describe("on an iPhone", () => {
    // Called inside this block, so the tests outside it stay on the other platform.
    onIPhone();

    test("is Apple Health, which is unlinked in the phone's settings", async () => {
      // The one metric in use already belongs to apple_health, so no other tracker competes for
      // it.
      const summary = { metrics: [{ name: "steps", selectedDeviceType: "apple_health" }] };
      const { moves, show } = openStore("apple_health", { summary });
      await press("Connect to Apple Health");
      await press("Continue");
      await waitFor(() => expect(moves).toHaveLength(1));
      expect(phone.subscriptions).toEqual(["sleep", "mass", "energy", "steps"]);

      show(<AddRemoveDeviceScreen />);
      // The switch is on and disabled at once, which is the case where the row adds the info
      // button pressed next.
      expect(await findSwitch("Apple Health", true)).toBeDisabled();
      await press("About Apple Health");
      expect(screen.getByText("Manage your Apple Health permissions in your iPhone Settings.")).toBeTruthy();
    });
  });
});

/*
 * Runs the real route tree in a real app context, with a plain page in place of each screen, and
 * checks where moves lead and what headers and tabs show. `openTree` builds a fresh context for
 * each test, renders the tree and returns helpers that make a move and wait until it has settled.
 * The plain pages report through the module's `fronts` and `mounted`, and take what they set at
 * mount from `paramsAtMount`. Only `paramsAtMount` and the device's storage are reset before each
 * test. The screens must be mocked before the context is required, because loading the context
 * loads the tree.
 */
import { readdirSync } from "node:fs";
import { join } from "node:path";
import AsyncStorage from "@react-native-async-storage/async-storage";
import type { NavigationState } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, Text } from "react-native";
import { AppContext } from "../app/base/AppContext";
import { NavigableComponent } from "../app/base/NavigableComponent";
import { accessibility } from "../platform/accessibility";
import { Languages, type PrescriptionInfo } from "../types";
import { ScreenFocus } from "../ui/headers/ScreenFocus";
import {
  ChatBotActions,
  FindCareActions,
  LoginActions,
  MoreMenuHotActions,
  type ParamsOf,
  type ScreenParams,
} from "./actions";
import { activePath } from "./tree/go";
import { type NavigationChange, RootContainer } from "./tree/RootContainer";

/**
 * One action whose parameters hold a `state` string lends its type to all the pages and moves
 * here, whichever action is really raised.
 */
type Opener = LoginActions.FIND_A_DOCTOR_STATE_PRESSED;
type Params = ScreenParams<Opener>;

/** The pages that came to the front, one after the other. */
const fronts: string[] = [];

/** What every page sets as its parameters when it mounts. */
let paramsAtMount: Params | undefined;
/**
 * The latest instance of each page by name; a second mount under the same name replaces the first.
 */
const mounted: Record<string, PlainPage> = {};

/**
 * Shows its name and its `state` parameter as text, so a test can find both on the screen.
 */
class PlainPage extends NavigableComponent<{ name: string }> {
  componentDidMount() {
    mounted[this.props.name] = this;
    // Runs while the move that opened the page is still being handled, which is the case that the
    // tests of parameters at mount need.
    if (paramsAtMount) this.setNavigationParams<Opener>(paramsAtMount);
  }

  /**
   * `ScreenFocus` calls back when the page comes to the front, which fills `fronts` in the order
   * of the visits.
   */
  render() {
    return (
      <>
        <ScreenFocus onFocus={() => fronts.push(this.props.name)} />
        <Text>{this.props.name}</Text>
        <Text>{this.getNavigationParams<Opener>().state}</Text>
      </>
    );
  }
}

/**
 * Gives a component, and the mocks below wrap it once more, so each entry of a screens module is a
 * function that returns its component.
 */
const plainPage = (name: string) => () => <PlainPage name={name} />;

// Plain pages in place of the screens: these tests are about the ways between them.
for (const file of readdirSync(join(__dirname, "stacks/screens"))) {
  // The real module is loaded only for the names in its first export, so each screens module must
  // export a single object. `doMock` isn't hoisted, unlike `mock`, and can therefore use a path
  // worked out in this loop.
  const path = `./stacks/screens/${file.replace(".ts", "")}`;
  const [[area, screens]] = Object.entries<object>(jest.requireActual(path));
  const plain = Object.keys(screens).map((name) => [name, () => plainPage(name)]);
  jest.doMock(path, () => ({ [area]: Object.fromEntries(plain) }));
}
/**
 * A `require` at this point sees the mocks above. A normal import would be hoisted over the loop
 * and load the real screens.
 */
const { ZelbronaAppContext } = require("../brand/ZelbronaAppContext") as typeof import("../brand/ZelbronaAppContext");

// Transitions and other delays then end when `settle` runs the timers, not after real time.
jest.useFakeTimers();
// The library warns of functions in parameters and of pages named as their stack; both are meant here.
jest.spyOn(console, "warn").mockReturnValue(undefined);
// The returned promise makes Jest wait until the storage is empty; a leftover flag would change
// where signing in leads.
beforeEach(() => {
  paramsAtMount = undefined;
  return AsyncStorage.clear();
});

/**
 * The accessibility label by which the tests find the header's arrow.
 */
const backArrow = "Navigates to previous screen";

/** The route tree in the real context, opened at `start`. */
async function openTree(start: string) {
  // A new context for each call keeps state, features and handler of one test out of the next.
  const context = new ZelbronaAppContext();
  const handler = context.getNavigationHandler();
  const changes: NavigationChange["type"][] = [];
  // Two rounds are needed: the first runs the step and lets React take in the updates, the second
  // runs the timers which that step started. `void` drops the step's result, so a promise that it
  // returns isn't awaited.
  const settle = async (step?: () => unknown) => {
    await act(async () => void step?.());
    await act(async () => jest.runAllTimers());
  };
  // The spies on `track` and `warn` silence the real methods and keep their calls for the tests to
  // read.
  const app = {
    changes,
    context,
    handler,
    settle,
    track: jest.spyOn(context.getAnalyticsService(), "track").mockReturnValue(undefined),
    warn: jest.spyOn(context.logger, "warn").mockReturnValue(undefined),
    // A getter, so each read gives the innermost route of the present state and not the one from
    // when the tree was opened.
    get page() {
      return activePath(handler.__getNavigator()?.navigationState as NavigationState).at(-1)?.name;
    },
    // Goes straight to the navigator by route name, past the handler's lookup of actions.
    go: (routeName: string) => settle(() => handler.__getNavigator()?.dispatch({ type: "NAVIGATE", routeName })),
    // Takes the handler's way from action to route. The casts let a test raise any string, also
    // one that no route knows.
    raise: (navigationAction: string, navigationParams?: Params) =>
      settle(() =>
        handler.navigate({
          navigationAction: navigationAction as Opener,
          navigationParams: navigationParams as ParamsOf<Opener>,
        }),
      ),
    // Throws unless exactly one element has the label, so a press also proves that its target is
    // there.
    press: (label: string) => settle(() => fireEvent.press(screen.getByLabelText(label))),
    // Merges into a copy of the state, so the keys that a test doesn't name keep their values.
    set: (state: Partial<typeof context.state>) =>
      settle(() => Object.assign(context, { state: { ...context.state, ...state } })),
  };
  // The `ref` hands the navigator to the handler, so `go` and `raise` can work only after this
  // render.
  render(
    <AppContext value={context}>
      <RootContainer
        onNavigationStateChange={(_before, _after, { type }) => changes.push(type)}
        ref={handler.__provideNavigator}
        tree={context.getRootNavigator()}
      />
    </AppContext>,
  );
  // The start page is reached by a move of its own, whose changes are then dropped.
  await app.go(start);
  // Empties the same array that the callback pushes to; a new array would no longer receive the
  // changes.
  changes.length = 0;
  return app;
}

/**
 * Lets the tables of cases below type their steps without a second description of the helpers.
 */
type App = Awaited<ReturnType<typeof openTree>>;

/**
 * Throws unless there is exactly one header, so a page with two titles fails here too.
 */
const title = () => screen.getByRole("header").props.children;

// Each of the two moves gives a pair of changes: the move itself, then the end of its transition.
test("the header's arrow leads back, and each change is told with its cause", async () => {
  const app = await openTree("FindCare");
  await app.raise(FindCareActions.TALK_TO_NURSE_PRESSED);
  expect(title()).toBe("Talk to a Nurse");
  await app.press(backArrow);
  expect(app.page).toBe("FindCare");
  expect(app.changes).toEqual(["NAVIGATE", "COMPLETE_TRANSITION", "POP", "COMPLETE_TRANSITION"]);
});

// Three arrivals give two calls: both openings move the focus, the return to ContactUs doesn't.
test("a page takes the screen reader to its title when it opens, not when the member comes back to it", async () => {
  const focus = jest.spyOn(accessibility, "focus").mockReturnValue(undefined);
  const app = await openTree("ContactUs");
  await app.go("FrequentQuestionsHot");
  await app.press(backArrow);
  // `focus` receives the title's element, whose children are the text on show.
  const titles = focus.mock.calls.map(([element]) => (element as { props: { children: string } }).props.children);
  expect(titles).toEqual(["Contact Zelbrona", "Frequent Questions"]);
});

// The spy is cleared after TalkToNurse has opened, so the count starts at the first press. That
// press uncovers FindCare and makes one call; the second finds it already in front and adds none.
test("a press on the open tab takes the screen reader to the page that comes back", async () => {
  const app = await openTree("FindCare");
  await app.go("TalkToNurse");
  const focus = jest.spyOn(accessibility, "focus").mockClear().mockReturnValue(undefined);
  await app.press("Find Care, three of five");
  expect(focus).toHaveBeenCalledTimes(1);
  await app.press("Find Care, three of five"); // nothing comes back
  expect(focus).toHaveBeenCalledTimes(1);
});

// MoreMenuHot lies under ContactUs from the start but is heard only once the arrow uncovers it.
// ViewIdCard is heard twice, for its two visits.
test("a page hears once each time that it comes to the front", async () => {
  const app = await openTree("Dashboard");
  // The list outlives a test and already holds the start page, so it is emptied after opening.
  fronts.length = 0;
  await app.go("ViewIdCard");
  await app.go("ContactUs");
  await app.press(backArrow);
  await app.press("ID Card, two of five");
  expect(fronts).toEqual(["ViewIdCard", "ContactUs", "MoreMenuHot", "ViewIdCard"]);
});

// The page has nothing under it in its own stack, so the arrow has to leave the whole stack and
// return to Login.
test("back on the first page of a stack closes it", async () => {
  const app = await openTree("Login");
  await app.raise(LoginActions.FORGOT_USERNAME_PASSWORD_PRESSED);
  await app.press(backArrow);
  expect(app.page).toBe("Login");
});

// While `onPressBack` is set, the arrow and the device's back button both call it and the page
// stays, hence two calls. Setting it to undefined restores the normal way back.
test("parameters reach the page, which may take over the way back", async () => {
  const app = await openTree("ContactInformation");
  const onPressBack = jest.fn();
  await app.raise("pcpInfoPressed", { state: "GA" });
  await app.settle(() => app.handler.setParams({ onPressBack }));
  await app.press(backArrow);
  await app.settle(() => DeviceEventEmitter.emit("hardwareBackPress"));
  expect(onPressBack).toHaveBeenCalledTimes(2);
  // `setParams` merges: "GA" came with the action and survives the later call that set only
  // `onPressBack`.
  expect(app.handler.getParams<Opener>().state).toBe("GA");
  await app.settle(() => app.handler.setParams({ onPressBack: undefined }));
  await app.settle(() => DeviceEventEmitter.emit("hardwareBackPress"));
  expect(app.page).toBe("ContactInformation");
});

// The handler speaks for the page in front, a page's own methods for that page. "second" must
// therefore reach MedicaidPCPInfo and leave LoginSecurity without a `state`.
test("a covered page reads and sets its own parameters", async () => {
  const app = await openTree("ContactInformation");
  await app.raise("pcpInfoPressed", { state: "first" });
  const covered = mounted.MedicaidPCPInfo;
  await app.go("LoginSecurity");
  expect(covered.getNavigationParams<Opener>().state).toBe("first");
  await app.settle(() => covered.setNavigationParams<Opener>({ state: "second" }));
  // The covered page counts as hidden, so the query has to include hidden elements.
  expect(screen.getAllByText("second", { includeHiddenElements: true })).toHaveLength(1);
  expect([app.page, app.handler.getParams<Opener>().state]).toEqual(["LoginSecurity", undefined]);
});

// The third column is the type reported for the move; a pressed tab reports "OTHER".
test.each([
  ["together with its stack", (app: App) => app.go("ReviewOrder"), "NAVIGATE"],
  ["in a stack that is open", (app: App) => app.raise(FindCareActions.TALK_TO_NURSE_PRESSED), "NAVIGATE"],
  ["as a tab", (app: App) => app.settle(() => fireEvent.press(screen.getByText("ID Card"))), "OTHER"],
])("a page that opens %s can set parameters at mount, and the move keeps its type", async (_how, open, type) => {
  const app = await openTree("FindCare");
  // Set only after the tree is open, so that the start page mounts without parameters.
  paramsAtMount = { state: "set at mount" };
  await open(app);
  expect(screen.getByText("set at mount")).toBeTruthy();
  expect(app.handler.getParams<Opener>().state).toBe("set at mount");
  // The move must be told first and under its own type, although the page sets parameters while it
  // is opening. Later changes, such as the end of the transition, are left out.
  expect(app.changes.slice(0, 2)).toEqual([type, "SET_PARAMS"]);
});

// No move happens between the checks, so the texts must change on the page that is already open.
test("titles and tabs follow the language", async () => {
  const app = await openTree("TalkToNurse");
  expect(screen.getByLabelText("Home, one of five")).toBeTruthy();
  await app.set({ selectedLanguage: Languages.ES });
  expect(title()).toBe("Hablar con una enfermera");
  expect(screen.getByLabelText("Inicio, uno de cinco")).toBeTruthy();
});

// Each case gives the stored flags, the state and the page reached. With nothing stored both
// introductions are due, and each flag stored as "false" takes one away. A screen reader leads
// home even when both are due.
test.each([
  ["both introductions", {}, {}, "MedicaidAndPharmacyOnboarding"],
  ["the pharmacy's own", { SHOW_ONBOARD: "false" }, {}, "PharmacyOnboarding"],
  ["home", { SHOW_ONBOARD: "false", SHOW_PHARMACY_ONBOARDING: "false" }, {}, "Dashboard"],
  ["home, with a screen reader", {}, { isScreenReaderEnabled: true }, "Dashboard"],
])("signing in leads to %s", async (_what, stored, state, page) => {
  await AsyncStorage.multiSet(Object.entries(stored));
  const app = await openTree("Login");
  await app.set(state);
  await app.raise(LoginActions.LOGIN_PRESSED);
  expect(app.page).toBe(page);
});

test("a screen reader stops once at each tab", async () => {
  await openTree("Dashboard");
  // Collects the elements inside each tab that are accessible by themselves; a text among them
  // would be a second stop within the same tab.
  const stopsWithin = screen.getAllByRole("tab").flatMap((tab) => tab.findAllByProps({ accessible: true }));
  expect(stopsWithin.filter(({ type }) => type === "Text")).toEqual([]);
});

test("without a pharmacy benefit its tab goes, and signing in leads to the member's introduction", async () => {
  const app = await openTree("Dashboard");
  // The mock changes the answer but tells nobody, so the next line reports the change to make the
  // tabs render again.
  jest.spyOn(app.context.features, "isRendered").mockImplementation((name) => name !== "PHARMACY");
  await app.settle(() => app.context.store.changed("features"));
  expect(screen.getAllByRole("tab")).toHaveLength(4);
  // The label counts the tabs that are left: "four of four", not "five of five".
  expect(screen.getByLabelText("More, four of four")).toBeTruthy();
  await app.raise(LoginActions.LOGIN_PRESSED);
  expect(app.page).toBe("MedicaidOnboarding");
});

test("when the device can't tell which introduction is due, the member lands at home", async () => {
  const app = await openTree("Login");
  // Only the next read fails. It is set after the tree has opened, so that it meets the read made
  // at sign-in.
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error("disk"));
  await app.raise(LoginActions.LOGIN_PRESSED);
  expect(app.page).toBe("Dashboard");
});

// Two warnings come from one action: the lookup of the action finds nothing, and that undefined
// result is then looked up as a route.
test("an action without a route moves nobody and is told", async () => {
  const app = await openTree("Dashboard");
  await app.raise("unknownPressed");
  expect(app.page).toBe("Dashboard");
  expect(app.warn.mock.calls).toEqual([
    [expect.stringMatching(/^No matching action found for unknownPressed\. {2}Please/)],
    [expect.stringMatching(/^No matching route found for undefined\. {2}\nPlease/)],
  ]);
});

// Coming back by the tab shows FindCare, not the TalkToNurse page left there. The three presses
// give three counts, also the last one, made within the open tab; the move by `go` gives none.
test("a tab opens on its first page and is counted, also when it is in front", async () => {
  const app = await openTree("TalkToNurse");
  await app.press("ID Card, two of five");
  await app.press("Find Care, three of five");
  expect(app.page).toBe("FindCare");
  await app.go("TalkToNurse");
  await app.press("Find Care, three of five");
  expect(app.page).toBe("FindCare");
  expect(app.track.mock.calls).toEqual([[{ name: "ID Card" }], [{ name: "Find Care" }], [{ name: "Find Care" }]]);
});

// The terms opened from the chat keep the tabs away as well; the five tabs return with the support
// page.
test("the chat and its legal pages use the whole screen", async () => {
  const app = await openTree("MoreMenuHot");
  await app.raise(MoreMenuHotActions.LIVE_CHAT_PRESSED);
  expect(screen.queryAllByRole("tab")).toHaveLength(0);
  await app.raise(ChatBotActions.TERMS_OF_USE_PRESSED);
  expect(screen.queryAllByRole("tab")).toHaveLength(0);
  await app.raise(ChatBotActions.SUPPORT_SECTION_PRESSED);
  expect(screen.getAllByRole("tab")).toHaveLength(5);
});

// Of the three prescriptions only the first counts: the second can't be refilled and the third is
// a specialty drug, so the tab shows "1".
test("the Pharmacy tab counts what can be ordered until the member has seen it", async () => {
  const app = await openTree("Dashboard");
  const eligibility = { acceptDigitalRefill: false, refill: true, renew: false };
  const prescriptions = [
    { eligibility },
    { eligibility: { ...eligibility, refill: false } },
    { eligibility, isSpecialty: true },
  ];
  await app.set({ actionablePrescriptions: prescriptions as PrescriptionInfo[], arePrescriptionsLoaded: true });
  expect(screen.getByText("1", { includeHiddenElements: true })).toBeTruthy();
  await app.set({ isRapidRefillViewed: true });
  expect(screen.queryByText("1", { includeHiddenElements: true })).toBeNull();
});

// The same tree is opened twice with different features, so a first page remembered from the first
// visit would fail the second check.
test("claims open on the page that suits this member, whoever came first", async () => {
  const app = await openTree("MoreMenuHot");
  await app.go("ClaimsNavigator");
  expect(app.page).toBe("ClaimsLandingPage");
  await app.go("MoreMenuHot");
  await app.settle(() => app.context.features.setRendered("PHARMACY", false));
  await app.go("ClaimsNavigator");
  expect(app.page).toBe("MyMedicalClaims");
});

test("a member with pharmacy claims only goes back past the choice of claims", async () => {
  const app = await openTree("MoreMenuHot");
  await app.go("MyPharmacyClaims");
  await app.go("ClaimDetails");
  // Medical claims go away only after both pages are open, so the two steps back run with pharmacy
  // claims alone.
  jest.spyOn(app.context.features, "isRendered").mockImplementation((name) => name !== "MEDICAL_CLAIMS");
  await app.press(backArrow);
  expect(app.page).toBe("MyPharmacyClaims");
  await app.press(backArrow);
  expect(app.page).toBe("MoreMenuHot");
});

// Without a claim, or with an empty `headerTitle`, the page falls back to its general title.
test.each([
  ["ClaimDetails", { claim: { claimNumber: "E12" } }, "Claim #E12"],
  ["ClaimDetails", {}, "Claim Details"],
  ["MedicaidFilters", { headerTitle: "Filter Orders" }, "Filter Orders"],
  ["MedicaidFilters", { headerTitle: "" }, "Filter Prescriptions"],
])("%s with %j is titled %s", async (routeName, params, text) => {
  const app = await openTree("PharmacyLandingPage");
  // Dispatches directly because `go` takes no parameters.
  await app.settle(() => app.handler.__getNavigator()?.dispatch({ params, routeName, type: "NAVIGATE" }));
  expect(title()).toBe(text);
});

// With `wasSetEarly` the total falls from 5 to 4 while the page remains step 2.
test("a page of registration counts one step more when the recovery number comes late", async () => {
  const app = await openTree("EmailAddress");
  expect(title()).toBe("Step 2 of 5");
  const { registrationData } = app.context.state;
  const accountRecovery = { ...registrationData.accountRecovery, wasSetEarly: true };
  await app.set({ registrationData: { ...registrationData, accountRecovery } });
  expect(title()).toBe("Step 2 of 4");
});

/*
 * Drives the route tree of one brand through `go` and checks the navigation states that come back,
 * with nothing drawn. `walk` feeds each state into the next move, and `activePath`, `steps` and
 * `hasSlid` turn the result into names, a count or a flag. Two tests build a single stack by
 * itself, and the last group checks the options that `stopScreenAnimation` picks.
 */
import { ZelbronaAppContext } from "../../brand/ZelbronaAppContext";
import { hipaaRoutesByAction } from "../handler/hipaaRoutesByAction";
import { routesByAction } from "../handler/routesByAction";
import { createRootNavigator } from "../stacks";
import { MakePaymentNavigator } from "../stacks/MakePaymentNavigator";
import { ZelbronaFindADoctorNav } from "../stacks/ZelbronaFindADoctorNav";
import { activePath, go, hasSlid, steps } from "./go";
import { stopScreenAnimation } from "./stopScreenAnimation";

const context = new ZelbronaAppContext();
const tree = createRootNavigator(context);

/** Walks to each route in turn. */
const walk = (...names: string[]) =>
  names.reduce<ReturnType<typeof go>>((state, name) => go(tree, name, {}, "NAVIGATE", state), undefined);

/**
 * Gives undefined when the last name of a walk is unknown. An unknown name earlier on goes
 * unnoticed, as `go` without a state starts from the initial one.
 */
const pathOf = (state: ReturnType<typeof go>) => state && activePath(state).map(({ name }) => name);

/** Pages for paying inside the app. This brand pays on a web page and leaves their stack out. */
const paymentPages = [
  "AutomaticPaymentsDisabled",
  "AutomaticPaymentsEnabledSpecialty",
  "ChangePharmacyPaymentMethod",
  "EditPharmacyPaymentMethod",
  "ManageAutoSpecialty",
  "PayNow",
  "PaymentConfirmation",
  "PaymentHistory",
  "PaymentSpecialtyConfirmation",
  "SpecialtyPayNow",
];
/** Pages that no stack has. */
const missingPages = [
  "AddPharmacyPaymentMethod",
  "ChangePaymentMethods",
  "ReviewOrderSpecialtyStorePickupPharmacySearch",
  "VisitWebsiteHot",
];

test.each(["Login", "Home"])("every action leads to its route from %s", (start) => {
  // Where both maps hold an action, the one from `hipaaRoutesByAction` counts. A route passes if
  // it is anywhere on the path, so a stack's name is found too.
  const lost = Object.values({ ...routesByAction, ...hipaaRoutesByAction }).filter(
    (route) => !pathOf(walk(start, route))?.includes(route),
  );
  // Several actions may share a route, hence the set. The lists must match exactly: a listed page
  // that becomes reachable fails the test as well.
  expect([...new Set(lost)].sort()).toEqual([...paymentPages, ...missingPages].sort());
});

test("the stack for paying inside the app has its pages", () => {
  const payments = MakePaymentNavigator(context);
  expect(paymentPages.filter((page) => !go(payments, page))).toEqual([]);
});

test.each([
  [true, true, ["FindADoctorStateSelect", "FindADoctorPlanSelectFromState", "FindADoctor"]],
  [false, true, ["FindADoctorPlanSelect", "FindADoctor"]],
  [false, false, ["FindADoctor"]],
])("with several states (%s) and plans (%s), finding a doctor leads through %j", (states, plans, pages) => {
  const brand = new ZelbronaAppContext();
  const flags: Record<string, boolean> = { MULTI_PLAN: plans, MULTI_STATE: states };
  jest.spyOn(brand.features, "isRendered").mockImplementation((name) => flags[String(name)]);
  const { first, routes } = ZelbronaFindADoctorNav(brand);
  // `Object.keys` keeps the order in which the routes were added, so the order of the pages is
  // compared too.
  expect([first, Object.keys(routes)]).toEqual([pages[0], pages]);
});

test.each([
  ["the branch in front wins", ["MoreMenuHot", "WasteFraudAbuse"], "More/AboutApp/WasteFraudAbuse"],
  ["so does the logged-out one", ["Login", "WasteFraudAbuse"], "ColdStateMoreMenuNavigator/WasteFraudAbuse"],
  [
    "claims open in the Pharmacy tab",
    ["PharmacyLandingPage", "MyPharmacyClaims"],
    "Pharmacy/PharmacyClaimsNav/MyPharmacyClaims",
  ],
  [
    "and in the More tab",
    ["MoreMenuHot", "MyPharmacyClaims"],
    "More/ClaimsNavigator/PharmacyClaimsNav/MyPharmacyClaims",
  ],
  ["a stack opens on its first page", ["Home", "AboutApp"], "AboutApp/MedicaidAboutAppLandingPage"],
  ["an open one stays on the page that it shows", ["LanguagesHot", "AboutApp"], "AboutApp/LanguagesHot"],
  [
    "a page named as its stack is found inside it",
    ["ContactInfoPortal", "ContactInformation"],
    "ContactInformation/ContactInformation",
  ],
  ["checkout returns to its review", ["ReviewOrder", "ShippingOptions", "ReviewOrder"], "ReviewOrder/ReviewOrder"],
])("%s", (_rule, route, end) => {
  // The pattern is tied to the end alone, so the navigators further up may change without failing
  // a case.
  expect(pathOf(walk(...route))?.join("/")).toMatch(new RegExp(`${end}$`));
});

test("a page that is already open is returned to, and pages above it go", () => {
  const state = walk("Login", "FindUser", "AnswerSecurityQuestion", "AccountRecovery", "FindUser");
  expect(steps(state!)).toBe(1);
});

test("a stack that is entered deeper keeps its first page beneath", () => {
  const state = walk("Home", "HipaaPageTx");
  // The last entry of the path is the page itself; the one before it is the stack, whose state
  // lists its pages from the bottom up.
  const hipaa = activePath(state!).at(-2)?.state;
  expect(hipaa?.routes.map(({ name }) => name)).toEqual(["WeTakePrivacy", "HipaaPageTx"]);
});

test("there is no way back into an order that was placed", () => {
  const state = walk("PrescriptionsCartLandingPage", "ReviewOrder", "ShippingOptions", "Confirmation");
  expect(
    activePath(state!)
      .at(-2)
      ?.state?.routes.map(({ name }) => name),
  ).toEqual(["Confirmation"]);
});

test("a cart opened over the confirmation leads to a new checkout", () => {
  const state = walk(
    "ActionablePrescriptions",
    "ReviewOrder",
    "Confirmation",
    "PrescriptionsCartLandingPage",
    "ReviewOrder",
  );
  // The old stack holds `Confirmation` alone, its final route. `go` therefore builds a new stack
  // instead of reopening the old one, which would end on `Confirmation`.
  expect(activePath(state!).at(-1)?.name).toBe("ReviewOrder");
});

test("logging out drops every page of the member", () => {
  const state = walk("Login", "Home", "ContactInfoTextNumbers", "Login");
  expect(state?.routes.map(({ name }) => name)).toEqual(["ColdStateNavigator"]);
  expect(steps(state!)).toBe(0);
});

test("parameters given with a stack reach its first page", () => {
  const state = go(tree, "MakePayment", { url: "https://pay.example.com" }, "NAVIGATE", walk("PharmacyLandingPage"));
  // `MakePayment` is a stack, so `go` hands the parameters to its first route, `makePayment`, and
  // shows the stack itself without them.
  expect(activePath(state!).at(-1)).toMatchObject({ name: "makePayment", params: { url: "https://pay.example.com" } });
});

test.each([
  ["Home", "ViewIdCard", false],
  ["Login", "Dashboard", false],
  ["Home", "TalkToNurse", true],
  ["FindCare", "TalkToNurse", true],
  ["TalkToNurse", "FindCare", true],
])("from %s to %s a page slides: %s", (from, to, slid) => {
  const before = walk(from);
  // A stack counts when the page it shows is not its first, or when it was already on the active
  // path, as on a return to its first page.
  expect(hasSlid(before!, go(tree, to, {}, "NAVIGATE", before)!)).toBe(slid);
});

test.each([
  [["Login", "Help"], "none"],
  [["Login", "Help", "Terms"], undefined],
  [["Login"], undefined],
])("only the screen right over the named one goes without animation: %j", (names, animation) => {
  // The second name from the top decides: `Login` in the first case, `Help` in the second, and
  // none in the third.
  expect(stopScreenAnimation({ routes: names.map((name) => ({ name })) }, "Login")?.animation).toBe(animation);
});

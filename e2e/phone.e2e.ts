/*
 * Runs the app on a simulated phone, whose controls are found by their accessibility labels and
 * which logs what the app asks of the system. Most tests hand it a storage: one shared by two
 * phones shows what outlasts a restart, and one filled with settings brings the member straight
 * home after the sign-in. Besides whole visits, the tests cover where the screen reader goes,
 * where the caret stays, and whether the pages of both navigators leave room for the system's
 * bars.
 */
import { listPages, loadDashboard, openPage } from "./support/pages";
import { Phone } from "./support/phone";

const signIn = async (phone: Phone) => {
  await phone.type("Username", "member");
  await phone.type("Password", "secret");
  await phone.press("Log In");
};

test("a member signs in on a phone, the next time by fingerprint", async () => {
  // Both phones get this same object, so the second one finds what the first has stored, like a
  // later start on the same device.
  const storage = { plain: new Map<string, string>(), secure: new Map<string, string>() };
  const first = new Phone(storage);
  await signIn(first);
  await first.press("Yes"); // to the offer of signing in by fingerprint
  await first.press("OK");
  await first.press("Close onboarding");
  await first.find("Home, one of five");
  first.pressBack();
  // Compares the whole log, so an event too many or in another order fails as well.
  expect(first.events).toEqual(["splash hidden", "left the app"]);

  const second = new Phone(storage);
  await second.type("Username", "member");
  await second.type("Password", "");
  // Log In isn't pressed on this phone: the fingerprint alone leads home.
  await second.find("Home, one of five");
  expect(second.events).toEqual(["splash hidden", "asked for a fingerprint: Login with member"]);
});

/** A member who signs in lands at home at once. */
const homeSettings = [
  ["NOT_NOW_PRESSED", "OPT_OUT"],
  ["SHOW_ONBOARD", "false"],
  ["SHOW_PHARMACY_ONBOARDING", "false"],
] as const;

test("a phone's screen reader goes to the heading when the control that it pressed has gone", async () => {
  const phone = new Phone({ plain: new Map(homeSettings), secure: new Map() });
  await signIn(phone);
  await phone.press("Pharmacy, 5 to refill or renew, four of five");
  await phone.press("All Prescriptions");
  await phone.press("Add to cart, zetia");
  await phone.press("Add to cart, celebrex");
  await phone.press("View Cart");
  await phone.isTakenTo("Cart");
  // The pressed button disappears with its row, so the screen reader needs a new place: the
  // heading of the page.
  await phone.press("Remove celebrex from cart");
  await phone.isTakenTo("Cart");
  await phone.press("Checkout");
  await phone.press("Ship to Address");
  await phone.press("Add/Select Shipping Address");
  await phone.isTakenTo("Manage Shipping Address");
  await phone.press("not selected. Alternate Address, 77 Juniper Court, Fernbridge, VA 23218");
  await phone.press("Save");
  await phone.isTakenTo("Review Order");
});

test("the caret stays behind the digit that is deleted from a phone number", async () => {
  const phone = new Phone();
  await phone.find("Log In");
  const ways = listPages(phone.app.context, "ColdStateNavigator");
  await openPage(phone.app.context, ways.find((way) => way.includes("AddRecoveryNumberRegistration")) ?? []);
  const field = "Enter Phone Number (XXX) XXX-XXXX";
  await phone.type(field, "5155550117");
  // The pair is the corrected text and the caret, here at the end of its 14 characters.
  expect(await phone.nextCorrection()).toEqual(["(515) 555-0117", 14]);
  // The text as it is after the third digit was deleted, with the caret at 3, behind "(51". The
  // nine digits left are grouped anew as 515, 550 and 117; the caret must stay at 3 and not jump
  // to the end.
  await phone.type(field, "(51) 555-0117", 3);
  expect(await phone.nextCorrection()).toEqual(["(515) 550-117", 3]);
});

// The number says how many safe area providers must lie around the view that keeps clear of the
// bars.
test.each([
  ["ColdStateNavigator", 1],
  ["HotStateNavigator", 2], // above the tabs there is no bar of the system
])("on a phone every page of the %s opens and keeps clear of the system's bars, once", async (half, areas) => {
  const phone = new Phone({ plain: new Map(homeSettings), secure: new Map() });
  if (half === "HotStateNavigator") {
    await signIn(phone);
    await phone.find("Home, one of five");
    await loadDashboard(phone.app.context);
  } else await phone.find("Log In");

  const faults: string[] = [];
  for (const way of listPages(phone.app.context, half)) {
    const shown = await openPage(phone.app.context, way);
    // A page that can't be reached may lead to another one, so the path shown is compared with the
    // path asked for.
    if (shown.join() !== way.join()) faults.push(`${way.join("/")} opens ${shown.join("/")}`);
    // Handed over as a function, so that settle decides when the views are read.
    const findFaults = () =>
      ["top", "bottom"].flatMap((edge) => {
        // Exactly one view may keep clear of an edge: with none the content lies under the bar,
        // with two the gap is there twice. If there is none, the area is undefined and a second
        // fault is noted.
        const clear = phone.views.filter(({ view }) => (view.props.edges?.[edge] ?? "off") !== "off");
        const around = clear[0]?.around.filter(({ name }) => name === "RNCSafeAreaProvider").length;
        return [
          ...(clear.length === 1 ? [] : [`${way.join("/")} keeps clear of the ${edge} ${clear.length} times`]),
          ...(around === areas ? [] : [`${way.join("/")} measures the ${edge} in area ${around}`]),
        ];
      });
    faults.push(...(await phone.settle(findFaults)));
  }
  expect(phone.events).toEqual(["splash hidden"]);
  // Faults are gathered over the whole walk and compared last, so one run names them all.
  expect(faults).toEqual([]);
});

test("a member orders a medicine on a phone, once", async () => {
  const phone = new Phone({ plain: new Map(homeSettings), secure: new Map() });
  await signIn(phone);
  await phone.press("Pharmacy, 5 to refill or renew, four of five");
  await phone.press("All Prescriptions");
  await phone.press("Add to cart, celebrex");
  await phone.press("View Cart");
  await phone.press("Checkout");
  await phone.press("Next");
  await phone.press("Allergies collapsed");
  await phone.press("allergies, Penicillin");
  await phone.press("Next");
  await phone.press("Submit Order");
  await phone.find("Thank you for your order");
  await phone.find("Celebrex");

  await phone.press("Return to Pharmacy");
  await phone.press("All Prescriptions");
  // Waits for the new count before the labels are read, since the list below is taken once and
  // doesn't wait.
  await phone.find("2 prescriptions are ready for refill");
  const names = phone.views.map(({ view }) => view.props.accessibilityLabel);
  expect(names).toContain("Add to cart, zetia");
  expect(names).not.toContain("Add to cart, celebrex");
});

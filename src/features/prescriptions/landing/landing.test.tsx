/*
 * Runs the whole landing page against prepared service answers and checks it through what a member
 * can see and press. The helpers build small records and open the page; single tests override just
 * the answers or the app state they care about. Together they follow the refill from prompt to
 * cart to checkout, the refresh on coming back, quiet loading ahead, the screen reader case and
 * the links out of the menu.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { PharmacyLandingPageActions } from "../../../navigation/actions";
import { PLACE_ORDER } from "../../../network/endpoints";
import { DOUBLE_TAP_TIME } from "../../../platform/interaction/ignoreSecondTap";
import { inTurn, lostConnection, openScreen } from "../../../testing/openScreen";
import { initialCart, PrescriptionCartCheckout, StateLob, ZelbronaPlanType } from "../../../types";
import { PlaceOrder, prescriptionsCount } from "../../common/prescriptions";
import { ZelbronaPharmacyLandingPage } from "./ZelbronaPharmacyLandingPage";

/**
 * Orderable by default with a copay of 3.00. The name serves as `uniqueRxId` too, so two records
 * of one name stand for the same prescription. `more` comes last and overrides the defaults.
 */
const record = (name: string, more: object = {}) => ({
  drugInfo: { name },
  estimatedCopay: "3.00",
  refillEligible: true,
  refillStatus: "Available now",
  uniqueRxId: name,
  ...more,
});
/**
 * "Elsewhere" is there in each list, to show that a prescription without possible action isn't
 * counted as ready.
 */
const listOf = (...actionablePrescriptions: object[]) => ({
  actionablePrescriptions,
  nonActionablePrescriptions: [record("Elsewhere")],
});
/**
 * One order with a prescription for each status given.
 */
const order = (...statuses: string[]) => ({
  prescriptions: statuses.map((statusDescription) => ({ statusDetails: { statusDescription } })),
});

/**
 * Picks the function form out of the types that the third parameter of `openScreen` accepts.
 */
type Prepare = Extract<Parameters<typeof openScreen>[2], (...values: never[]) => void>;

/**
 * Without arguments the page has no orders and one orderable prescription; `answers` replaces
 * these by endpoint name.
 */
function open(answers: Parameters<typeof openScreen>[1] = {}, prepare?: Prepare) {
  const usual = { GET_ORDERS: [], GET_PRESCRIPTIONS: listOf(record("Lipitor")) };
  return openScreen(<ZelbronaPharmacyLandingPage />, { ...usual, ...answers }, { prepare, sampleData: true });
}

const press = async (name: string | RegExp, role: "button" | "link" = "button") =>
  fireEvent.press(await screen.findByRole(role, { name }));

test("two taps fill the cart, and checkout gets all of it", async () => {
  // Specialty, yet orderable because it accepts a digital refill. Its copay has a thousands
  // separator, which the total has to read correctly.
  const humira = record("Humira", {
    estimatedCopay: "1,000",
    fillDetails: { acceptDigitalRefill: true },
    specialty: true,
  });
  // Neither counts as ready: the first is specialty without digital refill, the second isn't
  // eligible. So 4 records are loaded and 2 are offered.
  const others = [record("ByPhone", { specialty: true }), record("Early", { refillEligible: false })];
  const { appContext, moves } = open({ GET_PRESCRIPTIONS: listOf(record("Lipitor"), humira, ...others) });
  await screen.findByText("2 prescriptions ready for refill");
  expect(appContext.state.actionablePrescriptions).toHaveLength(4);
  expect(appContext.state.nonActionablePrescriptions).toHaveLength(1);

  await press("View Refills");
  await screen.findByText("1 pharmacy and 1 specialty prescriptions.");
  expect(appContext.state.isRapidRefillViewed).toBe(true);
  // The cart is still empty, so there is nothing to check out.
  expect(screen.getByRole("button", { name: "Checkout" })).toBeDisabled();

  // Puts something into the cart that the panel doesn't list, to tell the whole cart from the
  // listed part.
  act(() => void appContext.appStateActions.cart.togglePrescription(samplePrescription("Unlisted")));
  await press("Add all to cart");
  // Lipitor, Humira and the unlisted one. Their copays are 3.00 + 1,000 + 3.00 = 1,006.00.
  await screen.findByText("3 Selected");
  screen.getByText("Total copay: $1,006.00");
  // A second press within this time would be taken for a double tap and ignored.
  await new Promise((done) => setTimeout(done, DOUBLE_TAP_TIME));
  await press("Remove all from cart");
  // Removing takes out the two listed prescriptions and leaves the unlisted one, so checkout stays
  // possible.
  await screen.findByText("1 Selected");

  await press("Checkout");
  expect(moves).toEqual(["checkoutPressed"]);
  await waitFor(() => expect(screen.queryByText("Quick refill")).toBeNull());
  expect(prescriptionsCount(appContext.state.prescriptionCart)).toBe(1);
});

test("after an order the page counts it, and offers no refill that is gone", async () => {
  // Of these statuses only "shipped" is active, which gives 1. The second answer adds three active
  // ones in mixed case, which gives 4.
  const before = [order("shipped", "Canceled", ""), { prescriptions: null }];
  const { appContext, comeBack } = open({
    GET_ORDERS: inTurn(before, [...before, order("IN PROCESS", "Packed - Valid", "Ready For Pickup")]),
    GET_PRESCRIPTIONS: inTurn(listOf(record("Lipitor")), listOf()),
    PLACE_ORDER: { successfulPharmacyOrders: [] },
  });
  await screen.findByText("1 active order");
  await screen.findByText("1 prescription ready for refill");

  // What is ordered doesn't matter here, so the initial cart will do. The order has to go out
  // before `comeBack`, whose focus makes the page load again.
  const payload = new PlaceOrder(new PrescriptionCartCheckout(initialCart), {}, 0, []).consolidateOrder();
  await appContext.getServiceExecutor().execute(PLACE_ORDER, { payload });
  comeBack();
  await screen.findByText("4 active orders");
  await waitFor(() => expect(screen.queryByText(/ready for refill/)).toBeNull());
});

// "Ordered" has only a record that can't be refilled, so it leaves the cart. "Twice" has one such
// record and one orderable, and the orderable one keeps it in. "Unlisted" isn't in the answer at
// all and stays.
test("what the pharmacy no longer takes leaves the cart", async () => {
  const ids = ["Lipitor", "Ordered", "Twice", "Unlisted"];
  const gone = { refillEligible: false };
  const list = listOf(record("Lipitor"), record("Ordered", gone), record("Twice", gone), record("Twice"));
  // The cart is filled before the page opens, so that loading the prescriptions has something to
  // clear out.
  const { appContext } = open({ GET_PRESCRIPTIONS: list }, ({ appStateActions }) => {
    appStateActions.cart.togglePrescriptions(ids.map((id) => samplePrescription(id)));
  });
  await screen.findByText("2 prescriptions ready for refill");
  const { selectedPrescriptions } = new PrescriptionCartCheckout(appContext.state.prescriptionCart);
  expect(selectedPrescriptions.map(({ uniqueRxId }) => uniqueRxId)).toEqual(["Lipitor", "Twice", "Unlisted"]);
});

test("what checkout needs is loaded ahead", async () => {
  const { appContext, sent } = open();
  // This request goes out only after the addresses have arrived with a usable one, so seeing it
  // proves both steps.
  await waitFor(() => expect(sent.map(({ name }) => name)).toContain("GET_SHIPPING_OPTIONS"));
  await waitFor(() => expect(appContext.state.medicalProfiles).not.toHaveLength(0));
  expect(sent.map(({ name }) => name).join()).toMatch(/PAYMENT/);
});

test("the member hears nothing of a failure to load ahead", async () => {
  // Orders come back empty, and other endpoints without an answer of their own fail with a lost
  // connection.
  const answer = ({ name }: { name: string }) => (name === "GET_ORDERS" ? [] : lostConnection);
  const everything = new Proxy({ GET_PRESCRIPTIONS: listOf(record("Lipitor")) } as Record<string, object>, {
    get: (known, name: string) => (name.includes(" ") ? undefined : (known[name] ?? answer)),
  });
  const { sent } = openScreen(<ZelbronaPharmacyLandingPage />, everything);
  await screen.findByText("1 prescription ready for refill");
  // Guards against passing because nothing was asked: three requests go out on mount and at least
  // two on focus. Shipping options don't follow, since the addresses failed.
  expect(sent.length).toBeGreaterThan(4);
  expect(screen.queryByRole("button", { name: "OK" })).toBeNull();
});

test("with a screen reader there is no drawer", async () => {
  const { appContext } = open({}, (context) => {
    context.state = { ...context.state, isScreenReaderEnabled: true };
  });
  // Waits for the prescriptions first; before that the drawer would be missing in any case and the
  // check below would prove nothing.
  await waitFor(() => expect(appContext.state.actionablePrescriptions).toHaveLength(1));
  await screen.findByRole("button", { name: /^All Prescriptions/ });
  expect(screen.queryByText(/ready for refill/, { includeHiddenElements: true })).toBeNull();
});

// GA has a page for the plan, so the finder opens that one. TX has no entry and gets the general
// page.
test.each([
  [StateLob.GA, "https://ga.example", "for specialty prescriptions"],
  [StateLob.TX, "https://all.example", "for pharmacy and specialty prescriptions."],
])("in %s the menu opens the member's own web pages", async (stateLob, finder, balanceText) => {
  const { appContext, paramsOf } = open({}, (context) => {
    context.updateAppData({
      deeplinks: {
        findPharmacy: "https://all.example",
        findPharmacyPlanSpecificLinks: { GA: { PATHWAYS: "https://ga.example" } },
        managePharmacy: "https://pay.example",
      },
    });
    const stateSpecificContext = { zelbronaPlanType: ZelbronaPlanType.PATHWAYS };
    const memberContext = { memberInfo: { firstName: "Ana" }, stateLob, stateSpecificContext };
    context.state = { ...context.state, memberContext };
  });
  await screen.findByText("What can we help you with today Ana?");
  await press(/^Find a Pharmacy/, "link");
  expect(paramsOf(PharmacyLandingPageActions.FIND_A_PHARMACY_PRESSED)).toEqual({ url: finder });

  // The balance row is absent until its feature is switched on, and then appears on the open page.
  expect(screen.queryByText(/account balance/i)).toBeNull();
  act(() => appContext.features.setRendered(FeatureNames.PAY_ACCOUNT_BALANCE, true));
  await press(new RegExp(`Manage your account balance ${balanceText}`), "link");
  expect(paramsOf(PharmacyLandingPageActions.ACCOUNT_BALANCE_PRESSED)).toEqual({ url: "https://pay.example" });
});

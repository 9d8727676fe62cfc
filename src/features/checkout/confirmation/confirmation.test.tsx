/*
 * Opens the confirmation screen with a filled cart and a made-up order response, then compares
 * what the screen shows with what is left in the cart. The cases run from a fully received order
 * through partial failures to bodies that hold no order at all. The cart is updated after
 * mounting, so the tests wait for it before they look further.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { ReviewOrderActions } from "../../../navigation/actions";
import { openScreen, Refusal } from "../../../testing/openScreen";
import { initialCart, PaymentType, PrescriptionCartCheckout, ShippingType } from "../../../types";
import { getOrderablePrescriptions } from "../../common/prescriptions";
import { MedicaidConfirmation } from "./MedicaidConfirmation";

/**
 * One of each kind: a refill, a renewal that costs nothing, and a specialty prescription. The
 * names double as ids.
 */
const prescriptions = [
  samplePrescription("LIPITOR"),
  samplePrescription("PROZAC", { eligibility: { renew: true }, estimatedCopay: "0.00", refillStatus: "" }),
  samplePrescription("ZETIA", { isSpecialty: true }),
];
const entries = (...ids: string[]) => ids.map((uniqueRxId) => ({ uniqueRxId }));
const banner = /Part of your order was not received/;

/**
 * A string is sent as it is, so that a test can pass a body that isn't valid JSON; an object is
 * serialised first.
 */
function open(body: object | string, answers = {}) {
  const bodyString = typeof body === "string" ? body : JSON.stringify(body);
  const opened = openScreen(<MedicaidConfirmation />, answers, {
    params: { placeOrderResponse: { bodyString } },
    // The cart must be full before the screen is created, because MedicaidConfirmation splits the
    // order while it is being constructed. The prescriptions are loaded before they are selected.
    prepare: ({ appStateActions: { cart } }) => {
      cart.loadPrescriptions(prescriptions, []);
      cart.togglePrescriptions(prescriptions);
      cart.setDeliveryAddress({ streetAddress1: "2 Delivery Rd" });
      cart.setPaymentMethod({ accountName: "VISA-1234", paymentType: PaymentType.CREDIT_CARD });
      cart.updateSelectedShippingOption({ cost: "0.0", shippingType: ShippingType.STANDARD_DELIVERY });
      cart.setPickupAddress({ storeName: "MAIN ST PHARMACY 1234", streetAddress1: "12 OAK AVE" });
      cart.setShippingDate("05-14-2019");
    },
  });
  // Reads the state anew on each call, so that a waiting test sees later changes.
  const getCart = () => opened.appContext.state.prescriptionCart;
  const idsInCart = () => new PrescriptionCartCheckout(getCart()).selectedPrescriptions.map((item) => item.uniqueRxId);
  return { ...opened, getCart, idsInCart };
}

test("a received order stays on the screen while the cart is emptied, and every way leads to the pharmacy", async () => {
  const { getCart, moves, pressBack } = open({
    successfulPharmacyOrders: entries("LIPITOR", "PROZAC"),
    successfulSpecialtyOrders: entries("ZETIA"),
  });
  // The texts are checked only once the cart is empty, which proves that the screen doesn't depend
  // on it.
  await waitFor(() => expect(getCart()).toEqual(initialCart));
  for (const text of [
    "Thank you for your order",
    "Main St Pharmacy #1234",
    "Tuesday, May 14, 2019",
    "Prescriptions to be picked up",
    "2 Delivery Rd",
    "Visa ****1234",
    "Lipitor",
    "Renewal Requested",
  ]) {
    // Throws unless exactly one element matches, so this also catches a text that is shown twice.
    screen.getByText(text);
  }
  expect(screen.queryByText(banner)).toBeNull();
  // The only button is the one that returns to the pharmacy, so there is no banner to dismiss.
  expect(screen.getAllByRole("button")).toHaveLength(1);

  fireEvent.press(screen.getByRole("button", { name: "Return to Pharmacy" }));
  pressBack();
  // One move from the button and one from going back.
  expect(moves).toEqual(Array(2).fill(ReviewOrderActions.RETURN_TO_PHARAMCY_PRESSED));
});

// A prescription that the response leaves out counts as failed, just like one that it lists as
// failed.
test.each([
  ["failed", { failedPharmacyOrders: entries("LIPITOR") }],
  ["named nowhere", {}],
])("a prescription that is %s goes back into the cart", async (_name, failures) => {
  const { idsInCart } = open({
    ...failures,
    successfulPharmacyOrders: entries("PROZAC"),
    successfulSpecialtyOrders: entries("ZETIA"),
  });
  await waitFor(() => expect(idsInCart()).toEqual(["LIPITOR"]));
  expect(screen.queryByText("Lipitor")).toBeNull();
  // What is left of home delivery is free, whatever the specialty half costs.
  screen.getByText("Payment is not required for this order");
  screen.getByText(banner);
  fireEvent.press(screen.getByRole("button", { name: /dismiss|close/i }));
  expect(screen.queryByText(banner)).toBeNull();
});

test.each(["", "<html>", "null"])("the body %p thanks for nothing and keeps every prescription", async (body) => {
  const { getCart, idsInCart } = open(body);
  // All three are in the cart from the start, so their number alone proves nothing. The missing
  // pickup address shows that the cart was cleared in between.
  await waitFor(() => expect([getCart().specialty.pickupAddress, idsInCart().length]).toEqual([null, 3]));
  screen.getByText(banner);
  expect(screen.queryByText("Thank you for your order")).toBeNull();
});

// The last column is what can still be ordered after the refresh. In the first case only PROZAC is
// eligible for anything; in the second the request is refused and the list ends up empty.
test.each([
  [
    "only what failed",
    {
      actionablePrescriptions: [
        { refillEligible: false, uniqueRxId: "LIPITOR" },
        { renewEligible: true, uniqueRxId: "PROZAC" },
        { refillEligible: false, uniqueRxId: "ZETIA" },
      ],
    },
    ["PROZAC"],
  ],
  ["nothing while the gateway fails", new Refusal("500"), []],
])("after a partly failed order the app offers %s", async (_name, GET_PRESCRIPTIONS, offered) => {
  const received = { successfulPharmacyOrders: entries("LIPITOR"), successfulSpecialtyOrders: entries("ZETIA") };
  const { appContext, idsInCart, sent } = open(received, { GET_PRESCRIPTIONS });
  const getOffered = () => getOrderablePrescriptions(appContext.state).map(({ uniqueRxId }) => uniqueRxId);
  // LIPITOR is still on offer before the refresh, so its absence below is the work of the refresh.
  expect(getOffered()).toContain("LIPITOR");
  await waitFor(() => expect([sent.length, getOffered()]).toEqual([1, offered]));
  // PROZAC is missing from the response, so it is back in the cart, even if the refresh fails.
  expect(idsInCart()).toEqual(["PROZAC"]);
  expect(screen.queryByRole("button", { name: "OK" })).toBeNull();
});

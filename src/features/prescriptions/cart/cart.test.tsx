/*
 * Opens the cart page with a filled cart, removes the items one after the other and follows the
 * list, the counts, the total and the button down to the empty cart.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { DOUBLE_TAP_TIME } from "../../../platform/interaction/ignoreSecondTap";
import { openScreen } from "../../../testing/openScreen";
import { PrescriptionsCartLandingPage } from "./PrescriptionsCartLandingPage";

// With fake timers the test itself decides how much time lies between two presses.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Presses without letting time pass, so it can play the second half of a double tap.
 */
const tap = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

function press(name: string) {
  // Waits first, so that this press counts as a new one and not as a second tap.
  jest.advanceTimersByTime(DOUBLE_TAP_TIME);
  tap(name);
}

test("the page shows all that checkout would order, until the member has removed it", async () => {
  const renewal = { eligibility: { renew: true }, refillStatus: "" };
  const humira = samplePrescription("Humira", { ...renewal, estimatedCopay: "1,200.50", isSpecialty: true });
  const lipitor = samplePrescription("Lipitor");
  const unlisted = samplePrescription("Unlisted", { ...renewal, estimatedCopay: "" });
  const { appContext, moves } = openScreen(<PrescriptionsCartLandingPage />, {}, ({ appStateActions: { cart } }) => {
    // Humira is listed twice, "Other" isn't in the cart and "Unlisted" is in the cart alone. The
    // cart is filled in the reverse order, so the expected names show that the list's order wins
    // and that nothing is repeated.
    cart.loadPrescriptions([humira, samplePrescription("Other"), lipitor, humira], []);
    cart.togglePrescriptions([unlisted, lipitor, humira]);
  });
  expect(screen.getAllByRole("button", { name: /^Remove/ }).map(({ props }) => props.accessibilityLabel)).toEqual([
    "Remove humira from cart",
    "Remove lipitor from cart",
    "Remove unlisted from cart",
  ]);
  screen.getByText("You have 3 prescriptions in your cart.");
  screen.getByText("2 require renewal.");
  // The sum has to cope with the comma in "1,200.50" and with an empty copay: 1,203.50 less
  // 1,200.50 leaves 3.00 for the other two.
  screen.getByText("Total Estimated Copay: $1,203.50");
  press("Checkout");

  // Lets the whole double tap time pass before the redraw is reported as done. Counted from the
  // first press alone, the next tap would already be let through.
  appContext.store.afterRedraw = (done) => {
    jest.advanceTimersByTime(DOUBLE_TAP_TIME); // on a slow phone
    done();
  };
  press("Remove humira from cart");
  await act(async () => {});
  tap("Remove lipitor from cart"); // where humira was, by the second half of a double tap
  screen.getByText("1 requires renewal.");
  press("Remove unlisted from cart");
  // One is left of three after Humira and "Unlisted" have gone, which proves that the quick tap on
  // Lipitor was ignored.
  screen.getByText("You have 1 prescription in your cart.");
  expect(screen.queryByText(/renewal/)).toBeNull();

  press("Remove lipitor from cart");
  screen.getByText(/^You have 0 prescriptions in your cart. You may add/);
  screen.getByText("Total Estimated Copay: $0.00");
  expect(screen.queryByText("Checkout")).toBeNull();
  press("Go to Pharmacy Landing Page");
  expect(moves).toEqual(["checkoutPressed", "goBackToPharmacyPressed"]);
});

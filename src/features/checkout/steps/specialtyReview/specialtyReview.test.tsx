/*
 * Exercises the specialty review mostly through the checkout: endpoint answers are scripted, the
 * tests press buttons and set addresses, and the checks read the screen, the Next button and the
 * cart. SignatureChoice and ChangeShippingOptionsModal are rendered on their own instead. Since
 * answers arrive asynchronously, many steps wait for a visible result before the next check.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { inTurn, lateAnswer, lostConnection, openScreen } from "../../../../testing/openScreen";
import { AddressType } from "../../../../types";
import { findEnabled, press } from "../../testing/openCheckout";
import {
  at,
  choose,
  enbrel,
  humira,
  isNextDisabled,
  offering,
  openSpecialtyCheckout,
  recordOf,
} from "../../testing/specialtyOrder";
import { ChangeShippingOptionsModal } from "./ChangeShippingOptionsModal";
import { SignatureChoice } from "./SignatureChoice";

/**
 * Patterns match a part of the text, so the rest of the wording may change without breaking the
 * tests.
 */
const BANNER = /Cold pack prescriptions cannot be shipped to a PO Box/;
const SIGNATURE = /may require a signature/;

test("nothing is chosen for the member, and each method leads to its own chooser", async () => {
  const { getCart, moves } = openSpecialtyCheckout([humira]);
  await choose("Ship to Address");
  await press("Add/Select Shipping Address");
  await choose("Store Pickup");
  await press("Select a Store");
  expect(moves).toEqual([
    ReviewOrderActions.CHANGE_SPECIALTY_ADDRESS_OPTION_PRESSED,
    ReviewOrderActions.SELECT_STORE_BUTTON_PRESSED,
  ]);
  // Opening both choosers without picking anything must leave the order without an address, and so
  // without a way forward.
  expect(getCart().specialty.deliveryAddress).toBeNull();
  expect(isNextDisabled()).toBe(true);
});

test("the chosen address is taken as the list has it now", async () => {
  const { deliverTo } = openSpecialtyCheckout([humira]);
  await choose("Ship to Address");
  // The address is handed over with the street "1 Old Rd", but the screen must show "2 Delivery
  // Rd": the list's entry replaces the one that was passed in.
  deliverTo({ ...at("1 Old Rd"), addressType: AddressType.PHARMACY_HOME_DELIVERY });
  await screen.findByText("2 Delivery Rd");
});

test("a cold pack can't go to a post-office box, but to a street or a store, and without it the box will do", async () => {
  // Two prescriptions are needed for the last round: after humira is removed the half is not
  // empty, so Next comes back because no cold pack is left and not because there is nothing to
  // ship.
  const { deliverTo, pickUpAt } = openSpecialtyCheckout([humira, enbrel]);
  async function deliverToBox() {
    await choose("Ship to Address");
    deliverTo(at("P.O. Box 12"));
    // Waiting for the date first shows that dates are known, so the disabled Next below is due to
    // the box alone.
    await screen.findByText("06/02/2099");
    screen.getByText(BANNER);
    expect(isNextDisabled()).toBe(true);
  }
  async function mayGoOn() {
    // queryByText doesn't wait, so the banner is checked only after Next has become enabled.
    await findEnabled("Next");
    expect(screen.queryByText(BANNER)).toBeNull();
  }

  await deliverToBox();
  deliverTo(at("1 Home St"));
  await mayGoOn();

  // Each round returns to the blocked state, so that every way out is tested from the same
  // starting point.
  await deliverToBox();
  await choose("Store Pickup");
  pickUpAt("7", at("12 OAK AVE"));
  await mayGoOn();

  await deliverToBox();
  await press("Tap to remove humira");
  await press("Yes, Remove");
  await mayGoOn();
  screen.getByText("Your prescription has been successfully removed.");
});

test("only a date that is offered for the current address lets the order go on", async () => {
  const late = lateAnswer();
  // One answer per request, in this order: the first address gets 06-02, the second loses the
  // connection and gets two dates on retry, the third is kept waiting, and the fourth is offered
  // nothing.
  const { deliverTo, getCart } = openSpecialtyCheckout([humira], {
    GET_SHIPPING_OPTIONS: inTurn(
      offering("06-02-2099"),
      lostConnection,
      offering("06-01-2099", "06-02-2099"),
      late,
      offering(),
    ),
  });
  await choose("Ship to Address");
  deliverTo(at("1 First St"));
  await findEnabled("Next");

  // The first address's date must neither show nor count for the second while the dates of the
  // second are unknown.
  deliverTo(at("2 Second St"));
  await press("OK");
  await waitFor(() => expect(isNextDisabled()).toBe(true));
  expect(screen.queryByText("06/02/2099")).toBeNull();
  fireEvent.press(screen.getByText("Try again"));
  await findEnabled("Next");
  // 06-01 comes first in the answer, yet 06-02 stays selected because it is offered again.
  expect(getCart().specialty.selectedShippingDate).toBe("06-02-2099");

  // No wait between the two, so the request for the slow address is still open when the next one
  // starts.
  deliverTo(at("3 Slow St"));
  deliverTo(at("4 Far Away"));
  await screen.findByText(/^No dates are available/, { includeHiddenElements: true });
  // This answer does hold a date, but for an address that is no longer selected, so it must
  // neither enable Next nor reach the cart.
  await act(async () => late.arrive(offering("06-09-2099")));
  await waitFor(() => expect(isNextDisabled()).toBe(true));
  expect(getCart().specialty.selectedShippingDate).toBeUndefined();
});

test("the member is told once that a delivery may need a signature", async () => {
  const { getCart } = openSpecialtyCheckout([humira], {
    GET_SPECIALTY_QUESTIONS: [{ ...recordOf(["HUMIRA"]), signatureRequired: true }],
  });
  // The alert is decided at the moment of the switch to delivery, so the questions have to be in
  // the cart before the first choice.
  await waitFor(() => expect(getCart().specialty.specialtyQuestions).toHaveLength(1));
  await choose("Ship to Address");
  screen.getByText(SIGNATURE);
  // Pickup clears the alert, and the second switch to delivery must not bring it back.
  await choose("Store Pickup");
  await choose("Ship to Address");
  expect(screen.queryByText(SIGNATURE)).toBeNull();
});

test("an emptied specialty half drops its questions and doesn't hold up home delivery", async () => {
  // The second prescription keeps the order going: an empty specialty half is complete only if
  // something is selected in the pharmacy half.
  const { bodiesOf, getCart } = openSpecialtyCheckout([samplePrescription("LIPITOR"), humira]);
  await press("Next");
  await choose("Store Pickup");
  await waitFor(() => expect(getCart().specialty.specialtyQuestions).toHaveLength(1));
  await press("Tap to remove humira");
  await press("Yes, Remove");
  await press("Next");
  await screen.findByText(/^Since you don't have specialty prescriptions/);
  await findEnabled("Next");
  expect(getCart().specialty.specialtyQuestions).toEqual([]);
  // Exactly one request, for humira: the removal has to empty the questions without asking for an
  // empty list.
  expect(bodiesOf("GET_SPECIALTY_QUESTIONS")).toEqual([{ uniqueRxIds: ["HUMIRA"] }]);
});

test("a member can ask for a signature, unless the pharmacy already does", () => {
  const { appContext } = openScreen(<SignatureChoice />);
  fireEvent.press(screen.getByRole("checkbox", { checked: false }));
  expect(appContext.state.prescriptionCart.specialty.isSignatureRequiredForDelivery).toBe(true);
  // The member has ticked the box by now, and the new record must still replace it with the
  // notice. `void` makes the callback return nothing, so act stays synchronous.
  act(() => void appContext.appStateActions.cart.setSpecialtyQuestions([{ ...recordOf([]), signatureRequired: true }]));
  screen.getByText("Signature is required at time of delivery.");
  expect(screen.queryByRole("checkbox")).toBeNull();
});

test.each([
  ["homeDelivery", "Yes, Switch to Store Pickup", "No, Keep Home Delivery"],
  ["storePickup", "Yes, Switch to Home Delivery", "No, Keep Store Pickup"],
] as const)("the question before giving up %s", (method, yes, no) => {
  const answers: string[] = [];
  openScreen(
    <ChangeShippingOptionsModal
      isVisible
      method={method}
      onPressChangeShippingMethod={() => answers.push("change")}
      onPressKeepShippingMethod={() => answers.push("keep")}
    />,
  );
  // isVisible is fixed, so the first press doesn't close the dialog and both buttons can be tried
  // in turn. The order of the answers tells which button calls which callback.
  for (const text of [yes, no]) fireEvent.press(screen.getByText(text));
  expect(answers).toEqual(["change", "keep"]);
});

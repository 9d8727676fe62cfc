/*
 * Puts single pieces of the review steps on screen, each with a cart of its own, and checks what
 * they show, what they last told `onDisabledContinue` and which requests left. Cart changes go
 * through the `cart` actions that `open` hands back, so a piece has to react to them while it is
 * mounted. Answers made with `lateAnswer` stay open until `arrive` is called, which lets a test
 * look at the waiting state or let an old answer come in after a newer one.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { type ReactElement, useState } from "react";
import { Text } from "react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { type Answers, inTurn, lateAnswer, Refusal } from "../../../../testing/answers";
import { openScreen } from "../../../../testing/openScreen";
import { type PrescriptionInfo, type ShippingOption, ShippingType } from "../../../../types";
import { findEnabled, press } from "../../testing/openCheckout";
import { at, enbrel, humira } from "../../testing/specialtyOrder";
import { ReviewOrderScreen } from "../ReviewOrderScreen";
import { AddressCheck } from "./AddressCheck";
import { ContinueOrSubmitOrder } from "./ContinueOrSubmitOrder";
import { SpecialtyOrderCheck } from "./SpecialtyOrderCheck";
import { StepAlerts } from "./StepAlerts";

const { REVIEW_PHARMACY, REVIEW_SPECIALTY, SPECIALTY_QUESTIONS } = ReviewOrderScreen;
const refill = samplePrescription("LIPITOR");
const insulin = samplePrescription("LANTUS", { shipsWithColdPack: true });
/**
 * The shipping choice starts as `twoDay` in the address tests, so finding `standard` in the cart
 * afterwards proves that the check replaced it.
 */
const standard = { cost: "0.0", shippingType: ShippingType.STANDARD_DELIVERY } as ShippingOption;
const twoDay = { cost: "17.0", shippingType: ShippingType.TWO_DAY_DELIVERY } as ShippingOption;

function open(piece: ReactElement, prescriptions: PrescriptionInfo[], answers?: Answers) {
  const opened = openScreen(piece, answers, ({ appStateActions }) => {
    appStateActions.cart.togglePrescriptions(prescriptions);
  });
  return { ...opened, cart: opened.appContext.appStateActions.cart };
}

// `alerts` fixes both the texts and the final state of the button: "coldPack" must block, while
// "speed" alone must not. For insulin sent to a post-office box both apply, so the last call is
// `true` and two-day shipping becomes standard. A check that fails with "500" counts like a
// street: no alert, no block and no change of option.
test.each([
  ["a street", insulin, { isPOBox: false }, [], twoDay],
  ["an address that can't be checked", insulin, new Refusal("500"), [], twoDay],
  ["a post-office box", refill, { isPOBox: true }, ["speed"], standard],
  ["a post-office box with a cold pack", insulin, { isPOBox: true }, ["coldPack", "speed"], standard],
  ["a post-office box with a specialty cold pack", humira, { isPOBox: true }, ["coldPack"], twoDay],
])("the address check of %s", async (_, prescription, answer, alerts: string[], option) => {
  const onDisabledContinue = jest.fn();
  const late = lateAnswer();
  // A specialty order gets no default option, so its check must leave the home delivery choice
  // alone. That is why the HUMIRA case still expects `twoDay`.
  const { isSpecialty } = prescription;
  const { appContext, cart } = open(
    <AddressCheck
      defaultShippingOption={isSpecialty ? undefined : standard}
      isSpecialty={isSpecialty}
      onDisabledContinue={onDisabledContinue}
    />,
    [prescription],
    { VALIDATE_ADDRESS: late },
  );
  await act(() => cart.updateSelectedShippingOption(twoDay));
  await act(() => cart[isSpecialty ? "setDeliveryAddressSpecialty" : "setDeliveryAddress"](at("12 Elm St")));
  // The answer is still open here, and until it comes the member must not go on.
  expect(onDisabledContinue).toHaveBeenLastCalledWith(true);

  // Without clearing, the `true` from the waiting time would already satisfy the cold pack cases,
  // and they would pass before the answer had any effect.
  onDisabledContinue.mockClear();
  await act(async () => late.arrive(answer));
  await waitFor(() => expect(onDisabledContinue).toHaveBeenLastCalledWith(alerts.includes("coldPack")));
  expect(Boolean(screen.queryByText(/because of your cold pack/))).toBe(alerts.includes("coldPack"));
  expect(Boolean(screen.queryByText(/Only free standard shipping/))).toBe(alerts.includes("speed"));
  expect(appContext.state.prescriptionCart.pharmacy.selectedShippingOption).toEqual(option);
});

test("a specialty order goes on only once the pharmacy has accepted its current address", async () => {
  const onDisabledContinue = jest.fn();
  const late = lateAnswer();
  // The four answers go to four checks in this order: the old street, the new street, the pickup
  // store and the retry.
  const { cart, sent } = open(<SpecialtyOrderCheck onDisabledContinue={onDisabledContinue} />, [humira], {
    VALIDATE_SPECIALTY_ORDER: inTurn(late, { isValidated: false }, new Refusal("500"), { isValidated: true }),
  });
  await act(() => cart.setDeliveryAddressSpecialty(at("1 Old St")));
  // The first request has to be out before the address changes. Otherwise the late answer could
  // end up with the new street.
  await waitFor(() => expect(sent).toHaveLength(1));
  await act(() => cart.setDeliveryAddressSpecialty(at("2 New St")));
  await screen.findByText(/can't send this specialty order/);
  // This acceptance belongs to 1 Old St. It comes after the refusal of 2 New St and must not lift
  // it.
  await act(async () => late.arrive({ isValidated: true }));
  screen.getByText(/can't send this specialty order/);

  await act(() => cart.setOrderForDelivery(false));
  await act(() => cart.setPickupAddress(at("3 Store Rd")));
  const retry = await screen.findByText(/^Try again$/i);
  // Looks back over all calls so far, so even a brief release by the outdated acceptance would
  // fail here.
  expect(onDisabledContinue).not.toHaveBeenCalledWith(false);
  fireEvent.press(retry);
  await waitFor(() => expect(onDisabledContinue).toHaveBeenLastCalledWith(false));
  expect(sent.at(-1)?.record).toMatchObject({ pickUpStoreState: "VA", rxNumbers: ["HUMIRA"] });
});

/**
 * Keeps one `StepAlerts` mounted while the step changes, because its reviewed count lives in
 * component state and a fresh mount would lose it. The error flags the specialty half alone, so
 * the pharmacy step starts without an alert.
 */
function Steps() {
  const [step, setStep] = useState(REVIEW_PHARMACY);
  const error = { isPartialError: true, isSpecialtyError: true, isTransactionSuccess: true };
  return (
    <>
      <StepAlerts pharmacyPartialError={error} step={step} />
      {[REVIEW_SPECIALTY, SPECIALTY_QUESTIONS].map((next) => (
        <Text key={next} onPress={() => setStep(next)}>
          {next}
        </Text>
      ))}
    </>
  );
}

test("each step has its own alert: a half that failed, or questions about an order that has changed", async () => {
  const { appContext, cart } = open(<Steps />, [refill, humira, enbrel]);
  // A function rather than a value, since the screen has to be searched anew after each change of
  // step.
  const queryAlert = () => screen.queryByText(/We were not able to load|Since your order has changed/);
  expect(queryAlert()).toBeNull();
  fireEvent.press(screen.getByText(SPECIALTY_QUESTIONS));
  expect(queryAlert()).toBeNull();
  fireEvent.press(screen.getByText(REVIEW_SPECIALTY));
  screen.getByText(appContext.labels.pharmacy.specialtyReview.partialErrorMessage);

  // Toggling a prescription that is already in the cart takes it out. The first visit to the
  // questions noted 2 specialty prescriptions and now 1 is left, so the alert appears. Dismissing
  // it notes 1, and the counts agree again.
  await act(() => cart.togglePrescription(enbrel));
  fireEvent.press(screen.getByText(SPECIALTY_QUESTIONS));
  screen.getByText(/Since your order has changed/);
  fireEvent.press(screen.getByLabelText(appContext.labels.screenLevelAlert.accessibilityLabels.dismiss));
  expect(queryAlert()).toBeNull();
});

test("the button names the next step and orders nothing", async () => {
  const onPress = jest.fn();
  const { sent } = open(<ContinueOrSubmitOrder next={{ onPress, step: SPECIALTY_QUESTIONS }} />, [humira]);
  await press("Continue to Specialty Questions");
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(sent.map(({ name }) => name)).not.toContain("PLACE_ORDER");
});

const accounts = [{ accountBalance: "42.10", accountId: "7" }];

// A balance that can't be read must not stop the order; it then leaves with an empty list.
test.each([
  ["the accounts' balances", { pbmAccountInfo: accounts }, accounts],
  ["no balances when they can't be read", new Refusal("500"), []],
])("the last button orders once, with %s", async (_, answer, pbmAccountBalances) => {
  const late = lateAnswer();
  const { moves, sent } = open(<ContinueOrSubmitOrder />, [refill], {
    GET_ACCOUNT_BALANCE: late,
    PLACE_ORDER: { successfulPharmacyOrders: [{ uniqueRxId: "LIPITOR" }] },
  });
  // The button is already enabled while the balances are still on their way.
  const button = await findEnabled("Continue to Submit Order");
  await act(async () => late.arrive(answer));
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(moves).toEqual([ReviewOrderActions.SUBMIT_ORDER_PRESSED]));
  // A further press after the order went through must not send another one.
  await act(async () => fireEvent.press(button));
  // Matching against an array also compares its length, so a second order would fail here.
  expect(sent.filter(({ name }) => name === "PLACE_ORDER")).toMatchObject([{ record: { pbmAccountBalances } }]);
});

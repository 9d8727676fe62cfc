/*
 * Walks through the whole checkout as a member would, from the first review step to Submit, with
 * scripted answers from the services. `openCheckout` fills the cart and returns the tools:
 * `bodiesOf` and `sent` show what was requested, `moves` and `paramsOf` show where the member was
 * taken, and `leave` and `comeBack` stand for going to another screen and returning. The main
 * concern is that an order is sent once, with the details the member last saw. Failed, late and
 * lost answers are therefore combined with second taps, retries and changes made behind a finished
 * step.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { ReviewOrderActions } from "../../../navigation/actions";
import { UPDATE_CREDIT_CARD, UPDATE_MEDICAID_ADDRESS } from "../../../network/endpoints";
import { dayjs } from "../../../platform/dates";
import { inTurn, lateAnswer, lostConnection, Refusal } from "../../../testing/openScreen";
import { AddressType, initialCart, PrescriptionCartCheckout } from "../../../types";
import { readOrderOutcome } from "../../common/prescriptions";
import { addressRecord, cardRecord, findEnabled, openCheckout, press } from "../testing/openCheckout";
import { getReviewOrderScreens } from "./ReviewOrderScreen";

const refill = samplePrescription("LIPITOR");
/**
 * The cleared refill status and the `renew` eligibility make the cart file this one under
 * renewals.
 */
const renewal = samplePrescription("PROZAC", {
  eligibility: { renew: true },
  refillStatus: "",
  renewStatus: "Available now",
});
const received = { successfulPharmacyOrders: [{ uniqueRxId: "LIPITOR" }] };
/**
 * A round trip through JSON drops undefined fields and turns dates into strings, so that expected
 * values look like a request body.
 */
const asSent = (value: unknown) => JSON.parse(JSON.stringify(value));

// A half without prescriptions has no steps, and the questions come with the specialty half. The
// medical profile is asked for just before Submit, but not for an empty cart, even if it is
// incomplete.
test.each([
  [[refill], [], false, "pbmReview submitOrder"],
  [[refill], [], true, "pbmReview medicalProfile submitOrder"],
  [[], [refill], true, "specialtyReview specialtyQuestions submitOrder"],
  [[refill], [refill], true, "pbmReview specialtyReview specialtyQuestions medicalProfile submitOrder"],
  [[], [], true, "submitOrder"],
])("the steps of a cart, case %#", (pharmacy, specialty, isProfileIncomplete, steps) => {
  const checkout = new PrescriptionCartCheckout({
    pharmacy: { ...initialCart.pharmacy, prescriptionRefills: pharmacy },
    specialty: { ...initialCart.specialty, prescriptionRenewals: specialty },
  });
  expect(getReviewOrderScreens(checkout, isProfileIncomplete).join(" ")).toBe(steps);
});

test("the order leaves with exactly what the member reviewed", async () => {
  // The renewal goes in first on purpose: the order must still list refills before renewals, as
  // `selectedPharmacyPrescriptions` below expects.
  const { appContext, bodiesOf, moves, paramsOf } = openCheckout([renewal, refill], { PLACE_ORDER: received });
  await press("Next");
  await screen.findByText("You have 2 Pharmacy prescriptions in your order.");
  screen.getByLabelText("Current step, 2 of 2: Submit");
  await press("Submit Order");
  await waitFor(() => expect(moves).toEqual([ReviewOrderActions.SUBMIT_ORDER_PRESSED]));

  // The whole body is spelled out, so a field that is added, lost or renamed on its way from the
  // cart to the request fails here.
  expect(bodiesOf("PLACE_ORDER")).toEqual([
    {
      accountBalance: 0,
      cartCheckout: {
        cart: {
          pharmacy: {
            deliveryAddress: {
              addressType: "DEFAULT_ADDRESS",
              city: "Fernbridge",
              id: "DEFAULT_ADDRESS",
              state: "VA",
              storeName: "",
              streetAddress1: "2 Delivery Rd",
              streetAddress2: "",
              zipCode: "23220",
            },
            paymentMethod: {
              accountName: "VISA-1234",
              encryptedAccountNumber: "",
              expirationDate: "05/2099",
              firstName: "",
              isDefaultMethod: true,
              isExclusiveToMember: false,
              paymentType: "CREDIT_CARD",
            },
            prescriptionRefills: [asSent(refill)],
            prescriptionRenewals: [asSent(renewal)],
            selectedShippingOption: {
              address: null,
              cost: "0.0",
              endDate: "2099-06-09",
              shippingType: "STANDARD_DELIVERY",
              startDate: "2099-06-05",
            },
            storeId: null,
          },
          specialty: initialCart.specialty,
        },
      },
      memberContext: asSent(appContext.state.memberContext),
      pbmAccountBalances: [],
      selectedPharmacyPrescriptions: asSent([refill, renewal]),
      selectedSpecialtyPrescriptions: [],
    },
  ]);
  // The next screen gets the response as its unparsed text.
  expect(paramsOf(ReviewOrderActions.SUBMIT_ORDER_PRESSED)).toMatchObject({
    placeOrderResponse: { bodyString: JSON.stringify(received) },
  });
});

test("neither a second tap nor the way back does anything during or after the order", async () => {
  // Holding the answer back keeps the order under way while the taps and the way back are tried.
  const late = lateAnswer();
  const { bodiesOf, moves, pressBack } = openCheckout([refill], { PLACE_ORDER: late });
  await press("Next");
  const submit = await findEnabled("Submit Order");
  fireEvent.press(submit);
  // Follows without waiting, so the screen may not have drawn a disabled button yet. The second
  // press has to be ignored all the same.
  fireEvent.press(submit);
  pressBack();
  await act(async () => late.arrive(received));
  await waitFor(() => expect(moves).toHaveLength(1));
  // The same button is pressed once more after the order has succeeded; that must not start a new
  // one.
  await act(async () => fireEvent.press(submit));
  pressBack();
  // Going back during and after the order had no effect, so the member is still at the last step.
  screen.getByText("Submit your order");
  expect(bodiesOf("PLACE_ORDER")).toHaveLength(1);
  expect(moves).toEqual([ReviewOrderActions.SUBMIT_ORDER_PRESSED]);
});

test("a refused order keeps the cart and can be sent again, unchanged", async () => {
  // The cold pack makes this order leave with two-day shipping, unlike the plain refill above. A
  // retry that fell back to the standard option would therefore be noticed.
  const coldRefill = { ...refill, shipsWithColdPack: true };
  const { bodiesOf, getCart, moves } = openCheckout([coldRefill], {
    PLACE_ORDER: inTurn(new Refusal("500"), received),
  });
  await press("Next");
  // A copy taken before the failure, so that later changes to the cart can't slip into the
  // comparison.
  const before = asSent(getCart());
  await press("Submit Order");
  await press("OK");
  expect(moves).toEqual([]);
  expect(asSent(getCart())).toEqual(before);

  await press("Submit Order");
  await waitFor(() => expect(moves).toHaveLength(1));
  const [first, second] = bodiesOf("PLACE_ORDER");
  expect(second).toEqual(first);
  expect(second).toHaveProperty("cartCheckout.cart.pharmacy.selectedShippingOption.shippingType", "TWO_DAY_DELIVERY");
});

describe("a retry after a lost connection", () => {
  // Builds an entry of the member's order list, dated a number of days before today.
  const listed = (daysAgo: number, prescription: object) => ({
    orderDate: dayjs().subtract(daysAgo, "day").format("YYYY-MM-DD"),
    prescriptions: [prescription],
  });
  const lipitor = { uniqueRxId: "LIPITOR" };

  // After a lost answer nobody knows whether the order arrived, so the list of orders decides. The
  // last column counts the orders sent in all: 1 means the first one was found, 2 means it had to
  // be sent again. A match needs the same prescription, by id or number, in a recent order that
  // was neither canceled nor unfillable. LIPITOR from two days ago is an earlier order and proves
  // nothing.
  test.each([
    ["sends nothing when the order had arrived", [listed(0, lipitor)], 1],
    ["knows a prescription by its number too", [listed(0, { rxNumber: refill.rxNumber })], 1],
    ["orders when it had not", [listed(2, lipitor), listed(0, { uniqueRxId: "OTHER" })], 2],
    ["ignores a canceled order", [listed(0, { ...lipitor, statusDetails: { statusDescription: "Canceled" } })], 2],
    ["and one that can't be filled", [{ ...listed(0, lipitor), orderStatus: "Cannot Fill" }], 2],
  ])("%s", async (_name, orders, count) => {
    // The first Submit uses up the lost order, the second the lost list, and the third gets
    // `orders`. The `received` answer is needed just where the count is 2.
    const { bodiesOf, moves, paramsOf } = openCheckout([refill], {
      GET_ORDERS: inTurn(lostConnection, orders),
      PLACE_ORDER: inTurn(lostConnection, received),
    });
    await press("Next");
    for (const _attempt of ["the order gets no response", "nor does the list of orders"]) {
      await press("Submit Order");
      await press("OK");
      // Still one after the second pass: as long as the list can't be read, sending again could
      // order twice.
      expect(bodiesOf("PLACE_ORDER")).toHaveLength(1);
    }
    await press("Submit Order");
    await waitFor(() => expect(moves).toHaveLength(1));
    expect(bodiesOf("PLACE_ORDER")).toHaveLength(count);
    const params = paramsOf(ReviewOrderActions.SUBMIT_ORDER_PRESSED);
    // Holds for both counts. Where nothing was sent again, the success has to be drawn from the
    // order found in the list.
    expect(readOrderOutcome(params?.placeOrderResponse).successfulIds).toEqual(["LIPITOR"]);
  });

  // The first order did arrive, with the old address. Showing the usual confirmation after the
  // change would suggest that it goes to 9 Other Door.
  test("confirms no new address for an order that had arrived with the old one", async () => {
    const { appContext, bodiesOf, moves } = openCheckout([refill], {
      GET_ORDERS: [listed(0, lipitor)],
      PLACE_ORDER: lostConnection,
    });
    await press("Next");
    await press("Submit Order");
    await press("OK");
    await act(() => appContext.appStateActions.cart.setDeliveryAddress({ streetAddress1: "9 Other Door" }));
    // Because the address changed, this press leads back to the review step instead of ordering,
    // hence the extra "Next" before the last Submit.
    await press("Submit Order");
    await press("Next");
    await press("Submit Order");
    // The member is told about the earlier order, and the flow ends without a second request and
    // without moving on.
    await screen.findByText("Already ordered");
    expect(bodiesOf("PLACE_ORDER")).toHaveLength(1);
    expect(moves).toEqual([]);
  });
});

describe("what changed after its step was left", () => {
  const alert = /^Please review this step again/;

  // In the first case the new address is put in the cart, so returning is enough to notice it. In
  // the second the save got no answer and the cart still holds 2 Delivery Rd; the difference shows
  // when Submit compares with the addresses on file.
  test.each([
    ["is shown again as soon as the member is back from their profile", true],
    ["is found at Submit when the answer to the save got lost", false],
  ])("%s", async (_, isInCart) => {
    let onFile = addressRecord("DEFAULT_ADDRESS", "2 Delivery Rd");
    const { appContext, bodiesOf, comeBack, leave, moves } = openCheckout([refill], {
      // A function, so that a later request sees the new value of `onFile` and not the one from
      // the start.
      GET_ADDRESSES: () => [onFile],
      UPDATE_MEDICAID_ADDRESS: isInCart ? {} : lostConnection,
    });
    await press("Next");
    await findEnabled("Submit Order");
    leave();
    onFile = addressRecord("DEFAULT_ADDRESS", "3 New Rd");
    const payload = { ...onFile, addressType: AddressType.PHARMACY_HOME_DELIVERY };
    const executor = appContext.getServiceExecutor();
    // The lost connection rejects and raises an alert, which has to be closed before the test can
    // go on. With an answer, the handler doesn't run.
    await executor.execute(UPDATE_MEDICAID_ADDRESS, { payload }).catch(() => press("OK"));
    if (isInCart) await act(() => appContext.appStateActions.address.replaceInCarts(payload));
    comeBack();
    if (!isInCart) await press("Submit Order");

    await screen.findByText(alert);
    screen.getByText(/Your shipping address has changed\.$/);
    screen.getByText("3 New Rd");
    expect(bodiesOf("PLACE_ORDER")).toEqual([]);
    await press("Next");
    await press("Submit Order");
    await waitFor(() => expect(moves).toEqual([ReviewOrderActions.SUBMIT_ORDER_PRESSED]));
    // Both cases end alike: after a second look, the order carries the new address.
    expect(bodiesOf("PLACE_ORDER")).toMatchObject([
      { cartCheckout: { cart: { pharmacy: { deliveryAddress: payload } } } },
    ]);
    // Shipping options depend on the address, so they must be asked for again, once for each of
    // the two.
    expect(bodiesOf("GET_SHIPPING_OPTIONS")).toMatchObject([
      { streetAddress1: "2 Delivery Rd" },
      { streetAddress1: "3 New Rd" },
    ]);
  });

  // The incomplete profile puts its own step between the review and Submit, and the member leaves
  // from there. On return the changed address comes first, since its step lies earlier.
  test("tells why before it reminds of the medical profile", async () => {
    const { appContext, comeBack, leave } = openCheckout([refill], {
      GET_MEDICAL_PROFILES: { medicalProfileSetup: false },
    });
    await press("Next");
    leave();
    const moved = { addressType: AddressType.PHARMACY_HOME_DELIVERY, streetAddress1: "3 New Rd" };
    await act(() => appContext.appStateActions.address.replaceInCarts(moved));
    comeBack();
    await screen.findByText(alert);
  });

  // A review remembers the card by its `accountName`, not by its date. VISA-1234 with 06/2099 is
  // thus the same card and goes along unseen. AMEX-6012 differs, and an expired card counts as no
  // card, so both of these bring the step back.
  test.each([
    ["a renewed card goes along", cardRecord("VISA-1234", "06/2099", true), false],
    ["another card must be seen", cardRecord("AMEX-6012", "05/2099", true), true],
    ["an expired card must be replaced", cardRecord("VISA-1234", "05/2020", true), true],
  ])("%s; until the cards are known nothing is ordered", async (_, card, isSeenAgain) => {
    // The three answers are the card at the start, a failed read at the first Submit and the card
    // of the case at the second.
    const { appContext, bodiesOf } = openCheckout([refill], {
      GET_PAYMENT_ACCOUNTS: inTurn([cardRecord("VISA-1234", "05/2099", true)], lostConnection, [card]),
    });
    await press("Next");
    await findEnabled("Submit Order");
    // After a card update, Submit must read the cards again before it orders.
    await appContext.getServiceExecutor().execute(UPDATE_CREDIT_CARD, { payload: {} });
    await press("Submit Order");
    await press("OK");
    expect(bodiesOf("PLACE_ORDER")).toEqual([]);

    await press("Submit Order");
    if (isSeenAgain) {
      await screen.findByText(alert);
      screen.getByText(/Your payment method has changed\.$/);
      expect(bodiesOf("PLACE_ORDER")).toEqual([]);
    } else {
      await waitFor(() => expect(bodiesOf("PLACE_ORDER")).toHaveLength(1));
      const paymentMethod = { accountName: "VISA-1234", expirationDate: "06/2099" };
      // The order takes the renewed date, although the member reviewed the card with the old one.
      expect(bodiesOf("PLACE_ORDER")).toMatchObject([{ cartCheckout: { cart: { pharmacy: { paymentMethod } } } }]);
    }
  });
});

test("back goes one step, and from the first leaves checkout without the specialty choices", async () => {
  const { appContext, getCart, moves, pressBack } = openCheckout([refill]);
  await press("Next");
  // Gives the cart a specialty choice that leaving checkout must clear.
  await act(() => appContext.appStateActions.cart.setShippingDate("06-05-2099"));
  pressBack();
  await screen.findByText("Review your pharmacy order");
  expect(moves).toEqual([]);
  // From the first step, going back leaves checkout. The shipping date is forgotten, but the
  // prescriptions stay, so the member can start again with the same cart.
  await press("Back");
  expect(moves).toEqual(["back"]);
  expect(getCart().specialty.selectedShippingDate).toBeUndefined();
  expect(getCart().pharmacy.prescriptionRefills).toEqual([refill]);
});

test("a cart that changed behind the last step is reviewed from the start; one that didn't keeps its step", async () => {
  const { appContext, comeBack, leave } = openCheckout([refill]);
  await press("Next");
  // Coming back with the same cart must keep the member at Submit.
  comeBack();
  await findEnabled("Submit Order");
  leave();
  // Another prescription makes the finished review outdated, so the steps start over and the new
  // renewal is shown.
  await act(() => appContext.appStateActions.cart.togglePrescription(renewal));
  comeBack();
  await screen.findByText("PENDING RENEWAL REQUESTS");
});

test("without a connection at the start the member can try again", async () => {
  // The profile request is made while checkout opens. Its first try fails and the repeated one
  // succeeds, after which the review appears as usual.
  openCheckout([refill], { GET_MEDICAL_PROFILES: inTurn(lostConnection, { medicalProfileSetup: true }) });
  await press("OK");
  fireEvent.press(await screen.findByText("Try again"));
  await screen.findByText("Review your pharmacy order");
});

describe("Submit", () => {
  // Submit becomes enabled after a short while, so these tests need a clock that they can move.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test("doesn't take the second half of a double tap on Next", async () => {
    openCheckout([refill]);
    await press("Next");
    // Submit follows Next directly, and a quick second tap could land on it. It must therefore
    // start disabled and open up a little later.
    expect(await screen.findByRole("button", { name: "Submit Order" })).toBeDisabled();
    await findEnabled("Submit Order");
  });

  test("stays disabled with an empty cart", async () => {
    const { sent } = openCheckout([]);
    await screen.findByText("You have 0 Prescriptions in your order.");
    // Lets 2000 ms pass, so that the short delay can't be the reason why the button is still
    // disabled.
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(screen.getByRole("button", { name: "Submit Order" })).toBeDisabled();
    // An empty cart has Submit as its single step, and opening it sends no request at all.
    expect(sent).toEqual([]);
  });
});

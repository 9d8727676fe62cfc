/*
 * Checks the order cards through what a member sees: texts, button labels and alerts. Tables of
 * props drive most cases, each row pairing an input with the expected text. Cards that depend on
 * app state go through `openScreen`, whose callback prepares that state; the others use
 * `renderInApp`. The delivery window is tested as a plain function, without rendering.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { buildLabelTree } from "../../../labels";
import { openScreen } from "../../../testing/openScreen";
import { renderInApp } from "../../../testing/renderInApp";
import { BankAccountType, Languages, PaymentType, ShippingType, StatusReasonCode } from "../../../types";
import { getShippingOptionContent, MedicaidOrderItems, MedicaidShippingAddressInfo, OrderTotal, PaymentCard } from ".";

/**
 * `queryAllByRole` gives an empty list where `getAllByRole` would throw, so a card without buttons
 * can be compared with `[]`.
 */
const buttons = () => screen.queryAllByRole("button").map((button) => button.props.accessibilityLabel);

// A balance counts only when it is used and positive: 12.50 + 17 + 10 = 39.50, without the balance
// 29.50, and with -5 just 12.50 + 1 = 13.50. The cost may be a string or a number.
test.each([
  [{ isPharmacyBalanceUsed: true, shippingCost: "17.0" }, 10, "$39.50"],
  [{ isPharmacyBalanceUsed: false, shippingCost: "17.0" }, 10, "$29.50"],
  [{ isPharmacyBalanceUsed: true, shippingCost: 1 }, -5, "$13.50"],
])("the total of $12.50 with %j and a balance of %d is %s", (props, pbmAccountBalance, total) => {
  openScreen(<OrderTotal {...props} subTotal={12.5} />, {}, (context) => {
    context.state = { ...context.state, pbmAccountBalance };
  });
  expect(screen.getByText(total)).toBeTruthy();
});

// The two dates lie in different months to cover both English forms: "May" without a point and
// "Jun." with one. Spanish puts the day first and drops its leading zero.
test.each([
  [Languages.EN, "May 31 - Jun. 05"],
  [Languages.ES, "31 de mayo - 5 de junio"],
])("a delivery window in %s", (language, window) => {
  const option = { cost: "23.0", endDate: "2019-06-05", startDate: "2019-05-31" };
  const labels = buildLabelTree(language);
  const given = { appState: { selectedLanguage: language }, labels };
  expect(getShippingOptionContent(given, { ...option, shippingType: ShippingType.NEXT_DAY_DELIVERY })).toEqual([
    window,
    `${labels.pharmacy.shippingOptionsCard.oneDayShipping} ($23.00)`,
  ]);
});

/**
 * The two-digit year is read as 2099, which keeps this card valid; the month gains a zero, so
 * "5/99" shows as "05/2099".
 */
const card = { accountName: "AMEX-6012", expirationDate: "5/99", paymentType: PaymentType.CREDIT_CARD };
const expired = { ...card, expirationDate: "05/2020" };
const bank = {
  accountName: "BANK-C-5103",
  bankAccountType: BankAccountType.SAVINGS_ACCOUNT,
  paymentType: PaymentType.BANK_ACCOUNT,
};
const CHANGE = ["Change Payment Method"];

// `$` pins what comes last on the card, and `\W*` lets characters other than letters and digits
// follow the footer. With no props at all the card asks for a default method, and a specialty
// order asks for a primary one.
test.each([
  [{ paymentMethod: card }, /AMEX \*{4}6012Expires 05\/2099Change\W*$/, CHANGE],
  [{ paymentMethod: bank }, /\*\*5103Savings AccountChange\W*$/, CHANGE],
  [{ paymentMethod: expired }, /Expired 05\/2020.*Your card has expired/, CHANGE],
  [{ alertMessage: "Ask us", paymentMethod: expired }, /Ask us$/, CHANGE],
  [{}, /a default payment method/, CHANGE],
  [{ isSpecialty: true }, /a primary payment method/, CHANGE],
  [{ arePaymentsPresent: false }, /have a payment method/, ["Add Payment Payment Method"]],
  [{ isPaymentNecessary: false }, /Payment is not needed/, []],
])("the payment card with %j", (props, text, footer) => {
  renderInApp(<PaymentCard {...props} />);
  expect(screen.root).toHaveTextContent(text);
  expect(buttons()).toEqual(footer);
});

const shippingAddress = { city: "Macon", state: "GA", streetAddress1: "1 Main St", zipCode: "31201" };

// The band needs both `isPBM` and a cold pack: the second row lacks the first, and the third turns
// the second off despite the cart. An address with only a city counts as incomplete, so the button
// offers to add one. Without `onActionPress` there is no button.
test.each([
  [{ isPBM: true, onActionPress: () => {}, shippingAddress }, ["Edit Shipping Address"], true],
  [{ onActionPress: () => {}, shippingAddress: { city: "Macon" } }, ["Add/Select Shipping Address"], false],
  [{ hasColdPack: false, isPBM: true, shippingAddress }, [], false],
])("beside a cart with a cold home delivery, the address card with %j", (props, offered, hasBand) => {
  openScreen(<MedicaidShippingAddressInfo {...props} />, {}, ({ appStateActions }) =>
    appStateActions.cart.togglePrescription(samplePrescription("Insulin", { shipsWithColdPack: true })),
  );
  expect(buttons()).toEqual(offered);
  expect(screen.queryByText("This order contains a cold pack") !== null).toBe(hasBand);
});

describe("a prescription of an order", () => {
  // Runs after a failed test too, so fake timers can't leak into the next one.
  afterEach(() => jest.useRealTimers());

  // A pay amount of zero counts as none, and the copay steps in: "0.0" with "3" costs $3.00. An
  // empty copay then gives $0.00.
  test.each([
    [undefined, "3", "$3.00"],
    ["0.0", "3", "$3.00"],
    ["0.0", "", "$0.00"],
    ["12.5", "3", "$12.50"],
  ])("paid with %s and a copay of '%s' costs %s", (payAmount, estimatedCopay, cost) => {
    renderInApp(<MedicaidOrderItems prescription={samplePrescription("ONE/TWO", { estimatedCopay, payAmount })} />);
    expect(screen.getByText("One/Two 20 Mg Tablet")).toBeTruthy();
    expect(screen.getByText(`Cost: ${cost}`)).toBeTruthy();
  });

  test("an automatic refill names its day, can be removed, and then confirms that for 15 seconds", () => {
    jest.useFakeTimers();
    // Midnight UTC is still 12/31/2026 in zones to the west, so the expected 01/01/2027 holds
    // there only if the day is read in UTC.
    const scheduled = samplePrescription("Lipitor", {
      futureFillDate: new Date(Date.UTC(2027, 0, 1)),
      statusDetails: { statusReasonCode: StatusReasonCode.FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_AUTO_REFILL_OR_RENEW },
    });
    renderInApp(<MedicaidOrderItems prescription={scheduled} />);
    expect(screen.getByText(/processing on 01\/01\/2027/)).toBeTruthy();
    expect(buttons()).toEqual([]);

    const remove = jest.fn();
    screen.rerender(<MedicaidOrderItems onRemovePrescriptionPressed={remove} prescription={scheduled} />);
    fireEvent.press(screen.getByRole("button", { name: "Remove Prescription Lipitor" }));
    expect(remove).toHaveBeenCalled();

    // Builds a new object per call, so the second rerender passes an equal status under a
    // different identity.
    const canceled = () => ({ ...scheduled, statusDetails: { statusDescription: "Canceled" } });
    screen.rerender(<MedicaidOrderItems prescription={canceled()} />);
    act(() => jest.advanceTimersByTime(14000));
    // Rerendering after 14 seconds must not restart the countdown: one more second makes 15, and
    // the alert has to be gone.
    screen.rerender(<MedicaidOrderItems prescription={canceled()} />);
    expect(screen.getByRole("alert")).toBeTruthy();
    act(() => jest.advanceTimersByTime(1000));
    expect(screen.queryByRole("alert")).toBeNull();
  });
});

/*
 * Tests the pharmacy review at two levels. The rules are called directly with plain objects, and
 * where they pick a record, toBe checks that it is that very object and not just an equal one. The
 * other tests open the checkout with prepared answers for its endpoints, act as the member and
 * read the screen, the cart, the moves or the request bodies. Answers given through inTurn are
 * used up in order, so those tests also depend on how many requests are made.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { inTurn, lateAnswer, lostConnection } from "../../../../testing/openScreen";
import {
  AddressType,
  initialCart,
  PaymentType,
  type PrescriptionCart,
  PrescriptionCartCheckout,
  ShippingType,
} from "../../../../types";
import {
  addressRecord,
  cardRecord,
  findEnabled,
  openCheckout,
  press,
  shippingRecords,
} from "../../testing/openCheckout";
import { chooseDeliveryAddress, choosePaymentMethod, isPharmacyOrderComplete } from "./pbmReviewRules";

/**
 * The sample's own copay is above zero (it shows as $3.00 below), so an order with it needs a
 * payment method.
 */
const refill = samplePrescription("LIPITOR");
const free = samplePrescription("ASPIRIN", { estimatedCopay: "0.00" });
const cold = samplePrescription("INSULIN", { shipsWithColdPack: true });
const street = { streetAddress1: "9 Other Ave" };
const poBox = { streetAddress1: "P.O. Box 12" };
/**
 * It has no dates, so dates on the screen must come from a loaded option. Its cost also turns an
 * otherwise free order into one that must be paid.
 */
const twoDay = { cost: "17.0", shippingType: ShippingType.TWO_DAY_DELIVERY };
const expired = { accountName: "VISA-1234", expirationDate: "05/2020", paymentType: PaymentType.CREDIT_CARD };

/**
 * A function, so that each call finds the button as it is at that moment.
 */
const next = () => screen.getByRole("button", { name: "Next" });

// Each row changes one complete cart, so a false result comes from what the row names. The last
// value adds a specialty prescription and may be left out. In the final row the missing address
// doesn't matter, because an empty pharmacy half is decided by the specialty half alone.
test.each<[string, Partial<PrescriptionCart["pharmacy"]>, boolean, boolean?]>([
  ["everything is there", {}, true],
  ["no address", { deliveryAddress: null }, false],
  ["no shipping", { selectedShippingOption: null }, false],
  ["shipping of an unknown kind", { selectedShippingOption: { cost: "0" } }, false],
  ["a copay and no method", { paymentMethod: null }, false],
  ["a copay and an expired card", { paymentMethod: expired }, false],
  ["free, with an expired card", { paymentMethod: expired, prescriptionRefills: [free] }, true],
  [
    "free but for shipping",
    { paymentMethod: null, prescriptionRefills: [free], selectedShippingOption: twoDay },
    false,
  ],
  ["to a post-office box", { deliveryAddress: poBox }, true],
  ["cold, to a post-office box", { deliveryAddress: poBox, prescriptionRenewals: [cold] }, false],
  ["an empty cart", { prescriptionRefills: [] }, false],
  ["emptied beside a specialty order", { deliveryAddress: null, prescriptionRefills: [] }, true, true],
])("may go on: %s", (_name, changes, isComplete, hasSpecialty = false) => {
  // The changes are spread last and replace whole fields. With the free refill, 0.00 plus 0.0 for
  // shipping leaves nothing due and the expired card is ignored; with two-day delivery 17.0 is due
  // and the missing method counts.
  const checkout = new PrescriptionCartCheckout({
    pharmacy: {
      ...initialCart.pharmacy,
      deliveryAddress: street,
      paymentMethod: { paymentType: PaymentType.BANK_ACCOUNT },
      prescriptionRefills: [refill],
      selectedShippingOption: { cost: "0.0", shippingType: ShippingType.STANDARD_DELIVERY },
      ...changes,
    },
    specialty: { ...initialCart.specialty, prescriptionRefills: hasSpecialty ? [cold] : [] },
  });
  expect(isPharmacyOrderComplete(checkout)).toBe(isComplete);
});

test("without a home-delivery address the home address is taken, the pharmacy's before the profile's", () => {
  const home = { ...street, addressType: AddressType.HOME_ADDRESS };
  const profile = { addresses: { home: { ...home, streetAddress1: "Of the profile" } } };
  // Both records are home addresses, so this depends on the list standing before the profile's
  // addresses when they are joined.
  expect(chooseDeliveryAddress([home], profile)).toBe(home);
  expect(chooseDeliveryAddress([], profile)).toBe(profile.addresses.home);
  // A record without a street line is dropped before the choice, so its type doesn't help it.
  const withoutLines = { addressType: AddressType.HOME_ADDRESS };
  expect(chooseDeliveryAddress([], { addresses: { home: withoutLines } })).toBeUndefined();
  // An alternate address isn't taken as a default, even when it is the only one on file.
  expect(chooseDeliveryAddress([{ ...street, addressType: AddressType.ALTERNATE_ADDRESS }], {})).toBeUndefined();
});

/**
 * Has the same account name as the expired card and differs in the date alone.
 */
const renewed = { ...expired, expirationDate: "05/2099" };
const byDefault = { accountName: "AMEX-6012", isDefaultMethod: true };

// In the first row the chosen card is a copy, so it can't be found by identity. Going by name
// alone would return the expired card, which comes earlier in the list, so the date has to count
// too.
test.each([
  ["the chosen one of two cards with one name", [byDefault, expired, renewed], { ...renewed }, renewed],
  ["the default when the chosen card is no longer on file", [expired, byDefault], { accountName: "MC-1" }, byDefault],
  ["nothing when there is no default either", [expired], { accountName: "MC-1" }, null],
])("the order is paid with %s", (_name, methods, chosen, method) => {
  expect(choosePaymentMethod(methods, chosen)).toBe(method);
});

test("the member sees the defaults and reaches each chooser", async () => {
  const { bodiesOf, moves } = openCheckout([refill]);
  await findEnabled("Next");
  for (const text of [
    "2 Delivery Rd",
    "Jun. 05 - Jun. 09",
    "Regular Shipping ($0.00)",
    "Visa ****1234",
    "This 1 prescription is ready to be processed",
    "Estimated Copay: $3.00*",
  ]) {
    // getByText throws unless exactly one element matches, so no expect is needed.
    screen.getByText(text);
  }
  for (const card of ["Shipping Address", "Delivery Date", "Payment Method"]) await press(`Edit ${card}`);
  expect(moves).toEqual([
    ReviewOrderActions.CHANGE_ADDRESS_OPTION_PRESSED,
    ReviewOrderActions.MORE_OPTIONS_PRESSED,
    ReviewOrderActions.CHANGE_PAYMENT_OPTION_PRESSED,
  ]);
  // toMatchObject also compares the length of an array, so this proves that the shipping options
  // were requested just once.
  expect(bodiesOf("GET_SHIPPING_OPTIONS")).toMatchObject([{ streetAddress1: "2 Delivery Rd" }]);
});

test("what couldn't be loaded isn't said to be missing; what isn't on file can be added", async () => {
  openCheckout([refill], {
    GET_ADDRESSES: inTurn(lostConnection, []),
    GET_PAYMENT_ACCOUNTS: inTurn(lostConnection, []),
  });
  await press("OK");
  const links = [/^Add\/Select Shipping Address/, /^Add or Select Payment Method/];
  // queryByText gives null for an absent text, so an empty result means that neither link is shown
  // after the failure.
  expect(links.filter((name) => screen.queryByText(name))).toEqual([]);
  // The retry takes the second answers, which are empty lists. Now the details are known, and both
  // links may appear.
  fireEvent.press(await screen.findByText("Try again"));
  for (const name of links) await screen.findByText(name);
});

test("a new address keeps the speed with its own dates and cost; until they are here nothing goes on", async () => {
  const overtaken = lateAnswer();
  const { appContext, getCart } = openCheckout([refill], {
    GET_SHIPPING_OPTIONS: inTurn(shippingRecords(), overtaken, lostConnection, shippingRecords("08", "21.0")),
  });
  const { cart } = appContext.appStateActions;
  await findEnabled("Next");
  // The speed isn't part of the shipping request, so this change uses up none of the prepared
  // answers.
  await act(() => cart.updateSelectedShippingOption(twoDay));
  await act(() => cart.setDeliveryAddress({ streetAddress1: "5 Passing Way" }));
  await act(() => cart.setDeliveryAddress(street));
  // The answer for the first new address arrives after the cart has moved on to the second. Its
  // cost of 99.0 must not reach the cart.
  await act(async () => overtaken.arrive(shippingRecords("07", "99.0")));
  await press("OK");
  // The request for the current address has failed, so the two-day option still in the cart
  // belongs to an earlier address. It neither completes the order nor appears on the screen.
  expect(next()).toBeDisabled();
  expect(screen.queryByText(/Two-Day/)).toBeNull();

  fireEvent.press(screen.getByText("Try again"));
  await findEnabled("Next");
  screen.getByText("Aug. 01 - Aug. 03");
  // The speed is still two-day, while the cost has gone from 17.0 to the 21.0 of the last answer.
  expect(getCart().pharmacy.selectedShippingOption).toMatchObject({ ...twoDay, cost: "21.0" });
});

test("an expired card holds the order up, and the chosen card and address are taken as the lists have them now", async () => {
  const { appContext, comeBack } = openCheckout([refill], {
    GET_PAYMENT_ACCOUNTS: [cardRecord("AMEX-6012", "05/2020", true), cardRecord("VISA-1234", "05/2099")],
  });
  // The default card is taken although it has expired. Expiry doesn't affect the choice, only
  // whether the order is complete.
  await screen.findByText("Your card has expired. Please update.");
  await screen.findByText("Regular Shipping ($0.00)");
  expect(next()).toBeDisabled();
  const { cart } = appContext.appStateActions;
  // The cart now holds the old record of a card that the list has with the date 05/2099. The
  // list's record has to replace it when the screen gets the focus again.
  await act(() => cart.setPaymentMethod(expired));
  await act(() => cart.setDeliveryAddress({ ...street, addressType: AddressType.PHARMACY_HOME_DELIVERY }));
  comeBack();
  await screen.findByText("2 Delivery Rd");
  await screen.findByText("Expires 05/2099");
  screen.getByText("Visa ****1234");
  await findEnabled("Next");
});

describe("a cold pack to a post-office box", () => {
  // The second prescription is free, so that after the cold one is removed an order remains that
  // needs no payment.
  const open = () =>
    openCheckout([cold, free], {
      GET_ADDRESSES: [addressRecord("HOME_ADDRESS", "P.O. Box 12")],
      GET_MEDICAL_PROFILES: { medicalProfileSetup: false },
    });
  const banner = /Please change your address/;

  test("is refused until the address is a street", async () => {
    const { appContext } = open();
    // Waiting for the shipping option first leaves the post-office box as the reason for the
    // disabled button.
    await screen.findByText("Regular Shipping ($0.00)");
    screen.getByText(banner);
    expect(next()).toBeDisabled();
    await act(() => appContext.appStateActions.cart.setDeliveryAddress(street));
    await findEnabled("Next");
    expect(screen.queryByText(banner)).toBeNull();
  });

  test("or until the member has removed it, after a question", async () => {
    const { getCart } = open();
    await screen.findByText(banner);
    await press("Tap to remove insulin");
    await press("No, Keep");
    // Declining the question leaves both prescriptions in the cart.
    expect(getCart().pharmacy.prescriptionRefills).toHaveLength(2);

    await press("Tap to remove insulin");
    await press("Yes, Remove");
    await findEnabled("Next");
    screen.getByText("Your prescription has been successfully removed.");
    screen.getByText("Payment is not required for this order");
    expect(getCart().pharmacy).toMatchObject({
      prescriptionRefills: [free],
      selectedShippingOption: { endDate: "2099-06-09" },
    });
  });
});

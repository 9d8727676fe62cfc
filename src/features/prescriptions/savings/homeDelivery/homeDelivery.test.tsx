/*
 * Runs the home delivery review against prepared answers, from loading the defaults to sending the
 * order. `open` starts from a member whose details are all on file, so each test overrides just
 * the answer or prescription field it is about. Returning from an editor is played by `comeBack`,
 * with the saved values as parameters. The checks look at the requests sent, the moves made and
 * the state left behind.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { PrescriptionsActions, SavingOpportunityActions } from "../../../../navigation/actions";
import type { Answers } from "../../../../testing/answers";
import { inTurn, lateAnswer, lostConnection, openScreen, Refusal } from "../../../../testing/openScreen";
import { type Address, PaymentType, type PrescriptionInfo, ShippingType } from "../../../../types";
import {
  asSent,
  bodiesOf,
  getButton,
  home,
  memberOnFile,
  press,
  shippingRecords,
  standardDelivery,
} from "../../testing/gateway";
import { HomeDelivery } from "./HomeDelivery";
import { type MailOrderInputs, toMailOrder } from "./mailOrder";

const CONFIRMATION = PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_CONFIRMATION_PRESSED;
const zocor = samplePrescription("Zocor", {
  contractUid: "C1",
  opportunity: { opportunityId: "7", opportunityType: "Choice" },
});

/**
 * Later spreads win: `answers` replaces single answers of the member on file, and `changes` single
 * fields of the prescription.
 */
const open = (answers?: Answers, changes?: Partial<PrescriptionInfo>) =>
  openScreen(<HomeDelivery />, { ...memberOnFile, ...answers }, ({ appStateActions }) => {
    appStateActions.savingOpportunity.setSelectedPrescription({ ...zocor, ...changes });
  });

test("Submit sends one order, and hands the contact details to the confirmation", async () => {
  const { comeBack, paramsOf, sent } = open();
  // Only the email address comes from an editor. The phone number expected below is the one on
  // file, which shows that the two fall back separately.
  comeBack({ emailAddress: "new@example.com" });
  await press("Submit");
  await waitFor(() =>
    expect(paramsOf(CONFIRMATION)).toEqual({ emailAddress: "new@example.com", phoneNumber: "5155550163" }),
  );
  // Pressed again after the order went through; the list with exactly one body at the end proves
  // that no second order was sent.
  await press("Submit");
  await screen.findByText("new@example.com");
  const patient = { dob: "1984-07-01", firstName: "Maria", lastName: "Lopez" };
  // The patient appears twice, as the contact and as the person shipped to. The delivery dates
  // repeat those of the standard option that the cart received.
  const order = {
    contact: patient,
    contractUid: "C1",
    deliveryInfo: { deliverySystem: "MAIL", endDate: "2099-06-09", startDate: "2099-06-05" },
    opportunityId: "7",
    paymentAccountName: "VISA-1234",
    prescriber: { firstName: "Dana", lastName: "Reed" },
    prescription: asSent(zocor),
    shippingOption: standardDelivery,
    shipTo: { address: home, shippedTo: patient },
  };
  expect(bodiesOf(sent, "PLACE_MAIL_ORDER")).toEqual([{ orders: [order] }]);
});

/**
 * Complete and unexpired, so that a row below fails only because of what it changes.
 */
const card = { expirationDate: "05/2099", paymentType: PaymentType.CREDIT_CARD };

// Each row replaces one part of an otherwise complete order. The bank account passes with the same
// past date that makes a card fail, so expiry counts for cards only. A prescriber needs more than
// a last name, and two-day delivery isn't accepted.
test.each<[string, Partial<MailOrderInputs>, boolean]>([
  ["a bank account", { paymentMethod: { expirationDate: "05/2019", paymentType: PaymentType.BANK_ACCOUNT } }, true],
  ["an expired card", { paymentMethod: { ...card, expirationDate: "05/2019" } }, false],
  ["no payment method", { paymentMethod: { paymentType: null } }, false],
  ["no ZIP code", { address: { ...home, zipCode: "" } as Address }, false],
  ["two-day delivery", { shippingOption: { shippingType: ShippingType.TWO_DAY_DELIVERY } }, false],
  ["half a prescriber", { prescription: { ...zocor, prescriber: { lastName: "Reed" } } }, false],
])("an order with %s", (_, changes, isComplete) => {
  const shippingOption = { shippingType: ShippingType.STANDARD_DELIVERY };
  const inputs = { address: home as Address, paymentMethod: card, prescription: zocor, shippingOption, ...changes };
  expect(toMailOrder(inputs) !== undefined).toBe(isComplete);
});

test("Submit waits for a phone number", async () => {
  const pharmacyContactDetail = { email: "maria@example.com" };
  const { comeBack } = open({ GET_MEMBER_PREFERENCES: { communicationPreferences: [], pharmacyContactDetail } });
  // Once the dates are shown, the shipping option has arrived, and the phone number is all that
  // still keeps Submit disabled.
  await screen.findByText("Jun. 05 - Jun. 09");
  screen.getByText("You must have a phone number on file to place an order.");
  expect(getButton("Submit")).toBeDisabled();
  comeBack({ phoneNumber: "8045550199" });
  await screen.findByText("(804) 555-0199");
  expect(getButton("Submit")).toBeEnabled();
});

test.each(["GET_ADDRESSES", "GET_MEMBER_PREFERENCES", "GET_PAYMENT_ACCOUNTS"] as const)(
  "after a failed %s nothing is said to be missing",
  async (request) => {
    // The request fails once and then gets its normal answer. "Try again" has to repeat the
    // loading, as the defaults count as loaded only after all three requests succeed.
    open({ [request]: inTurn(lostConnection, memberOnFile[request]) });
    await press("OK");
    // The alerts about missing details share the words "on file". After a lost connection they
    // would be wrong, because nothing is known about the member yet.
    expect(screen.queryByText(/on file/)).toBeNull();
    await press("Try again");
    await press("Submit");
  },
);

// An empty list leaves no address to select, so the review stops before it sets a delivery address
// or asks for shipping options.
test("without an address nothing lands in the cart", async () => {
  const { appContext, sent } = open({ GET_ADDRESSES: [] });
  await screen.findByText("maria@example.com");
  screen.getByText("You must have an address on file to place an order.");
  expect(appContext.state.prescriptionCart.pharmacy.deliveryAddress).toBeNull();
  expect(bodiesOf(sent, "GET_SHIPPING_OPTIONS")).toEqual([]);
});

test("another address gets its own delivery, also when that of the first comes later", async () => {
  // Holds back the answer for the first address. The second request is answered at once with dates
  // in August.
  const late = lateAnswer();
  const { appContext, comeBack, sent } = open({ GET_SHIPPING_OPTIONS: inTurn(late, shippingRecords("08")) });
  // The first request must be under way before the address changes; otherwise there would be no
  // outdated answer to ignore.
  await waitFor(() => expect(bodiesOf(sent, "GET_SHIPPING_OPTIONS")).toHaveLength(1));
  appContext.appStateActions.address.setSelectedAddress({ ...home, streetAddress1: "2 Other Rd" } as Address);
  comeBack();
  await screen.findByText("Aug. 05 - Aug. 09");
  // The June dates arrive last. They belong to an address that is no longer the current one, so
  // the order must still end on 2099-08-09 and go to "2 Other Rd".
  late.arrive(shippingRecords());
  await press("Submit");
  await waitFor(() => expect(bodiesOf(sent, "PLACE_MAIL_ORDER")).toHaveLength(1));
  expect(bodiesOf(sent, "PLACE_MAIL_ORDER")).toMatchObject([
    { orders: [{ shippingOption: { endDate: "2099-08-09" }, shipTo: { address: { streetAddress1: "2 Other Rd" } } }] },
  ]);
});

test("saving a new medical profile places the order, and a failure leads back to the review", async () => {
  const { appContext, moves, paramsOf } = open({
    GET_MEDICAL_PROFILES: { medicalProfileSetup: false },
    PLACE_MAIL_ORDER: new Refusal("500"),
  });
  await press("Continue to Medical Profile");
  const { UPDATE_MEDICAL_PROFILE_PRESSED } = SavingOpportunityActions;
  // Stands in for the profile page by calling the callback it was given. Awaiting it lets the
  // refused order and the way back finish before the moves are compared.
  await paramsOf(UPDATE_MEDICAL_PROFILE_PRESSED)?.onSubmitMedicalProfile?.();
  expect(moves).toEqual([UPDATE_MEDICAL_PROFILE_PRESSED, "savingOpportunityHomeDeliveryPressed"]);
  // A refused order must not count as processed, or the member could not submit it again.
  expect(appContext.state.processedPrescription).toBeUndefined();
});

// Unlike a refusal, a lost connection leaves open whether the order was received. The message says
// so, and the page stays where it is.
test("an order that got no response may have arrived, and the member is told where to look", async () => {
  const { moves } = open({ PLACE_MAIL_ORDER: lostConnection });
  await press("Submit");
  await screen.findByText(/^It may have reached us.*Order Status/);
  expect(moves).toEqual([]);
});

test("a Medicare member with a screen reader reaches the link in the small print", async () => {
  const { appContext, moves } = open(
    { GET_MEMBER_INFO: { isMedicare: true } },
    { autoPrescriptionPreferences: { isAutoRefillEligible: true } },
  );
  expect(screen.queryByText(/Medicare Part D/)).toBeNull();
  appContext.appStateActions.accessibility.setScreenReaderEnabled(true);
  await screen.findByText(/Medicare Part D.*sign up for automatic delivery/);
  // Two elements carry this label. The second is the separate stop for the screen reader, and
  // pressing it must lead where the link in the text does.
  const [, ownStop] = screen.getAllByLabelText("Auto Refill & Renew.");
  fireEvent.press(ownStop);
  expect(moves).toEqual(["manageAutoPressed"]);
});

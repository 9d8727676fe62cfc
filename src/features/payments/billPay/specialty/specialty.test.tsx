/*
 * Runs the payment form and the household page against canned answers and checks what was sent,
 * where the app navigated and what app state holds. `family` provides one member for each kind of
 * account, and `open` shows the form for one of them. The tests after a lost response use their
 * own household, whose balance changes from one read to the next.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { PaymentActions } from "../../../../navigation/actions";
import type { Answers } from "../../../../testing/answers";
import { inTurn, lostConnection, openScreen, Refusal } from "../../../../testing/openScreen";
import { button, press } from "../../../../testing/paymentMethods";
import type { PaymentMethod } from "../../../../types";
import {
  billingAddress,
  bodiesOf,
  closeError,
  household,
  pressWhenEnabled,
  specialtyMethod,
} from "../../testing/billPayAnswers";
import { isAmountAccepted } from "../shared/amounts";
import { SpecialtyPayNow } from "./SpecialtyPayNow";
import { SpecialtyPayNowMultipleMembers } from "./SpecialtyPayNowMultipleMembers";

const SUBMIT = "Submit Payment";
const PAYMENT = "MAKE_SPECIALTY_PAYMENT";
const enrolled = { detail: { frequency: "23", type: "RECURRING" }, isDefault: true };

/**
 * Ana owes less than a dollar and is enrolled. Ben has two methods, and the default one has a
 * frequency but isn't recurring. Cy has a credit, Di has a payment pending, and Ed's card has
 * expired.
 */
const family = household([
  { balance: "0.75", methods: [specialtyMethod("VISA-1111", enrolled)], name: "Ana" },
  {
    balance: "1600.50",
    methods: [
      specialtyMethod("VISA-2222", { detail: { frequency: "23", type: "ONE_TIME" }, isDefault: true }),
      specialtyMethod("EFT-3333"),
    ],
    name: "Ben",
    needsAuthorization: true,
  },
  { balance: "-4", name: "Cy" },
  { balance: "39", isPending: true, methods: [specialtyMethod("VISA-4444", { isDefault: true })], name: "Di" },
  { balance: "10", methods: [specialtyMethod("VISA-5555", { isDefault: true, year: "2020" })], name: "Ed" },
]);

/**
 * `answers` is spread last, so a test can replace the answer of one endpoint and keep the rest of
 * the family.
 */
const open = (selectedMemberUid: string, chosen: PaymentMethod | null = null, answers: Answers = {}) =>
  openScreen(
    <SpecialtyPayNow />,
    { ...family, ...answers },
    {
      params: { selectedMemberUid },
      prepare: ({ appStateActions }) => appStateActions.payAccountBalance.setSelectedSpecialtyPaymentMethod(chosen),
    },
  );

/**
 * The field shows "$" even when it is empty, so this pattern finds it whatever was typed. Waiting
 * for it also waits for the accounts to load.
 */
const typeAmount = async (text: string) => fireEvent.changeText(await screen.findByDisplayValue(/^\$/), text);

test.each([
  ["33.33", 100, true],
  ["33.32", 100, false],
  ["33.4", 100, false],
  ["", 100, false],
  ["6.66", 20, false],
  ["1499", 4500, false],
  ["1500", 4500, true],
  ["500", 100, true],
  ["1,000.00", 100, true],
  ["1,234,567", 100, true],
  ["50,25", 100, false],
  ["0,500", 100, false],
  ["1000,000", 100, false],
])("%p of %p is accepted: %p", (text, amountDue, isAccepted) => {
  expect(isAmountAccepted(text, amountDue)).toBe(isAccepted);
});

test("a member's whole balance is paid once, with the method chosen for that member", async () => {
  // Ben's default is the other card, so seeing **3333 proves that the choice won. Only the ID is
  // given here, so the other details in the request must come from his own record.
  const { appContext, paramsOf, sent } = open("Ben", { accountID: "id-3333" });
  await screen.findByText("**3333");
  await pressWhenEnabled(SUBMIT);
  // A second press right after the first. The list of requests below must still hold a single
  // payment.
  press(SUBMIT);
  await waitFor(() =>
    expect(paramsOf(PaymentActions.SUBMIT_SPECIALTY_PAYMENT_PRESSED)).toEqual({ selectedMemberUid: "Ben" }),
  );
  await waitFor(() => expect(button(SUBMIT)).toBeDisabled());

  // The balance "1600.50" becomes "1600.5" because the amount due is a number that is turned back
  // into text.
  expect(bodiesOf(sent, PAYMENT)).toEqual([
    {
      accountInfo: { accountBalance: "1600.50", accountId: "Ben" },
      accountNumber: "XXXX3333",
      achAcceptance: true,
      billingAddress: expect.objectContaining(billingAddress),
      cardHolder: { firstName: "Ben", lastName: "Pell" },
      expiryDate: { month: null, year: null },
      paymentDetail: { amount: "1600.5", method: "id-3333", paymentMethodId: "id-3333" },
      paymentFrequency: 0,
      paymentIndicator: 0,
      paymentMethodId: "id-3333",
      routingNumber: "051",
      transactionMode: 2,
    },
  ]);
  expect(appContext.state.payAccountBalanceCart).toMatchObject({
    paymentAmount: 1600.5,
    selectedSpecialtyPaymentMethod: { accountName: "EFT-3333" },
  });
});

test("another amount is sent as typed, survives a refusal, and isn't carried to the next member", async () => {
  // The first payment is refused and the next two succeed.
  const { comeBack, moves, sent } = open("Ben", null, { [PAYMENT]: inTurn(new Refusal("500"), {}, {}) });
  // One cent short: a third of 1600.50 is 533.50.
  await typeAmount("$533.49");
  await screen.findByText("The minimum payment is $533.50 please enter a valid amount.");
  expect(button(SUBMIT)).toBeDisabled();
  // A comma used as a decimal point is refused, not read as 60025. Waiting for the text to show
  // makes sure that the button is checked after the change was rendered.
  await typeAmount("$600,25");
  await screen.findByDisplayValue("$600,25");
  expect(button(SUBMIT)).toBeDisabled();
  await typeAmount("1,500");
  await pressWhenEnabled(SUBMIT);
  await closeError();
  // A refusal doesn't navigate, and the next press sends the same 1,500 without typing it again.
  expect(moves).toEqual([]);
  await pressWhenEnabled(SUBMIT);
  await waitFor(() => expect(moves).toHaveLength(1));

  // The same mounted form comes back with another member. The sent payment makes `load` reset the
  // entry, so Ana pays her whole 0.75.
  comeBack({ selectedMemberUid: "Ana" });
  await screen.findByText("Member: Ana Pell");
  await pressWhenEnabled(SUBMIT);
  await waitFor(() => expect(moves).toHaveLength(2));
  // The first body is the refused attempt, so it is skipped.
  expect(bodiesOf(sent, PAYMENT).slice(1)).toMatchObject([
    {
      accountInfo: { accountId: "Ben" },
      paymentDetail: { amount: "1500" },
      paymentIndicator: 1,
      paymentMethodId: "id-2222",
    },
    {
      accountInfo: { accountId: "Ana" },
      achAcceptance: false,
      paymentDetail: { amount: "0.75" },
      paymentIndicator: 0,
      paymentMethodId: "id-1111",
    },
  ]);
});

describe("after a part payment that got no response", () => {
  const WARNING = /^Your last payment may have gone through/;
  const ben = { balance: "90", methods: [specialtyMethod("VISA-2222", { isDefault: true })], name: "Ben" };
  const paid = { balance: "50" };

  // Opens Ben's form with 90 due, then loses the response to a payment of 40. Each argument
  // changes his account for one later read of the balance, in order, while the first read sees him
  // unchanged.
  async function loseResponse(...laterBalances: object[]) {
    const [first, ...later] = [{}, ...laterBalances].map((change) => household([{ ...ben, ...change }]));
    const opened = open("Ben", null, {
      ...first,
      GET_ACCOUNT_BALANCE: inTurn(first.GET_ACCOUNT_BALANCE, ...later.map((answer) => answer.GET_ACCOUNT_BALANCE)),
      [PAYMENT]: inTurn(lostConnection, {}),
    });
    // Above the minimum of 30, a third of 90.
    await typeAmount("$40");
    await pressWhenEnabled(SUBMIT);
    await closeError();
    // The warning shows that the doubt is recorded, so a test can go on from here.
    await screen.findByText(WARNING);
    // A function, so that requests are counted when a test asks and not when the form was opened.
    return { ...opened, payments: () => bodiesOf(opened.sent, PAYMENT) };
  }

  test("nothing is sent while it is pending", async () => {
    const { payments } = await loseResponse({ isPending: true });
    // This press reads the balance again and finds the payment pending. The one request counted
    // below is the one that lost its response.
    await pressWhenEnabled(SUBMIT);
    await screen.findByText("A payment can’t be made at this time.");
    expect(payments()).toHaveLength(1);
  });

  // Both ways run `load`, once from within `onSubmit` and once on returning to the screen, and
  // must have the same effect.
  test.each([
    ["Submit", () => pressWhenEnabled(SUBMIT)],
    ["a look at the history", (comeBack: () => void) => comeBack()],
  ])("a balance that %s finds lower takes the amount away; another one can be paid", async (_, readAnew) => {
    const { comeBack, moves, payments } = await loseResponse(paid);
    await readAnew(comeBack);
    await screen.findByText("$50.00");
    await screen.findByDisplayValue("$");
    // The other amount is still selected but now empty, so the total isn't paid by accident.
    expect(button(SUBMIT)).toBeDisabled();
    // Reading the balance doesn't end the doubt. Only a payment that succeeds takes the account
    // off the list.
    screen.getByText(WARNING);
    expect(payments()).toHaveLength(1);

    // The same figure can be paid again once it is typed anew. Submit reads the balance once more,
    // and has to find 50 both times to send.
    await typeAmount("$40");
    await pressWhenEnabled(SUBMIT);
    await waitFor(() => expect(moves).toHaveLength(1));
    expect(payments()).toHaveLength(2);
  });

  test("Submit reads the balance itself, since the payment may arrive after a look at the history", async () => {
    // The balance is still 90 on returning from the history and drops to 50 only at the read that
    // Submit makes.
    const { comeBack, payments, sent } = await loseResponse({}, paid);
    comeBack();
    // One read on opening and one on coming back. Waiting for the second keeps it apart from the
    // read by Submit.
    await waitFor(() => expect(bodiesOf(sent, "GET_ACCOUNT_BALANCE")).toHaveLength(2));
    await pressWhenEnabled(SUBMIT);
    await screen.findByText("$50.00");
    expect(payments()).toHaveLength(1);
  });
});

test("going back to the total balance drops the other amount", async () => {
  const { sent } = open("Ben");
  await typeAmount("$600");
  fireEvent.press(screen.getByRole("radio", { name: /Total Balance/ }));
  // The lone "$" shows that the typed 600 is gone, not merely ignored.
  await screen.findByDisplayValue("$");
  await pressWhenEnabled(SUBMIT);
  await waitFor(() => expect(bodiesOf(sent, PAYMENT)).toMatchObject([{ paymentDetail: { amount: "1600.5" } }]));
});

// Di is listed twice because the notice has a title and a text with the phone number.
test.each([
  ["Cy", "You don’t need to make a payment right now."],
  ["Di", "A payment can’t be made at this time."],
  ["Di", /^If you made any payments in the last 48 hours/],
])("%s gets no form: %s", async (member, text) => {
  open(member);
  await screen.findByText(text);
  // The button must be absent, not just disabled.
  expect(screen.queryByText(SUBMIT)).toBeNull();
});

test("an expired card can't be charged, and going back forgets the choice", async () => {
  // The expired card is both the default and the choice. It is still shown, but `isUsable` keeps
  // it from being charged.
  const { appContext, moves, pressBack } = open("Ed", { accountID: "id-5555" });
  await screen.findByText("VISA ****5555");
  expect(button(SUBMIT)).toBeDisabled();
  pressBack();
  expect(moves).toEqual(["back"]);
  expect(appContext.state.payAccountBalanceCart.selectedSpecialtyPaymentMethod).toBeNull();
});

test("a household pays for whoever owes a cent, and reaches each member's automatic payments", async () => {
  const { paramsOf } = openScreen(<SpecialtyPayNowMultipleMembers />, family);
  await pressWhenEnabled("Pay Now, Ana Pell");
  expect(paramsOf(PaymentActions.SPECIALTY_PAY_NOW_PRESSED)).toEqual({ selectedMemberUid: "Ana" });
  // A credit of 4 leaves nothing to pay, so Cy has no such link, while Ana's 0.75 is enough for
  // one.
  expect(screen.queryByRole("button", { name: "Pay Now, Cy Pell" })).toBeNull();

  // Ben has no recurring method, so he is led to enroll. Ana has one, so her link opens the
  // settings with that method and her account.
  press("Set Up, Automatic Payments, Ben Pell");
  expect(paramsOf(PaymentActions.MANAGE_AUTO_SPECIALTY_PRESSED)).toEqual({ selectedMemberUid: "Ben" });
  press("View Settings, Automatic Payments, Ana Pell");
  expect(paramsOf(PaymentActions.SET_UP_AUTOMATIC_PAYMENTS_PRESSED)).toMatchObject({
    enrolledPaymentMethod: { accountID: "id-1111", frequency: "23" },
    selectedSpecialtyAccount: { memberUid: "Ana" },
  });
});

/*
 * Drives the pharmacy payment screen through faked answers and looks at the requests sent, the
 * moves made and the app state left behind. The main concern is that a balance is never paid
 * twice: not by repeated presses, not after a success whose balance hasn't been re-read, and not
 * after a lost response. The remaining tests cover which method is charged, when Submit stays
 * closed, and what leaving the screen clears.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { PaymentActions } from "../../../../navigation/actions";
import type { Answers } from "../../../../testing/answers";
import { inTurn, lateAnswer, lostConnection, openScreen, Refusal } from "../../../../testing/openScreen";
import { bankAccount, button, card, press } from "../../../../testing/paymentMethods";
import type { PaymentMethod } from "../../../../types";
import { bodiesOf, closeError, pressWhenEnabled } from "../../testing/billPayAnswers";
import { MedicaidPayNow } from "./MedicaidPayNow";

const SUBMIT = "Submit Payment";
/**
 * The default method, charged when nothing was chosen; `check` is not a default.
 */
const visa = { ...card("VISA-1111", undefined, true), accountId: "visa" };
const check = { ...bankAccount, accountId: "check", accountNumber: "XXXX7730", routingNumber: "051" };
const owing = (totalPbmAccountBalance: string) => ({ totalPbmAccountBalance });

/**
 * Opens the screen with 42.10 due and two methods on file; a test's own `answers` replace these
 * one by one.
 */
const open = (answers: Answers = {}, chosen: PaymentMethod | null = null) =>
  openScreen(
    <MedicaidPayNow />,
    { GET_ACCOUNT_BALANCE: owing("42.10"), GET_PAYMENT_ACCOUNTS: [visa, check], ...answers },
    ({ appStateActions }) => {
      appStateActions.payAccountBalance.setSelectedPbmPaymentMethod(chosen);
      // A selection that belongs to other screens. It differs from both methods on file, so
      // charging it by mistake would show.
      appStateActions.payments.setSelectedPaymentMethod({ accountName: "MC-9999" });
    },
  );

test("the chosen method is shown and charged, once, however often Submit is pressed", async () => {
  // Held back so that the second press falls while the first payment is still under way.
  const late = lateAnswer();
  const { appContext, moves, sent } = open({ MAKE_PBM_PAYMENT: late }, { accountName: check.accountName });
  await screen.findByText("**7730");
  await pressWhenEnabled(SUBMIT);
  press(SUBMIT);
  await waitFor(() => expect(bodiesOf(sent, "MAKE_PBM_PAYMENT")).toHaveLength(1));
  late.arrive({});
  await waitFor(() => expect(moves).toEqual([PaymentActions.SUBMIT_PAYMENT_PRESSED]));
  // No new focus has occurred, so the balance hasn't been read again and Submit stays closed after
  // the success.
  await waitFor(() => expect(button(SUBMIT)).toBeDisabled());

  // `accountBalance` is "0" because nothing was paid before, and 42.10 is sent as "42.1" because
  // the number is turned into a string without its trailing zero.
  expect(bodiesOf(sent, "MAKE_PBM_PAYMENT")).toEqual([
    {
      accountInfo: { accountBalance: "0", accountId: "FIRST-BANK-C-7730" },
      accountNumber: "XXXX7730",
      achAcceptance: false,
      billingAddress: {
        country: null,
        county: null,
        defaultAddress: false,
        defaultAddressType: null,
        id: null,
        storeName: "",
        zipCodeSuffix: null,
      },
      cardHolder: {},
      expiryDate: { month: null, year: null },
      paymentDetail: { amount: "42.1", method: "check", paymentMethodId: "check" },
      paymentMethodId: "check",
      routingNumber: "051",
    },
  ]);
  expect(appContext.state.payAccountBalanceCart).toMatchObject({
    paymentAmount: 42.1,
    selectedPbmPaymentMethod: { accountID: "check" },
  });
});

test("of two cards with one name, the chosen one is charged", async () => {
  // Shares its name with `visa`, so only the account id can tell the two apart.
  const twin = { ...card("VISA-1111"), accountId: "twin" };
  const { sent } = open({ GET_PAYMENT_ACCOUNTS: [visa, twin] }, { accountID: "twin", accountName: "VISA-1111" });
  await pressWhenEnabled(SUBMIT);
  await waitFor(() => expect(bodiesOf(sent, "MAKE_PBM_PAYMENT")).toMatchObject([{ paymentMethodId: "twin" }]));
});

test("after a payment only a fresh balance can be paid", async () => {
  // The three answers serve three focuses: the opening, a return on which the balance can't be
  // read, and a return with 5 due.
  const { comeBack, moves, sent } = open({ GET_ACCOUNT_BALANCE: inTurn(owing("42.10"), lostConnection, owing("5")) });
  await pressWhenEnabled(SUBMIT);
  await waitFor(() => expect(moves).toHaveLength(1));
  comeBack();
  await closeError();
  expect(button(SUBMIT)).toBeDisabled();

  comeBack();
  await screen.findByText("$5.00");
  await pressWhenEnabled(SUBMIT);
  await waitFor(() => expect(moves).toHaveLength(2));
  // The second payment reports the first one's 42.1 as `accountBalance` while paying the fresh 5.
  expect(bodiesOf(sent, "MAKE_PBM_PAYMENT")[1]).toMatchObject({
    accountInfo: { accountBalance: "42.1", accountId: "VISA-1111" },
    paymentDetail: { amount: "5", paymentMethodId: "visa" },
  });
});

test("a refused payment changes nothing and can be sent again", async () => {
  const { appContext, moves } = open({ MAKE_PBM_PAYMENT: inTurn(new Refusal("500"), {}) });
  await pressWhenEnabled(SUBMIT);
  await closeError();
  expect(moves).toEqual([]);
  // The amount is recorded only after a success, so it is still the initial 0.
  expect(appContext.state.payAccountBalanceCart.paymentAmount).toBe(0);
  await pressWhenEnabled(SUBMIT);
  await waitFor(() => expect(moves).toEqual([PaymentActions.SUBMIT_PAYMENT_PRESSED]));
});

describe("after a payment that got no response", () => {
  const WARNING = /^Your last payment may have gone through/;

  // Loses the response to the first payment, then presses Submit again. The first of
  // `laterBalances` therefore answers the re-read that comes before anything more is sent.
  async function loseResponse(...laterBalances: Answers[string][]) {
    const opened = open({
      GET_ACCOUNT_BALANCE: inTurn(owing("42.10"), ...laterBalances),
      MAKE_PBM_PAYMENT: inTurn(lostConnection, {}),
    });
    await pressWhenEnabled(SUBMIT);
    await screen.findByText("We couldn't confirm your payment");
    await closeError();
    await screen.findByText(WARNING);
    await pressWhenEnabled(SUBMIT);
    return opened;
  }

  test("a balance that has gone is not paid again", async () => {
    const { sent } = await loseResponse(owing("0"));
    await screen.findByText("You don’t need to make a payment right now.");
    // The re-read gave 0 instead of 42.10, so the second press stopped before the request and only
    // the lost one was sent.
    expect(bodiesOf(sent, "MAKE_PBM_PAYMENT")).toHaveLength(1);
  });

  test("nothing is sent until the balance can be read; a payment that succeeds ends the warning", async () => {
    // The second press meets a failed re-read and sends nothing. The third reads an unchanged
    // 42.10 and pays.
    const { moves, sent } = await loseResponse(lostConnection, owing("42.10"));
    await closeError();
    expect(bodiesOf(sent, "MAKE_PBM_PAYMENT")).toHaveLength(1);
    // This screen is opened without `hasHistoryLink`, so the link is there only because a payment
    // is in doubt.
    press("View Payment and Activity History");
    await pressWhenEnabled(SUBMIT);
    await waitFor(() =>
      expect(moves).toEqual([PaymentActions.PAYMENT_HISTORY_PRESSED, PaymentActions.SUBMIT_PAYMENT_PRESSED]),
    );
    await waitFor(() => expect(screen.queryByText(WARNING)).toBeNull());
  });
});

test("a balance that couldn't be read doesn't count as paid", async () => {
  open({ GET_ACCOUNT_BALANCE: lostConnection });
  await closeError();
  expect(screen.queryByText("You don’t need to make a payment right now.")).toBeNull();
});

// Each case breaks one condition of submitting: a positive balance, a card that hasn't expired,
// and a method to charge when none was chosen.
test.each([
  ["a credit", { GET_ACCOUNT_BALANCE: owing("-5") }, "-$5.00"],
  ["an expired card", { GET_PAYMENT_ACCOUNTS: [{ ...visa, expirationDate: "01/2020" }] }, /has expired|is expired/],
  ["no default method", { GET_PAYMENT_ACCOUNTS: [check] }, /default/],
])("with %s nothing can be submitted", async (_, answers, text) => {
  open(answers);
  await screen.findByText(text);
  expect(button(SUBMIT)).toBeDisabled();
});

test.each(["back", PaymentActions.PAY_NOW_CANCEL_PRESSED])("leaving by %s forgets the chosen method", async (move) => {
  const { appContext, moves, pressBack } = open({}, { accountName: check.accountName });
  await screen.findByText("**7730");
  if (move === "back") pressBack();
  else press("Cancel");
  expect(moves).toEqual([move]);
  expect(appContext.state.payAccountBalanceCart.selectedPbmPaymentMethod).toBeNull();
  // Both selections must go, the pharmacy one and the general one that `open` had set to another
  // card.
  expect(appContext.state.selectedPaymentMethod).toBeNull();
});

/*
 * Renders the automatic payment screens against prepared answers and checks what they show, send
 * and navigate to. The enrollment cases open the form for one member of a shared household with
 * `open`, and most of them submit it with `enroll`, which hands back the single payment body for
 * comparison. The confirmation and the unenrolling screen are opened with navigation parameters of
 * their own. The last two tables call the day and text functions directly, without a screen.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { buildLabelTree } from "../../../labels";
import { PaymentActions } from "../../../navigation/actions";
import { dayjs } from "../../../platform/dates";
import { inTurn, openScreen, Refusal } from "../../../testing/openScreen";
import { button, press } from "../../../testing/paymentMethods";
import { Languages, PaymentType } from "../../../types";
import {
  billingAddress,
  bodiesOf,
  closeError,
  household,
  pressWhenEnabled,
  specialtyMethod,
} from "../testing/billPayAnswers";
import { getChargeRecap, getChargeRule } from "./enrollmentTexts";
import { ManageAutoSpecialty } from "./manage/ManageAutoSpecialty";
import { AutomaticPaymentsEnabledSpecialty } from "./outcome/AutomaticPaymentsEnabledSpecialty";
import { getFixedDay, getNextPaymentDate } from "./paymentDays";
import { SetUpAutomaticPayments } from "./settings/SetUpAutomaticPayments";

const ENROLL = "Agree and Enroll";
const PAYMENT = "MAKE_SPECIALTY_PAYMENT";
/**
 * A list of one default method, so that the enrollment tests can submit without choosing a method
 * first.
 */
const byDefault = (name: string) => [specialtyMethod(name, { isDefault: true })];

/**
 * The members differ in what decides the form: Ana owes 45, Ben owes nothing and has a card, Cy
 * has a credit of 30 and a bank account, and Di has a payment pending. Changing a balance or a
 * method here moves that member to another branch.
 */
const family = household([
  { balance: "45", methods: byDefault("VISA-1111"), name: "Ana" },
  { balance: "0", methods: byDefault("VISA-2222"), name: "Ben" },
  { balance: "-30", methods: byDefault("EFT-3333"), name: "Cy" },
  { balance: "0", isPending: true, methods: byDefault("VISA-4444"), name: "Di" },
]);

const open = (selectedMemberUid: string) =>
  openScreen(<ManageAutoSpecialty />, family, { params: { selectedMemberUid } });

/**
 * Submits the open form and returns the body that was sent. It compares the whole list of moves
 * and expects exactly one payment, so it can be called once per opened screen.
 */
async function enroll({ moves, sent }: ReturnType<typeof open>) {
  await pressWhenEnabled(ENROLL);
  press(ENROLL);
  await waitFor(() => expect(moves).toEqual([PaymentActions.AGREE_AND_ENROLL_SPECIALTY_PRESSED]));
  expect(bodiesOf(sent, PAYMENT)).toHaveLength(1);
  return bodiesOf(sent, PAYMENT)[0];
}

test("with an amount due the day that is shown is sent, with the limit", async () => {
  const opened = open("Ana");
  // The fixed day depends on the date of the run, so it is read from the screen here and compared
  // with the sent day below.
  const shown = await screen.findByText(/^Every \d+\w\w of the month$/);
  expect(screen.queryByRole("radio")).toBeNull();
  // The field is found by what it displays: "$" while it is empty, then the text that was last
  // typed.
  fireEvent.changeText(screen.getByDisplayValue("$"), "$14.99");
  // With 45 due the minimum is 15.00, so 14.99 is just too low and must also keep the button
  // disabled.
  await screen.findByText("The minimum payment is $15.00 please enter a valid amount.");
  expect(button(ENROLL)).toBeDisabled();
  fireEvent.changeText(screen.getByDisplayValue("$14.99"), "$1,500.00");

  // The typed "$1,500.00" arrives as "1500.00", while the balance stays the "45" of the account.
  // The day is the number within the shown text, for example 5 from "Every 5th of the month".
  expect(await enroll(opened)).toEqual({
    accountInfo: { accountBalance: "45", accountId: "Ana" },
    accountNumber: "XXXX1111",
    achAcceptance: false,
    billingAddress: expect.objectContaining(billingAddress),
    cardHolder: { firstName: "Ana", lastName: "Pell" },
    expiryDate: { month: null, year: null },
    paymentDetail: { amount: "1500.00", method: "id-1111", paymentMethodId: "id-1111" },
    paymentFrequency: 1,
    paymentFrequencyDate: Number(/\d+/.exec(shown.props.children)),
    paymentIndicator: 0,
    paymentMethodId: "id-1111",
    transactionMode: 2,
  });
  // The confirmation finds the enrolled method by these two values.
  expect(opened.paramsOf(PaymentActions.AGREE_AND_ENROLL_SPECIALTY_PRESSED)).toEqual({
    enrolledPaymentMethodAccountNumber: "XXXX1111",
    selectedMemberUid: "Ana",
  });
});

test("with nothing due a card is charged with each order, whatever the others owe", async () => {
  // The entry starts as immediate and Ben's method is a card, so there is no day to send. Ana's 45
  // in the same household must not end up in his amount.
  const body = await enroll(open("Ben"));
  expect(body).toMatchObject({ accountInfo: { accountId: "Ben" }, paymentDetail: { amount: "0" } });
  expect(body).not.toHaveProperty("paymentFrequencyDate");
});

test("or on the day that the member picks", async () => {
  const opened = open("Ben");
  fireEvent.press(await screen.findByRole("radio", { name: /Monthly/ }));
  await pressWhenEnabled("Date picker, Every 1st of the month");
  // The anchor keeps this from matching the picker's own button, whose label starts with "Date
  // picker". Pressing the item already stores the day; "Done" just closes the list.
  await pressWhenEnabled(/^Every 22nd of the month/);
  press("Done");
  await screen.findByRole("button", { name: "Date picker, Every 22nd of the month" });
  expect(await enroll(opened)).toMatchObject({ paymentFrequencyDate: 22 });
});

test("a bank account always has a day, and a credit is never sent as the amount", async () => {
  // The entry is immediate at first here too, but that doesn't count for a bank account, so the
  // initial chosen day 1 is sent. The balance of -30 counts as 0 due.
  expect(await enroll(open("Cy"))).toMatchObject({ paymentDetail: { amount: "0" }, paymentFrequencyDate: 1 });
});

test("while a payment is pending there is no form", async () => {
  open("Di");
  await screen.findByText(/^A payment is still processing/);
  expect(screen.queryByText(ENROLL)).toBeNull();
});

test("the confirmation recaps the enrolled method of that member", async () => {
  // Just the second method has a frequency and the number from the parameters, so the recap must
  // be built from that one.
  const methods = [
    specialtyMethod("EFT-1111"),
    specialtyMethod("VISA-2222", { detail: { amount: "150", frequency: "23" } }),
  ];
  openScreen(<AutomaticPaymentsEnabledSpecialty />, household([{ balance: "0", methods, name: "Ana" }]), {
    params: { enrolledPaymentMethodAccountNumber: "XXXX2222", selectedMemberUid: "Ana" },
  });
  await screen.findByText("Charge me the full balance up to $150.00 monthly every 23rd of the month");
  // The month depends on the date of the run; the 23rd doesn't.
  screen.getByText(/^First payment date: \d\d\/23\//);
  screen.getByText("VISA ****2222");
  expect(screen.queryByText(/additional members/)).toBeNull();
});

test("unenrolling asks first, and is confirmed only when it has succeeded", async () => {
  const method = {
    accountID: "id-2222",
    accountNumber: "XXXX2222",
    billingAddress,
    paymentType: PaymentType.BANK_ACCOUNT,
  };
  // The first request is refused and the second succeeds, so one test covers both the failure and
  // the retry.
  const { moves, sent } = openScreen(
    <SetUpAutomaticPayments />,
    { UPDATE_SPECIALTY_ACCOUNT: inTurn(new Refusal("500"), {}) },
    {
      params: {
        enrolledPaymentMethod: { ...method, chargeLimit: 100, frequency: "23" },
        selectedSpecialtyAccount: { memberUid: "Ben" },
      },
    },
  );
  press("Cancel Enrollment");
  // The first press merely opens the dialog. Nothing may be sent before "Unenroll" is pressed.
  expect(sent).toEqual([]);
  await pressWhenEnabled("Unenroll");
  await closeError();
  expect(moves).toEqual([]);

  press("Cancel Enrollment");
  await pressWhenEnabled("Unenroll");
  await waitFor(() => expect(moves).toEqual([PaymentActions.AUTOMATIC_PAYMENTS_UNENROLL_PRESSED]));
  // Index 0 is the refused request. The charge limit and the frequency that were passed in must be
  // missing from the method that is sent.
  expect(sent[1].record).toEqual({
    memberUid: "Ben",
    paymentMethod: { ...method, isRecurring: false },
    transactionMode: 1,
  });
});

// On January 29 the fixed day falls back to 1, because 29 is past the last day offered, 28. Day 28
// is already over by then, so it comes next on 02/28. From January 31 a month later is the end of
// February, and setting day 1 gives 02/01.
test.each([
  [28, 28, 28, "01/28"],
  [29, 1, 28, "02/28"],
  [31, 1, 1, "02/01"],
  [5, 5, 23, "01/23"],
])("on January %p the fixed day is %p, and day %p next comes on %s", (date, fixedDay, day, next) => {
  const today = dayjs(new Date(2027, 0, date));
  expect(getFixedDay(today)).toBe(fixedDay);
  expect(getNextPaymentDate(day, today).format("MM/DD")).toBe(next);
});

const ON_ORDER = "on the date a specialty order is processed";

// A limit of 0 stands for no limit. The expected texts are fragments, since the rule and the recap
// word the rest differently.
test.each([
  [Languages.EN, "IMMEDIATE", 0, `Charge me full balance ${ON_ORDER}`, `Charge me ${ON_ORDER}`],
  [Languages.EN, "IMMEDIATE", 250, `up to $250.00 ${ON_ORDER}`, `up to $250.00 ${ON_ORDER}`],
  [Languages.EN, "11", 0, "full balance monthly every 11th", "full balance monthly every 11th"],
  [Languages.ES, "23", 100, "hasta $100.00 el 23 de cada mes", "hasta $100.00 cada mes, el 23"],
])("the charge rule in %s for %s up to %p", (language, frequency, chargeLimit, rule, recap) => {
  const labels = buildLabelTree(language);
  expect(getChargeRule(labels, { chargeLimit, frequency }, language)).toContain(rule);
  expect(getChargeRecap(labels, { chargeLimit, frequency }, language)).toContain(recap);
});

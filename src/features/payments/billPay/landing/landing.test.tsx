/*
 * Checks the landing screen against faked answers: the totals in the menu, where the specialty
 * entry leads, and what the overview says about enrollment and the latest payment.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { PaymentActions } from "../../../../navigation/actions";
import { openScreen, Refusal } from "../../../../testing/openScreen";
import { press } from "../../../../testing/paymentMethods";
import { closeError, household, specialtyMethod } from "../../testing/billPayAnswers";
import { MedicaidMakePayment } from "./MedicaidMakePayment";

/**
 * A `frequency` on the method is what makes an account count as enrolled, so Ana is enrolled and
 * Ben is not.
 */
const enrolled = [specialtyMethod("VISA-1111", { detail: { frequency: "IMMEDIATE" } })];
const ana = { balance: "10.5", methods: enrolled, name: "Ana" };
const ben = { balance: "2.25", name: "Ben" };

test("the specialty total is the members' sum, and several members lead to their list", async () => {
  // Ana's 10.5 and Ben's 2.25 add up to 12.75. The pharmacy balance of -3 is a credit and keeps
  // its sign.
  const { moves } = openScreen(<MedicaidMakePayment />, household([ana, ben], "-3"));
  await screen.findByText("Total: $12.75");
  screen.getByText("Total: -$3.00");
  press(/^Pay Specialty Account Balance/);
  expect(moves).toEqual([PaymentActions.SPECIALTY_PAY_NOW_MULTIPLE_MEMBERS_PRESSED]);
});

// The members' list is chosen only from the balance record, so two listed accounts still lead to
// Ana, the first.
test("without a balance answer the specialty entry leads to the first member", async () => {
  const { paramsOf } = openScreen(<MedicaidMakePayment />, {
    ...household([ana, ben]),
    GET_ACCOUNT_BALANCE: new Refusal("500"),
  });
  await closeError();
  press(/^Pay Specialty Account Balance/);
  expect(paramsOf(PaymentActions.SPECIALTY_PAY_NOW_PRESSED)).toEqual({ selectedMemberUid: "Ana" });
});

test.each([
  ["Enrolled", [ana], /^View Settings/, PaymentActions.SET_UP_AUTOMATIC_PAYMENTS_PRESSED],
  ["Not enrolled", [ben], /^Set Up/, PaymentActions.MANAGE_AUTO_SPECIALTY_PRESSED],
  ["1 of 2 enrolled", [ana, ben], /^Set Up/, PaymentActions.SPECIALTY_PAY_NOW_MULTIPLE_MEMBERS_PRESSED],
])("the overview says %p and leads on", async (status, members, link, action) => {
  const { moves } = openScreen(<MedicaidMakePayment hasOverview />, household(members));
  await screen.findByText(status);
  press(link);
  await waitFor(() => expect(moves).toEqual([action]));
});

test("the most recent payment is the first of the latest day", async () => {
  // The amounts are 1, 2 and 3 by position, so $2.00 proves that the earlier entry of the two on
  // May 2 wins.
  const days = ["2021-03-01", "2021-05-02", "2021-05-02"];
  openScreen(<MedicaidMakePayment hasOverview />, {
    ...household([]),
    GET_PAYMENT_HISTORY: days.map((transactionDate, index) => ({ transactionAmount: index + 1, transactionDate })),
  });
  await screen.findByText("$2.00 paid on 05/02/2021");
  expect(screen.queryByText("Automatic Payments")).toBeNull();
});

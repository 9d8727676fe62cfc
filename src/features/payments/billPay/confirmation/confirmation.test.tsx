/*
 * Opens both confirmation screens for a made-up household and checks what they show and where
 * their links lead. The app state is prepared before a screen opens, because the screens read the
 * finished payment from there.
 */
import { screen } from "@testing-library/react-native";
import { PaymentActions } from "../../../../navigation/actions";
import { openScreen } from "../../../../testing/openScreen";
import { button, press } from "../../../../testing/paymentMethods";
import { PaymentType } from "../../../../types";
import { household, pressWhenEnabled } from "../../testing/billPayAnswers";
import { MedicaidPaymentConfirmation } from "./MedicaidPaymentConfirmation";
import { PaymentSpecialtyConfirmation } from "./PaymentSpecialtyConfirmation";

test("a pharmacy payment is confirmed, the specialty balance offered, and Back skips the form", async () => {
  const { moves, paramsOf, pressBack } = openScreen(
    <MedicaidPaymentConfirmation />,
    household([{ balance: "12.5", name: "Ana" }]),
    ({ appStateActions: { payAccountBalance } }) => {
      // Amount and method must be in the cart beforehand, since the confirmation only displays
      // them.
      payAccountBalance.setPaymentAmount(42.1);
      payAccountBalance.setSelectedPbmPaymentMethod({
        accountName: "AMEX-6012",
        expirationDate: "05/2035",
        paymentType: PaymentType.CREDIT_CARD,
      });
    },
  );
  for (const text of ["Total: $12.50", "$42.10", "AMEX ****6012", "Expires 05/2035"]) await screen.findByText(text);
  press("Pay Specialty Account Balance");
  // Ana has the only account, so the offer leads straight to her payment without a choice of
  // member.
  expect(paramsOf(PaymentActions.SPECIALTY_PAY_NOW_PRESSED)).toEqual({ selectedMemberUid: "Ana" });
  pressBack();
  expect(moves.at(-1)).toBe(PaymentActions.PAY_NOW_CANCEL_PRESSED);
});

test("a specialty confirmation offers only what hasn't been paid", async () => {
  // One member for each case: Ana owes nothing and is left out, Ben can pay, Cy's payment is
  // pending on the server, and Di's is known only from the navigation parameters.
  const members = [
    { balance: "0", name: "Ana" },
    { balance: "12", name: "Ben" },
    { balance: "7", isPending: true, name: "Cy" },
    { balance: "30", name: "Di" },
  ];
  const { paramsOf } = openScreen(<PaymentSpecialtyConfirmation />, household(members), {
    params: { selectedMemberUid: "Di" },
    // Set before the household loads. The last expectation is that no link to pay it is left
    // afterwards.
    prepare: ({ appStateActions }) => appStateActions.payAccountBalance.setPbmAccountBalance("225"),
  });
  // This waits for the accounts to load; the checks below don't wait and depend on it.
  await pressWhenEnabled("Pay Now, Ben Pell");
  expect(paramsOf(PaymentActions.SPECIALTY_PAY_NOW_PRESSED)).toEqual({ selectedMemberUid: "Ben" });
  expect(button("Payment Sent, Cy Pell")).toBeDisabled();
  expect(button("Payment Sent, Di Pell")).toBeDisabled();
  expect(screen.queryByText(/Ana/)).toBeNull();
  expect(screen.queryByText("Make a Payment for This Account")).toBeNull();
});

/*
 * Picks a payment method in three pickers that load the same accounts but store the choice
 * differently. Each test opens a screen with prepared answers, chooses a row by digits in its
 * name, presses Save and then checks the outcome in the app state, the navigation moves or the
 * requests sent.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ManageAutoActions, ReviewOrderActions } from "../../../../navigation/actions";
import { GET_PAYMENT_ACCOUNTS } from "../../../../network/endpoints";
import { inTurn, openScreen, Refusal } from "../../../../testing/openScreen";
import { bankAccount, card, NEXT_YEAR, press } from "../../../../testing/paymentMethods";
import { closeError } from "../../testing/billPayAnswers";
import { ChangeManageAutoPaymentMethod } from "./ChangeManageAutoPaymentMethod";
import { ChangePharmacyPaymentMethod } from "./ChangePharmacyPaymentMethod";
import { ChangeReviewOrderPaymentMethod } from "./ChangeReviewOrderPaymentMethod";

/**
 * VISA-1111 is the default, so picking 2222 is a real change. The order of the three rows matters
 * to the check of the default flags below.
 */
const answers = { GET_PAYMENT_ACCOUNTS: [card("VISA-1111", undefined, true), card("MC-2222"), bankAccount] };

/**
 * Waits for the row, since the list is loaded asynchronously, but not for the outcome of Save:
 * callers have to await that themselves.
 */
async function pickAndSave(name: RegExp) {
  fireEvent.press(await screen.findByRole("radio", { name }));
  press("Save");
}

test("the method for the balance is stored for the payment", async () => {
  const { appContext, moves } = openScreen(<ChangePharmacyPaymentMethod />, answers);
  await pickAndSave(/2222/);
  await waitFor(() => expect(moves).toEqual(["back"]));
  expect(appContext.state.payAccountBalanceCart.selectedPbmPaymentMethod?.accountName).toBe("MC-2222");
  expect(appContext.state.selectedPaymentMethod?.accountName).toBe("MC-2222");
});

test("the method for an order goes into the cart", async () => {
  const { appContext, moves } = openScreen(<ChangeReviewOrderPaymentMethod />, answers);
  await pickAndSave(/2222/);
  await waitFor(() => expect(moves).toEqual([ReviewOrderActions.SAVE_BUTTON_PRESSED]));
  expect(JSON.stringify(appContext.state.prescriptionCart)).toContain("MC-2222");
});

test("a card for automatic refills becomes the default only when the request has succeeded", async () => {
  // The first update is refused and the second one succeeds, so one test covers both the failure
  // and the retry.
  const { appContext, moves, sent } = openScreen(<ChangeManageAutoPaymentMethod />, {
    ...answers,
    UPDATE_CREDIT_CARD: inTurn(new Refusal("500"), {}),
  });
  await pickAndSave(/2222/);
  await closeError();
  // Read again after the refusal, the list must still flag only VISA-1111 as the default.
  const cached = await appContext.getServiceExecutor().execute(GET_PAYMENT_ACCOUNTS);
  expect(cached.map(({ isDefaultMethod }) => isDefaultMethod)).toEqual([true, false, false]);
  expect(appContext.state.selectedPaymentMethod?.accountName).toBe("VISA-1111");
  expect(moves).toEqual([]);

  // No row is picked again: the choice of MC-2222 has to survive the error.
  press("Save");
  await waitFor(() => expect(moves).toEqual([ManageAutoActions.SAVE_PRESSED]));
  expect(sent.at(-1)?.record).toEqual({
    accountName: "MC-2222",
    creditCardExpiryMonth: "12",
    creditCardExpiryYear: NEXT_YEAR,
    exclusiveIndicator: true,
    preferredAccount: true,
  });
  expect(appContext.state.selectedPaymentMethod).toMatchObject({ accountName: "MC-2222", isDefaultMethod: true });
});

test("a bank account for automatic refills is handed back without a request", async () => {
  const { paramsOf, sent } = openScreen(<ChangeManageAutoPaymentMethod />, answers);
  await pickAndSave(/7730/);
  await waitFor(() =>
    expect(paramsOf(ManageAutoActions.SAVE_PRESSED)).toMatchObject({
      manageAutoBankAccount: { accountName: bankAccount.accountName },
    }),
  );
  // The load is the only request, so no update was sent.
  expect(sent.map(({ name }) => name)).toEqual(["GET_PAYMENT_ACCOUNTS"]);
});

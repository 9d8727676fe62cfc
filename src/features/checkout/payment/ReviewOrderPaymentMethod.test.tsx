/*
 * Checks which payment method is selected after loading, after a reset, and after a card was added
 * or edited, and when the choice reaches the cart. Each test opens the screen with a prepared list
 * of accounts and sometimes a method already in the cart. The selection is read from the radio
 * buttons' spoken labels, the result from the cart's state.
 */
import { fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { inTurn, openScreen } from "../../../testing/openScreen";
import { bankAccount, button, card, enterCard, NEXT_YEAR, press, sheetCloses } from "../../../testing/paymentMethods";
import { type PaymentMethod, PaymentType } from "../../../types";
import { ReviewOrderPaymentMethod } from "./ReviewOrderPaymentMethod";

/**
 * Built from next year, so the cards that use it don't expire as time passes.
 */
const VALID = `12/${NEXT_YEAR}`;
/**
 * A valid default, another valid card, an expired card and a bank account. Several tests replace
 * single entries by position, so the order matters.
 */
const stored = [card("DISC-4418", VALID, true), card("AMEX-6012"), card("MC-1290", "01/2020"), bankAccount];

async function open(answer: unknown = stored, inCart?: PaymentMethod) {
  const opened = openScreen(<ReviewOrderPaymentMethod />, { GET_PAYMENT_ACCOUNTS: answer }, ({ appStateActions }) =>
    appStateActions.cart.setPaymentMethod(inCart),
  );
  // The radio buttons appear only once the accounts are loaded, so a test can read the selection
  // as soon as this returns.
  await screen.findAllByRole("radio");
  return { ...opened, getCartMethod: () => opened.appContext.state.prescriptionCart.pharmacy.paymentMethod };
}

/**
 * Gives undefined when no radio button's label begins with "Selected".
 */
const getSelected = () => screen.queryByRole("radio", { name: /^Selected/i })?.props.accessibilityLabel;
const select = (name: RegExp) => fireEvent.press(screen.getByRole("radio", { name }));

test("the default is preselected, an expired card can't be chosen, and only Apply changes the cart", async () => {
  const { getCartMethod, moves } = await open();
  expect(screen.getByRole("radio", { name: /Mastercard 1290, Expired/ })).toBeDisabled();
  expect(getSelected()).toMatch("Discover 4418");
  await userEvent.press(screen.getByText("Mastercard 1290"));
  expect(getSelected()).toMatch("Discover 4418");
  fireEvent.press(screen.getByText("Amex 6012"));
  expect(getSelected()).toMatch("Amex 6012");
  press("Reset");
  expect(getSelected()).toMatch("Discover 4418");
  select(/7730/);
  // Three selections have been made by now, and none of them may have touched the cart.
  expect(getCartMethod()).toBeNull();
  // The second press comes while the first is still being handled. The single "back" below shows
  // that it had no effect.
  press("Apply");
  press("Apply");
  await waitFor(() => expect(moves).toEqual(["back"]));
  expect(getCartMethod()?.accountName).toBe(bankAccount.accountName);
});

test("an expired default card leaves nothing to apply", async () => {
  await open([card("MC-1290", "01/2020", true)]);
  expect(button("Apply")).toBeDisabled();
});

test("the cart's card is preselected as the list has it now, so a renewed one is no longer expired", async () => {
  // Has the name of a stored card but an expiry in the past. After Apply the cart must hold the
  // entry from the list, with its later expiry.
  const old = { accountName: "AMEX-6012", expirationDate: "01/2020", paymentType: PaymentType.CREDIT_CARD };
  const { getCartMethod } = await open(stored, old);
  press("Apply");
  await waitFor(() => expect(getCartMethod()).toMatchObject({ accountName: "AMEX-6012", expirationDate: VALID }));
});

test("a card that is no longer on file makes way for the default", async () => {
  await open(stored, { accountName: "VISA-1234" });
  expect(getSelected()).toMatch("Discover 4418");
});

test.each([
  ["with ids", ["1", "2"]],
  ["without ids", []],
])("of two cards with one name, %s, the chosen one goes into the cart and stays selected", async (_name, ids) => {
  const reportError = jest.spyOn(console, "error");
  // Only the second card is valid. Without ids both get an undefined accountId, so the expiry is
  // all that tells them apart.
  const cards = ["01/2020", VALID].map((expiry, index) => ({ ...card("VISA-1111", expiry), accountId: ids[index] }));
  const { comeBack, getCartMethod } = await open(cards);
  select(/Expires/);
  press("Apply");
  await waitFor(() => expect(getCartMethod()?.expirationDate).toBe(VALID));
  // The list is matched with the cart again on return, and must lead to the valid card and not to
  // the first one of that name.
  comeBack();
  await waitFor(() => expect(getSelected()).toMatch("Expires"));
  // React reports rows of one key.
  expect(reportError).not.toHaveBeenCalled();
});

test("a new default card is selected, not the old one that changed with it", async () => {
  // Between the two answers two entries differ: Discover 4418 is no longer the default, and Visa
  // 1111 is new. The selection has to follow the new one.
  const { getCartMethod } = await open(
    inTurn(stored, [card("DISC-4418"), ...stored.slice(1), card("VISA-1111", VALID, true)]),
  );
  enterCard();
  press("Add Card");
  await screen.findByText(/You added/);
  await sheetCloses();
  expect(getSelected()).toMatch("Visa 1111");
  expect(getCartMethod()).toBeNull();
});

test("a card that is made the default is selected, not the old one that changed with it", async () => {
  // Here both changed cards were already in the list, so a new name can't tell which of them was
  // edited.
  await open(inTurn(stored, [card("DISC-4418"), card("AMEX-6012", VALID, true), ...stored.slice(2)]));
  press("Edit payment method, Amex 6012");
  fireEvent.press(screen.getByRole("switch"));
  press("Update Card");
  await screen.findByText(/has been updated/);
  await sheetCloses();
  expect(getSelected()).toMatch("Amex 6012");
});

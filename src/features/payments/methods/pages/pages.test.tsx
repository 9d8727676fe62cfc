/*
 * Opens the add, edit and stored-account pages through openScreen with canned answers, then acts
 * as a member would: typing, focusing, pressing. Each page test looks at what the member may do or
 * see, and those that save also look at the record sent or handed over. The getBy queries throw
 * when nothing matches, so a bare getByText line is a check in itself, while queryBy is used where
 * something must be absent.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { PaymentActions } from "../../../../navigation/actions";
import { inTurn, lostConnection, openScreen } from "../../../../testing/openScreen";
import { button, NEXT_YEAR, press, type, typeAndLeave, VISA_NUMBER } from "../../../../testing/paymentMethods";
import { PaymentType } from "../../../../types";
import { AddPaymentMethod } from "./AddPaymentMethod";
import { EditPaymentMethod } from "./EditPaymentMethod";
import { EditPaymentMethodView } from "./EditPaymentMethodView";
import { formatTypedExpiry } from "./pageFormRules";
import { StoredBankAccount } from "./StoredBankAccount";

/**
 * The expiry fields work with two year digits, so 2031 would be typed as 31; the edited card's
 * record carries all four again.
 */
const YEAR = NEXT_YEAR.slice(2);
const storedCard = {
  accountName: "MC-1290",
  expirationDate: `12/${NEXT_YEAR}`,
  isDefaultMethod: false,
  paymentType: PaymentType.CREDIT_CARD,
};
const storedAccount = { accountName: "EFT-5521", paymentType: PaymentType.BANK_ACCOUNT };

// The slash comes only with a third digit, so "12" stays as it is. Digits past the fourth are
// dropped, a slash typed after one digit pads the month, and letters vanish.
test.each([
  ["12", "12"],
  ["123", "12/3"],
  ["12345", "12/34"],
  ["1/", "01/"],
  ["1a", "1"],
])("the expiry typed as %j reads %j", (typed, shown) => expect(formatTypedExpiry(typed)).toBe(shown));

test("a new card is checked, kept after a failure, and sent with a two-digit year", async () => {
  const { moves, sent } = openScreen(<AddPaymentMethod />, {
    CREATE_CREDIT_CARD: inTurn(lostConnection, {}),
    GET_PAYMENT_ACCOUNTS: [],
  });
  fireEvent(screen.getByPlaceholderText("MM/YY"), "focus");
  // Moving on to the expiry field is enough to mark the skipped card number.
  screen.getByText("Please enter a card number.");
  type("Card number", "4111-1111-1111-1111");
  // There is no month 13, so Save stays disabled although the card number is complete.
  fireEvent.changeText(screen.getByPlaceholderText("MM/YY"), `13${YEAR}`);
  expect(button("Save")).toBeDisabled();
  fireEvent.changeText(screen.getByPlaceholderText("MM/YY"), `05${YEAR}`);
  press("Save");
  // The first answer is a lost connection. After its dialog closes the page must still be there
  // with its values, because the second Save follows without any retyping.
  fireEvent.press(await screen.findByRole("button", { name: "OK" }));
  expect(moves).toEqual([]);
  press("Save");
  await waitFor(() => expect(moves).toEqual(["back"]));
  // The last request counts, as the first one failed. The dashes typed into the card number are
  // gone from the record.
  expect(sent.at(-1)?.record).toEqual({
    accountName: "",
    cardNumber: VISA_NUMBER,
    exclusivityIndicatorCode: true,
    expirationDate: `05/${YEAR}`,
    preferredIndicatorCode: "false",
  });
});

test("a savings account needs its type and is sent in the member's name", async () => {
  const { moves, sent } = openScreen(
    <AddPaymentMethod onSaveRoute={PaymentActions.SAVE_PRESSED} />,
    {},
    ({ state }) => {
      // Only a first name is given, which is why the record below has an empty last name.
      state.memberContext = { ...state.memberContext, memberInfo: { firstName: "Ana" } };
    },
  );
  fireEvent.press(screen.getByText("Add an Electronic Check"));
  fireEvent(screen.getByLabelText("Enter your account number"), "focus");
  screen.getByText("Please choose a type of bank account.");
  screen.getByText("Please enter a routing number.");
  type("Enter your routing number", "051099847");
  // Three digits are one short of the minimum of four.
  typeAndLeave("Enter your account number", "123");
  screen.getByText("Account number should have 4-20 digits.");
  type("Enter your account number", "1234");
  // Both numbers are valid by now; only the account type is lacking.
  expect(button("Save")).toBeDisabled();
  fireEvent.press(screen.getByRole("radio", { name: /Savings/ }));
  press("Save");
  await waitFor(() => expect(moves).toEqual([PaymentActions.SAVE_PRESSED]));
  expect(sent[0]).toMatchObject({
    name: "CREATE_BANK_ACCOUNT",
    record: { accountHolderFirstName: "Ana", accountHolderLastName: "", accountNumber: "1234", accountType: "SAVINGS" },
  });
});

test("a stored card is saved only after a change, which a new visit drops", async () => {
  const { comeBack, moves, sent } = openScreen(<EditPaymentMethod editablePaymentMethod={storedCard} />);
  fireEvent.press(screen.getByRole("switch"));
  expect(button("Save")).toBeEnabled();
  // The new visit resets the switch, so preferredAccount goes out as false below although it was
  // pressed once.
  comeBack();
  expect(button("Save")).toBeDisabled();
  fireEvent.changeText(screen.getByDisplayValue(`12/${YEAR}`), `11/${YEAR}`);
  press("Save");
  await waitFor(() => expect(moves).toEqual(["back"]));
  expect(sent[0].record).toMatchObject({
    creditCardExpiryMonth: "11",
    creditCardExpiryYear: NEXT_YEAR,
    preferredAccount: false,
  });
});

test("the default card can't be switched off", () => {
  openScreen(<EditPaymentMethod editablePaymentMethod={{ ...storedCard, isDefaultMethod: true }} />);
  expect(screen.getByLabelText(/^Make Default/)).toBeDisabled();
});

test("a home-delivery bank account can't be saved as a card", () => {
  openScreen(<EditPaymentMethod editablePaymentMethod={storedAccount} />);
  screen.getByText("**5521");
  expect(screen.queryByText("Expiration date")).toBeNull();
  expect(screen.queryByText("Save")).toBeNull();
});

test.each([storedCard, storedAccount])("specialty $accountName is saved with a changed, complete address", (method) => {
  const billingAddress = { city: "Fernbridge", state: "VA", streetAddress1: "1 Elm St", zipCode: "23220" };
  const onSave = jest.fn(async () => {});
  openScreen(
    <EditPaymentMethodView editablePaymentMethod={{ ...method, billingAddress }} isSpecialty onSave={onSave} />,
  );
  expect(screen.queryByRole("switch")).toBeNull();
  // Typing a letter and deleting it leaves the address as it was, which must not count as a
  // change.
  type("Address line 2 (optional)", "A");
  type("Address line 2 (optional)", "");
  expect(button("Save")).toBeDisabled();
  // Four digits are a change but not a complete ZIP code, so Save has to stay disabled here too.
  type("ZIP code", "2322");
  expect(button("Save")).toBeDisabled();
  type("ZIP code", "23221");
  press("Save");
  // The array lengths must match as well, so this also proves that onSave was called exactly once.
  expect(onSave.mock.calls).toMatchObject([[{ billingAddress: { ...billingAddress, zipCode: "23221" } }]]);
});

test("a stored account shows only the last digits of its numbers", () => {
  const account = { ...storedAccount, accountNumber: "99005521", routingNumber: "051099847" };
  openScreen(<StoredBankAccount account={account} showRoutingNumber />, {});
  // Collects each text that contains a digit, so a full number shown anywhere on the page would
  // make the lists differ.
  expect(screen.getAllByText(/\d/).map(({ props }) => props.children)).toEqual(["**5521", "**9847"]);
});

/*
 * Runs the payment method screens against prepared server answers and checks what the member sees,
 * which requests go out and what ends up in the app state. Most tests begin with `open`, which
 * renders the home-delivery screen and waits until the stored methods are there. They then work
 * the sheets through their visible labels and compare `writes`, the requests other than GET, with
 * the expected payloads. Where a test reads the list again, `inTurn` supplies one answer after
 * another, so the order of its arguments is the order of the requests.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ProfileActions } from "../../../../navigation/actions";
import { accessibility } from "../../../../platform/accessibility";
import { cardScanner } from "../../../../platform/cardScanner";
import { inTurn, lostConnection, openScreen } from "../../../../testing/openScreen";
import {
  bankAccount,
  button,
  card,
  choose,
  enterCard,
  NEXT_YEAR,
  press,
  sheetCloses,
  type,
  typeAndLeave,
  VISA_NUMBER,
} from "../../../../testing/paymentMethods";
import { SpecialtyPaymentMethod } from "../../specialtyMethods/SpecialtyPaymentMethod";
import { MedicaidPaymentInformation } from "../information/MedicaidPaymentInformation";
import { MedicaidPaymentMethod } from "./MedicaidPaymentMethod";

const CARD_NUMBER = "Enter Credit Card Number";
/**
 * The default card comes last and the Amex ran out in January 2020, so one list serves the tests
 * for sorting, for expired cards and for editing.
 */
const stored = [card("AMEX-6012", "01/2020"), bankAccount, card("DISC-4418", `12/${NEXT_YEAR}`, true)];

async function open(answers: Record<string, unknown> = {}) {
  // Answers of the caller are spread last and replace the stored list. The first list must still
  // contain the Discover card, because the next line waits for it.
  const opened = openScreen(<MedicaidPaymentMethod />, { GET_PAYMENT_ACCOUNTS: stored, ...answers });
  await screen.findByText("Discover 4418");
  await waitFor(() => button("Add a Debit or Credit Card"));
  return opened;
}

/**
 * Keeps the method and payload of each request that isn't a GET. Comparing the whole result with
 * `toEqual` therefore also proves that nothing was sent twice.
 */
const writes = ({ sent }: ReturnType<typeof openScreen>) =>
  sent.filter(({ method }) => method !== "GET").map(({ method, record }) => [method, record]);

afterEach(() => jest.restoreAllMocks());

test("the menu offers the pharmacies whose feature is on", () => {
  // The mock says yes to one feature name and no to the rest, so the other pharmacy's entry has to
  // be absent.
  const { moves } = openScreen(<MedicaidPaymentInformation />, {}, ({ features }) => {
    jest.spyOn(features, "isRendered").mockImplementation((name) => name === "PHARMACY_SPECIALTY");
  });
  expect(screen.queryByText("View Pharmacy Payment Methods")).toBeNull();
  fireEvent.press(screen.getByText("View Specialty Payment Methods"));
  expect(moves).toEqual([ProfileActions.SPECIALTY_PAYMENT_METHOD_PRESSED]);
});

test("the default card stands first and becomes the selected one; an expired card stays editable", async () => {
  const { appContext } = await open();
  // The pattern wants a space and four digits at the end. "Discover 4418" matches, while "Expired
  // 01/20" doesn't, so only the names are compared, in their order on the screen.
  const names = screen.getAllByText(/ \d{4}$/).map(({ props }) => props.children);
  expect(names).toEqual(["Discover 4418", "Amex 6012", "Account Ending in 7730"]);
  screen.getByText("Expired 01/20");
  // Three methods are listed but two can be edited: the cards, with the expired Amex among them.
  expect(screen.getAllByRole("button", { name: /^Edit payment method/ })).toHaveLength(2);
  expect(appContext.state.selectedPaymentMethod?.accountName).toBe("DISC-4418");
});

test("until a list has arrived nothing is said to be missing, or offered to be added", async () => {
  // The first request fails and the second brings an empty list. That separates "not known yet"
  // from "known to be empty", and only the latter may show the missing texts and the add links.
  openScreen(<MedicaidPaymentMethod />, { GET_PAYMENT_ACCOUNTS: inTurn(lostConnection, []) });
  fireEvent.press(await screen.findByRole("button", { name: "OK" }));
  await screen.findByText("We couldn't load your payment information.");
  expect(screen.queryByText(/You don't have any|^Add /)).toBeNull();
  press("Try again");
  expect(await screen.findAllByText(/You don't have any/)).toHaveLength(2);
  button("Add a Debit or Credit Card");
});

test("a pasted card is saved once, also when Add is pressed again while the sheet closes", async () => {
  // The second list is the one read after the save. It holds the new card, which is why "Visa
  // 1111" can be found at the end.
  const opened = await open({ GET_PAYMENT_ACCOUNTS: inTurn(stored, [...stored, card("VISA-1111")]) });
  enterCard();
  expect(screen.queryByText("Scan your card")).toBeNull();
  fireEvent.press(screen.getByRole("switch"));
  // The element is kept in a variable so that the same button can be pressed again at once, and a
  // third time when the success text is already there but the sheet hasn't closed.
  const add = button("Add Card");
  fireEvent.press(add);
  fireEvent.press(add);
  await screen.findByText("You added a credit card to your account.");
  fireEvent.press(add);
  await sheetCloses();
  screen.getByText("Visa 1111");
  expect(writes(opened)).toEqual([
    ["POST", { cardNumber: VISA_NUMBER, expirationDate: `05/${NEXT_YEAR}`, preferredIndicatorCode: "true" }],
  ]);
});

test("a failed save keeps the entries; a failed reload after a save offers another, and doesn't make it look refused", async () => {
  // The four lists are used at opening, between the failed save and its repeat, after the repeat,
  // and at "Try again". The second still lacks the Visa, so the card is sent again and two writes
  // are expected. The third fails although the save itself went through.
  const opened = await open({
    CREATE_CREDIT_CARD: inTurn(lostConnection, {}),
    GET_PAYMENT_ACCOUNTS: inTurn(stored, stored, lostConnection, [...stored, card("VISA-1111")]),
  });
  enterCard();
  press("Add Card");
  fireEvent.press(await screen.findByRole("button", { name: "OK" }));
  expect(screen.queryByText(/You added/)).toBeNull();
  press("Add Card");
  await screen.findByText("You added a credit card to your account.");
  await sheetCloses();
  expect(writes(opened)).toHaveLength(2);
  // The list from before the failed reload stays on the screen, next to the offer to try again.
  screen.getByText("Discover 4418");
  press("Try again");
  await screen.findByText("Visa 1111");
  expect(screen.queryByText("Try again")).toBeNull();
  // `jest.mocked` changes only the type, so both console functions must already be mocks here. The
  // full card number may not turn up in anything they were given.
  expect(JSON.stringify([jest.mocked(console.warn).mock.calls, jest.mocked(console.info).mock.calls])).not.toContain(
    VISA_NUMBER,
  );
});

test("a card that arrived although the answer got lost shows at the next try, and isn't sent again", async () => {
  // Each save loses its answer, yet the next list holds the card with the expiry that `enterCard`
  // fills in. The second press must find it there and report success, leaving the first request as
  // the only write.
  const opened = await open({
    CREATE_CREDIT_CARD: lostConnection,
    GET_PAYMENT_ACCOUNTS: inTurn(stored, [...stored, card("VISA-1111", `05/${NEXT_YEAR}`)]),
  });
  enterCard();
  press("Add Card");
  fireEvent.press(await screen.findByRole("button", { name: "OK" }));
  press("Add Card");
  await screen.findByText("You added a credit card to your account.");
  await sheetCloses();
  screen.getByText("Visa 1111");
  expect(writes(opened)).toHaveLength(1);
});

// The 12 digits of the second case miss the minimum of 13. The third case has 13 digits and even a
// correct Luhn sum of 40, and is refused all the same. The last has 16 digits, but its Luhn sum is
// 31, which isn't a multiple of 10.
test.each([
  ["", "Please enter a valid card number"],
  ["411111111111", "Enter minimum 13 digits"],
  ["4222222222222", "Please enter a valid card number"],
  ["4111111111111112", "Please enter a valid card number"],
])("the card number %j is refused", async (number, message) => {
  await open();
  // The form is filled in correctly first, so the number typed over it is the only reason for the
  // disabled button.
  enterCard();
  typeAndLeave(CARD_NUMBER, number);
  screen.getByText(message);
  expect(button("Add Card")).toBeDisabled();
});

test("a scan fills the form; an unreadable photo is told and changes nothing", async () => {
  jest.spyOn(cardScanner, "isAvailable").mockReturnValue(true);
  // The first scan gives a good number with a year that is over, and the second one fails. Both
  // are queued before the screen opens.
  jest
    .spyOn(cardScanner, "scan")
    .mockResolvedValueOnce({ cardNumber: VISA_NUMBER, expiryMonth: "05", expiryYear: "2020" })
    .mockRejectedValueOnce(new Error("blurred"));
  await open();
  press("Add a Debit or Credit Card");
  press("Scan your card");
  screen.getByText("Scanning your card…");
  await screen.findByText("2020");
  expect(screen.queryByText("Scanning your card…")).toBeNull();
  expect(button("Add Card")).toBeDisabled();
  press("Scan your card");
  await screen.findByText(/couldn't read your card/);
  // Only the year is chosen after the failed scan. That the button becomes enabled shows that the
  // number and month of the first scan are still in the form.
  choose("Year", NEXT_YEAR);
  expect(button("Add Card")).toBeEnabled();
});

test("a card is updated only when it differs from the stored one", async () => {
  const opened = await open();
  press("Edit payment method, Amex 6012");
  screen.getByText("XXXX-XXXX-XXXX-6012");
  fireEvent.press(screen.getByRole("switch"));
  expect(button("Update Card")).toBeEnabled();
  // Switching back restores the stored value and disables the button again, so what counts is the
  // difference from the stored card and not that something was touched.
  fireEvent.press(screen.getByRole("switch"));
  expect(button("Update Card")).toBeDisabled();
  choose("Month", "05"); // over in 2020, the year on file
  expect(button("Update Card")).toBeDisabled();
  choose("Year", NEXT_YEAR);
  press("Update Card");
  await screen.findByText("Your credit card has been updated.");
  await sheetCloses();
  const change = { creditCardExpiryMonth: "05", creditCardExpiryYear: NEXT_YEAR, preferredAccount: false };
  expect(writes(opened)).toEqual([["PUT", { ...change, accountName: "AMEX-6012", exclusiveIndicator: true }]]);
});

test("an electronic check is checked field by field and sent as a checking account", async () => {
  const opened = await open();
  press("Add an Electronic Check");
  typeAndLeave("First Name", "");
  typeAndLeave("Bank Routing Number", "000000000");
  typeAndLeave("Account Number", "123");
  screen.getByText("Please enter a valid name.");
  screen.getByText("Please enter a valid routing number.");
  screen.getByText("Bank accounts must be between 4-17 characters.");
  // The name is sent as "Ana", without the two signs.
  type("First Name", "Ana<>");
  type("Last Name", "Ruiz");
  // Without its hyphens this has ten digits, 0510998471. The field keeps nine, and 051099847 is
  // what gets sent.
  type("Bank Routing Number", "051-099-847-1");
  // The account number is still "123", one short of the minimum of four.
  expect(button("Add Account")).toBeDisabled();
  type("Account Number", "1234");
  press("Add Account");
  await screen.findByText("You added an electronic check to your account.");
  await sheetCloses();
  const holder = { accountHolderFirstName: "Ana", accountHolderLastName: "Ruiz" };
  const account = { accountNumber: "1234", accountType: "CHECKING", routingNumber: "051099847" };
  expect(writes(opened)).toEqual([["POST", { ...holder, ...account, preferredIndicatorCode: "false" }]]);
});

test("entries are dropped only after a question, and the screen reader returns to the link", async () => {
  const { appContext } = await open();
  // The flag is set after opening by replacing the state object, and `act` lets the resulting
  // updates finish before the next press.
  act(() => {
    appContext.state = { ...appContext.state, isScreenReaderEnabled: true };
  });
  press("Add an Electronic Check");
  type("First Name", "Ana");
  const focus = jest.spyOn(accessibility, "focus");
  // The event climbs from the title to the nearest ancestor with an `onRequestClose` handler, as
  // when the system asks a modal to close.
  fireEvent(screen.getByText("Add an electronic check"), "requestClose");
  screen.getByText("Changes not saved");
  press("Continue");
  await sheetCloses();
  // Focus may have moved several times, so only the target of the last call is compared.
  const [[target]] = focus.mock.calls.slice(-1);
  expect(target).toMatchObject({ props: { children: "Add an Electronic Check" } });
});

test("specialty methods are those of the first account, have no default switch and their own selection", async () => {
  const method = (accountName: string) => ({
    expiryDate: { month: "9", year: NEXT_YEAR },
    paymentDetail: { accountName, accountNumber: "XXXX1290", paymentMethod: "CREDIT_CARD", paymentMethodId: "id" },
    primaryMethod: true,
  });
  const opened = openScreen(<SpecialtyPaymentMethod />, {
    GET_SPECIALTY_ACCOUNTS: [{ paymentMethods: [method("MC-1290")] }, { paymentMethods: [method("MC-7402")] }],
  });
  // `findByRole` fails on more than one match. Finding a single edit button thus proves that the
  // second account's MC-7402 isn't listed.
  fireEvent.press(await screen.findByRole("button", { name: /^Edit payment method/ }));
  expect(screen.queryByRole("switch")).toBeNull();
  choose("Month", "11");
  press("Update Card");
  await screen.findByText("Your credit card has been updated.");
  await sheetCloses();
  // Only the month differs from the stored method. The masked account number isn't sent back but
  // goes out as null.
  const change = { expired: false, expiryDate: { month: "11", year: NEXT_YEAR }, method: "CREDIT_CARD" };
  const kept = { accountNumber: null, paymentMethodId: "id", primaryMethod: true, routingNumber: null };
  expect(writes(opened)).toEqual([["PUT", { ...change, ...kept }]]);
  expect(opened.appContext.state.selectedSpecialtyPaymentMethod?.accountName).toBe("MC-1290");
  // The home-delivery selection stays empty, since the specialty screen writes to a field of its
  // own.
  expect(opened.appContext.state.selectedPaymentMethod?.accountName).toBe("");
});

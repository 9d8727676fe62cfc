/*
 * Drives the screens for choosing, adding and editing a specialty payment method through their
 * rendered controls, against prepared gateway answers. The household has Ana with one method, Ben
 * with two and Cy with none, so the digits on the screen tell whose methods are shown. Results are
 * read from three places: the recorded moves and their parameters, the bodies of the sent
 * requests, and the app state. The thread through the tests is that the member's uid must travel
 * from the chooser to the saving request.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { SpecialtyPaymentActions } from "../../../navigation/actions";
import { openScreen } from "../../../testing/openScreen";
import { NEXT_YEAR, press, type, VISA_NUMBER } from "../../../testing/paymentMethods";
import { PaymentType } from "../../../types";
import { DropDown } from "../../../ui/dropDowns/DropDown";
import { billingAddress, household, pressWhenEnabled, specialtyMethod } from "../testing/billPayAnswers";
import { AddSpecialtyPaymentMethod } from "./AddSpecialtyPaymentMethod";
import { ChangeSpecialtyPaymentMethods } from "./ChangeSpecialtyPaymentMethods";
import { EditSpecialtyPaymentMethod } from "./EditSpecialtyPaymentMethod";

const { ADD_PAYMENT_METHOD_PRESSED, SAVE_PRESSED } = SpecialtyPaymentActions;

const family = household([
  { balance: "0", methods: [specialtyMethod("VISA-1111")], name: "Ana" },
  { balance: "0", methods: [specialtyMethod("VISA-2222"), specialtyMethod("EFT-3333")], name: "Ben" },
  { balance: "0", name: "Cy" },
]);

test("opened for one account, the chooser offers only its methods and leaves the pharmacy's choice alone", async () => {
  const { appContext, moves, paramsOf } = openScreen(<ChangeSpecialtyPaymentMethods />, family, {
    params: { selectedSpecialtyAccount: { memberUid: "Ben" } },
  });
  // Taken before the first press, so that the `toBe` at the end can show that the very same object
  // is still selected for the pharmacy.
  const { selectedPaymentMethod } = appContext.state;
  fireEvent.press(await screen.findByRole("radio", { name: /3333/ }));
  expect(screen.queryByText(/1111/)).toBeNull();
  // With the account fixed by the parameter there is no member to pick, so no drop-down may
  // appear.
  expect(screen.UNSAFE_queryByType(DropDown)).toBeNull();
  press("Add New Payment Method");
  expect(paramsOf(ADD_PAYMENT_METHOD_PRESSED)).toMatchObject({ specialtyMemberUid: "Ben" });

  await pressWhenEnabled("Save");
  await waitFor(() => expect(moves.at(-1)).toBe("back"));
  // The id follows from the name: `specialtyMethod` turns "EFT-3333" into "id-3333".
  expect(appContext.state.payAccountBalanceCart.selectedSpecialtyPaymentMethod?.accountID).toBe("id-3333");
  expect(appContext.state.selectedPaymentMethod).toBe(selectedPaymentMethod);
});

test("opened for the household, it adds to the member that is shown, and names the member before what is missing", async () => {
  const { paramsOf } = openScreen(<ChangeSpecialtyPaymentMethods />, family);
  await screen.findByRole("radio", { name: /1111/ });
  // No parameter fixes the account here, so the page starts on Ana and the drop-down moves it to
  // Ben. Waiting for 2222 makes sure that Ben is shown before the add button is pressed.
  fireEvent(screen.UNSAFE_getByType(DropDown), "change", { value: "Ben" });
  await screen.findByRole("radio", { name: /2222/ });
  press("Add New Payment Method");
  expect(paramsOf(ADD_PAYMENT_METHOD_PRESSED)).toMatchObject({ specialtyMemberUid: "Ben" });

  fireEvent(screen.UNSAFE_getByType(DropDown), "change", { value: "Cy" });
  const missing = await screen.findByText(/^You don't have a payment method/);
  // Matches come in the order of the tree, so the missing-method text being the last one proves
  // that the member prompt stands above it.
  expect(screen.getAllByText(/^(Select member|You don't have)/).at(-1)).toBe(missing);
});

test("a new card goes to its member's account with its billing address", async () => {
  const { paramsOf, sent } = openScreen(<AddSpecialtyPaymentMethod />, {}, { params: { specialtyMemberUid: "Ben" } });
  type("Card number", VISA_NUMBER);
  // The field takes a two-digit year: for a `NEXT_YEAR` of "2031" the typed text is "05/31", while
  // the request below must carry "05/2031".
  fireEvent.changeText(screen.getAllByLabelText(/^Expiration/).at(-1)!, `05/${NEXT_YEAR.slice(2)}`);
  type("Address", billingAddress.streetAddress1);
  type("City", billingAddress.city);
  fireEvent(screen.UNSAFE_getByType(DropDown), "change", { value: billingAddress.state });
  type("ZIP code", billingAddress.zipCode);
  await pressWhenEnabled("Save");
  // The move happens after the save, so once its parameters are there the request can be read from
  // `sent`.
  await waitFor(() => expect(paramsOf(SAVE_PRESSED)).toEqual({ specialtyMemberUid: "Ben" }));
  expect(sent.map(({ record }) => record)).toMatchObject([
    {
      memberUid: "Ben",
      paymentMethod: { accountNumber: VISA_NUMBER, billingAddress, expirationDate: `05/${NEXT_YEAR}` },
      transactionMode: 0,
    },
  ]);
});

test("an edited card goes to its member's account with a four-digit year", async () => {
  const card = {
    accountID: "id-2222",
    accountName: "VISA-2222",
    billingAddress: { ...billingAddress, streetAddress2: "" },
    expirationDate: `09/${NEXT_YEAR}`,
    paymentType: PaymentType.CREDIT_CARD,
  };
  const { moves, sent } = openScreen(
    <EditSpecialtyPaymentMethod />,
    {},
    { params: { editablePaymentMethod: card, onSaveRoute: SAVE_PRESSED, specialtyMemberUid: "Ben" } },
  );
  // The stored four-digit year is displayed with two digits, which is how the field is found.
  fireEvent.changeText(await screen.findByDisplayValue(`09/${NEXT_YEAR.slice(2)}`), `11/${NEXT_YEAR.slice(2)}`);
  await pressWhenEnabled(/^Save/);
  await waitFor(() => expect(moves).toEqual([SAVE_PRESSED]));
  // `toEqual` on the spread card demands that the fields that weren't edited, such as the id and
  // the empty second address line, go back unchanged.
  expect(sent.map(({ record }) => record)).toEqual([
    { memberUid: "Ben", paymentMethod: { ...card, expirationDate: `11/${NEXT_YEAR}` }, transactionMode: 1 },
  ]);
});

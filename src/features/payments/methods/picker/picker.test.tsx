/*
 * Runs the picker with its real loading and selection against canned account lists. The tests
 * follow the selection through first load, Save, a return from adding a card and a change of
 * member, and read it from the radio buttons' spoken labels.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useMemo, useState } from "react";
import { PaymentActions } from "../../../../navigation/actions";
import { CREATE_CREDIT_CARD } from "../../../../network/endpoints";
import { inTurn, lostConnection, openScreen } from "../../../../testing/openScreen";
import { bankAccount, button, card, NEXT_YEAR, press } from "../../../../testing/paymentMethods";
import { PaymentType } from "../../../../types";
import { DropDown } from "../../../../ui/dropDowns/DropDown";
import { specialtyWallet } from "../../specialtyMethods/specialtyWallet";
import { closeError } from "../../testing/billPayAnswers";
import { ChangePaymentMethods } from "./ChangePaymentMethods";

/**
 * The mix matters: a valid card, the default card, an expired card and a bank account. Several
 * tests count on 4418 being the default and on 1290 having expired.
 */
const stored = [card("AMEX-6012"), card("DISC-4418", `12/${NEXT_YEAR}`, true), card("MC-1290", "01/2020"), bankAccount];

/**
 * An empty accountName matches no stored method and so stands for no earlier choice. The wait for
 * a radio button means that the answer must hold at least one method.
 */
async function open(answer: unknown, accountName = "") {
  const onSave = jest.fn();
  const opened = openScreen(
    <ChangePaymentMethods hasRadioButtons onPressSaveButton={onSave} />,
    { GET_PAYMENT_ACCOUNTS: answer },
    ({ appStateActions }) => appStateActions.payments.setSelectedPaymentMethod({ accountName }),
  );
  await screen.findAllByRole("radio");
  return { ...opened, onSave };
}

/**
 * Takes the first four digits in a row from the marked radio's label, or gives undefined when none
 * is marked.
 */
const getSelected = () =>
  screen.queryByRole("radio", { name: /^selected/ })?.props.accessibilityLabel.match(/\d{4}/)[0];

// An earlier choice that is no longer stored gives way to the default card. One that is stored but
// expired does not: nothing is selected and Save is disabled.
test.each([
  ["", "4418"],
  ["AMEX-6012", "6012"],
  ["VISA-0000", "4418"],
  ["MC-1290", undefined],
])("with %j selected earlier, %s is preselected", async (earlier, selected) => {
  await open(stored, earlier);
  expect(getSelected()).toBe(selected);
  expect(button("Save").props.accessibilityState.disabled).toBe(!selected);
});

test("Save hands the choice to the host; only cards can be edited", async () => {
  const { appContext, moves, onSave, paramsOf } = await open(stored);
  fireEvent.press(screen.getByRole("radio", { name: /7730/ }));
  press("Save");
  expect(onSave.mock.calls).toMatchObject([[{ accountName: bankAccount.accountName }]]);
  // Still the card preselected on loading, as storing the new choice is the host's task.
  expect(appContext.state.selectedPaymentMethod?.accountName).toBe("DISC-4418");
  // Four methods are listed, but the bank account shows no "Edit".
  expect(screen.getAllByText("Edit")).toHaveLength(3);
  // The row still takes the press, but with no route for bank accounts it leads nowhere.
  press("Edit: Account Ending in 7730");
  expect(moves).toEqual([]);
  press(/^Edit.*1290/);
  expect(paramsOf(PaymentActions.CREDIT_CARD_EDIT_PRESSED)).toMatchObject({
    editablePaymentMethod: { accountName: "MC-1290" },
  });
});

test("the radio marks tell which method is the default, in one sentence", async () => {
  // The comma in the name checks that it is spoken as "First Bank".
  await open([card("DISC-4418", "12/30", true), { ...bankAccount, creditCardType: "First, Bank" }]);
  const spoken = screen.getAllByRole("radio").map(({ props }) => props.accessibilityLabel);
  expect(spoken).toEqual([
    expect.stringMatching(/DISC \*{4}4418. Expires 12\/30. Default used for Auto Refill$/),
    expect.stringMatching(/\*{2}7730. Checking Account. First Bank. Set as default$/),
  ]);
});

test.each([
  [`05/${NEXT_YEAR}`, "1111"],
  ["05/2020", undefined],
])("back from adding a card that expires %s, %s is selected", async (expiry, selected) => {
  // The first load gets the stored methods, and the one after comeBack gets them with the new
  // card.
  const { appContext, comeBack } = await open(inTurn(stored, [...stored, card("VISA-1111", expiry)]));
  // Sends the create request directly, without going through the add page.
  await appContext.getServiceExecutor().execute(CREATE_CREDIT_CARD, { payload: {} });
  comeBack();
  await screen.findByText("VISA ****1111");
  expect(getSelected()).toBe(selected);
});

test("without methods there is only the link that adds one, and not before that is known", async () => {
  const answers = { GET_PAYMENT_ACCOUNTS: inTurn(lostConnection, []) };
  const { moves } = openScreen(<ChangePaymentMethods hasRadioButtons />, answers);
  await closeError();
  // After a failed load it isn't known whether there are methods, so the link must not appear yet.
  expect(screen.queryByText("Add New Payment Method")).toBeNull();
  press("Try again");
  await screen.findByText("You don't have a payment method on file.");
  expect(screen.queryByText("Save")).toBeNull();
  press("Add New Payment Method");
  expect(moves).toEqual([PaymentActions.ADD_PAYMENT_METHOD_PRESSED]);
});

const account = (accountName: string, isDefaultMethod = false) => ({
  accountName,
  isDefaultMethod,
  paymentType: PaymentType.BANK_ACCOUNT,
});
/**
 * Member 2's default comes second, so selecting 3333 shows that the flag decides and not the
 * position.
 */
const accounts = [
  { memberUid: "1", paymentMethods: [account("EFT-1111", true)] },
  { memberUid: "2", paymentMethods: [account("EFT-2222"), account("EFT-3333", true)] },
];

function Host() {
  const [uid, setUid] = useState("1");
  // The memo keeps the wallet's identity until uid changes. A new object on each render would make
  // the picker clear its list and load again. The uid also picks the list: "2" gives index 1.
  const wallet = useMemo(
    () => ({ ...specialtyWallet, load: async () => accounts[Number(uid) - 1].paymentMethods }),
    [uid],
  );
  return (
    <ChangePaymentMethods
      hasRadioButtons
      memberSelection={{ accounts, onChange: setUid, selectedMemberUid: uid }}
      wallet={wallet}
    />
  );
}

test("another member's specialty methods don't count as newly added", async () => {
  const { appContext } = openScreen(<Host />);
  await waitFor(() => expect(getSelected()).toBe("1111"));
  // Fires the drop-down's change handler directly, which sets uid and so swaps the wallet.
  fireEvent(screen.UNSAFE_getByType(DropDown), "change", { value: "2" });
  await waitFor(() => expect(getSelected()).toBe("3333"));
  // The preselection is also written to the app state, under the specialty key.
  expect(appContext.state.selectedSpecialtyPaymentMethod?.accountName).toBe("EFT-3333");
});

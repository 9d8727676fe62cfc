/*
 * Runs the e-mail form in both of its settings: in the sheet that the list opens, and as a page of
 * its own. The tests cover what is sent, what survives a failed save, and when leaving asks first.
 * Answers wrapped in `inTurn` are used up one per request, so their order follows the order of the
 * requests.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { inTurn, lostConnection } from "../../../../testing/openScreen";
import { button, field, openProfile, press, type, waitForSheetToClose } from "../../testing/openProfile";
import { ContactInfoAddEmailAddress } from "./emailPages";
import { MedicaidContactInfoEmailAddresses } from "./MedicaidContactInfoEmailAddresses";

/**
 * The answer in the form the network gives it; the list reads the same addresses from zuvSettings
 * and commercialSettings.
 */
const onFile = (account: string, pharmacy?: string) => ({
  pharmacyContactDetail: { email: pharmacy },
  zuvContactDetail: { email: account },
});

/**
 * The form wants the address twice, and the second field has the label of the first after
 * "Confirm".
 */
function enter(label: string, address: string) {
  type(label, address);
  type(`Confirm ${label}`, address);
}

test("a failed save keeps the address; the next one shows it in the list", async () => {
  // The first answer fills the list. A failed save doesn't reload, so the second answer is still
  // there for the reload after the save that succeeds.
  const { updates } = openProfile(<MedicaidContactInfoEmailAddresses />, {
    GET_MEMBER_PREFERENCES: inTurn(onFile(" old@example.com "), onFile("new@example.com")),
    UPDATE_EMAIL: inTurn(lostConnection, {}),
  });
  // The blanks around the address on file are gone from the name of the edit button.
  await press("old@example.com. Edit: account email address");
  // Save stays disabled until the text differs from the address that the form opened with.
  expect(button("Save")).toBeDisabled();
  enter("Account Email Address", "new@example.com");
  await press("Save");
  await press("OK");
  // The failure leaves the form open with what was typed, so the member can press Save again.
  expect(field("Account Email Address")).toHaveDisplayValue("new@example.com");
  await press("Save");

  await waitForSheetToClose();
  screen.getByText(/You have updated your account email/);
  screen.getByText("new@example.com");
  const body = { communicationOptIn: false, email: "new@example.com", type: "SECURITY" };
  // The failed attempt counts as sent too, hence the same body twice. An account address goes out
  // without the opt-in.
  expect(updates()).toEqual([body, body]);
});

test("a blank pharmacy address can be added, and opts in", async () => {
  // The pharmacy address is two blanks, which the list trims to nothing and so offers to add.
  const { updates } = openProfile(<MedicaidContactInfoEmailAddresses />, {
    GET_MEMBER_PREFERENCES: onFile("a@example.com", "  "),
  });
  await screen.findByText("a@example.com");
  await press("Add Pharmacy Email Address");
  enter("Pharmacy Email Address", "rx@example.com");
  await press("Save");
  await waitForSheetToClose();
  screen.getByText(/You added a pharmacy email address/);
  expect(updates()).toEqual([{ communicationOptIn: true, email: "rx@example.com", type: "PHARMACY" }]);
});

test("the sheet asks before it drops what was typed", async () => {
  const off = [FeatureNames.PHARMACY];
  const { updates } = openProfile(<MedicaidContactInfoEmailAddresses />, {}, { off });
  expect(screen.queryByText(/pharmacy/i)).toBeNull();
  await press("Add Account Email Address");
  // Half an address is enough for the question: the form needs a change and some text, not a valid
  // address.
  type("Account Email Address", "half");
  fireEvent(button("Close bottom drawer"), "accessibilityAction", { nativeEvent: { actionName: "activate" } });
  screen.getByText("Changes not saved");
  await press("Continue");
  await waitForSheetToClose();
  expect(updates()).toEqual([]);
});

test("on a page of its own the form shows its banner, and then leaves without a question", async () => {
  const { moves, pressBack } = openProfile(<ContactInfoAddEmailAddress />);
  enter("Account Email Address", "new@example.com");
  // This form has no onSaved and so stands on a page, which also asks before it drops a change.
  pressBack();
  screen.getByText("Changes not saved");
  fireEvent.press(screen.getAllByRole("button", { name: "Cancel" })[0]);
  await press("Save");
  await screen.findByText(/You have updated your account email/);
  // The save has cleared hasUnsavedChanges, which disables the button and lets the next back press
  // through.
  expect(button("Save")).toBeDisabled();
  pressBack();
  // A single move shows that the first back press, which asked, didn't navigate.
  expect(moves).toEqual(["emailAddressesPressed"]);
});

/*
 * Drives the recovery number page and its add and edit forms through what the member sees, then
 * checks the navigation actions and the update requests that come out. Server answers are set for
 * each test, and a list given to inTurn is used up one answer per request.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ProfileActions } from "../../../../navigation/actions";
import { inTurn, lostConnection } from "../../../../testing/openScreen";
import { button, openProfile, press, type } from "../../testing/openProfile";
import { ContactInfoAddAccountRecovery, ContactInfoEditAccountRecovery } from "./AccountRecoveryForm";
import { ContactInfoAccountRecovery } from "./ContactInfoAccountRecovery";

const choose = (name: string) => fireEvent.press(screen.getByRole("radio", { name: new RegExp(name) }));

test("the number on file goes to the form with its type", async () => {
  // The response calls the field type, while the edit page is handed phoneType, so this also
  // covers the renaming on the way into the state.
  const { paramsOf } = openProfile(<ContactInfoAccountRecovery />, {
    GET_MEMBER_PROFILE: { accountRecoveryNumber: { phoneNumber: "4045550111", type: "VOICE" } },
  });
  await press("(404) 555-0111. Edit: account recovery voice number");
  expect(paramsOf(ProfileActions.EDIT_ACCOUNT_RECOVERY_NUMBER_PRESSED)).toEqual({
    accountRecoveryNumber: { phoneNumber: "4045550111", phoneType: "VOICE" },
  });
});

test("a new number needs a type; after a failed save it can be saved again", async () => {
  const { moves, updates } = openProfile(<ContactInfoAddAccountRecovery />, {
    UPDATE_ACCOUNT_RECOVERY_NUMBER: inTurn(lostConnection, {}),
  });
  type("Enter Phone Number (XXX) XXX-XXXX", "4045550111");
  // The number is complete, but no type has been chosen yet.
  expect(button("Save")).toBeDisabled();
  choose("Voice Number");
  await press("Save");
  await press("OK");
  await press("Save");
  await screen.findByText(/You have updated your account/);
  expect(button("Save")).toBeDisabled();
  // Index 0 is the save that lost its connection; index 1 is the repeated one.
  expect(updates()[1]).toEqual({ subType: "VOICE", value: "4045550111" });
  await press("Back");
  expect(moves).toEqual(["accountRecoveryNumberPressed"]);
});

test("a number of the type EMAIL waits for a type that the form offers, and Cancel asks", async () => {
  // EMAIL matches none of the form's choices, so a valid number alone can't enable Save.
  const onFile = { phoneNumber: "4045550111", phoneType: "EMAIL" };
  const { moves } = openProfile(<ContactInfoEditAccountRecovery defaultAccountRecoveryNumber={onFile} />);
  type("Phone Number", "4045550122");
  expect(button("Save")).toBeDisabled();
  choose("Text Number");
  expect(button("Save")).toBeEnabled();
  await press("Cancel");
  // Cancel has so far just raised the question; Continue does the leaving.
  expect(moves).toEqual([]);
  await press("Continue");
  expect(moves).toEqual(["accountRecoveryNumberPressed"]);
});

/*
 * Drives the recovery screens as a member would: each test opens a screen with answers keyed by
 * request name, fills and presses, then compares the navigation actions that were raised and the
 * records that were sent. FindUser is checked for its next step and its error dialogs,
 * AccountRecovery for setting a new password, TempPassword for replacing a temporary one. The last
 * test depends on the order of its presses, since its answers are used up one after the other.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { ForgotUserNamePasswordActions as Actions, TemporaryPasswordActions } from "../../../navigation/actions";
import { fill, findMember, isEnabled, press } from "../../../testing/fillForms";
import { inTurn, openScreen, Refusal } from "../../../testing/openScreen";
import { AccountRecovery, FindUser, TempPassword } from ".";

const questions = [
  { id: "1", text: "pet?" },
  { id: "2", text: "town?" },
];
/**
 * A code needs both this answer and the rendered feature: the second row leaves out the contact
 * and the threat, the third turns the feature off, and both end at the question.
 */
const withCode = {
  memberContactDetails: [{ subtype: "TEXT", type: "PHONE", value: "5155550117" }],
  questions,
  state2faEmailSender: "plan@example.com",
  threatAssessment: { suggestedAction: "2ndFactor" },
};

test.each([
  [true, withCode, "FUP_IDENTIFY_MEMBER_2FA", Actions.FORGOT_USERNAME_2FA_PRESSED],
  [true, { questions }, "FUP_IDENTIFY_MEMBER_2FA", Actions.FINDUSER_FIND_MY_INFO_PRESSED],
  [false, withCode, "FUP_IDENTIFY_MEMBER", Actions.FINDUSER_FIND_MY_INFO_PRESSED],
])("a member who is found gets a code or the first question (%#)", async (hasSecondFactor, answer, request, action) => {
  // isRendered gives the same value for whatever feature is asked, so hasSecondFactor also decides
  // which request name needs an answer.
  const { appContext, moves, paramsOf } = openScreen(<FindUser />, { [request]: answer }, ({ features }) =>
    jest.spyOn(features, "isRendered").mockReturnValue(hasSecondFactor),
  );
  await findMember();
  await waitFor(() => expect(moves).toEqual([action]));
  const getsCode = action === Actions.FORGOT_USERNAME_2FA_PRESSED;
  expect(appContext.state.fupData.question).toEqual({ id: "1", question: "pet?" });
  expect(appContext.state.twoFactorAuthenticationData.contactInfo).toHaveLength(getsCode ? 1 : 0);
  expect(paramsOf(action)).toEqual(getsCode ? { stateLOBEmail: "plan@example.com" } : undefined);
});

test.each([
  ["fup.401.09", "Register", [Actions.REGISTRATION_PRESSED]],
  ["fup.401.09", "Not Now", [Actions.FINDUSER_PRESSED]],
  ["fup.403.01", "OK", ["back"]],
  ["fup.401.01", "OK", []],
])("after %s, %p leads to %p", async (code, button, expected) => {
  const { moves } = openScreen(<FindUser />, { FUP_IDENTIFY_MEMBER_2FA: new Refusal(code) });
  await findMember();
  await press(button);
  expect(moves).toEqual(expected);
});

const openFound = (params = {}) =>
  openScreen(
    <AccountRecovery />,
    {},
    {
      params,
      prepare: ({ state }) => {
        state.fupData.username = "old_name";
        // This password belongs to the registration entries; the check for an empty field below
        // shows that the recovery screen doesn't pick it up.
        state.registrationData.password = "Others1!";
      },
    },
  );

test.each([
  [{ isFromTwoFa: true }, "FUP_RESET_PASSWORD_2FA"],
  [{}, "FUP_RESET_PASSWORD"],
])("with %j a member sets a new password by %s, whatever rules the old user name breaks", async (params, request) => {
  const { moves, sent } = openFound(params);
  expect(screen.getByText("old_name")).toBeTruthy();
  expect(screen.getByLabelText("New Password").props.value).toBe("");
  fill({ "New Password": "Names1!x", "Confirm New Password": "Names1!x" });
  // Both fields hold the same text here, so it is a password rule and not a mismatch that keeps
  // Continue disabled.
  expect(isEnabled("Continue")).toBe(false);
  fill({ "New Password": "Sunny1!x", "Confirm New Password": "Sunny1!x" });
  await press("Continue");
  await press("Log In");
  expect(sent.map(({ name, record }) => [name, record])).toEqual([[request, { newPassword: "Sunny1!x" }]]);
  expect(moves).toEqual([Actions.FORGOT_USERNAME_PASSWORD_SUCCESS_MODAL_PRESSED]);
});

test("the way back from the user name leads to the login screen", () => {
  const { moves, pressBack } = openFound();
  pressBack();
  expect(moves).toEqual([Actions.LOGIN_NAVIGATION_LINK_PRESSED]);
});

test("a temporary password is sent as typed, and a refusal keeps the entries", async () => {
  const answers = { FUP_RESET_TEMP_PASSWORD: inTurn(new Refusal("fup.401.07"), {}) };
  const { moves, sent } = openScreen(<TempPassword />, answers, ({ state }) => {
    state.userData.userName = "maria.g";
  });
  // The two new passwords differ only in the last letter, y against x, which is enough to disable
  // Save.
  fill({ "Confirm New Password": "Sunny1!x", "Enter Temporary Password": " temp ", "Enter New Password": "Sunny1!y" });
  expect(screen.getByText("Those passwords don't match")).toBeTruthy();
  expect(isEnabled("Save")).toBe(false);
  fill({ "Enter New Password": "Sunny1!x" });
  await press("Save");
  await press("OK");
  await press("Save");
  await press("Log In");
  // The second attempt went out without another full entry, so the fields outlived the refusal,
  // and the spaces around "temp" were not trimmed.
  expect(sent[1].record).toEqual({ newPassword: "Sunny1!x", password: " temp ", username: "maria.g" });
  expect(moves).toEqual([
    TemporaryPasswordActions.TEMPORARY_PASSWORD_ERROR_MODAL_BUTTON_PRESSED,
    TemporaryPasswordActions.TEMPORARY_PASSWORD_CONTINUE_PRESSED,
  ]);
});

/*
 * Opens the contact choice with a prepared app state and checks it as a member meets it, by role
 * and visible text. The recorded moves show which navigation actions were fired, and the app state
 * shows which contact was stored. Most cases use the sign-in variant; the registration variant
 * stands in where its own link or a return to the page matters.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { LoginActions, RegistrationActions } from "../../../navigation/actions";
import { openScreen } from "../../../testing/openScreen";
import type { TwoFactorAuthenticationContactInfo } from "../../../types";
import { TwoFactorAuthenticationLogin, TwoFactorAuthenticationRegistration } from ".";

const email = { contact: "maria@example.com", contactType: "EMAIL", phoneType: "EMAIL" };
const text = { contact: "515-555-0117", contactType: "PHONE", phoneType: "TEXT" };
/**
 * The same number and contactType as text, so the two differ by channel alone.
 */
const voice = { ...text, phoneType: "VOICE" };

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
/**
 * Counts from zero in page order, which is text, voice, e-mail, and not in the order given to
 * open.
 */
const choose = (position: number) => fireEvent.press(screen.getAllByRole("radio")[position]);

/**
 * The state is filled in the callback, as the chooser reads its contacts from there when it is
 * created.
 */
const open = (contactInfo: TwoFactorAuthenticationContactInfo[], chooser = <TwoFactorAuthenticationLogin />) =>
  openScreen(chooser, {}, ({ state }) => {
    state.memberContext = { memberInfo: { firstName: "Maria" }, stateLobEmail: "code@example.com" };
    state.twoFactorAuthenticationData = { contactInfo };
  });

test("contacts are sorted by channel, and numbers show only their end", () => {
  open([email, voice, text]);
  const shown = ["Hello Maria", "Text Numbers", "Voice Numbers", "Email Address", "maria@example.com"];
  // The quotes around a title make it match a whole string in the JSON, not a part of a longer
  // text.
  const positions = shown.map((title) => JSON.stringify(screen.toJSON()).indexOf(`"${title}"`));
  expect(positions).toEqual([...positions].sort((a, b) => a - b));
  // A text that isn't found has position -1, which could stand first in a sorted list and pass the
  // check above.
  expect(positions).not.toContain(-1);
  // Once under text and once under voice.
  expect(screen.getAllByText("(XXX) XXX-0117")).toHaveLength(2);
});

test("a call is made at once, to the number chosen for calls", () => {
  const { appContext, moves } = open([text, voice]);
  expect(screen.getByRole("button", { name: "Send Code" })).toBeDisabled();
  choose(1);
  press("Call Me Now");
  expect(moves).toEqual([LoginActions.TWO_FACTOR_AUTHENTICATION_SECURITY_CODE]);
  // Both entries share the number, so comparing the whole object proves that the voice entry was
  // stored.
  expect(appContext.state.twoFactorAuthenticationData.selectedContactInfo).toEqual(voice);
});

test("a member who comes back after an accepted code still finds the contacts", async () => {
  const { appContext } = open([text, voice], <TwoFactorAuthenticationRegistration />);
  // Clears the store while the screen is mounted; the options remain because the screen took its
  // contacts at creation.
  await act(() => appContext.appStateActions.twoFactorAuthenticationData.clearTwoFactorData());
  expect(screen.getAllByRole("radio")).toHaveLength(2);
});

test("an e-mail is announced with its sender before it is sent", () => {
  const { moves } = open([text, email]);
  choose(1);
  press("Send Code");
  expect(screen.getByText(/an email from code@example.com with/)).toBeTruthy();
  fireEvent.press(screen.getAllByRole("button", { name: "Cancel" })[0]);
  expect(moves).toEqual([]);
  // No new choice is needed: cancelling the dialog leaves the selected contact in place.
  press("Send Code");
  press("Okay");
  expect(screen.queryByText(/an email from/)).toBeNull();
  expect(moves).toEqual([LoginActions.TWO_FACTOR_AUTHENTICATION_SECURITY_CODE]);
});

test("the way round the code is a question, and another number when registering", () => {
  const signIn = open([text]);
  press("Answer Security Question Instead");
  expect(signIn.moves).toEqual([LoginActions.TWO_FACTOR_AUTHENTICATION_SECURITY_QUESTION_PRESSED]);
  signIn.unmount();
  const registration = open([text], <TwoFactorAuthenticationRegistration />);
  press("Add an Account Recovery Number");
  expect(registration.moves).toEqual([RegistrationActions.REGISTRATION_FIND_MY_INFO_ADD_NUMBER]);
});

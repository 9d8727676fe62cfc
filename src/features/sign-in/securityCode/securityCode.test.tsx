/*
 * Drives the three code screens and the two dialogs through what a member sees and presses, with
 * the server's answers supplied per test. The open helper prepares the two-factor data that the
 * screens read and a default answer to the validation; enter fills in the form and submits it. The
 * tests then compare the recorded requests, the navigation actions and the app state. Most wait
 * for an outcome, since sending, validating and going on are asynchronous.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import { saveToStorage } from "../../../app/shared/storage";
import { ForgotUserNamePasswordActions, LoginActions, RegistrationActions } from "../../../navigation/actions";
import { links } from "../../../platform/links";
import { openScreen, Refusal } from "../../../testing/openScreen";
import { getPingCookie, setPingCookie } from "../shared/signInStorage";
import { SecurityCodeFup, SecurityCodeLogin, SecurityCodeRegistration } from ".";
import { ResendCodeDialog } from "./ResendCodeDialog";
import { TwoFactorAuthenticationErrorModal } from "./TwoFactorAuthenticationErrorModal";

/**
 * Method and path together form the key under which a test supplies an answer, and the name under
 * which a request is recorded.
 */
const SEND = "POST public/auth/v2/otp-request";
const VALIDATE = "POST public/auth/v2/otp-validate";
const CONTENT = "GET public/content/RODIVA_IA_EN_post_v1";

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

/**
 * The radio buttons are picked by position: the first remembers the device, the second doesn't.
 * Continue comes last because it needs both the code and the choice.
 */
function enter(code: string, isDeviceRemembered = true) {
  fireEvent.changeText(screen.getByLabelText("Security code"), code);
  fireEvent.press(screen.getAllByRole("radio")[isDeviceRemembered ? 0 : 1]);
  press("Continue");
}

const open = (answers: Record<string, unknown> = {}, codeScreen = <SecurityCodeLogin />) => {
  // Fills in an accepted answer only where the test gave none. It writes into the caller's own
  // object, which a test may go on changing after the screen is open.
  answers[VALIDATE] ??= { pingCookie: "known", stateLob: "IAMCD" };
  return openScreen(codeScreen, answers, ({ state }) => {
    state.twoFactorAuthenticationData = {
      contactInfo: [],
      password: "pw",
      selectedContactInfo: { contact: "5155550117", contactType: "PHONE", phoneType: "TEXT" },
      username: "maria",
    };
  });
};

beforeEach(() => saveToStorage("NOT_NOW_PRESSED", "OPT_OUT"));

test("the code is sent on opening, and the right one signs the member in on a device that is now known", async () => {
  const { appContext, moves, sent } = open();
  // The \s also matches the no-break space that the view puts after the area code.
  await screen.findByText(/was sent to \(•••\)\s•••-0117/);
  // Of the seven digits in this text the first six stay, so "000012" is sent; it remains a string,
  // or the leading zeros would be lost.
  enter("00-00 123");
  // The helper has already pressed Continue. This second press must not send another request,
  // which the exact list below would show.
  press("Continue");
  await waitFor(() => expect(moves).toEqual([LoginActions.LOGIN_PRESSED]));
  // Only the POST requests are compared, because completing a sign-in also fetches content.
  expect(sent.filter(({ method }) => method === "POST").map(({ request, record }) => [request, record])).toEqual([
    [SEND, { subType: "TEXT", type: "PHONE", value: "5155550117" }],
    [VALIDATE, { passcode: "000012", password: "pw", saveCookie: true, username: "maria" }],
  ]);
  expect(await getPingCookie()).toBe("known");
  expect(appContext.state.isLoggedIn).toBe(true);
  // The password, user name and chosen contact are gone once the code has been accepted.
  expect(appContext.state.twoFactorAuthenticationData).toEqual({ contactInfo: [] });
});

test("a device that the member doesn't want remembered keeps nothing of the answer", async () => {
  // The default answer carries the cookie "known". Finding the older value afterwards shows that
  // declining neither overwrites nor removes what was stored.
  await setPingCookie("of an earlier day");
  const { moves } = open();
  enter("123456", false);
  await waitFor(() => expect(moves).toEqual([LoginActions.LOGIN_PRESSED]));
  expect(await getPingCookie()).toBe("of an earlier day");
});

test("going on takes six digits and the choice about the device", () => {
  open();
  const canContinue = () => !screen.getByRole("button", { name: "Continue" }).props.accessibilityState.disabled;
  fireEvent.changeText(screen.getByLabelText("Security code"), "123456");
  // Six digits alone aren't enough while neither radio button is selected.
  expect(canContinue()).toBe(false);
  // Declining counts as a choice, so the second button enables Continue just as well.
  fireEvent.press(screen.getAllByRole("radio")[1]);
  expect(canContinue()).toBe(true);
  // The choice stays made; the code, now one digit short, is what disables the button again.
  fireEvent.changeText(screen.getByLabelText("Security code"), "12345");
  expect(canContinue()).toBe(false);
});

test("without the choice about the device the code is enough, and the device is not remembered", async () => {
  // Overrides the default of true, so neither the section nor its condition applies.
  const { moves, sent } = open({}, <SecurityCodeLogin showRememberDeviceSection={false} />);
  expect(screen.queryByRole("radio")).toBeNull();
  fireEvent.changeText(screen.getByLabelText("Security code"), "123456");
  press("Continue");
  await waitFor(() => expect(moves).toEqual([LoginActions.LOGIN_PRESSED]));
  expect(sent.find(({ request }) => request === VALIDATE)?.record).toMatchObject({ saveCookie: false });
});

test("a wrong code is told at the field until it changes", async () => {
  open({ [VALIDATE]: new Refusal("validateOtp.401.00") });
  enter("123456");
  await screen.findByText("Security code entered was incorrect");
  // An "OK" button would mean that the general error modal had opened on top of the message at the
  // field.
  expect(screen.queryByText("OK")).toBeNull();
  // Taking one digit away is enough: any edit clears the message.
  fireEvent.changeText(screen.getByLabelText("Security code"), "12345");
  expect(screen.queryByText("Security code entered was incorrect")).toBeNull();
});

test("a code that could not be sent is told of, and can be asked for again", async () => {
  // Kept in a variable so that the answer can be exchanged between the two sends.
  const answers: Record<string, unknown> = { [SEND]: new Refusal("any") };
  open(answers);
  await screen.findByText("Sorry, looks like something isn't working");
  // The contact isn't shown before a send has succeeded.
  expect(screen.queryByText(/was sent to/)).toBeNull();
  press("OK");
  answers[SEND] = {};
  press("Resend Code");
  await screen.findByText(/was sent to/);
  // This was the second attempt but the first success, so the sentence about the contact appears
  // without the banner. Only the next success brings it.
  expect(screen.queryByText("We sent you a new security code.")).toBeNull();
  press("Resend Code");
  await screen.findByText("We sent you a new security code.");
});

test("without the member's content the sign-in starts over", async () => {
  // The code itself is accepted here and only the content is refused, yet the member must end up
  // signed out, with an empty member context and an error to read.
  const { appContext, moves } = open({ [CONTENT]: new Refusal("any") });
  enter("123456");
  await waitFor(() => expect(moves).toEqual([LoginActions.GO_TO_LOGIN]));
  expect(appContext.state).toMatchObject({ isLoggedIn: false, memberContext: { memberInfo: {} } });
  await screen.findByText("Sorry, looks like something isn't working");
});

test.each([
  [<SecurityCodeFup key="fup" />, "fup", ForgotUserNamePasswordActions.ANSWER_SECURITY_CODE_CONTINUE_PRESSED],
  [<SecurityCodeRegistration key="reg" />, "registration", RegistrationActions.SECURITY_CODE_VALIDATE_SUCCESS],
])("%p goes on with its own flow", async (codeScreen, area, action) => {
  // The area makes the path of each flow's own endpoint. The user name matters to the recovery
  // alone; the registration ignores the answer.
  const { moves, sent } = open({ [`POST public/${area}/v2/otp-validate`]: { username: "~maria" } }, codeScreen);
  enter("123456", false);
  await waitFor(() => expect(moves).toEqual([action]));
  // The full list is compared, so any request beyond the sending and the validation would fail the
  // test.
  expect(sent.map(({ request }) => request)).toEqual([
    `POST public/${area}/v2/otp-request`,
    `POST public/${area}/v2/otp-validate`,
  ]);
});

test.each([true, false])("a registration keeps the choice %p about the device for its last step", async (choice) => {
  const { appContext } = open({}, <SecurityCodeRegistration />);
  enter("123456", choice);
  // toBe tells false from undefined, so a declined choice has to arrive as an explicit false.
  await waitFor(() => expect(appContext.state.registrationData.rememberDevice).toBe(choice));
});

// The number is how often a new code is asked for: re-entering only closes the dialog, re-sending
// asks once and closes it as well.
test.each([
  ["Re-enter Code", 0],
  ["Re-send Code", 1],
])("%s closes the dialog about a refused code, and asks for %i new codes", (name, codes) => {
  const [onClose, onPressResend] = [jest.fn(), jest.fn()];
  openScreen(<ResendCodeDialog isVisible onClose={onClose} onPressResend={onPressResend} />);
  fireEvent.press(screen.getByText(name));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(onPressResend).toHaveBeenCalledTimes(codes);
});

test("the error dialog dials each of its numbers, and closes by its button", () => {
  // Replaced so that the test opens no dialler and can read the address passed on.
  const dial = jest.spyOn(links, "open").mockResolvedValue();
  const onClose = jest.fn();
  const { appContext } = openScreen(<TwoFactorAuthenticationErrorModal isVisible onClose={onClose} />);
  const { phoneOne, phoneTwo } = appContext.labels.twoFactorAuthentication.errorModal.body;
  for (const number of [phoneOne, phoneTwo]) {
    fireEvent.press(screen.getByText(formatPhoneNumber(number)));
    // The screen shows the formatted number, while the link uses the one from the labels without
    // its first hyphen. Looking at the last call checks each press by itself.
    expect(dial).toHaveBeenLastCalledWith(`tel:${number.replace("-", "")}`);
  }
  press("OK");
  expect(onClose).toHaveBeenCalledTimes(1);
});

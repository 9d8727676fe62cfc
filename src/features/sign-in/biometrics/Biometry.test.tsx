/*
 * Plays whole sign-in stories on the login screen, from the offer of biometrics to the next login
 * with it. Sensor and prompt are mocked, while what is stored lasts from one opening of the screen
 * to the next within a test. Several stories therefore begin with `optIn`, and the stores must be
 * emptied before each test. The last group repeats the main path on an iPhone, where the keychain
 * asks for the face or finger itself.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { LoginActions } from "../../../navigation/actions";
import { biometrics } from "../../../platform/biometrics";
import { secureStorage } from "../../../platform/secureStorage";
import { storage } from "../../../platform/storage";
import { onIPhone } from "../../../testing/onIPhone";
import { openScreen, Refusal } from "../../../testing/openScreen";
import { MedicaidLogin } from "../login";
import { BiometryHandler } from "./BiometryHandler";
import { BIOMETRIC_SERVICE_NAME, deleteBiometrics, getBiometricCredentials } from "./biometricStore";

const LOGIN = "POST public/auth/v2/login";
/**
 * Compared with the whole list of moves, so a second landing would fail a test just as a missing
 * one would.
 */
const landed = [LoginActions.LOGIN_PRESSED];

/**
 * Waits for the button, as the offers and notices appear only after asynchronous steps.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole("button", { name }));
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * With a username filled in, this focus is what starts the biometric login.
 */
const focusPassword = () => fireEvent(screen.getByLabelText("Password"), "focus");

/**
 * The defaults are the credentials that `optIn` leaves stored.
 */
function signIn(username = "maria", password = "old") {
  type("Username", username);
  type("Password", password);
  fireEvent.press(screen.getByRole("button", { name: "Log In" }));
}

const openLogin = (answers: Record<string, unknown> = { [LOGIN]: { stateLob: "IAMCD" } }) =>
  openScreen(<MedicaidLogin />, answers);

let authenticate: jest.SpyInstance;

// The mocks are restored first, so that the clean-up runs on the real stores and not on a spy left
// by the previous test. An answer left in `storage` would keep the offer from appearing, and left
// credentials would start a prompt.
beforeEach(async () => {
  jest.restoreAllMocks();
  await storage.remove(["NOT_NOW_PRESSED", "USE_BIOMETRICS_PRESSED"]);
  await deleteBiometrics();
  jest.spyOn(biometrics, "getSensor").mockResolvedValue("fingerprint");
  authenticate = jest.spyOn(biometrics, "authenticate").mockResolvedValue();
});

/**
 * Leaves the device as it is after an accepted offer, with "maria" and "old" stored and the screen
 * closed.
 */
async function optIn() {
  const { appContext, moves, unmount } = openLogin();
  signIn();
  await press("Yes");
  await screen.findByText("Other fingerprints");
  // "Yes" alone doesn't switch biometric login on; that happens once the reminder about other
  // fingerprints is confirmed.
  expect(appContext.state.isBiometricLogin).toBe(false);
  await press("OK");
  await waitFor(() => expect(moves).toEqual(landed));
  expect(appContext.state.isBiometricLogin).toBe(true);
  // Otherwise the queries of the next opening could find two login forms.
  unmount();
}

test("a member who accepts the offer signs in with a fingerprint next time", async () => {
  await optIn();
  const { moves, sent } = openLogin();
  type("Username", "maria");
  focusPassword();
  await waitFor(() => expect(moves).toEqual(landed));
  // The prompt names the stored username. The request then carries "old", although no password was
  // typed this time.
  expect(authenticate.mock.calls).toEqual([["Login with maria", "Cancel"]]);
  expect(sent.find(({ request }) => request === LOGIN)?.record).toMatchObject({ password: "old", username: "maria" });
});

test("a changed password asks for typing once and is then known to the fingerprint", async () => {
  await optIn();
  // Kept in a variable because the answer is swapped below while the same screen stays open.
  const answers: Record<string, unknown> = { [LOGIN]: new Refusal("auth.401.00") };
  const { moves } = openLogin(answers);
  type("Username", "maria");
  focusPassword();
  await screen.findByText("Unable to log in");
  // The refused password must not be offered again, so a second focus brings no second prompt. The
  // awaited promise gives queued work a turn before the calls are counted.
  focusPassword();
  await Promise.resolve();
  expect(authenticate).toHaveBeenCalledTimes(1);

  answers[LOGIN] = { stateLob: "IAMCD" };
  // A successful typed login replaces the stored password without a new offer: the member lands
  // with no further press.
  signIn("maria", "new");
  await waitFor(() => expect(moves).toEqual(landed));
  expect(await getBiometricCredentials()).toEqual({ password: "new", username: "maria" });
});

test("what the member typed can be stored later, until the logout", async () => {
  // An earlier answer suppresses the offer, so nothing is stored during this login.
  await storage.set("NOT_NOW_PRESSED", "OPT_OUT");
  const { appContext, moves } = openLogin();
  signIn();
  await waitFor(() => expect(moves).toEqual(landed));
  // No credentials are passed in, so the handler must still hold what was typed at the login.
  BiometryHandler.showOptInFriendlyReminderModal();
  await press("OK");
  await waitFor(async () => expect(await getBiometricCredentials()).toEqual({ password: "old", username: "maria" }));

  await deleteBiometrics();
  // The logout makes the handler forget the typed credentials. "OK" then stores nothing, but still
  // has to run the continuation.
  await act(() => appContext.appStateActions.login.isLoggedIn(false));
  const store = jest.spyOn(secureStorage, "set");
  const continuation = jest.fn();
  BiometryHandler.showOptInFriendlyReminderModal(continuation);
  await press("OK");
  await waitFor(() => expect(continuation).toHaveBeenCalled());
  expect(store).not.toHaveBeenCalled();
});

test("somebody else's fingerprint opens nothing", async () => {
  await optIn();
  openLogin();
  type("Username", "jorge");
  focusPassword();
  // The username is compared before the sensor is used, so "jorge" gets the notice and no prompt
  // appears.
  await screen.findByText("Another account is using Android Fingerprint");
  expect(authenticate).not.toHaveBeenCalled();
});

// An undefined sensor stands for a device with no fingerprint set up. Saying "Yes" there counts as
// an answer too, just like declining.
test.each([
  ["declines", "fingerprint", "Not Now", "Not now"],
  ["is told how to add a fingerprint", undefined, "Yes", "Start by adding a fingerprint"],
] as const)("a member who %s is not asked again", async (_name, sensor, answer, notice) => {
  jest.spyOn(biometrics, "getSensor").mockResolvedValue(sensor);
  const first = openLogin();
  signIn();
  await press(answer);
  await screen.findByText(notice);
  // A press beside the notice closes it. The second press imitates a double tap, which must not
  // make the member land twice. The backdrop is hidden from accessibility queries, hence the
  // option.
  const beside = screen.getByTestId("backdrop", { includeHiddenElements: true });
  fireEvent.press(beside);
  fireEvent.press(beside);
  await waitFor(() => expect(first.moves).toEqual(landed));
  first.unmount();

  // This login lands without any button of an offer being pressed.
  const { moves } = openLogin();
  signIn();
  await waitFor(() => expect(moves).toEqual(landed));
});

test("a device that can't keep the password says how to set it up, and the member lands once", async () => {
  const { appContext, moves } = openLogin();
  signIn();
  // The real function is taken before the spy replaces it, so that only the biometric entry fails
  // and other writes still succeed.
  const set = secureStorage.set;
  jest.spyOn(secureStorage, "set").mockImplementation(async (key, ...rest) => {
    if (key === BIOMETRIC_SERVICE_NAME) throw new Error("no screen lock");
    return set(key, ...rest);
  });
  await press("Yes");
  await press("OK");
  await screen.findByText("Start by adding a fingerprint");
  // The member stays on the login screen until the notice is confirmed, then lands without
  // biometric login.
  expect(moves).toEqual([]);
  await press("OK");
  await waitFor(() => expect(moves).toEqual(landed));
  expect(appContext.state.isBiometricLogin).toBe(false);
});

describe("on an iPhone", () => {
  onIPhone();

  test.each([
    ["face", "Want to use Face ID?", "Other Face IDs"],
    ["fingerprint", "Want to use Touch ID?", "Other fingerprints"],
  ] as const)("the keychain guards the password with the member's %s", async (sensor, offer, reminder) => {
    jest.spyOn(biometrics, "getSensor").mockResolvedValue(sensor);
    // Spies without an implementation let the calls through, so the second login can read what the
    // first one stored.
    const [set, get] = [jest.spyOn(secureStorage, "set"), jest.spyOn(secureStorage, "get")];
    const first = openLogin();
    signIn();
    await screen.findByText(offer);
    await press("Yes");
    await screen.findByText(reminder);
    await press("OK");
    await waitFor(() => expect(first.moves).toEqual(landed));
    // `currentBiometrics` accompanies the write here and the read below, which leaves the guarding
    // to the keychain.
    expect(set).toHaveBeenCalledWith(BIOMETRIC_SERVICE_NAME, expect.any(String), {
      currentBiometrics: expect.anything(),
    });
    first.unmount();

    const { moves } = openLogin();
    type("Username", "maria");
    focusPassword();
    await waitFor(() => expect(moves).toEqual(landed));
    expect(get).toHaveBeenCalledWith(BIOMETRIC_SERVICE_NAME, {
      currentBiometrics: { prompt: "Authenticate to complete setup" },
    });
    // The prompt text went along with the read, so a separate call to `authenticate` would ask the
    // member twice.
    expect(authenticate).not.toHaveBeenCalled();
  });

  test("without a sensor set up, the notices name both kinds", async () => {
    // With no sensor reported the kind is unknown, so the offer names both.
    jest.spyOn(biometrics, "getSensor").mockResolvedValue(undefined);
    openLogin();
    signIn();
    await screen.findByText("Do you want to use Touch ID/Face ID to securely login to the app?");
    await press("Yes");
    await screen.findByText(/^Please go to this iPhone's settings/);
  });
});

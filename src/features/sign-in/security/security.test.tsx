/*
 * Runs the security screens against a scripted gateway, with the real biometric store underneath.
 * Each test opens a screen as the member "maria.g", works it through its labels, and then checks
 * what was sent, where the navigation went and what the app state or the store holds. The store
 * outlives a screen, so it is emptied before each test.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { Switch } from "react-native";
import { ProfileActions } from "../../../navigation/actions";
import { biometrics } from "../../../platform/biometrics";
import { secureStorage } from "../../../platform/secureStorage";
import { answerQuestion, fill, isEnabled, press } from "../../../testing/fillForms";
import { onIPhone } from "../../../testing/onIPhone";
import { openScreen, Refusal } from "../../../testing/openScreen";
import { BiometryHandler } from "../biometrics/BiometryHandler";
import {
  deleteBiometrics,
  getBiometricCredentials,
  setBiometricCredentials,
  setBiometricUsername,
} from "../biometrics/biometricStore";
import { LoginSecurity, UpdatePassword, UpdateSecurityQuestions } from ".";
import { ChangePasswordForm } from "./ChangePasswordForm";

/**
 * The answers given by a test override the default questions. The password "old" is what the app
 * state remembers; a test passes "" for someone who typed none.
 */
const open = (page: ReactElement, answers = {}, password = "old") =>
  openScreen(page, { GET_SECURITY_QUESTIONS_PROFILE: { questions: ["pet?", "town?"] }, ...answers }, ({ state }) => {
    state.isLoggedIn = true;
    state.userData = { ...state.userData, password, userName: "maria.g" };
    // Left over from a registration: the questions screen must not show this answer, which the
    // test for an empty start relies on.
    state.registrationData.questions = [{ answer: "Somebody else's", question: "pet?" }];
  });

/**
 * Writes both the name and the credentials, since the switch goes by the name and signing in needs
 * the credentials.
 */
const optIn = (username: string) =>
  Promise.all([setBiometricUsername(username), setBiometricCredentials(username, "old")]);

beforeEach(async () => {
  // Comes before the deletion, so a storage function mocked by the last test is real again, and
  // before the new sensor spy, which it would otherwise undo.
  jest.restoreAllMocks();
  await deleteBiometrics();
  jest.spyOn(biometrics, "getSensor").mockResolvedValue("fingerprint");
});

describe("the password", () => {
  async function changePassword(answers = {}) {
    const opened = open(<UpdatePassword />, answers);
    fill({ "New Password": "Sunny1!x", "Confirm New Password": "Sunny1!x" });
    // Two matching new passwords aren't enough: Save waits for the current one.
    expect(isEnabled("Save Changes")).toBe(false);
    fill({ "Current Password": "old" });
    await press("Save Changes");
    return opened;
  }

  // The first row is the member's own entry, which follows the change. The second belongs to
  // someone else and must keep its password.
  test.each([
    ["maria.g", "Sunny1!x"],
    ["jorge", "old"],
  ])("changes, and the fingerprint of %s then submits %p", async (username, password) => {
    await optIn(username);
    const { appContext, moves, sent } = await changePassword();
    await press("OK");
    // The record names the current password "password", though the screen hands it over as
    // oldPassword.
    expect(sent[0].record).toEqual({ newPassword: "Sunny1!x", password: "old" });
    expect(moves).toEqual([ProfileActions.UPDATE_PASSWORD_MODAL_OK_PRESSED]);
    expect(appContext.state.userData.password).toBe("Sunny1!x");
    expect(await getBiometricCredentials()).toEqual({ password, username });
  });

  test("a device that can't store the new one forgets the old one", async () => {
    await optIn("maria.g");
    // Mocked only after optIn, which needs a working store to write the entry.
    jest.spyOn(secureStorage, "set").mockRejectedValue(new Error("locked"));
    await changePassword();
    // The change still counts as a success, because the gateway has accepted it by the time the
    // storage fails.
    await screen.findByText("Account info updated!");
    expect(await getBiometricCredentials()).toBeNull();
  });

  test("a refusal changes nothing, and doesn't speak of a phone number", async () => {
    // The gateway refuses, so the steps after the request must not run: the app state keeps "old".
    const { appContext } = await changePassword({ UPDATE_PASSWORD: new Refusal("prof.401.03") });
    await screen.findByText(appContext.labels.genericErrorModal.body);
    expect(screen.queryByText(/This number/)).toBeNull();
    expect(appContext.state.userData.password).toBe("old");
  });

  test("the form for other brands names a skipped field and refuses the current password", async () => {
    const onPressSave = jest.fn();
    open(<ChangePasswordForm currentPassword="Sunny1!x" onPressSave={onPressSave} />);
    // Emptying the confirmation counts as skipping it, which brings up its own message.
    fill({ Password: "Sunny1!x", "Confirm Password": "" });
    expect(screen.getByText("Please confirm the new password")).toBeTruthy();
    // Both fields now match and are valid, so only the likeness to the current password keeps Save
    // disabled.
    fill({ "Confirm Password": "Sunny1!x" });
    expect(isEnabled("Save")).toBe(false);
    fill({ Password: "Rainy2$z", "Confirm Password": "Rainy2$z" });
    await press("Save");
    expect(onPressSave).toHaveBeenCalledWith("Rainy2$z");
  });
});

describe("biometric sign-in", () => {
  // Sends no value with the event, as the screen decides the direction from the store.
  const toggle = () => fireEvent(screen.getByRole("switch"), "valueChange");
  // Waits, because the switch follows only after the store has been read or written.
  const expectSwitch = (isOn: boolean) => waitFor(() => expect(screen.UNSAFE_getByType(Switch).props.value).toBe(isOn));

  async function verify(password: string) {
    await screen.findByText("Password Verification");
    fill({ "Enter Password": password });
    await press("Submit");
  }

  test("goes on after the password and once it is stored", async () => {
    open(<LoginSecurity />);
    // Run for a member who hasn't opted in: it must not create an entry, as the null further down
    // confirms.
    await BiometryHandler.updateCredentials("maria.g", "old");
    toggle();
    // Differs from "old" only in case, so the comparison must be exact.
    await verify("Old");
    expect(screen.getByText("This password is incorrect. Please try again.")).toBeTruthy();
    expect(screen.getByLabelText("Enter Password").props.value).toBe("");
    await verify("old");
    await screen.findByText("Other fingerprints");
    // The reminder is open, but nothing is stored until its button is pressed.
    expect(await getBiometricCredentials()).toBeNull();
    await press("OK");
    await expectSwitch(true);
    expect(await getBiometricCredentials()).toEqual({ password: "old", username: "maria.g" });
  });

  test("shows what is stored, and goes off without a question", async () => {
    await optIn("maria.g");
    open(<LoginSecurity />);
    await expectSwitch(true);
    toggle();
    await expectSwitch(false);
    expect(await getBiometricCredentials()).toBeNull();
  });

  test("can be missing from the app, and the page keeps its heading", async () => {
    const { appContext } = open(<LoginSecurity />);
    act(() => appContext.features.setRendered("BIOMETRIC_LOGIN", false));
    expect(await screen.findByRole("header", { name: "Login and Security" })).toBeTruthy();
    expect(screen.queryByRole("switch")).toBeNull();
  });

  test("stays off for an associate, who has no password", async () => {
    // The typed "" equals the remembered "", so comparing alone would let it pass; the check for
    // an empty text refuses it.
    open(<LoginSecurity />, {}, "");
    toggle();
    await verify("");
    expect(screen.getByText("This password is incorrect. Please try again.")).toBeTruthy();
  });

  // In the second row both obstacles are present, and the missing sensor is the one reported.
  test.each([
    ["fingerprint", "Another account is using Android Fingerprint"],
    [undefined, "Start by adding a fingerprint"],
  ] as const)("with the sensor %p and another member's entry says %p", async (sensor, notice) => {
    jest.spyOn(biometrics, "getSensor").mockResolvedValue(sensor);
    await optIn("jorge");
    const { appContext } = open(<LoginSecurity />);
    toggle();
    await screen.findByText(notice);
    expect(appContext.state.isBiometricLogin).toBe(false);
    // A press by one member must leave the other's entry in place.
    expect(await getBiometricCredentials()).toMatchObject({ username: "jorge" });
  });

  describe("on an iPhone", () => {
    onIPhone();

    test.each([
      ["face", "Username and Face ID"],
      ["fingerprint", "Username and Touch ID"],
      [undefined, "Username and touch/face identity"],
    ] as const)("the sensor %p is called %p", async (sensor, title) => {
      // Replaces the spy from beforeEach, and must do so before the screen opens and looks for the
      // sensor.
      jest.spyOn(biometrics, "getSensor").mockResolvedValue(sensor);
      open(<LoginSecurity />);
      expect(await screen.findByText(title)).toBeTruthy();
    });
  });
});

describe("the security questions", () => {
  const left = [ProfileActions.UPDATE_SECURITY_QUESTIONS_CANCEL_PRESSED];

  async function answerBoth() {
    await answerQuestion(1, "Pet?", " Biscuit ");
    await answerQuestion(2, "Town?", "Ames");
  }

  test("start empty, are saved trimmed, and are asked about only while unsaved", async () => {
    const { moves, pressBack, sent } = open(<UpdateSecurityQuestions />);
    expect(screen.getByLabelText("Answer 1").props.value).toBe("");
    await answerBoth();
    // The first press of back finds unsaved answers and asks. Pressing the backdrop closes the
    // question and stays on the screen, so the answers can still be saved.
    pressBack();
    await screen.findByText("Changes not saved");
    fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
    await press("Save Changes");
    await screen.findByText(/^Success! You have updated/);
    // The second request, after the one that fetched the questions. They go back in the gateway's
    // spelling, "pet?", though the form offers "Pet?".
    expect(sent[1].record).toEqual({
      questionAnswers: [
        { answer: "Biscuit", question: "pet?" },
        { answer: "Ames", question: "town?" },
      ],
    });
    expect(isEnabled("Save Changes")).toBe(false);
    // Nothing is unsaved now, so back leaves at once, and the list holds this single move.
    pressBack();
    expect(moves).toEqual(left);
  });

  // Without a callback the error modal shows and the screen is left; with one, the owner is called
  // and no navigation happens.
  test.each([undefined, jest.fn()])(
    "a failed save leads to the profile, unless the owner takes it (%#)",
    async (callback) => {
      const answers = { UPDATE_SECURITY_QUESTIONS: new Refusal("any") };
      const { moves } = open(<UpdateSecurityQuestions failureCallback={callback} />, answers);
      await answerBoth();
      await press("Save Changes");
      if (callback) await waitFor(() => expect(callback).toHaveBeenCalled());
      else await screen.findByText("Sorry, looks like something isn't working");
      expect(moves).toEqual(callback ? [] : left);
    },
  );
});

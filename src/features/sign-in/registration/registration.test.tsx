/*
 * Walks through the steps of registration one at a time, from the eligibility check to the review.
 * Each test opens a single step through the open helper, acts as the member and then looks at
 * three results: the navigation actions raised, the records sent and the registration data left in
 * the state. The steps share that state in the app, so several tests fill it beforehand or change
 * it midway, as another step would. Answers wrapped in inTurn are used up in order, which ties
 * such tests to the sequence of their presses.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import type { AppStateActions } from "../../../app/state/AppStateActions";
import { RegistrationActions as Actions, EligibilityActions } from "../../../navigation/actions";
import { secureStorage } from "../../../platform/secureStorage";
import { answerQuestion, fill, findMember, isEnabled, press } from "../../../testing/fillForms";
import { inTurn, lostConnection, openScreen, Refusal } from "../../../testing/openScreen";
import type { RegistrationData } from "../../../types";
import { getPingCookie, setPingCookie } from "../shared/signInStorage";
import {
  AddRecoveryNumber,
  AddRecoveryNumberRegistration,
  EditInformation,
  Eligibility,
  EmailAddress,
  ReviewInformation,
  SecurityQuestions,
  UsernamePassword,
} from ".";
import { EligibilityByNameForm } from "./eligibility/EligibilityByNameForm";

/**
 * The spaces around " Biscuit " let the review test show that the request carries the answer
 * trimmed.
 */
const entered: Partial<RegistrationData> = {
  accountRecovery: { phoneNumber: "5155550117", phoneType: "TEXT", wasSetEarly: false },
  emailAddress: "maria@example.com",
  password: "Sunny1!x",
  questions: [
    { answer: " Biscuit ", question: "pet?" },
    { answer: "Ames", question: "town?" },
  ],
  username: "maria.g",
};

/**
 * Opens a step with the given data laid over the initial registration state. Answers are spread
 * after the default question list, so a test can replace that list by using its request name.
 * isRendered says yes to every feature but TWO_FACTOR_AUTHENTICATION, which follows
 * hasSecondFactor.
 */
function open(step: ReactElement, answers = {}, data: Partial<RegistrationData> = {}, hasSecondFactor = true) {
  const questions = { GET_SECURITY_QUESTIONS_REGISTRATION: { questions: ["pet?", "town?", "car?"] } };
  const opened = openScreen(step, { ...questions, ...answers }, ({ features, state }) => {
    state.registrationData = { ...state.registrationData, ...data };
    jest
      .spyOn(features, "isRendered")
      .mockImplementation((name) => name !== "TWO_FACTOR_AUTHENTICATION" || hasSecondFactor);
  });
  return { ...opened, stored: () => opened.appContext.state.registrationData };
}

describe("eligibility", () => {
  const check = (answer: unknown, data?: Partial<RegistrationData>) =>
    open(<Eligibility />, { CHECK_REGISTRATION_ELIGIBILITY_V2: answer }, data);
  const secondFactor = { threatAssessment: { suggestedAction: "2ndFactor" } };
  const memberContactDetails = [{ type: "EMAIL", value: "maria@example.com" }];

  test.each([
    [{}, Actions.ELIGIBILITY_FIND_MY_INFO_PRESSED],
    [{ ...secondFactor, memberContactDetails }, Actions.ELIGIBILITY_FIND_MY_INFO_PRESSED_2FA],
    [secondFactor, Actions.ADD_ACCOUNT_RECOVERY_NUMBER_PRESSED],
  ])("the answer %j leads on by %s, without another member's entries", async (answer, action) => {
    // The screen has checked nobody yet, so its first success clears the entries already in place
    // before the answer is stored.
    const { moves, sent, stored } = check({ ...answer, firstName: "maria" }, entered);
    await findMember();
    await waitFor(() => expect(moves).toEqual([action]));
    expect(sent[0].record).toMatchObject({
      dateOfBirth: "06/12/1984",
      hcid: "ZKA902415736",
      lastName: "O'Neil",
      pingCookie: null,
      zipCode: "50309",
    });
    expect(stored()).toMatchObject({ eligibility: { firstName: "maria" }, password: "", questions: [] });
  });

  test("a changed e-mail address outlasts another look at the first step, for the same member", async () => {
    const { appContext, moves, stored } = check({ memberContactDetails });
    await findMember();
    await waitFor(() => expect(moves).toHaveLength(1));
    expect(stored().emailAddress).toBe("maria@example.com");
    // Plays the member's edit on a later step. The next check has to write it back after the
    // plan's address was stored.
    act(() => void appContext.appStateActions.registration.setEmail("m@ab.org"));
    await press("Find My Info");
    await waitFor(() => expect(moves).toHaveLength(2));
    expect(stored().emailAddress).toBe("m@ab.org");
    // Each round changes one half of what identifies the member, first the ID, then the birth
    // date. The new ID stays in the form for the second round. The count is the total of moves so
    // far, one per successful check.
    for (const [count, other] of [
      [3, { "Member ID": "ZKA902415737" }],
      [4, { "Date of Birth MM/DD/ Y Y Y Y": "06/12/2001" }], // a child, under the same ID
    ] as const) {
      fill(other);
      await press("Find My Info");
      await waitFor(() => expect(moves).toHaveLength(count));
      expect(stored().emailAddress).toBe("maria@example.com");
      act(() => void appContext.appStateActions.registration.setEmail("m@ab.org"));
    }
  });

  test("a device cookie that can't be read counts as none", async () => {
    const read = jest.spyOn(secureStorage, "get").mockRejectedValue(new Error("the keystore is broken"));
    const { moves, sent } = check({});
    await findMember();
    await waitFor(() => expect(moves).toHaveLength(1));
    expect(sent[0].record).toHaveProperty("pingCookie", null);
    // Gives the storage its own read back for the tests that follow.
    read.mockRestore();
  });

  test("a field that was left empty or wrong says so", () => {
    check({});
    // An empty ID gets the "required" text, while "00000" has five digits and is still refused.
    fill({ "Member ID": "", "Zip Code": "00000" });
    expect(screen.getByText("Member ID is required")).toBeTruthy();
    expect(screen.getByText("Please provide a valid zip code")).toBeTruthy();
    expect(isEnabled("Find My Info")).toBe(false);
  });

  test.each(["reg.401.01", "egb.401.00"])(
    "a failed match (%s) is told on the page, then with a way out",
    async (code) => {
      // The first refusal raises the banner count to 1 and the second to 2, which switches to the
      // "still" text.
      const { moves } = check(inTurn(new Refusal(code), new Refusal("reg.401.04")));
      await findMember();
      await screen.findByText(/^Hmmm... We couldn't find/);
      await press("Find My Info");
      await screen.findByText(/^We still couldn't find/);
      expect(screen.queryByText("No account found")).toBeNull();
      expect(moves).toEqual([]);
    },
  );

  test("after a lost connection the member tries again with the same entries; a refusal leads to the login page", async () => {
    // The first failure has a code from the try-again list, so OK doesn't navigate. "reg.401.02"
    // isn't on it, so the second OK goes to the login page.
    const { moves } = check(inTurn(lostConnection, new Refusal("reg.401.02")));
    await findMember();
    await press("OK");
    expect(moves).toEqual([]);
    await press("Find My Info");
    await press("OK");
    expect(moves).toEqual([EligibilityActions.MODAL_LOGIN_PRESSED]);
  });

  test("a member who has an account is offered its recovery", async () => {
    const { moves } = check(new Refusal("reg.422.01"));
    await findMember();
    fireEvent.press(await screen.findByText("Forgot Username or Password?"));
    expect(moves).toEqual([EligibilityActions.FORGOT_USERNAME_PASSWORD_PRESSED]);
  });

  test("a member who needs a caregiver is told that it doesn't work", async () => {
    const { appContext, moves } = check({ caregiverRequired: true });
    await findMember();
    await screen.findByText(appContext.labels.genericErrorModal.title);
    expect(moves).toEqual([]);
  });

  test("the form by name wants a first name and no ZIP code", async () => {
    const onPressSubmit = jest.fn();
    open(<EligibilityByNameForm onPressCancel={jest.fn()} onPressSubmit={onPressSubmit} />);
    fill({ "Last Name": "Roy", "Member ID": "ZKA902415736" });
    // The date input is found by its placeholder, with the option that lets the query reach
    // elements hidden from accessibility.
    fireEvent.changeText(screen.getByPlaceholderText("mm/dd/yyyy", { includeHiddenElements: true }), "06/12/1984");
    expect(isEnabled("Next")).toBe(false);
    fill({ "First Name": "Inés" });
    await press("Next");
    expect(onPressSubmit).toHaveBeenCalledWith({
      dateOfBirth: "06/12/1984",
      firstName: "Ines",
      hcid: "ZKA902415736",
      lastName: "Roy",
    });
  });
});

describe("user name and password", () => {
  test("the checklist marks the rules as the member types, and an error waits until the field is left", () => {
    open(<UsernamePassword />, {}, entered);
    const field = screen.getByLabelText("Username");
    fireEvent(field, "focus");
    // Before any typing a rule stands without a verdict. Then "sun" fails the length with 3
    // characters but passes the rule on spaces.
    expect(screen.getByLabelText("Use 6 - 19 characters")).toBeTruthy();
    fireEvent.changeText(field, "sun");
    expect(screen.getByLabelText("Unmatched condition: Use 6 - 19 characters")).toBeTruthy();
    expect(screen.getByLabelText("Matched condition: Do not use spaces")).toBeTruthy();
    expect(screen.queryByText("Please provide a valid username")).toBeNull();
    fireEvent(field, "blur");
    expect(screen.getByText("Please provide a valid username")).toBeTruthy();
    expect(screen.queryByText("Username Requirements")).toBeNull();
    // Only the user name changes here, yet the untouched password "Sunny1!x" gets an error, so its
    // check takes the user name into account.
    fill({ Username: "sunshine" });
    expect(screen.getByText(/^This password does not meet/)).toBeTruthy();
    expect(isEnabled("Continue")).toBe(false);
  });

  // A taken name may come as a refusal or as a successful answer with suggestions; both must lead
  // to the same error at the field.
  test.each([
    [<UsernamePassword key="step" />, new Refusal("reg.422.03"), "Continue"],
    [<EditInformation key="edit" />, { usernameSuggestions: ["maria.g1"] }, "Save"],
  ])("a taken name is told at its field until it changes (%#)", async (step, taken, button) => {
    const { moves, stored } = open(step, { VALIDATE_USERNAME: inTurn(taken, {}) }, entered);
    fill({ Username: "maria.b", Password: "Rainy2$z", "Confirm Password": "Rainy2$z" });
    await press(button);
    await screen.findByText("Username is unavailable");
    // Nothing is stored while the name is refused, not even the valid new password.
    expect(stored()).toMatchObject({ password: "Sunny1!x", username: "maria.g" });
    fill({ Username: "maria.c" });
    expect(screen.queryByText("Username is unavailable")).toBeNull();
    await press(button);
    await waitFor(() => expect(moves).toHaveLength(1));
    expect(stored()).toMatchObject({ password: "Rainy2$z", username: "maria.c" });
  });

  test("given rules replace the usual ones, in the checklists and for Continue", () => {
    // Builds a rule that accepts just one text. "me" has 2 characters and would fail the usual
    // length of 6 to 19, so it passes only if the given rules replace the usual ones.
    const only = (text: string) => [{ errorMessage: `Type ${text}`, isValid: (input: string) => input === text }];
    open(<UsernamePassword passwordValidators={only("pw")} usernameValidators={only("me")} />, {}, entered);
    expect(isEnabled("Continue")).toBe(false);
    fireEvent(screen.getByLabelText("Username"), "focus");
    expect(screen.getByText("Type me")).toBeTruthy();
    fill({ Username: "me", Password: "pw", "Confirm Password": "pw" });
    expect(screen.queryByText(/^This password does not meet/)).toBeNull();
    expect(isEnabled("Continue")).toBe(true);
  });

  test("Cancel ends the session with the entries", async () => {
    const { appContext, moves, stored } = open(<UsernamePassword />, {}, entered);
    // Taken before Cancel to be compared with the executor afterwards: a different object shows
    // that the session was replaced. That may happen later than the press, hence the wait.
    const executor = appContext.getServiceExecutor();
    await press("Cancel");
    expect(moves).toEqual([Actions.REGISTRATION_CANCELED]);
    expect(stored().password).toBe("");
    await waitFor(() => expect(appContext.getServiceExecutor() === executor).toBe(false));
  });
});

test.each([
  [true, false, Actions.EMAIL_ADDRESS_GO_TO_RECOVERY_NUMBER],
  [true, true, Actions.EMAIL_ADDRESS_CONTINUE_PRESSED],
  [false, false, Actions.EMAIL_ADDRESS_CONTINUE_PRESSED],
])("second factor %p, number given %p: the e-mail step raises %s", async (hasSecondFactor, wasSetEarly, action) => {
  const { moves, stored } = open(<EmailAddress />, {}, { accountRecovery: { wasSetEarly } }, hasSecondFactor);
  fill({ "Email Address": "m@example.com", "Confirm Email Address": "m@example.com" });
  await press("Continue");
  expect(moves).toEqual([action]);
  expect(stored().emailAddress).toBe("m@example.com");
});

test.each([
  [<AddRecoveryNumber key="text" />, "Text", ["Send Code", "Okay"], true],
  [<AddRecoveryNumber key="voice" />, "Voice", ["Call Me Now"], true],
  [<AddRecoveryNumberRegistration key="later" />, "Text", ["Continue"], false],
])("a recovery number is kept, and gets the code when it comes early (%#)", async (step, type, buttons, isEarly) => {
  const { appContext, moves, stored } = open(step);
  const phoneType = type.toUpperCase();
  fireEvent.press(screen.getByRole("radio", { name: new RegExp(`${type} Number`) }));
  fill({ "Enter Phone Number (XXX) XXX-XXXX": "(515) 555-0117" });
  // The order matters because "Okay" belongs to the modal that "Send Code" opens. A voice number
  // has no modal and needs one press.
  for (const button of buttons) await press(button);
  expect(moves).toEqual([
    isEarly
      ? Actions.REGISTRATION_FIND_MY_INFO_2FA_SEND_CODE_PRESSED
      : Actions.ADD_ACCOUNT_RECOVERY_NUMBER_REGISTRATION_PRESSED,
  ]);
  // The typed "(515) 555-0117" is stored as ten digits, and wasSetEarly is true only for the step
  // that also selects the number for a code.
  expect(stored().accountRecovery).toEqual({ phoneNumber: "5155550117", phoneType, wasSetEarly: isEarly });
  expect(appContext.state.twoFactorAuthenticationData.selectedContactInfo).toEqual(
    isEarly ? { contact: "5155550117", contactType: "PHONE", phoneType } : undefined,
  );
});

describe("security questions", () => {
  test("no question and no answer can be given twice", async () => {
    const { moves, stored } = open(<SecurityQuestions />);
    await answerQuestion(1, "Pet?", "Biscuit");
    fireEvent.press(screen.getByRole("combobox", { name: /^Security Question 2/ }));
    // Three questions exist and "pet?" is taken, so two are left and the numbering runs to 2.
    expect(screen.getAllByRole("button", { name: /\d of \d$/ })).toHaveLength(2);
    await press("Town?. 1 of 2");
    // This differs from "Biscuit" only in case and a trailing space, so it counts as the same
    // answer, and both fields show the error.
    fill({ "Answer 2": "biscuit " });
    expect(screen.getAllByText("Please provide a valid answer")).toHaveLength(2);
    expect(isEnabled("Continue")).toBe(false);
    fill({ "Answer 2": "Ames" });
    await press("Continue");
    expect(moves).toEqual([Actions.SECURITY_QUESTIONS_CONTINUE_PRESSED]);
    expect(stored().questions).toEqual([
      { answer: "Biscuit", question: "pet?" },
      { answer: "Ames", question: "town?" },
    ]);
  });

  test("without questions the member is told and led back", async () => {
    const { moves } = open(<SecurityQuestions />, { GET_SECURITY_QUESTIONS_REGISTRATION: new Refusal("any") });
    await press("OK");
    expect(moves).toEqual([Actions.SECURITY_QUESTIONS_FAILURE_MODAL_PRESSED]);
  });

  test("an empty list is told as an error", async () => {
    // The request succeeds here but brings no questions, which has to end in the generic error.
    const { appContext } = open(<SecurityQuestions />, { GET_SECURITY_QUESTIONS_REGISTRATION: {} });
    expect(await screen.findByText(appContext.labels.genericErrorModal.body)).toBeTruthy();
  });
});

type Save = (registration: AppStateActions["registration"]) => unknown;

// A row holds a step, a field, the text typed there, the text expected after a save from
// elsewhere, and that save. In the third row the saved "5155550199" is shown as "(515) 555-0199".
test.each<[ReactElement, string, typed: string, saved: string, Save]>([
  [<UsernamePassword key="1" />, "Username", "maria.b", "maria.c", (to) => to.setUsername("maria.c")],
  [<EmailAddress key="2" />, "Confirm Email Address", "maria@example.com", "m@ab.org", (to) => to.setEmail("m@ab.org")],
  [
    <AddRecoveryNumberRegistration key="3" />,
    "Enter Phone Number (XXX) XXX-XXXX",
    "(515) 555-0117",
    "(515) 555-0199",
    (to) => to.setAccountRecoveryNumber("5155550199", "VOICE"),
  ],
  [
    <SecurityQuestions key="4" />,
    "Answer 1",
    "Waffle",
    "Cookie",
    (to) => to.setSecurityQuestions([{ answer: "Cookie", question: "pet?" }, ...(entered.questions ?? []).slice(1)]),
  ],
])("a step that is shown again holds what was saved last (%#)", async (step, label, typed, saved, save) => {
  const { appContext, comeBack, moves } = open(step, {}, entered);
  // A function, so that the field is looked up again after comeBack instead of reusing a node from
  // an earlier render.
  const field = () => screen.getByLabelText(label);
  // On steps without radio buttons the list is empty and the loop does nothing. The number step
  // starts empty, so it needs a type before Continue works.
  for (const type of screen.queryAllByRole("radio", { name: /Text Number/ })) fireEvent.press(type);
  fill({ [label]: typed });
  comeBack(); // from the terms of use
  expect(field()).toHaveDisplayValue(typed);
  await press("Continue");
  await waitFor(() => expect(moves).toHaveLength(1));
  // Changes the saved entries while the step is out of the member's hands; act has the screen take
  // in the update before the checks.
  act(() => void save(appContext.appStateActions.registration));
  comeBack();
  expect(field()).toHaveDisplayValue(saved);
  // The saved value must fill the whole step, for example both e-mail fields, or Continue would be
  // disabled.
  expect(isEnabled("Continue")).toBe(true);
});

describe("review", () => {
  test("a failed registration can be sent again; a successful one leaves only the device's cookie", async () => {
    // The first try loses the connection and the second succeeds, so the entries must still be
    // complete for the second request.
    const answers = { REGISTRATION_V2: inTurn(lostConnection, { pingCookie: "known" }) };
    const { moves, sent, stored } = open(<ReviewInformation />, answers, { ...entered, rememberDevice: true });
    for (const text of ["••••••••", "(515) 555-0117", "Pet?"]) expect(screen.getByText(text)).toBeTruthy();
    expect(screen.queryByText(/Biscuit|Sunny/)).toBeNull();
    await press("Register");
    await press(/^OK/i);
    await press("Register");
    await press("Log In");
    // The answer goes out trimmed, and wasSetEarly isn't part of the request.
    expect(sent[1].record).toEqual({
      accountRecovery: { number: "5155550117", type: "TEXT" },
      email: "maria@example.com",
      password: "Sunny1!x",
      questionAnswers: [
        { answer: "Biscuit", question: "pet?" },
        { answer: "Ames", question: "town?" },
      ],
      saveCookie: true,
      username: "maria.g",
    });
    expect(moves).toEqual([Actions.REGISTRATION_SUCCESS_MODAL_PRESSED]);
    expect(stored().password).toBe("");
    expect(await getPingCookie()).toBe("known");
  });

  test("a device that the member doesn't want remembered keeps no cookie", async () => {
    // An older cookie is stored first, so the check at the end shows that the new one didn't
    // replace it and that it wasn't removed.
    await setPingCookie("of an earlier day");
    open(<ReviewInformation />, { REGISTRATION_V2: { pingCookie: "new" } }, { ...entered, rememberDevice: false });
    await press("Register");
    await screen.findByText("Success!");
    expect(await getPingCookie()).toBe("of an earlier day");
  });

  test("the edit step saves only while every group is valid", async () => {
    const { moves, stored } = open(<EditInformation />, {}, entered);
    const number = "Account Recovery Text Number";
    for (const [field, wrong, right] of [
      [number, "515", "5155550199"],
      ["Email Address", "m@example.com", "maria@example.com"],
      ["Answer 2", "A", "Boone"],
    ]) {
      fill({ [field]: wrong });
      expect(isEnabled("Save")).toBe(false);
      fill({ [field]: right });
    }
    fill({ "Email Address": "m@example.com", "Confirm Email Address": "m@example.com" });
    await press("Save");
    await waitFor(() => expect(moves).toEqual([Actions.EDIT_YOUR_INFORMATION_SAVE_PRESSED]));
    expect(stored()).toMatchObject({
      accountRecovery: { phoneNumber: "5155550199" },
      emailAddress: "m@example.com",
      questions: [{ question: "pet?" }, { answer: "Boone" }],
    });
  });

  test("leaving the edit step asks only after a change", async () => {
    const { moves, pressBack, stored } = open(
      <EditInformation />,
      {},
      { ...entered, accountRecovery: { wasSetEarly: false } },
    );
    expect(screen.queryByRole("radio")).toBeNull();
    // Filling in the saved address again is no change, so the back press leaves at once.
    fill({ "Email Address": "maria@example.com" });
    pressBack();
    expect(moves).toEqual(["back"]);
    // Now there is a change: the back press alone doesn't leave, and the Continue that follows
    // does so without saving the new name.
    fill({ Username: "maria.b" });
    pressBack();
    expect(moves).toEqual(["back"]);
    await press("Continue");
    expect(moves).toEqual(["back", "back"]);
    expect(stored().username).toBe("maria.g");
  });
});

/*
 * Covers the question screens of the sign-in and the recovery, with supplied server answers and a
 * prepared app state. Each group has its own open helper, because one screen reads the question
 * from the member context and the other from the recovery data; the helper for answering is
 * shared, since both use the same view.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { saveToStorage } from "../../../app/shared/storage";
import { ForgotUserNamePasswordActions, LoginActions } from "../../../navigation/actions";
import { openScreen, Refusal } from "../../../testing/openScreen";
import { AnswerSecurityQuestion, MedicaidSecurityQuestion } from ".";

const SIGN_IN = "POST public/auth/answers/validation";
const RECOVER = "POST public/fup/answers/validation";
/**
 * The text starts with a small letter on purpose: the field is looked up under a capital one,
 * which also tests the label.
 */
const question = { id: "7", question: "name of your first pet?" };

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

function answer(text: string) {
  fireEvent.changeText(screen.getByLabelText("Name of your first pet?"), text);
  press("Continue");
}

beforeEach(() => saveToStorage("NOT_NOW_PRESSED", "OPT_OUT"));

describe("at sign-in", () => {
  const open = (answers: Record<string, unknown>, questions = [question]) =>
    openScreen(<MedicaidSecurityQuestion />, answers, ({ state }) => {
      state.memberContext = { questions };
    });

  test("a wrong answer stays for correction, the right one signs the member in", async () => {
    // Kept in a variable so that the refusal can be exchanged for an accepted answer while the
    // screen stays open.
    const answers: Record<string, unknown> = { [SIGN_IN]: new Refusal("validateSecurityAnswer.401.00") };
    const { appContext, moves, sent } = open(answers);
    answer("Rx");
    await screen.findByText("Your response did not match our records. Please try again.");
    // The refused text is still in the field, so the member can correct it.
    expect(screen.getByLabelText("Name of your first pet?")).toHaveProp("value", "Rx");

    answers[SIGN_IN] = { stateLob: "IAMCD" };
    // The surrounding spaces are dropped on the way: the request below carries "Rex".
    answer(" Rex ");
    // A second press while the request runs. The count of two below is one refused and one
    // accepted answer, so this press must add none.
    press("Continue");
    await waitFor(() => expect(moves).toEqual([LoginActions.LOGIN_PRESSED]));
    expect(sent.filter(({ request }) => request === SIGN_IN)).toHaveLength(2);
    // The question's id is the string "7" in the state and the number 7 in the request.
    expect(sent[1].record).toEqual({ questionAnswers: [{ answer: "Rex", questionId: 7 }], saveCookie: false });
    // The answer's "IAMCD" is kept as "IA" in the member context.
    expect(appContext.state).toMatchObject({ isLoggedIn: true, memberContext: { stateLob: "IA" } });
  });

  test("a member without a question reads of the failure and goes back", () => {
    // An empty list leaves the screen without a question, so the error is there as soon as it
    // mounts.
    const { moves } = open({}, []);
    press("OK");
    expect(moves).toEqual(["back"]);
  });
});

describe("of a member who forgot the user name", () => {
  const open = (validation: unknown) =>
    openScreen(<AnswerSecurityQuestion />, { [RECOVER]: validation }, ({ state }) => {
      state.fupData.question = question;
    });

  test("the right answer brings the user name", async () => {
    const { appContext, moves } = open({ username: "~maria" });
    answer("Rex");
    await waitFor(() =>
      expect(moves).toEqual([ForgotUserNamePasswordActions.ANSWER_SECURITY_QUESTION_CONTINUE_PRESSED]),
    );
    // The tilde before the name in the answer is gone once it is stored.
    expect(appContext.state.fupData.username).toBe("maria");
  });

  test("a disabled account is told of by whom to call", async () => {
    const { moves } = open(new Refusal("fup.403.01"));
    answer("Rex");
    await screen.findByText("Your account has been disabled. Please call Member Services for assistance.");
    press("OK");
    // The button has to close the dialog as well as navigate; both are checked.
    expect(screen.queryByText(/has been disabled/)).toBeNull();
    expect(moves).toEqual([ForgotUserNamePasswordActions.ACCOUNT_DISABLED_MODAL_OKAY_PRESSED]);
  });
});

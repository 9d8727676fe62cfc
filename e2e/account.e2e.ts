/*
 * Drives the account screens in a browser: registration, a forgotten user name or password, a
 * temporary password, and changes in the profile. Each test opens a page of its own and hands it
 * to `visitForms`, which adds form steps to the general helpers of `visit`. Those steps find
 * fields and buttons by the app's own labels, so the language given there must be the one in which
 * the page was opened. What a test sets early, such as the second factor, steers the screens that
 * follow.
 */
import type { Page } from "playwright-core";
import { buildLabelTree } from "../src/labels";
import { expectAccessible, openApp } from "./support/app";
import { visit } from "./support/visit";

const PASSWORD = "Sunny1!x";

/** The steps that the roads share, in the words of one language. */
function visitForms(page: Page, language = "EN") {
  const labels = buildLabelTree(language);
  const { eligibility, securityQuestions } = labels.registration;
  const { isAt, press, ...more } = visit(page);
  // The exact name keeps "Password" from also finding "Confirm Password". If several screens of
  // the stack hold a field of that name, the last one in the document is taken.
  const field = (name: string) => page.getByRole("textbox", { exact: true, name }).last();
  // Fills one field after another in the order in which the object lists them, so the last name
  // listed is where the focus stays.
  const fill = async (texts: Record<string, string>) => {
    for (const [name, text] of Object.entries(texts)) await field(name).fill(text);
  };
  return {
    ...more,
    field,
    fill,
    isAt,
    labels,
    press,
    sees: (text: string | RegExp) => page.getByText(text).last().waitFor(),

    // The default number leads to a match, any other text can be passed to make the search fail.
    // All four fields are filled anew, so a second call also replaces the wrong number of the
    // first.
    async findMember(memberId = "ZKA902415736") {
      await fill({
        [eligibility.lastNameInput.label]: "Whitaker",
        [eligibility.dateOfBirthInput.accessibilityLabel]: "06/12/1984",
        [eligibility.zipCodeInput.label]: "50309",
        [eligibility.memberIdInput.label]: memberId,
      });
      await press(eligibility.buttonContainer.primaryButtonTitle);
    },

    /** Leaves the focus in the last answer: the next press must land although the checklist under it closes. */
    async answerQuestions() {
      await isAt(securityQuestions.screenTitle);
      for (const [index, answer] of ["Biscuit", "Ames"].entries()) {
        // Labels count from 1 and the index from 0: for index 0, "%1" becomes "1" and the answer
        // goes into the field whose label ends in 1. The pattern is tied only to the start, so the
        // button may have more text after its label.
        await press(new RegExp(`^${securityQuestions.question.dropDownLabel.replace("%1", `${index + 1}`)}`));
        // Picks an option by its number instead of its wording, which works in both languages. The
        // blank after the 1 keeps option 10 from matching.
        await press(/\?\. 1 /);
        await fill({ [`${securityQuestions.answer.fieldLabel} ${index + 1}`]: answer });
      }
      await expectAccessible(page);
    },

    async enterCode() {
      await fill({ [labels.securityCode.textFieldTitle]: "123456" });
      // A name given as text matches in part, so several radio buttons can carry this header. The
      // first of them is chosen.
      await page.getByRole("radio", { name: labels.securityCode.rememberMyDeviceHeader }).first().click();
      await press(labels.securityCode.nextButtonText);
    },

    // Has to run before the member is looked up or signs in, for it changes what those roads ask.
    // The first pattern fits both languages, while the panel's own texts are English in either.
    // Going back twice leaves the panel and then the information screen.
    async askForSecondFactor() {
      await press(/^(More information|Más información)$/);
      await press("Admin Panel");
      await page.getByRole("switch", { name: "Ask for second factor" }).click();
      await page.goBack();
      await page.goBack();
    },
  };
}

test("a new member registers past a failed match and a taken name, edits the entries and signs in", async () => {
  const page = await openApp();
  const { answerQuestions, field, fill, findMember, isAt, press, sees, signIn } = visitForms(page);

  await press("Register Here", "link");
  await press("Where can I find my Member ID?");
  // The failed search must leave the member on the same form, which the next lines check before
  // the right number is entered.
  await findMember("wrong");
  await sees(/^Hmmm... We couldn't find an exact match/);
  await isAt("Let's get started");
  await findMember();

  await isAt("Hello Marisol");
  await fill({ Username: "marisol", Password: PASSWORD, "Confirm Password": PASSWORD });
  await press("Continue");
  await sees("Username is unavailable");
  await fill({ Username: "mwhitaker" });
  await press("Continue");

  await isAt("Email address");
  expect(await field("Email Address").inputValue()).toBe("marisol.whitaker@example.com");
  await press("Continue");

  await isAt("Step 3 of 5");
  await page.getByRole("radio", { name: "Text Number" }).click();
  await fill({ "Enter Phone Number (XXX) XXX-XXXX": "5155550117" });
  await press("Continue");

  await answerQuestions();
  await press("Continue");

  await isAt("Account Information");
  await press("edit your information.", "link");
  await isAt("Edit your information");
  await fill({ Username: "marisol" });
  await press("Save");
  // The name "marisol" is taken here as well. Waiting until the invalid field has the focus makes
  // sure that the refusal has arrived before the entries are corrected.
  await page.locator("input[aria-invalid=true]:focus").waitFor();
  await fill({ "Answer 1": "Waffles", Username: "marisol.w" });
  await press("Save");
  await page.getByText("marisol.w", { exact: true }).waitFor();
  await page.goBack();
  await isAt("Keep your account safe");
  // The answer was "Biscuit" when this step was left. "Waffles" shows that the edit form and the
  // steps work on the same entries.
  expect(await field("Answer 1").inputValue()).toBe("Waffles");
  await press("Continue");
  await isAt("Account Information");
  await press("Register");
  await isAt("Success!");
  await press("Log In");

  await signIn("marisol.w", PASSWORD);
  await press("Close onboarding");
  await isAt("Welcome Marisol,");
});

test("in Spanish, a new member registers with a code to a new number, and the device is remembered", async () => {
  const page = await openApp({ locale: "es-US" });
  const { answerQuestions, askForSecondFactor, enterCode, fill, findMember, isAt, labels, press, sees, signIn } =
    visitForms(page, "ES");
  const { addRecovery } = labels.twoFactorAuthentication;
  const { emailAddress, navigator, reviewInformation, usernamePassword } = labels.registration;
  const names = usernamePassword.userInputsContainer;

  await askForSecondFactor();
  await press(labels.login.registration.register, "link");
  await findMember();
  await press(labels.twoFactorAuthentication.addRecoveryNumber);
  await page.getByRole("radio", { name: addRecovery.radioOptionVoice }).last().click();
  await fill({ [addRecovery.phoneNumberInputTitle]: "5155550199" });
  await press(addRecovery.primaryButtonTitleVoice);
  await sees(/0199/);
  await enterCode();

  await isAt(navigator.usernamePassword);
  await fill({ [names.username]: "mwhitaker", [names.password]: PASSWORD, [names.confirmPassword]: PASSWORD });
  await press("Continuar");
  await isAt(emailAddress.screenTitle);
  await press("Continuar");
  await answerQuestions();
  await press("Continuar");
  await isAt(reviewInformation.userGreeting);
  await sees("¿Cómo se llamaba su escuela primaria?");
  await press(reviewInformation.buttonGroup.primaryButtonTitle);
  await isAt(reviewInformation.successModal.title);
  await press(reviewInformation.successModal.primaryButtonTitle);

  // The second factor is still switched on. No code is entered between this login and the welcome,
  // because the device was remembered during registration.
  await signIn("mwhitaker", PASSWORD);
  await isAt("¡Le damos la bienvenida a nuestra aplicación!");
});

test("a member gets the user name back by an answer, sets a password by a code, and replaces a temporary one", async () => {
  const page = await openApp();
  const { askForSecondFactor, enterCode, fill, findMember, isAt, press, sees, signIn } = visitForms(page);

  await press(/^Forgot/);
  await findMember();
  await fill({ "In what city did you have your first job?": "Ames" });
  await press("Continue");
  await sees("User48213");
  await page.goBack();

  // The first road was answered with a security question. From here on the same search leads to a
  // code instead.
  await askForSecondFactor();
  await press(/^Forgot/);
  await findMember();
  await page.getByRole("radiogroup", { name: "Voice Numbers" }).getByRole("radio").click();
  await press("Call Me Now");
  await enterCode();
  await isAt("We found you");
  await fill({ "New Password": PASSWORD, "Confirm New Password": PASSWORD });
  await press("Continue");
  await isAt("Password updated");
  await press("Log In");

  await signIn("User48213", "temporary");
  // The confirmation comes before the password that it repeats, so the two agree only once the
  // last field is filled.
  await fill({
    "Enter Temporary Password": "temporary",
    "Confirm New Password": PASSWORD,
    "Enter New Password": PASSWORD,
  });
  await isAt("Please reset your password.");
  await press("Save");
  await isAt("Password updated!");
  await press("Log In");
  await page.getByRole("form").waitFor();
});

test("a signed-in member changes the password and the security questions, and tries the fingerprint", async () => {
  const page = await openApp();
  const { answerQuestions, fill, isAt, press, sees, signIn } = visitForms(page);
  await signIn();
  await press("Close onboarding");
  await press(/^More,/, "tab");
  await press("Profile");

  await press(/^Update Password/);
  await isAt("Update password");
  await fill({ "Current Password": "secret", "New Password": PASSWORD, "Confirm New Password": PASSWORD });
  await press("Save Changes");
  await isAt("Account info updated!");
  await press("OK");

  await press(/^Update Security Questions/);
  await answerQuestions();
  await page.goBack();
  await isAt("Changes not saved");
  // Looked up inside the dialog, so that a button of the same name on the page below can't be
  // pressed. Cancel keeps the answers, which are then saved.
  await page.getByRole("dialog").getByRole("button", { name: "Cancel" }).click();
  await press("Save Changes");
  await sees(/^Success! You have updated/);
  await page.goBack();

  await press(/^Login and Security/);
  await isAt("Username and touch identity");
  await page.getByRole("switch", { name: "Log In Using Fingerprint" }).click();
  await isAt("Fingerprint login isn't available");
});

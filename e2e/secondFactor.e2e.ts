/*
 * Signs the same member in three times on one page to cover the second factor: by a security
 * question, by a code sent to a phone, and without either. The demand is switched on in the admin
 * panel first, and must outlast both logouts. The first two rounds give a wrong answer before the
 * right one, and check the error for accessibility.
 */
import { expectAccessible, openApp, screenshot } from "./support/app";
import { visit } from "./support/visit";

test("a member signs in with a code or an answer, until the device is remembered", async () => {
  const page = await openApp();
  const { isAt, logOut, press, signIn } = visit(page);
  // Defined before the box exists; the lookup happens at each `fill`.
  const code = page.getByRole("textbox", { name: "Security code" });

  await press("More information");
  await press("Admin Panel");
  await page.getByRole("switch", { name: "Ask for second factor" }).click();
  await expectAccessible(page);
  await page.goBack();
  await page.goBack();

  await signIn();
  await press("Answer Security Question Instead");
  const question = page.getByRole("textbox");
  await question.fill("wrong");
  await press("Continue");
  await page.getByText("Your response did not match our records. Please try again.").waitFor();
  await expectAccessible(page);
  await press("Okay");
  await question.fill("Rex");
  await press("Continue");
  await press("Close onboarding");
  await isAt("Welcome Marisol,");
  await logOut();

  await signIn();
  await page.getByRole("radiogroup", { name: "Text Numbers" }).getByRole("radio").click();
  await expectAccessible(page);
  await press("Send Code");
  await press("Okay");
  await page.getByText(/was sent to \(•••\)\s•••-0117/).waitFor();
  // Chosen before the wrong code and not chosen again, so the choice has to survive the failed
  // try.
  await page.getByRole("radio", { name: /^Remember my device/ }).click();
  await code.fill("000000");
  await press("Continue");
  await page.getByText("Security code entered was incorrect").waitFor();
  await expectAccessible(page);
  await screenshot(page, "wrong-code");
  await code.fill("123456");
  await press("Continue");
  await isAt("Welcome Marisol,");
  await logOut();

  await signIn();
  // No question or code is answered here: landing on the welcome page proves that the device was
  // remembered.
  await isAt("Welcome Marisol,");
});

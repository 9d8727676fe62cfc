import { expectAccessible, openApp, screenshot } from "./support/app";

test("a member signs in with a code sent to the phone", async () => {
  const page = await openApp();
  const press = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).click();
  await press("More information");
  await page.getByText("Admin Panel", { exact: true }).click();
  await page.getByRole("switch", { name: "Ask for second factor" }).click();
  await expectAccessible(page);
  await page.goBack();
  await page.goBack();

  await page.getByRole("textbox", { name: "Username" }).fill("member");
  await page.getByRole("textbox", { name: "Password" }).fill("secret");
  await press("Log In");
  await page.getByRole("radiogroup", { name: "Text Numbers" }).getByRole("radio").click();
  await expectAccessible(page);
  await press("Send Code");
  await press("Okay");

  await page.getByText(/was sent to \(•••\) •••-0117/).waitFor();
  await page.getByRole("radio", { name: /^Don't remember my device/ }).click();
  const code = page.getByRole("textbox", { name: "Security code" });
  await code.fill("000000");
  await press("Continue");
  await page.getByText("Security code entered was incorrect").waitFor();
  await expectAccessible(page);
  await screenshot(page, "wrong-code");

  await code.fill("123456");
  await press("Continue");
  await press("OK"); // a browser has no fingerprint sensor
  await press("Close onboarding");
  await page.getByText(/Welcome Marisol/).waitFor();
});

import { expectAccessible, openApp, screenshot } from "./support/app";

test("the app starts and lands on the login page", async () => {
  const page = await openApp();
  await page.getByRole("button", { name: "Log In" }).waitFor();
  await expectAccessible(page);
  await screenshot(page, "start");
});

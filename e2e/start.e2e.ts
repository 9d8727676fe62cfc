import { expectAccessible, openApp, screenshot } from "./support/app";

test("the app starts", async () => {
  const page = await openApp();
  await page.getByRole("heading").first().waitFor();
  await expectAccessible(page);
  await screenshot(page, "start");
});

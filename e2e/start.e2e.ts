import { expectAccessible, openApp, screenshot } from "./support/app";

test("the app starts and lands on the login page", async () => {
  const page = await openApp();
  await page.getByRole("button", { name: "Log In" }).waitFor();
  await expectAccessible(page);
  await screenshot(page, "start");
});

test("without a connection the pages behind the login page are told to be missing, and open once it is back", async () => {
  const page = await openApp();
  await page.context().route("**/otherPages-*.js", (route) => route.abort());
  await page.reload();
  const findADoctor = page.getByRole("button", { name: "Find a Doctor" });
  await findADoctor.click();
  await page.getByText("Please check your internet connection. Then, try again.").waitFor();
  await page.getByRole("button", { name: "OK" }).click();

  await page.context().unroute("**/otherPages-*.js");
  await findADoctor.click();
  await page.getByRole("heading", { name: "Find a Doctor" }).waitFor();
});

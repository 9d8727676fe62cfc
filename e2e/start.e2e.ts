import { expectAccessible, openApp, screenshot } from "./support/app";
import { visit } from "./support/visit";

test("the app starts and lands on the login page", async () => {
  const page = await openApp();
  await page.getByRole("button", { name: "Log In" }).waitFor();
  await expectAccessible(page);
  await screenshot(page, "start");
});

test("in a desktop window the app stands in a centred column, with its dialogs and tabs inside", async () => {
  const page = await openApp({ hasTouch: false, viewport: { height: 900, width: 1400 } });
  const { press, signIn } = visit(page);
  const column = { width: 480, x: 460 };
  await signIn();
  expect(await page.getByRole("dialog", { name: /^Fingerprint/ }).boundingBox()).toMatchObject(column);
  await press("OK");
  await press("Close onboarding");
  expect(await page.getByRole("tablist").boundingBox()).toMatchObject(column);
  await screenshot(page, "desktop");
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

/*
 * Checks how the app starts: on a phone, in a wide window, and while the code behind the login
 * page cannot be fetched. For the last case the requests for `laterCode` files are cut off and the
 * page is reloaded, so that only the login page's own code is there. When the files can be reached
 * again, the same page must go on without another reload.
 */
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
  // The column is 480 wide in a window of 1400, which leaves 920, or 460 on each side.
  const column = { width: 480, x: 460 };
  await signIn();
  await press("Close onboarding");
  expect(await page.getByRole("tablist").boundingBox()).toMatchObject(column);
  await screenshot(page, "desktop");
  await press(/^ID Card/);
  await press("Front of your ID card");
  // The dialog must keep to the same column as the tabs, not spread over the window.
  expect(await page.getByRole("dialog", { name: "ID Card" }).boundingBox()).toMatchObject(column);
});

test("without a connection the pages behind the login page are told to be missing, and open once it is back", async () => {
  const page = await openApp();
  // The route affects requests to come, not code that has already run, which is why the reload
  // follows.
  await page.context().route("**/laterCode-*.js", (route) => route.abort());
  await page.reload();
  const findADoctor = page.getByRole("button", { name: "Find a Doctor" });
  await findADoctor.click();
  await page.getByText("Please check your internet connection. Then, try again.").waitFor();
  await page.getByRole("button", { name: "OK" }).click();

  // Removes the route with this same pattern; the one that `openApp` laid for other hosts stays.
  await page.context().unroute("**/laterCode-*.js");
  // Pressed again without a reload: a failed fetch must not be remembered as final.
  await findADoctor.click();
  await page.getByRole("heading", { name: "Find a Doctor" }).waitFor();
});

// Each row gives the locale for the title, then the texts in the order in which they are taken
// apart below.
test.each([
  ["en-US", "Log In", "Please enter a username", /internet connection/, /^Close/, /^Pharmacy,/],
  ["es-US", "Iniciar sesión", /Escriba .*usuario/, /conexión a internet/, /^Cerrar/, /^Farmacia,/],
])("in %s the login page does without the rest, and signs in once that has come", async (locale, ...texts) => {
  const [logIn, missingName, noConnection, closeIntroduction, pharmacyTab] = texts;
  const page = await openApp({ locale });
  const { press, signIn } = visit(page);
  await page.getByRole("button", { name: logIn }).waitFor();
  await page.context().route("**/laterCode-*.js", (route) => route.abort());
  await page.reload();
  // Pressed with empty fields: the check for a missing username must work without the later code.
  await press(logIn);
  await page.getByText(missingName).waitFor();
  // These details are complete, so the login gets as far as needing the rest, and the message
  // about the connection appears.
  await signIn();
  await page.getByText(noConnection).waitFor();
  await press("OK");

  await page.context().unroute("**/laterCode-*.js");
  await signIn();
  await press(closeIntroduction);
  // The tab is named in the row's language, so the code that came late must follow the locale too.
  await page.getByRole("tab", { name: pharmacyTab }).waitFor();
});

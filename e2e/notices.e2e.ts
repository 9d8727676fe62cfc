import { expectAccessible, openApp } from "./support/app";
import { visit } from "./support/visit";

const LOGIN = "/public/auth/v2/login";
const START_UP = "/public/content/RODIVA_EN_pre_v1";
const OUTAGES = "/api/v2/incidents/unresolved.json";

const outage = {
  components: [{ id: "" }],
  incident_updates: [{ body: "<p>You can refill your prescriptions again at 5 p.m.</p>" }],
  name: "Planned outage",
};

test("a member always reads what happened and what to do", async () => {
  const page = await openApp();
  const { isAt, logOut, press, signIn } = visit(page);
  async function read(title: string, text: RegExp | string) {
    await page.getByRole("dialog", { name: title }).getByText(text).waitFor();
    await expectAccessible(page);
  }
  await press("More information");
  await press("Admin Panel");
  await page.getByRole("switch", { name: "Mock Mode" }).click();
  await page.goBack();
  await page.goBack();

  await signIn();
  await read("We can't reach our service", "Please check your internet connection. Then, try again.");
  await press("OK");

  // From here on there is a gateway.
  const answers: Record<string, object> = { [LOGIN]: { errorCode: "auth.401.00" } };
  await page.route(/\.example\.com\//, (route) => {
    const json = answers[new URL(route.request().url()).pathname] ?? {};
    return route.fulfill({ json, status: "errorCode" in json ? 401 : 200 });
  });
  await signIn();
  await read("Unable to log in", /We can't find a Zelbrona account with that username and password/);
  await page.locator(":focus", { hasText: "Unable to log in" }).waitFor(); // not the first link of the message
  await press("OK");
  await page.locator("input:focus").waitFor(); // ready for another try

  answers[LOGIN] = { memberName: { firstName: "Maria" }, stateLob: "IAMCD" };
  await signIn();
  await press("OK"); // a browser has no fingerprint sensor
  await page.clock.install();
  await press("Close onboarding");
  await isAt("Welcome Maria,");
  await page.clock.fastForward("10:00");
  await read("We logged you out.", "This is to protect your privacy");
  await press("OK");

  answers[OUTAGES] = { incidents: [outage] };
  await signIn();
  await logOut();
  await read("Planned outage", "You can refill your prescriptions again at 5 p.m.");
  await press("OK");

  answers[START_UP] = { supportedVersions: ["99.0"] };
  await signIn();
  await logOut();
  await read("We've updated the app", /download the latest version/);
  await press("Find Care");
  await isAt("Select your state");
  await page.goBack();
  await read("We've updated the app", /download the latest version/);
});

test("a member who leaves in the middle of signing in is signed out, each time", async () => {
  const page = await openApp();
  const { press, signIn } = visit(page);
  const password = page.getByRole("textbox", { name: "Password" });
  await password.waitFor();
  await page.clock.install();
  for (let turn = 0; turn < 2; turn++) {
    await signIn();
    await page.getByRole("dialog", { name: "Fingerprint login isn't available" }).waitFor();
    await page.clock.fastForward("10:00");
    await page.getByRole("dialog", { name: "We logged you out." }).waitFor();
    await press("OK");
    expect(await password.inputValue()).toBe("");
    expect(await page.evaluate(() => __bench.context.state.isLoggedIn)).toBe(false);
  }
});

import { expectAccessible, openApp } from "./support/app";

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
  const press = (name: string) => page.getByRole("button", { exact: true, name }).last().click();
  async function read(title: string, text: RegExp | string) {
    await page.getByRole("dialog", { name: title }).getByText(text).waitFor();
    await expectAccessible(page);
  }
  async function signIn() {
    await page.getByRole("textbox", { name: "Username" }).fill("member");
    await page.getByRole("textbox", { name: "Password" }).fill("secret");
    await press("Log In");
  }
  async function logOut() {
    await page.getByRole("tab", { name: /^More,/ }).click();
    await press("Log Out");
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
  await press("OK");

  answers[LOGIN] = { memberName: { firstName: "Maria" }, stateLob: "IAMCD" };
  await signIn();
  await press("OK"); // a browser has no fingerprint sensor
  await page.clock.install();
  await press("Close onboarding");
  await page.getByRole("heading", { name: "Welcome Maria," }).waitFor();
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
  await page.getByRole("heading", { name: "Select your state" }).waitFor();
  await page.goBack();
  await read("We've updated the app", /download the latest version/);
});

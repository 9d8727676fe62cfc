/*
 * Plays a member who meets the app's notices one after the other: no connection, a refused login,
 * a log-out for inactivity, an outage and an outdated version. The first test keeps one table of
 * gateway answers by path and changes it between sign-ins. An entry stays in force for the steps
 * after it, so their order matters. The second test moves the page's clock while the member is in
 * a framed page, and ends with the log-out notice.
 */
import type { Page } from "playwright-core";
import { expectAccessible, openApp } from "./support/app";
import { openHome } from "./support/dashboard";
import { visit } from "./support/visit";

const LOGIN = "/public/auth/v2/login";
const START_UP = "/public/content/RODIVA_EN_pre_v1";
const OUTAGES = "/api/v2/incidents/unresolved.json";

const outage = {
  components: [{ id: "" }],
  incident_updates: [{ body: "<p>You can refill your prescriptions again at 5 p.m.</p>" }],
  name: "Planned outage",
};

/** Turns the clock ahead, and comes back to the tab. */
async function letPass(page: Page, time: string) {
  await page.clock.fastForward(time);
  // Moving the clock leaves the tab as visible as before, so the event is sent by hand.
  await page.evaluate(() => document.dispatchEvent(new Event("visibilitychange")));
}

test("a member always reads what happened and what to do", async () => {
  const page = await openApp();
  const { isAt, logOut, press, signIn } = visit(page);
  // Checks accessibility while the dialog is still open, so a step that closes it has to come
  // after this call.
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
  // The table is read at each request, so an entry assigned later takes effect without a new
  // route. A path that has no entry gets an empty object with status 200; an errorCode in the
  // entry makes it 401.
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
  // The clock has to be installed before letPass can move it.
  await page.clock.install();
  await press("Close onboarding");
  await isAt("Welcome Maria,");
  await letPass(page, "10:00");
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
  await read("We've updated the app", /load the latest version/);
  await press("Find Care");
  await isAt("Select your state");
  await page.goBack();
  await read("We've updated the app", /load the latest version/);
  // The wait for the load starts before the press, or a quick reload could be over before anyone
  // listens.
  await Promise.all([page.waitForEvent("load"), press("Update")]);
  await page.getByRole("button", { name: "Log In" }).waitFor();
});

test("a member who is busy in a framed web page stays signed in, but not for ever", async () => {
  const page = await openHome();
  const { press } = visit(page);
  await press(/^Find Care,/, "tab");
  await press(/^Find Doctors/, "link");
  const address = page.frameLocator("iframe").getByText(/directory\.example/);
  await address.waitFor();
  await page.clock.install();

  await letPass(page, "07:00");
  // A click inside the frame doesn't reach the app's own document; what the app can see is that
  // the focus is now on the iframe. This click has to count as activity: 7 minutes before it and 7
  // after it make 14, more than the 10 that log a member out above.
  await address.click();
  await page.waitForFunction(() => document.activeElement?.tagName === "IFRAME");
  await page.clock.runFor(1000); // the app looks a moment later where the focus went
  for (let pages = 0; pages < 9; pages++) {
    await letPass(page, "07:00");
    await page.locator("iframe").evaluate((frame: HTMLIFrameElement) => {
      // The listener is added before the reload so that the load can't be missed.
      const loaded = new Promise((done) => frame.addEventListener("load", done));
      frame.contentWindow?.location.reload();
      // Resolves to nothing, because the result of evaluate is sent out of the page and an event
      // is of no use there.
      return loaded.then(() => {});
    });
  }
  await letPass(page, "07:00"); // a page that loads itself anew would look the same
  await page.getByRole("dialog", { name: "We logged you out." }).waitFor();
});

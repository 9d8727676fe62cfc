/*
 * Drives the app in a real browser and checks where the ways back lead: the browser's back button,
 * the app's own, and Back with a dialog or a framed page in front. A test opens its page, walks to
 * a screen by pressing what a member would press, goes back and waits for the heading it must land
 * on. Where the heading can't tell whether page and history still agree, it also looks at the
 * entry's key or at `history.state.steps`. Some tests reach into the page, through
 * `__bench.context` or by replacing parts of `history`, and must do so before the press that they
 * want to watch.
 */
import type { Page } from "playwright-core";
import { openApp } from "./support/app";
import { visit } from "./support/visit";

/** An older browser has only `history.go`. */
const makeOlder = (page: Page) => page.evaluate("Object.defineProperty(window, 'navigation', { value: undefined })");

/** Opens "Cookies", three steps from the login page, with a dialog in front. */
async function openWithDialog() {
  const page = await openApp();
  const { isAt, press } = visit(page);
  await press("More information");
  await press("Privacy Policy");
  // Has to come before "Cookies" is pressed: the static content then gets no sample answer, and
  // the page opens with the error dialog in front of it.
  await page.evaluate(() => {
    const requests = __bench.context.sampleAnswers?.config.mockConfig;
    // The map is changed while its keys are read. That ends, because setting a key that is already
    // there adds no entry.
    for (const request of requests?.keys() ?? []) requests?.set(request, request.name !== "GET_STATIC_CONTENT");
  });
  await press("Cookies");
  const dialog = page.getByRole("dialog", { name: "We can't reach our service" }); // the busy sign is one, too
  await dialog.waitFor();
  return { dialog, isAt, page };
}

test("the browser's back button closes a dialog first, asks the page next and then goes back", async () => {
  const { dialog, isAt, page } = await openWithDialog();
  // The key names the place in the history, not the address, so it tells whether Back left the
  // member on the same entry although "Cookies" stays on screen.
  const entry = await page.evaluate(() => navigation.currentEntry?.key);
  /** The button skips an entry that is pushed without a touch, and those before it; `goBack` doesn't. */
  const keepsEntry = () => page.waitForFunction((key) => navigation.currentEntry?.key === key, entry);
  await page.goBack();
  await dialog.waitFor({ state: "detached" });
  await isAt("Cookies");
  await keepsEntry();

  await page.evaluate(() => {
    const handler = __bench.context.getNavigationHandler();
    // The page's own answer to Back removes itself when it is called, so the first press below is
    // used up by the page and the next one leaves it.
    handler.setParams({ onPressBack: () => handler.setParams({ onPressBack: undefined }) });
  });
  await page.goBack();
  await isAt("Cookies");
  await keepsEntry();
  await page.goBack();
  await isAt("Website privacy");
});

test.each(["a new", "an older"])(
  "in %s browser, two quick presses of the back button close a dialog and its page",
  async (age) => {
    const { dialog, isAt, page } = await openWithDialog();
    if (age === "an older") await makeOlder(page);
    await page.evaluate(() => {
      // Both presses are timed inside the page, so that the second one follows after 100 ms,
      // however long the test's own calls take.
      history.back();
      setTimeout(() => history.back(), 100);
    });
    await dialog.waitFor({ state: "detached" });
    await isAt("Website privacy");
    // "More information" is step 1, "Website privacy" 2 and "Cookies" 3. Step 2 shows that the
    // history has come to rest on the page that is displayed.
    await page.waitForFunction(() => history.state?.steps === 2);
  },
);

test("the browser's back button doesn't leave the app for a dialog on its first page", async () => {
  const page = await openApp();
  // Without sample answers the sign-in fails, which brings up the dialog while the login page is
  // still the first one.
  await page.evaluate(() => {
    __bench.context.mockMode = false;
  });
  await visit(page).signIn();
  const dialog = page.getByRole("dialog", { name: "We can't reach our service" });
  await dialog.waitFor();
  // The dialog must have its step in the history before Back is pressed, or the press would leave
  // the app.
  await page.waitForFunction(() => history.state?.steps === 1);
  await page.goBack();
  await dialog.waitFor({ state: "detached" });
  await page.getByRole("button", { name: "Log In" }).waitFor();
});

test("the way back leads the focus to a heading, too", async () => {
  const page = await openApp();
  const { press, signIn } = visit(page);
  // Stricter than the helper of the same name: the heading must also hold the focus.
  const isAt = (name: string) => page.locator("h1:focus", { hasText: name }).waitFor();
  await signIn();
  await press("Close onboarding");
  await isAt("Welcome Marisol,");
  await press(/^Find Care,/, "tab");
  await isAt("Find Care");
  await page.goBack();
  await isAt("Welcome Marisol,");
});

test("a closed page leaves the history once a screen reader knows of the new focus, and Back counts until then", async () => {
  const page = await openApp();
  const { isAt, press } = visit(page);
  await press("More information");
  await press("Privacy Policy");
  await press("Cookies");
  await isAt("Cookies");
  await makeOlder(page);
  // Gives the milliseconds between the last move of the focus and the app's call of `history.go`.
  const pause = await page.evaluate(async () => {
    let focusedAt = 0;
    document.addEventListener("focusin", () => {
      focusedAt = performance.now();
    });
    const leaving = new Promise<number>((resolve) => {
      // A browser method throws when it is called without its object, hence `bind`.
      const go = history.go.bind(history);
      history.go = (steps) => {
        // A promise settles once, so a later call of `history.go` doesn't change the measured
        // pause.
        resolve(performance.now() - focusedAt);
        go(steps);
      };
    });
    // Clicked from within the page, so that the 50 ms below count from the click itself. The last
    // button in the document is taken, for pages beneath may have one as well.
    [...document.querySelectorAll<HTMLElement>('[aria-label="Navigates to previous screen"]')].at(-1)?.click();
    // This press falls into the pause, before the closed page has left the history. It must still
    // count: the click leads from "Cookies" to "Website privacy", and Back from there to "More".
    setTimeout(() => history.back(), 50);
    return leaving;
  });
  expect(pause).toBeGreaterThan(100); // with less, Chromium never tells it
  await isAt("More");
});

test("a busy browser is asked only once to leave a closed page, for it carries out every step", async () => {
  const page = await openApp();
  const { isAt, press } = visit(page);
  await press("More information");
  await press("Privacy Policy");
  await isAt("Website privacy");
  await makeOlder(page);
  // Not awaited here, since it ends with the `popstate` that the press below causes. Awaiting it
  // at once would wait forever.
  const requests = page.evaluate(async () => {
    const go = history.go.bind(history);
    let count = 0;
    history.go = (steps) => {
      count++;
      // Holds the step back for 1.5 seconds, as a busy browser would. An app that loses patience
      // and asks again meanwhile raises the count to 2.
      setTimeout(go, 1500, steps);
    };
    await new Promise((resolve) => window.addEventListener("popstate", resolve, { once: true }));
    return count;
  });
  await press("Navigates to previous screen");
  expect(await requests).toBe(1);
  await isAt("More");
});

test.each(["a new browser", "an older browser", "Safari"])(
  "in %s, what was done in a framed page stands in nobody's way back",
  async (browser) => {
    const page = await openApp();
    if (browser !== "a new browser") await makeOlder(page);
    const { isAt, press, signIn } = visit(page);
    await signIn();
    await press("Close onboarding");
    await press(/^Find Care,/, "tab");
    await press(/^Find Doctors/, "link");
    await page.frameLocator("iframe").getByText("directory.example").waitFor();
    // A new hash in the frame adds an entry to the history that the frame shares with the app, so
    // two entries now lie between the framed page and the way back.
    for (const place of ["a", "b"]) {
      // The first frame in the list is the page itself, the second one the framed site.
      await page.frames()[1].evaluate((hash) => {
        location.hash = hash;
      }, place);
    }
    // Safari still tells the state of the closed page then.
    if (browser === "Safari") {
      await page.evaluate(() => {
        // An own property hides the browser's getter, so `history.state` keeps telling the state
        // of the framed page after it is closed.
        Object.defineProperty(history, "state", { value: history.state });
      });
    }
    // Listens before the press, or the event could be missed. "Find Care" is step 1, and Back may
    // be pressed only once the history has arrived there, past the frame's entries.
    const isOnEntry = page.evaluate(
      () =>
        new Promise<void>((resolve) => {
          // Reads the state from the event, because `history.state` is fixed in the Safari case.
          window.addEventListener("popstate", ({ state }) => state?.steps === 1 && resolve());
        }),
    );
    await press("Back to app");
    await isOnEntry;
    await page.goBack();
    await isAt("Welcome Marisol,");
  },
);

test("the second tap of a double tap doesn't press what the first one opened", async () => {
  const page = await openApp();
  await page.getByRole("button", { name: "Find a Doctor" }).click();
  const state = page.getByRole("button", { name: "Georgia" });
  // A trial click presses nothing but waits until the button is visible and stands still, so the
  // box measured next is its final one.
  await state.click({ trial: true });
  const { height = 0, x = 0, y = 0 } = (await state.boundingBox()) ?? {};
  // Both taps are sent without waiting for the first to take effect, and at one point, so the
  // second meets whatever has opened there.
  await Promise.all([1, 2].map(() => page.touchscreen.tap(x + 20, y + height / 2)));
  await page.getByRole("heading", { name: "What plan do you have?" }).waitFor();
  expect(await page.locator("iframe").count()).toBe(0);
});

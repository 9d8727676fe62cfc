import type { Page } from "playwright-core";
import type { MedicaidAppContext } from "../src/app/context/MedicaidAppContext";
import { findFaults, openApp } from "./support/app";
import { listPages, loadDashboard, openPage } from "./support/pages";

/** Runs a function with the app's context and a value on the page. */
const inApp = <V, R>(page: Page, run: (context: MedicaidAppContext, value: V) => R, value: V) =>
  page.evaluate<Awaited<R>>(`(${run})(__bench.context, ${JSON.stringify(value)})`);

const hasContent = () =>
  [...document.querySelectorAll<HTMLElement>("[role=main], main")].some(
    (main) => main.offsetParent && (main.textContent?.trim() || main.querySelector("iframe, svg, img")),
  );

async function visit(page: Page, ways: string[][]) {
  const faults: unknown[] = [];
  for (const way of ways) {
    const shown = await inApp(page, openPage, way);
    if (shown.join() !== way.join()) faults.push(`${way.join("/")} opens ${shown.join("/")}`);
    await page.waitForFunction(hasContent).catch(() => faults.push(`${way} is empty`));
    for (const fault of await findFaults(page)) faults.push({ page: way.join("/"), ...fault });
    await page.keyboard.press("Escape"); // a dialog of this page would cover the next one
  }
  return faults;
}

async function openHalf(half: string, locale: string, logIn: string) {
  const page = await openApp({ locale });
  const button = page.getByRole("button", { name: logIn });
  await button.waitFor();
  await page.evaluate(async () => void (await __bench.context.fetchLaterCode()));
  if (half === "HotStateNavigator") {
    await page.getByRole("textbox").nth(0).fill("member");
    await page.getByRole("textbox").nth(1).fill("secret");
    await button.click();
    await page.waitForFunction(() => __bench.context.state.isLoggedIn);
    await page.getByRole("dialog", { name: /fingerprint|huella/i }).waitFor();
    await page.keyboard.press("Escape"); // a notice about fingerprints
    await inApp(page, loadDashboard, null);
  }
  return page;
}

const PAGES_AT_ONCE = 4;

test.each([
  ["en-US", "ColdStateNavigator", "Log In"],
  ["en-US", "HotStateNavigator", "Log In"],
  ["es-US", "ColdStateNavigator", "Iniciar sesión"],
  ["es-US", "HotStateNavigator", "Iniciar sesión"],
])(
  "in %s every page of the %s opens, shows something and is accessible",
  async (locale, half, logIn) => {
    const pages = await Promise.all(Array.from({ length: PAGES_AT_ONCE }, () => openHalf(half, locale, logIn)));
    const ways = await inApp(pages[0], listPages, half);
    const faults = await Promise.all(
      pages.map((page, turn) =>
        visit(
          page,
          ways.filter((_, index) => index % PAGES_AT_ONCE === turn),
        ),
      ),
    );
    expect(faults.flat()).toEqual([]);
  },
  600_000,
);

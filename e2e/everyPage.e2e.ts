import type { Page } from "playwright-core";
import type { Navigator } from "../src/navigation/tree/Navigator";
import { findFaults, openApp } from "./support/app";

/** The ways to all pages of one half of the app. A stack that stands in several places is walked in one of them. */
const listPages = (page: Page, half: string) =>
  page.evaluate((start) => {
    const known = new Set<string>();
    const walk = ({ routes }: Navigator, way: string[]): string[][] => {
      const names = Object.keys(routes);
      if (known.has(names.join())) return [];
      known.add(names.join());
      return names.flatMap((name) => {
        const target = routes[name];
        return "routes" in target ? walk(target, [...way, name]) : [[...way, name]];
      });
    };
    return walk(__bench.context.getRootNavigator().routes[start] as Navigator, [start]);
  }, half);

/** Opens a page as links by route name do, and answers with the way to the page that is then in front. */
const open = (page: Page, way: string[]) =>
  page.evaluate(async (names) => {
    const navigator = __bench.context.getNavigationHandler().__getNavigator();
    for (const routeName of names) navigator?.dispatch({ params: {}, routeName, type: "NAVIGATE" });
    await new Promise((done) => setTimeout(done, 50));
    const shown: string[] = [];
    let state: any = navigator?.navigationState;
    while (state) {
      const route = state.routes[state.index];
      shown.push(route.name);
      state = route.state;
    }
    return shown;
  }, way);

const hasContent = () =>
  [...document.querySelectorAll<HTMLElement>("[role=main], main")].some(
    (main) => main.offsetParent && (main.textContent?.trim() || main.querySelector("iframe, svg, img")),
  );

async function visit(page: Page, ways: string[][]) {
  const faults: unknown[] = [];
  for (const way of ways) {
    const shown = await open(page, way);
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
  await page.evaluate(() => __bench.fetchOtherPages());
  if (half === "HotStateNavigator") {
    await page.getByRole("textbox").nth(0).fill("member");
    await page.getByRole("textbox").nth(1).fill("secret");
    await button.click();
    await page.waitForFunction(() => __bench.context.state.isLoggedIn);
    await page.getByRole("dialog").waitFor();
    await page.keyboard.press("Escape"); // a notice about fingerprints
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
    const ways = await listPages(pages[0], half);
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

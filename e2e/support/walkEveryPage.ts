/*
 * Visits the pages of one navigator by their paths and gathers faults instead of stopping at the
 * first. Two browser pages are opened alike, the list of paths is read from the first, and both
 * then work through their own share at the same time. The hot half starts from the home with the
 * dashboard mounted, the other from the sign-in form.
 */
import type { Page } from "playwright-core";
import { openApp } from "./app";
import { checkPage } from "./checkPage";
import { type HomeOptions, mountDashboard, openHome } from "./dashboard";
import { closePage, inApp, listPages, openPage } from "./pages";

const PAGES_AT_ONCE = 2;

export const halves = ["ColdStateNavigator", "HotStateNavigator"];

async function openHalf(half: string, { language, ...options }: HomeOptions) {
  if (half === "HotStateNavigator") {
    const page = await openHome({ language, ...options });
    await mountDashboard(page);
    return page;
  }
  const page = await openApp({ ...options, locale: language === "ES" ? "es-US" : "en-US" });
  await page.getByRole("form").waitFor();
  await page.evaluate(async () => void (await __bench.context.fetchLaterCode()));
  return page;
}

async function visit(page: Page, ways: string[][]) {
  const faults: string[] = [];
  for (const way of ways) {
    const shown = await inApp(page, openPage, way);
    // The app may land elsewhere than asked: `A/B opens A/C` is noted, and the page that did open
    // is still checked.
    if (shown.join() !== way.join()) faults.push(`${way.join("/")} opens ${shown.join("/")}`);
    faults.push(...(await checkPage(page, way.slice(1).join("/"))));
    await page.keyboard.press("Escape"); // a dialog of this page would cover the next one
    await inApp(page, closePage, null);
  }
  return faults;
}

/** Opens every page of one half of the app as a link would, without parameters, and lists what is wrong. */
export async function walkEveryPage(half: string, options: HomeOptions = {}): Promise<string[]> {
  const pages = await Promise.all(Array.from({ length: PAGES_AT_ONCE }, () => openHalf(half, options)));
  const ways = await inApp(pages[0], listPages, half);
  // Deals the paths out in turn: of five, the first page takes 0, 2 and 4, the second 1 and 3.
  const shareOf = (turn: number) => ways.filter((_, index) => index % PAGES_AT_ONCE === turn);
  return (await Promise.all(pages.map((page, turn) => visit(page, shareOf(turn))))).flat();
}

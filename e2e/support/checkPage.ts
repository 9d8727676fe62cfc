import type { Page } from "playwright-core";
import { findFaults, LARGE_TEXT, screenshot } from "./app";
import { findBrokenWords } from "./findBrokenWords";

/** Runs on the page: something shows, and nothing is still loading. */
function isLoaded() {
  const inSight = (selector: string) => [...document.querySelectorAll(selector)].filter((one) => one.checkVisibility());
  const hasContent = (main: Element) => main.textContent?.trim() || main.querySelector("iframe, svg, img");
  return inSight("[role=main], main").some(hasContent) && !inSight("[role=progressbar]:not([aria-valuenow])").length;
}

/** What is wrong with the screen in front. With SHOTS=1 it is also written to e2e/shots, to be looked at. */
export async function checkPage(page: Page, name: string): Promise<string[]> {
  const faults: unknown[] = [];
  await page.waitForFunction(isLoaded).catch(() => faults.push("stays empty or keeps loading"));
  // The walk at the usual size has checked the colours, and more strictly: larger text needs less contrast.
  const withContrast = page.viewportSize()?.width !== LARGE_TEXT.viewport?.width;
  faults.push(...(await findFaults(page, { withContrast })), ...(await findBrokenWords(page)));
  if (process.env.SHOTS === "1") await screenshot(page, `${page.viewportSize()?.width}-${name.replace(/\W/g, "-")}`);
  return faults.map((fault) => `${name}: ${JSON.stringify(fault)}`);
}

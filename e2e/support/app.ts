import { mkdirSync } from "node:fs";
import { join } from "node:path";
import axe from "axe-core";
import { type Browser, type BrowserContext, type BrowserContextOptions, chromium, type Page } from "playwright-core";
import type { MedicaidAppContext } from "../../src/app/context/MedicaidAppContext";
import type { GalleryChoice } from "../../src/gallery/Gallery";
import type { Gateway } from "./gateway/Gateway";

declare global {
  /** On the page: what builds with sample data offer. */
  const __bench: { context: MedicaidAppContext };
}

const PHONE: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: process.env.SHOTS === "1" ? 2 : 1, // sharp pictures take four times the drawing
  hasTouch: true,
  locale: "en-US",
  timezoneId: "America/New_York",
};

interface Options extends BrowserContextOptions {
  /** The text size of the member's phone: 2 for 200 %. */
  textScale?: number;
}

/** The hardest case for a layout, `openApp(LARGE_TEXT)`: text at 200 % on the narrowest phone. */
export const LARGE_TEXT: Options = { textScale: 2, viewport: { width: 320, height: 568 } };

const SHOTS = join(__dirname, "..", "shots");

/** Spares the browser a simulated graphics card, and parsing the bundle anew to tell where each request comes from. */
const LESS_WORK = ["--disable-gpu", "--js-flags=--no-enable-lazy-source-positions"];

const launch = (args: string[] = []) =>
  chromium.launch({ args: [...LESS_WORK, ...args], executablePath: process.env.CHROMIUM_PATH });

let browser: Promise<Browser> | undefined;
const ownBrowsers: Browser[] = [];
afterAll(async () => {
  await Promise.all(ownBrowsers.splice(0).map((own) => own.close()));
  await (await browser)?.close();
  browser = undefined;
});

/**
 * Opens the app with sample data on a phone-sized page of its own. Requests to other hosts fail, and so does the test
 * when the page throws an error that nothing catches, or a handler fails by a bug.
 */
export const openApp = (options?: Options) => open(process.env.APP_URL as string, options);

/** The same for the gallery: a `page` of examples, `only` one of them, or a `flow`. */
export function openGallery(choice: Partial<GalleryChoice>, options: Options = {}) {
  const query = new URLSearchParams({ text: options.textScale ?? 1, ...choice } as unknown as Record<string, string>);
  return open(`${process.env.GALLERY_URL}/?${query}`, { ...options, textScale: 1 });
}

/** The release build, in a browser of its own in which every other host is `gateway`. */
export async function openRelease(gateway: Gateway): Promise<Page> {
  const own = await launch(gateway.browserArguments);
  ownBrowsers.push(own);
  return openPage(await own.newContext(PHONE), process.env.RELEASE_URL as string);
}

async function open(url: string, { textScale = 1, ...options }: Options = {}): Promise<Page> {
  browser ??= launch();
  const context = await (await browser).newContext({ ...PHONE, ...options });
  const { origin } = new URL(url);
  await context.route(
    (address) => address.origin !== origin && address.protocol.startsWith("http"),
    (route) => route.abort(),
  );
  await context.addInitScript(`globalThis.__textScale = ${textScale}`);
  return openPage(context, url);
}

async function openPage(context: BrowserContext, url: string): Promise<Page> {
  const page = await context.newPage();
  page.setDefaultTimeout(30_000); // other checks run at the same time
  errors.set(page, []);
  page.on("pageerror", (error) => errors.get(page)?.push(error));
  page.on("console", (line) => {
    const text = line.text();
    if (text.startsWith("a handler failed")) errors.get(page)?.push(new Error(text));
  });
  await page.goto(url);
  return page;
}

const errors = new Map<Page, Error[]>();
afterEach(async () => {
  const thrown = [...errors.values()].flat();
  await Promise.all([...errors.keys()].map((page) => page.context().close()));
  errors.clear();
  expect(thrown).toEqual([]);
});

/** The serious and critical accessibility faults that an automatic check finds on the page as it is now. */
export async function findFaults(page: Page, { withContrast = true } = {}) {
  // "region" is slow, and never finds more than a moderate fault.
  const skipped = { region: { enabled: false }, "color-contrast": { enabled: withContrast } };
  if (!(await page.evaluate(() => "axe" in window))) await page.evaluate(axe.source);
  return page.evaluate(async (skipped) => {
    const checker = (window as unknown as { axe: typeof axe }).axe;
    const result = await checker.run(document, {
      preload: false,
      resultTypes: ["violations"],
      selectors: false,
      // Members who steer by voice say the words that they see.
      rules: { "label-content-name-mismatch": { enabled: true }, ...skipped },
    });
    return result.violations
      .filter(({ impact }) => impact === "serious" || impact === "critical")
      .map(({ id, help, nodes }) => ({ id, help, elements: nodes.map(({ html }) => html.slice(0, 200)) }));
  }, skipped);
}

export async function expectAccessible(page: Page): Promise<void> {
  expect(await findFaults(page)).toEqual([]);
}

/** Writes e2e/shots/<name>.png and returns its path. */
export async function screenshot(page: Page, name: string): Promise<string> {
  mkdirSync(SHOTS, { recursive: true });
  const path = join(SHOTS, `${name}.png`);
  await page.screenshot({ path });
  return path;
}

// Walks through the app with sample data and writes the README's strip of screens, docs/screens.png.
import { installChromium } from "./support/chromium.mjs";
import { exportApp } from "./support/export.mjs";
import { fillLoginPage } from "./support/fillLoginPage.mjs";
import { installPackages } from "./support/install.mjs";
import { root } from "./support/run.mjs";
import { serve } from "./support/serve.mjs";

/**
 * In CSS pixels. With the scale factor of 2 in shoot, a picture has 780 by 1688 real ones, and the
 * strip shows it at this width again.
 */
const PHONE = { width: 390, height: 844 };

/** What is pressed on the way from Home to each screen. */
const screens = [
  { way: [] },
  { way: [/^Pharmacy,/, /^All Prescriptions/] },
  { way: [/^Pharmacy,/, /^All Prescriptions/, /^Add .*celebrex/, /^View Cart$/, /^Checkout$/] },
  { way: [/My Health Dashboard/] },
  { way: [/^Farmacia,/], locale: "es-US" },
];

await installPackages();
const folder = `${root}dist/screenshots`;
await exportApp("web", folder, { settings: { EXPO_PUBLIC_ADMIN_PANEL: "1", EXPO_PUBLIC_SAMPLE_DATA: "1" } });
const server = await serve(folder);
/**
 * Loaded only here, because a static import would be resolved before installPackages has run.
 */
const { chromium } = await import("playwright-core");
const browser = await chromium.launch({
  args: ["--font-render-hinting=none"],
  executablePath: await installChromium(),
});

/**
 * Each call gets a page with a browser context of its own, so logins and languages don't mix and
 * all screens can be taken at once.
 */
async function shoot({ locale = "en-US", way }) {
  const page = await browser.newPage({ deviceScaleFactor: 2, hasTouch: true, locale, viewport: PHONE });
  await fillLoginPage(page, server.url);
  await page.keyboard.press("Enter");
  await page.getByRole("tablist").waitFor();
  // A step may be a button or a tab. Playwright refuses to tap when several elements match, so the
  // last one is taken. Tapping needs hasTouch.
  for (const name of way) await page.getByRole("button", { name }).or(page.getByRole("tab", { name })).last().tap();
  await page.waitForTimeout(3000); // pages slide, and cards load one by one
  return (await page.screenshot()).toString("base64");
}

/**
 * The results keep the order of screens, whichever page is done first.
 */
const pictures = await Promise.all(screens.map(shoot));
const strip = await browser.newPage({ viewport: PHONE });
await strip.setContent(`
  <style>
    body { display: flex; gap: 20px; margin: 0; width: max-content }
    img { border: 1px solid #b8c2cc; border-radius: 24px; width: ${PHONE.width}px }
  </style>
  ${pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`).join("")}`);
// Shoots the body, not the viewport: five pictures with borders and gaps are 5 × 392 + 4 × 20 =
// 2040 wide. The gaps and round corners stay transparent.
await strip.locator("body").screenshot({ omitBackground: true, path: `${root}docs/screens.png` });
await browser.close();
server.close();

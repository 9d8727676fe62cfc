// Draws the app's icons and its splash picture from assets/logo.svg: `node scripts/app-icons.mjs`.
import { readFileSync } from "node:fs";
import { chromium } from "playwright-core";
import { installChromium } from "./support/chromium.mjs";

const logo = readFileSync("assets/logo.svg").toString("base64");

/** How much of the square the logo fills: launchers cut away the border of an adaptive icon. */
const icons = [
  { file: "icon.png", background: "#ffffff", share: 70, size: 1024 },
  { file: "adaptive-icon.png", share: 46, size: 1024 },
  { file: "splash.png", share: 100, size: 400 },
  { file: "favicon.png", share: 100, size: 48 },
];

const browser = await chromium.launch({ executablePath: await installChromium() });
for (const { background = "transparent", file, share, size } of icons) {
  const page = await browser.newPage({ viewport: { height: size, width: size } });
  await page.setContent(
    `<body style="margin:0;height:100vh;display:grid;place-items:center;background:${background}">
      <img src="data:image/svg+xml;base64,${logo}" style="width:${share}%">`,
  );
  await page.locator("img").evaluate((image) => image.decode());
  await page.screenshot({ omitBackground: true, path: `assets/${file}` });
  await page.close();
}
await browser.close();

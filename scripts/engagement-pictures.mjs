// Draws the picture files of the health dashboard: `node scripts/engagement-pictures.mjs`.
import { writeFileSync } from "node:fs";
import { chromium } from "playwright-core";
import { backgrounds } from "./engagement-pictures/backgrounds.mjs";
import { icons } from "./engagement-pictures/icons.mjs";
import { plans } from "./engagement-pictures/plans.mjs";
import { spots } from "./engagement-pictures/spots.mjs";
import { installChromium } from "./support/chromium.mjs";
import { palettePng } from "./support/palettePng.mjs";

/** Runs in the browser. Resolves with red, green, blue and alpha of each pixel, in base64. */
async function rasterize({ height, svg, width }) {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  const context = new OffscreenCanvas(width, height).getContext("2d");
  context.drawImage(image, 0, 0);
  return new Uint8Array(context.getImageData(0, 0, width, height).data).toBase64();
}

const browser = await chromium.launch({ executablePath: await installChromium() });
const page = await browser.newPage();
for (const [name, { density = 3, shapes, size }] of Object.entries({ ...backgrounds, ...icons, ...plans, ...spots })) {
  const [width, height] = size.map((points) => points * density);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${size.join(" ")}">${shapes.join("")}</svg>`;
  const pixels = Buffer.from(await page.evaluate(rasterize, { height, svg, width }), "base64");
  writeFileSync(`src/engagement-sdk/images/png/${name}.png`, palettePng(pixels, width, height));
}
await browser.close();

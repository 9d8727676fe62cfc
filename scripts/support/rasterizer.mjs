import { chromium } from "playwright-core";
import { installChromium } from "./chromium.mjs";

/** Runs in the browser. Resolves with red, green, blue and alpha of each pixel, in base64. */
async function pixelsOf({ height, svg, width }) {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  const context = new OffscreenCanvas(width, height).getContext("2d");
  context.drawImage(image, 0, 0);
  return new Uint8Array(context.getImageData(0, 0, width, height).data).toBase64();
}

/** Turns drawings, SVG shapes on a size in points, into RGBA pixels. Close it when done. */
export async function openRasterizer() {
  const browser = await chromium.launch({ executablePath: await installChromium() });
  const page = await browser.newPage();
  return {
    async rasterize({ density = 3, shapes, size }) {
      const [width, height] = size.map((points) => points * density);
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${size.join(" ")}">${shapes.join("")}</svg>`;
      return { height, pixels: Buffer.from(await page.evaluate(pixelsOf, { height, svg, width }), "base64"), width };
    },
    close: () => browser.close(),
  };
}

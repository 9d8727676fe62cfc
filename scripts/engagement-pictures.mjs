// Draws the picture files of the health dashboard: `node scripts/engagement-pictures.mjs`.
import { writeFileSync } from "node:fs";
import { backgrounds } from "./engagement-pictures/backgrounds.mjs";
import { icons } from "./engagement-pictures/icons.mjs";
import { plans } from "./engagement-pictures/plans.mjs";
import { spots } from "./engagement-pictures/spots.mjs";
import { palettePng } from "./support/palettePng.mjs";
import { openRasterizer } from "./support/rasterizer.mjs";

/**
 * One rasterizer serves all drawings and stays open until the loop is through.
 */
const { close, rasterize } = await openRasterizer();
// The key of a drawing becomes its file name. The four sets share one namespace: where two use the
// same key, the later set wins and the other picture is not written.
for (const [name, drawing] of Object.entries({ ...backgrounds, ...icons, ...plans, ...spots })) {
  const { height, pixels, width } = await rasterize(drawing);
  writeFileSync(`src/engagement-sdk/images/png/${name}.png`, palettePng(pixels, width, height));
}
await close();

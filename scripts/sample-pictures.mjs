// Draws the pictures and the video clip of the dashboard's sample content: `node scripts/sample-pictures.mjs`.
// The clip needs ffmpeg with libx264.
import { execFileSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { emblems } from "./sample-pictures/emblems.mjs";
import { planBackgrounds } from "./sample-pictures/planBackgrounds.mjs";
import { breathing, scenes } from "./sample-pictures/scenes.mjs";
import { palettePng } from "./support/palettePng.mjs";
import { openRasterizer } from "./support/rasterizer.mjs";

/**
 * The path is relative to the working directory, so the script has to be started from the folder
 * that holds src.
 */
const FOLDER = "src/engagement-sdk/mocks/walkthrough/pictures";
const SECONDS = 8;
const FRAME_RATE = 15;

const { close, rasterize } = await openRasterizer();

const entries = [];
// Three groups share one set of names: if two drawings had the same one, the later spread would
// replace the earlier.
for (const [name, drawing] of Object.entries({ ...scenes, ...planBackgrounds, ...emblems })) {
  const { height, pixels, width } = await rasterize(drawing);
  // The name is written without quotes, so it must be a valid identifier, such as
  // badge_learn_gold.
  entries.push(`  ${name}: png("${palettePng(pixels, width, height, 48).toString("base64")}"),`);
}

const frames = [];
// 8 seconds at 15 frames make 120 steps, with phases from 0 to 119/120. Phase 1 is left out
// because it looks the same as phase 0, and a looping clip would show that picture twice.
for (let at = 0; at < SECONDS * FRAME_RATE; at++) frames.push(await rasterize(breathing(at / (SECONDS * FRAME_RATE))));
await close();

/** H.264 in its baseline profile, which every phone and browser plays, with its index in front. */
function encode([{ height, width }]) {
  const folder = mkdtempSync(join(tmpdir(), "clip-"));
  const file = join(folder, "clip.mp4");
  // Raw video carries no header, so ffmpeg must be told the pixel format, size and rate. The size
  // is that of the first frame, so all frames have to share it. The last dash reads from standard
  // input.
  const input = `-f rawvideo -pix_fmt rgba -s ${width}x${height} -r ${FRAME_RATE} -i -`;
  // yuv420p halves the colour planes both ways, so libx264 needs an even width and height.
  const output =
    "-c:v libx264 -profile:v baseline -pix_fmt yuv420p -preset veryslow -crf 30 -movflags +faststart -bitexact";
  // The options are split at spaces. The file's path is added after that, because a temporary
  // folder may have a space in its name.
  execFileSync("ffmpeg", [...`-v error ${input} ${output}`.split(" "), file], {
    input: Buffer.concat(frames.map(({ pixels }) => pixels)),
  });
  const clip = readFileSync(file);
  rmSync(folder, { recursive: true });
  return clip;
}

writeFileSync(
  `${FOLDER}/drawings.ts`,
  `// Made by scripts/sample-pictures.mjs.
const png = (base64: string) => \`data:image/png;base64,\${base64}\`;

// biome-ignore format: one entry per line
export const drawings = {
${entries.join("\n")}
};

export type DrawingName = keyof typeof drawings;
`,
);
writeFileSync(
  `${FOLDER}/sampleClip.ts`,
  `/** One slow breath, ${SECONDS} seconds without sound. Made by scripts/sample-pictures.mjs. */
export const sampleClip: string =
  "data:video/mp4;base64,${encode(frames).toString("base64")}";
`,
);

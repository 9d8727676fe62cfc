// Writes the release builds: dist/web for the browser, dist/android and dist/ios with the phones' bundles.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { exportRelease } from "./support/export.mjs";
import { installPackages } from "./support/install.mjs";
import { root, stop } from "./support/run.mjs";

const PLATFORMS = ["web", "android", "ios"];
const SAMPLE_SWITCH = "EXPO_PUBLIC_SAMPLE_DATA";

await installPackages();
// The platforms are built side by side, each into its own folder, and the checks below need all of
// them finished.
await Promise.all(PLATFORMS.map((platform) => exportRelease(platform, `dist/${platform}`)));

for (const platform of PLATFORMS) {
  const folder = join(root, "dist", platform);
  const files = readdirSync(folder, { recursive: true }).filter((file) => /\.(js|hbc)$/.test(file));
  // Without this, an empty folder would pass, as the loop below would have nothing to check.
  if (files.length === 0) stop(`dist/${platform} holds no bundle.`);
  for (const file of files) {
    // Read as bytes, not as text, since the phones' `.hbc` bundles are binary. `includes` finds
    // the name in either kind.
    const content = readFileSync(join(folder, file));
    if (content.includes(SAMPLE_SWITCH)) stop(`A release build knows no sample data, but ${file} has its switch.`);
    if (file.includes("__common"))
      stop(`${file} would load before the first screen: see "Start" in docs/architecture.md.`);
    console.log(`dist/${platform}/${file}: ${Math.round(content.length / 1024)} KB`);
  }
}

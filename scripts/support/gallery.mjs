/*
 * Bundles the gallery's own entry file for the browser and writes a page beside it that loads the
 * bundle.
 */
import { mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { expoEnv } from "./export.mjs";
import { root, runPackage, stop } from "./run.mjs";

/** Writes the gallery, with sample data, to a folder. */
export async function exportGallery(folder) {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const args = [
    ...["export:embed", "--platform", "web", "--dev", "false", "--entry-file", "src/gallery/index.tsx"],
    ...["--bundle-output", join(folder, "gallery.js"), "--assets-dest", folder],
  ];
  // Expo writes EXPO_PUBLIC_ values into the bundle, so they must be set while it builds.
  const env = { ...expoEnv, EXPO_PUBLIC_ADMIN_PANEL: "1", EXPO_PUBLIC_SAMPLE_DATA: "1", NODE_ENV: "production" };
  const { code, output } = await runPackage("expo/bin/cli", args, { env });
  if (code) stop(`${output}\nThe gallery's build failed.`);

  // The script goes last in the body, so the elements above it exist when it runs.
  const page = readFileSync(join(root, "public", "index.html"), "utf8")
    .replace("%WEB_TITLE%", "Gallery")
    .replace("</body>", '<script src="gallery.js"></script></body>');
  writeFileSync(join(folder, "index.html"), page);
}

// Shows every control and picture of the app in a browser: `node scripts/gallery.mjs [port]`. Members never get it.
import { spawnSync } from "node:child_process";
import { mkdirSync, writeFileSync } from "node:fs";
import { serve } from "./support/serve.mjs";

const port = Number(process.argv[2] ?? 8095);
const folder = "dist/gallery";

mkdirSync(folder, { recursive: true });
const build = spawnSync(
  "npx",
  [
    ...["expo", "export:embed", "--platform", "web", "--dev", "false", "--minify", "false"],
    ...["--entry-file", "src/gallery/index.tsx", "--bundle-output", `${folder}/gallery.js`, "--assets-dest", folder],
  ],
  { stdio: "inherit" },
);
if (build.status) process.exit(build.status);

writeFileSync(
  `${folder}/index.html`,
  `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>Gallery</title>
  <style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
  <div id="root"></div>
  <script src="gallery.js"></script>
</html>
`,
);

console.log(`Gallery: ${(await serve(folder, port)).url}`);

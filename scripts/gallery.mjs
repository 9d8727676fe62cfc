// Shows every control and picture, and the screens that this brand doesn't mount: `npm run gallery [port]`.
// Members never get it.
import { join } from "node:path";
import { exportGallery } from "./support/gallery.mjs";
import { installPackages } from "./support/install.mjs";
import { needPort } from "./support/port.mjs";
import { root } from "./support/run.mjs";
import { serve } from "./support/serve.mjs";

const folder = join(root, "dist", "gallery");
const port = Number(process.argv[2] ?? 8095);

await installPackages();
await needPort(port, "npm run gallery 8096");
await exportGallery(folder);
console.log(`Gallery: ${(await serve(folder, port)).url}`);

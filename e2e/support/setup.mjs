import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import util from "node:util";
import { installChromium } from "../../scripts/support/chromium.mjs";
import { exportApp, exportRelease } from "../../scripts/support/export.mjs";
import { exportGallery } from "../../scripts/support/gallery.mjs";
import { root } from "../../scripts/support/run.mjs";
import { serve } from "../../scripts/support/serve.mjs";

// The tests' builds know only the settings that are committed, never a gateway or key of the person who runs them.
for (const name of Object.keys(process.env)) if (name.startsWith("EXPO_PUBLIC_")) delete process.env[name];
Object.assign(process.env, util.parseEnv(readFileSync(join(root, ".env"), "utf8")), { EXPO_NO_DOTENV: "1" });

const settings = { EXPO_PUBLIC_ADMIN_PANEL: "1", EXPO_PUBLIC_SAMPLE_DATA: "1" };

const builds = [
  { address: "APP_URL", folder: "sample-web", write: (folder) => exportApp("web", folder, { settings }) },
  { address: "GALLERY_URL", folder: "gallery", write: exportGallery, openedBy: /openGallery|openFullDashboard/ },
  {
    address: "RELEASE_URL",
    folder: "release-web",
    write: (folder) => exportRelease("web", folder),
    openedBy: /support\/gateway/,
  },
];

/** Serves the builds that the chosen tests need, each made once. E2E_REUSE=1 takes those of the last run. */
export default async function setup({ testPathPattern }) {
  const tests = readdirSync(join(root, "e2e"))
    .filter((file) => file.endsWith(".e2e.ts") && new RegExp(testPathPattern, "i").test(join(root, "e2e", file)))
    .map((file) => readFileSync(join(root, "e2e", file), "utf8"));
  const servers = [];
  async function offer({ address, folder, write }) {
    const path = join(root, "dist", folder);
    if (process.env.E2E_REUSE !== "1" || !existsSync(path)) await write(path);
    const server = await serve(path);
    process.env[address] = server.url;
    servers.push(server);
  }
  const [first, ...others] = builds.filter(({ openedBy }) => !openedBy || tests.some((test) => openedBy.test(test)));
  await offer(first); // fills the bundler's cache for the others
  await Promise.all(others.map(offer));
  process.env.CHROMIUM_PATH = await installChromium();
  globalThis.closeAppServer = () => {
    for (const server of servers) server.close();
  };
}

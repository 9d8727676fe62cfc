import { existsSync } from "node:fs";
import { join } from "node:path";
import { installChromium } from "../../scripts/support/chromium.mjs";
import { exportApp } from "../../scripts/support/export.mjs";
import { root } from "../../scripts/support/run.mjs";
import { serve } from "../../scripts/support/serve.mjs";

/** Serves one build with sample data to all tests. E2E_REUSE=1 takes the build of the last run. */
export default async function setup() {
  const folder = join(root, "dist", "sample-web");
  if (process.env.E2E_REUSE !== "1" || !existsSync(folder)) {
    await exportApp("web", folder, { settings: { EXPO_PUBLIC_ADMIN_PANEL: "1", EXPO_PUBLIC_SAMPLE_DATA: "1" } });
  }
  const { url, close } = await serve(folder);
  process.env.APP_URL = url;
  process.env.CHROMIUM_PATH = await installChromium();
  globalThis.closeAppServer = close;
}

import { rmSync } from "node:fs";
import { runPackage, stop } from "./run.mjs";

// Builds need nothing from the network and ask nobody anything.
export const expoEnv = { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" };

/** Writes the production bundle of one platform to a folder, with build settings over those of the environment. */
export async function exportApp(platform, folder, { settings = {}, cwd } = {}) {
  rmSync(folder, { recursive: true, force: true });
  const args = ["export", "--platform", platform, "--output-dir", folder];
  const { code, output } = await runPackage("expo/bin/cli", args, { env: { ...expoEnv, ...settings }, cwd });
  if (code) stop(`${output}\nThe ${platform} build failed.`);
  return output;
}

/** The same as members get it: without sample data and the panel for testers, whatever the environment says. */
export const exportRelease = (platform, folder) =>
  exportApp(platform, folder, { settings: { EXPO_PUBLIC_ADMIN_PANEL: "", EXPO_PUBLIC_SAMPLE_DATA: "" } });

/*
 * Finds a Chromium or Chrome and tries to install one when there is none. CHROMIUM_PATH goes
 * before everything else, then come the known names in the folders of PATH, then two fixed macOS
 * places. An install is tried only for root on a system with apt-get, and the same search then
 * tells whether it worked.
 */
import { accessSync, constants, statSync } from "node:fs";
import { delimiter, join } from "node:path";
import { run, stop } from "./run.mjs";

// The first has no window of its own, and takes half the work.
const NAMES = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome",
  "msedge",
];
const ELSEWHERE = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
];

function isProgram(file) {
  try {
    accessSync(file, constants.X_OK);
    // Folders can carry the execute permission too, so that check alone isn't enough.
    return statSync(file).isFile();
  } catch {
    return false;
  }
}

export function findChromium() {
  // Returned unchecked, so that installChromium can report a wrong path instead of quietly taking
  // another browser.
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? "").split(delimiter);
  const suffix = process.platform === "win32" ? ".exe" : "";
  // Names go before folders: the first name wins even from the last folder of PATH.
  return [...NAMES.flatMap((name) => folders.map((folder) => join(folder, name + suffix))), ...ELSEWHERE].find(
    isProgram,
  );
}

/** The path of a Chromium, installed now when the system lets us. */
export async function installChromium() {
  let path = findChromium();
  if (path && !isProgram(path)) stop(`CHROMIUM_PATH names no program: ${path}`);
  // Windows has no getuid, hence the optional call. A failure to start apt-get counts as not
  // having it.
  if (
    !path &&
    process.getuid?.() === 0 &&
    (await run("apt-get", ["--version"]).catch(() => ({ code: 1 }))).code === 0
  ) {
    console.log("Installing Chromium…");
    const env = { DEBIAN_FRONTEND: "noninteractive" };
    await run("apt-get", ["update"], { env });
    // The second package is tried only if no program turns up after the first.
    for (const name of NAMES.slice(0, 2)) {
      const { output } = await run("apt-get", ["install", "-y", name], { env });
      path = findChromium();
      if (path) break;
      console.error(output);
    }
  }
  if (!path) {
    stop(
      "The browser tests need Chromium or Chrome. Install one (on Debian: sudo apt-get install chromium-headless-shell) or name the " +
        "program in CHROMIUM_PATH. `npm test -- --unit` runs everything else.",
    );
  }
  return path;
}

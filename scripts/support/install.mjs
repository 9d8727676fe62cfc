import { readFileSync, rmSync } from "node:fs";
import { root, run, stop } from "./run.mjs";

/** npm writes it last, so without it an installation is incomplete. */
const INSTALLED = "node_modules/.package-lock.json";

function readPackages(file) {
  try {
    return JSON.parse(readFileSync(root + file, "utf8")).packages;
  } catch {
    return undefined;
  }
}

function checkNode() {
  const { engines } = JSON.parse(readFileSync(`${root}package.json`, "utf8"));
  const oldest = engines.node.replace(">=", "");
  const { node } = process.versions;
  if (node.localeCompare(oldest, "en", { numeric: true }) >= 0) return;
  stop(`The app needs Node.js ${oldest} or newer, and this is ${node}.`);
}

/** Installs the packages when they are missing or differ from the lock file. */
export async function installPackages() {
  checkNode();
  const installed = readPackages(INSTALLED);
  const wanted = Object.entries(readPackages("package-lock.json") ?? {});
  const complete = wanted.every(
    ([path, { version, optional, peer }]) => !path || optional || peer || installed?.[path]?.version === version,
  );
  if (installed && complete) return;

  console.log("Installing packages…");
  rmSync(root + INSTALLED, { force: true });
  const npm = process.platform === "win32" ? "npm.cmd" : "npm";
  const { code, output } = await run(npm, ["ci", "--no-audit", "--no-fund", "--prefer-offline"], { endsWithUs: true });
  if (code) stop(`${output}\nThe packages could not be installed.`);
}

import { readFileSync } from "node:fs";
import { root, run, stop } from "./run.mjs";

function readPackages(file) {
  try {
    return JSON.parse(readFileSync(root + file, "utf8")).packages;
  } catch {
    return undefined;
  }
}

/** Installs the packages when they are missing or differ from the lock file. */
export async function installPackages() {
  const installed = readPackages("node_modules/.package-lock.json");
  const wanted = Object.entries(readPackages("package-lock.json") ?? {});
  const complete = wanted.every(
    ([path, { version, optional, peer }]) => !path || optional || peer || installed?.[path]?.version === version,
  );
  if (installed && complete) return;

  console.log("Installing packages…");
  const { code, output } = await run(process.platform === "win32" ? "npm.cmd" : "npm", [
    installed ? "install" : "ci",
    "--no-audit",
    "--no-fund",
    "--prefer-offline",
  ]);
  if (code) stop(`${output}\nThe packages could not be installed.`);
}

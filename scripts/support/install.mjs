import { createHash } from "node:crypto";
import { existsSync, readFileSync, rmSync } from "node:fs";
import { connect, createServer } from "node:net";
import { dirname, join } from "node:path";
import { text } from "node:stream/consumers";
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

function isInstalled() {
  const installed = readPackages(INSTALLED);
  if (!installed) return false;
  // Some versions of npm list packages for other systems, too, which it leaves out.
  return Object.entries(readPackages("package-lock.json") ?? {}).every(
    ([path, { version, optional, peer }]) =>
      !path || optional || peer || (installed[path]?.version === version && existsSync(`${root}${path}/package.json`)),
  );
}

/**
 * Waits while another command installs packages here, since two at once delete each other's. Who listens on this
 * folder's port has the turn, until the returned server closes: so it ends with its process, however that ends.
 */
async function takeTurn() {
  const host = "127.0.0.1";
  const port = 20_000 + (createHash("sha256").update(root).digest().readUInt32BE() % 10_000);
  for (let told = false; ; told = true) {
    const server = createServer((other) => other.on("error", () => {}).end(root));
    const isFree = await new Promise((resolve) => {
      server.once("error", () => resolve(false)).listen(port, host, () => resolve(true));
    });
    if (isFree) return server;
    const holder = await text(connect({ host, port, signal: AbortSignal.timeout(5000) })).catch(() => "");
    if (holder !== root) return server; // some other program has the port, so nobody can take turns
    if (!told) console.log("Waiting for another command that installs the packages…");
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}

/** Node starts no npm.cmd on Windows, so it runs npm's own script where that is known. */
function runNpm(args) {
  const scripts = [process.env.npm_execpath ?? "", join(dirname(process.execPath), "node_modules/npm/bin/npm-cli.js")];
  const script = scripts.find((file) => file.endsWith("npm-cli.js") && existsSync(file)); // the first may be yarn's
  const [program, ...first] = script ? [process.execPath, script] : ["npm"];
  return run(program, [...first, ...args], { endsWithUs: true }).catch(() =>
    stop("npm could not be started. Run `npm ci --include=dev` yourself, and then this command again."),
  );
}

/** Installs the packages when they are missing or differ from the lock file. */
export async function installPackages() {
  checkNode();
  if (isInstalled()) return;

  const turn = await takeTurn();
  for (let tries = 0; !isInstalled(); tries++) {
    if (tries === 2) stop("Packages are still missing after a second installation. Is the disk full?");
    console.log("Installing packages…");
    rmSync(root + INSTALLED, { force: true });
    const { code, output } = await runNpm(["ci", "--include=dev", "--no-audit", "--no-fund", "--prefer-offline"]);
    if (code) stop(`${output}\nThe packages could not be installed.`);
  }
  turn.close();
}

// Serves the app with sample data for work on it: a change shows at once.
import { spawn } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { createInterface } from "node:readline";
import util from "node:util";
import { expoEnv } from "./support/export.mjs";
import { installPackages } from "./support/install.mjs";
import { needPort } from "./support/port.mjs";
import { root } from "./support/run.mjs";

// Who kills npm by its id ends npm and its shell only. This would go on, and keep the port from the next start.
const shell = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === shell || process.exit(143), 500).unref();

await installPackages();
const ownSettings = `${root}.env.local`;
const { PORT } = existsSync(ownSettings) ? util.parseEnv(readFileSync(ownSettings, "utf8")) : {};
const port = Number(process.env.PORT || PORT || 8081);
const url = `http://localhost:${port}`;
await needPort(port, "PORT=8090 npm start");

const { CI, ...env } = expoEnv; // it would switch off the reload after a change
const server = spawn(process.execPath, ["node_modules/expo/bin/cli", "start", "--port", String(port)], {
  cwd: root,
  env: { EXPO_PUBLIC_SAMPLE_DATA: "1", EXPO_PUBLIC_ADMIN_PANEL: "1", ...process.env, ...env },
  stdio: ["ignore", "pipe", "inherit"],
});
server.on("exit", (code) => process.exit(code ?? 1));
process.on("exit", () => server.kill());
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => server.kill(signal));

/** Resolves with false while the server doesn't answer yet, or no longer after Ctrl+C. */
async function buildFirstPage() {
  try {
    const page = await fetch(url, { headers: { accept: "text/html" } });
    const script = /<script src="([^"]+)"/.exec(await page.text())?.[1];
    if (script) await (await fetch(new URL(script.replaceAll("&amp;", "&"), url))).arrayBuffer();
    return Boolean(script);
  } catch {
    return false;
  }
}

// The first page takes the longest, so it is built before the address is told.
console.log("Building the app…");
while (!(await buildFirstPage())) await new Promise((resolve) => setTimeout(resolve, 300));
console.log(`\nThe app runs with sample data at ${url}\nSign in with any name and password.\nEnd it with Ctrl+C.\n`);

// What the app writes at these levels fills the screen, and the browser's console shows it better.
let hidden = true; // so does the server's own greeting
for await (const line of createInterface({ input: server.stdout })) {
  if (/^(Web|Android|iOS) /.test(line)) hidden = / (LOG|INFO|DEBUG|GROUP) /.test(line);
  if (!hidden) console.log(line);
}

// Measures the release build against an empty app of the same toolkit, in one run, with the processor slowed.
import { installChromium } from "./support/chromium.mjs";
import { exportApp } from "./support/export.mjs";
import { fillLoginPage } from "./support/fillLoginPage.mjs";
import { installPackages } from "./support/install.mjs";
import { ITEMS, lists, measureList, openList, startClock } from "./support/measureList.mjs";
import { root, stop } from "./support/run.mjs";
import { serve } from "./support/serve.mjs";

const SLOWER = 4;
const RUNS = 15;
/** For what takes seconds. */
const SLOW_RUNS = 5;
const SLOW_LINE = { downloadThroughput: 1_600_000 / 8, latency: 150, offline: false, uploadThroughput: 750_000 / 8 };
const median = (values) => values.sort((a, b) => a - b)[values.length >> 1];

await installPackages();
const { chromium } = await import("playwright-core");
const browser = await chromium.launch({
  executablePath: await installChromium(),
  args: [
    "--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1",
    // While it is watched, the browser tells where each request comes from, and would parse the whole bundle anew to
    // find out. Nobody watches a member's browser.
    "--js-flags=--no-enable-lazy-source-positions",
  ],
});

/** Opens a build in a context of its own. */
async function open() {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: SLOWER });
  return { page, devtools, close: () => context.close() };
}

async function measureStart(url, line) {
  const { page, devtools, close } = await open();
  let bytes = 0;
  let codeBytes = 0;
  const scripts = new Set();
  await devtools.send("Network.enable");
  if (line) await devtools.send("Network.emulateNetworkConditions", line);
  devtools.on("Network.loadingFinished", ({ encodedDataLength, requestId }) => {
    bytes += encodedDataLength;
    if (scripts.has(requestId)) codeBytes += encodedDataLength;
  });
  devtools.on("Network.responseReceived", ({ requestId, type }) => type === "Script" && scripts.add(requestId));
  // The first screen is usable as soon as the member sees its heading or can type into it. The page tells so itself:
  // whoever asks it makes it run more scripts meanwhile.
  await devtools.send("Runtime.enable");
  await devtools.send("Runtime.addBinding", { name: "tellUsable" });
  const told = new Promise((resolve, reject) => {
    devtools.once("Runtime.bindingCalled", resolve);
    setTimeout(() => reject(new Error("No usable screen within 30 seconds")), 30000).unref();
  });
  await page.addInitScript(() => {
    const look = () => {
      const first = document.querySelector("input:not([disabled]), h1, h2, [role=heading]");
      if (first?.getClientRects().length) window.tellUsable(String(performance.now()));
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await page.goto(url);
  const usable = Number((await told).payload);
  const firstBytes = codeBytes;
  if (line) return close().then(() => ({ usable }));
  await page.waitForTimeout(1000); // what loads after the first screen counts as memory and bytes too
  await devtools.send("HeapProfiler.collectGarbage");
  const { usedSize } = await devtools.send("Runtime.getHeapUsage");
  await close();
  return { usable, firstBytes, bytes, memory: usedSize };
}

/** From "Log In" to Home, for a member who took a moment to type. */
async function measureLogin(url) {
  const { page, close } = await open();
  const fetched = [];
  page.on("request", (request) => fetched.push(request.url()));
  await fillLoginPage(page, url);
  await page.waitForTimeout(2000);
  await page.evaluate(startClock, "[role=tablist]");
  await page.keyboard.press("Enter");
  const took = await page.evaluate(() => window.__took);
  await close();
  if (fetched.some((file) => /engagement/i.test(file))) stop("Signing in fetched the health dashboard.");
  return took;
}

/** Runs on the prescription list: puts a prescription into the cart or takes it out, until React has drawn that. */
async function changeState() {
  const { appStateActions, state } = window.__bench.context;
  const before = document.body.textContent;
  const start = performance.now();
  await appStateActions.cart.togglePrescription(state.actionablePrescriptions[0]);
  const took = performance.now() - start;
  if (document.body.textContent === before) throw new Error("The state change rendered nothing");
  return took;
}

async function measureChange(url) {
  const { page, close } = await open();
  await openList(page, url, lists.prescriptions);
  const times = [];
  for (let run = 0; run < RUNS; run++) {
    await page.waitForTimeout(800);
    times.push(await page.evaluate(changeState));
  }
  await close();
  return median(times);
}

console.log("Building…");
const builds = [
  { folder: `${root}dist/bench-web`, settings: { EXPO_PUBLIC_SAMPLE_DATA: "" } },
  { folder: `${root}dist/bench-empty`, cwd: `${root}bench/empty-app` },
  { folder: `${root}dist/bench-sample`, settings: { EXPO_PUBLIC_SAMPLE_DATA: "1" } },
];
// The server of each build is its gateway, too: it answers every request with an empty record.
const servers = await Promise.all(builds.map(({ folder }) => serve(folder, 0, "{}")));
const [app, empty, sample] = servers.map(({ url }) => url);
await Promise.all(
  builds.map(({ folder, cwd, settings }, index) =>
    exportApp("web", folder, { cwd, settings: { ...settings, EXPO_PUBLIC_GATEWAY_URL: servers[index].url } }),
  ),
);

// The two take turns, so that whatever else the machine does touches both.
const starts = { app: [], empty: [] };
for (let i = 0; i <= RUNS; i++) {
  const pair = { app: await measureStart(app), empty: await measureStart(empty) };
  if (i > 0) for (const name of ["app", "empty"]) starts[name].push(pair[name]); // the first run warms up
}
for (const [name, url] of Object.entries({ app, empty })) {
  for (const start of starts[name].slice(0, SLOW_RUNS)) start.onSlowLine = (await measureStart(url, SLOW_LINE)).usable;
}
const logins = [];
for (let i = 0; i < SLOW_RUNS; i++) logins.push(await measureLogin(sample));
const change = await measureChange(sample);
const listTimes = {};
for (const [name, list] of Object.entries(lists)) {
  const { page, close } = await open();
  listTimes[name] = await measureList(page, sample, list, RUNS);
  await close();
}
await browser.close();
for (const { close } of servers) close();

const rows = [
  ["first usable screen", "usable", "ms", 1, "at most 1.83 times"],
  ["the same on a line of 1.6 Mbit/s", "onSlowLine", "ms", 1, ""],
  ["code fetched before it (gzip)", "firstBytes", "KB", 1024, "at most 340 KB"],
  ["transferred in all (gzip)", "bytes", "KB", 1024, ""],
  ["memory after start", "memory", "KB", 1024, "at most 2 times"],
];
console.log(`\nMedian of ${RUNS} runs, processor slowed ${SLOWER} times`);
for (const [title, key, unit, divisor, aim] of rows) {
  const [ours, theirs] = [starts.app, starts.empty].map(
    (list) => median(list.flatMap((start) => start[key] ?? [])) / divisor,
  );
  const figures = `${ours.toFixed(0)} ${unit}, empty app ${theirs.toFixed(0)} ${unit}, ratio ${(ours / theirs).toFixed(2)}`;
  console.log(`${title}: ${figures}${aim && ` (aim: ${aim})`}`);
}
console.log(`"Log In" to Home with sample data: ${median(logins).toFixed(0)} ms (aim: at most 430 ms)`);
console.log(`${ITEMS} prescriptions, state change until it is rendered: ${change.toFixed(1)} ms`);
for (const [name, steps] of Object.entries(listTimes)) {
  for (const [title, times] of Object.entries(steps)) {
    console.log(`${ITEMS} ${name}, ${title}: ${median(times).toFixed(0)} ms (aim: under 100 ms)`);
  }
}

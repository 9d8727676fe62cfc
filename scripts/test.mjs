// Runs every check. `--unit` leaves out the browser tests, `--e2e` runs only them; what else is given picks test files.
import { readFileSync, rmSync } from "node:fs";
import { availableParallelism, tmpdir } from "node:os";
import { join } from "node:path";
import { installChromium } from "./support/chromium.mjs";
import { installPackages } from "./support/install.mjs";
import { root, runPackage } from "./support/run.mjs";

const given = process.argv.slice(2);
const only = given.find((option) => option === "--unit" || option === "--e2e");
// jest matches whole paths, so a word that stands in the checkout's own path would pick every file.
const inCheckout = (word) => `^${root.replace(/\W/g, ".")}.*${word}`;
const files = given.filter((word) => word !== only).map((word) => (word.startsWith("-") ? word : inCheckout(word)));

await Promise.all([installPackages(), only !== "--unit" && installChromium()]);

let passed = 0;
let failed = 0;

/** Runs one check and prints its output when it ends, so that checks running at once don't mix. */
async function check(name, program, args, options) {
  const start = Date.now();
  const { code, output } = await runPackage(program, args, options);
  console.log(`\n== ${name}: ${code ? "FAILED" : "ok"} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  if (code) console.log(output.trim());
  return code;
}

async function mustPass(...command) {
  if (await check(...command)) failed++;
}

async function runTests(name, args) {
  const report = join(tmpdir(), `tests-${process.pid}-${name.replace(/\W/g, "")}.json`);
  const mayBeNone = files.length ? ["--passWithNoTests"] : []; // a word can pick tests of the other kind only
  const jest = ["--json", `--outputFile=${report}`, "--silent", ...mayBeNone, ...args, ...files];
  const code = await check(name, "jest/bin/jest.js", jest, { env: { CI: "1", FORCE_COLOR: "0" } });
  try {
    const result = JSON.parse(readFileSync(report, "utf8"));
    const broken = result.numFailedTests + result.numRuntimeErrorTestSuites;
    passed += result.numPassedTests;
    failed += broken || (code ? 1 : 0);
    rmSync(report);
  } catch {
    failed++; // the run ended before it had a result
  }
}

const workers = Math.max(2, Math.floor(availableParallelism() / 2));
const checks = [];
if (only !== "--e2e") {
  checks.push(
    mustPass("types for Android", "typescript/bin/tsc", ["-p", "tsconfig.android.json"]),
    mustPass("types for iOS", "typescript/bin/tsc", ["-p", "tsconfig.ios.json"]),
    mustPass("types for the browser", "typescript/bin/tsc", ["-p", "tsconfig.web.json"]),
    mustPass("lint and format", "@biomejs/biome/bin/biome", ["check", "."]),
    mustPass("import rules", "../scripts/rules.mjs", []),
    runTests("unit tests", [`--maxWorkers=${workers}`]),
  );
}
if (only !== "--unit") checks.push(runTests("browser tests", ["--config", "e2e/jest.config.js"]));
await Promise.all(checks);

if (!passed && !failed) console.log("\nNo test ran: no test file has that in its path.");
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed || !passed ? 1 : 0);

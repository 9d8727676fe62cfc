// Checks the import rules of .dependency-cruiser.cjs, once for each platform's files.
import { createRequire } from "node:module";

const require = createRequire(import.meta.url);

// dependency-cruiser reads .tsx files as plain TypeScript and counts `import type` as an import. Both are mended in
// the parser that it calls, so this comes before it is loaded.
const swc = require("@swc/core");
const { parseFileSync } = swc;
const vanishes = (node) =>
  node.typeOnly || (node.specifiers?.length > 0 && node.specifiers.every((one) => one.isTypeOnly));
const trees = new Map(); // the platforms share most files
swc.parseFileSync = (file, options) => {
  if (trees.has(file)) return trees.get(file);
  const tree = parseFileSync(file, { ...options, tsx: file.endsWith("x") });
  tree.body = tree.body.filter((node) => !vanishes(node));
  trees.set(file, tree);
  return tree;
};

const { cruise } = await import("dependency-cruiser");
const { options, ...ruleSet } = require("../.dependency-cruiser.cjs");
const { extensions, ...resolve } = options.enhancedResolveOptions;

/** The files that each platform takes, the first that exists. */
const SUFFIXES = { android: ["android", "native"], ios: ["ios", "native"], web: ["web"] };

let failed = false;
for (const [platform, own] of Object.entries(SUFFIXES)) {
  const others = Object.values(SUFFIXES).flatMap((suffixes) => suffixes.filter((suffix) => !own.includes(suffix)));
  const result = await cruise(
    ["src"],
    { ...options, ruleSet, validate: true, outputType: "err", exclude: { path: `\\.(${others.join("|")})\\.tsx?$` } },
    { ...resolve, extensions: [...own.flatMap((suffix) => [`.${suffix}.ts`, `.${suffix}.tsx`]), ...extensions] },
  );
  const modules = Number(/(\d+) modules/.exec(result.output)?.[1] ?? 0);
  console.log(`${platform}: ${result.output.trim()}`);
  failed ||= result.exitCode > 0 || modules === 0;
}
process.exit(failed ? 1 : 0);

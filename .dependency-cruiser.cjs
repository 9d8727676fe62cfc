/** Which folder may import which. Type-only imports of the context's interface are open to every screen. */
const kernel = "types|platform|app/(base|state|shared|features|analytics|surveys|config)";

/**
 * Keys and values are pieces of regular expressions, which the rules below put into
 * `^src/${folder}/` and `^src/(${open})/`. A value may hold bare alternatives because the rule
 * brackets them, but a key with alternatives needs brackets of its own. A folder has to list
 * itself, or its own files couldn't import each other. A longer path opens just that subfolder:
 * `ui` reaches src/network/endpoints/ and not the rest of src/network/. A folder without a key,
 * such as brand, gets no rule from this table.
 */
const allow = {
  types: "types",
  platform: "types|platform",
  "app/(base|state|shared|features|analytics|surveys|config)": kernel,
  labels: "types|labels|app/shared",
  network: `${kernel}|network`,
  services: `${kernel}|network|services`,
  ui: `${kernel}|ui|navigation/actions|network/endpoints`,
  navigation: `${kernel}|navigation|ui|features|app/engagement`,
  "app/engagement": `${kernel}|app/engagement|network|ui|navigation/(actions|tree)|components|engagement-sdk`,
  features: `${kernel}|features|ui|network/endpoints|navigation/actions`,
  // The three component libraries, these two and `ui`, share names but no code.
  components: "platform|components",
  "skerl-components": "platform|skerl-components",
  "engagement-sdk": "platform|components|skerl-components|engagement-sdk",
  mocks: "types|network/endpoints|mocks",
};

/** The only arrows between areas of `features`. Every area may import `common`, which knows none of them. */
const areaArrows = { checkout: "payments", home: "benefits" };

/**
 * Takes test code out of a rule as importer: files that end in .test.ts or .test.tsx, and whatever
 * lies in a testing folder. It is used on the `from` side alone, so importing such a file is
 * judged like importing any other. Its two halves are joined by a bare `|`. It can therefore be a
 * whole `pathNot` or follow another `|`, but text put behind it would belong to the second half
 * only.
 */
const tests = "\\.test\\.tsx?$|/testing/";

// An import breaks a rule when the importer fits `from` and the target fits `to`. In the area
// rules `$1` is the area captured from the importer's path, so payments may reach payments and
// common. Areas in `areaArrows` leave that general rule for one of their own: checkout reaches
// checkout, common and payments, the last through its index unless the import is type-only. A
// cycle is an error only if none of its steps is type-only. `tsPreCompilationDeps` keeps type-only
// imports in the graph, where the rules without an exception for them count them too.
module.exports = {
  forbidden: [
    {
      name: "no-cycles",
      severity: "error",
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ["type-only"] } },
    },
    { name: "resolvable", severity: "error", from: {}, to: { couldNotResolve: true } },
    ...Object.entries(allow).map(([folder, open]) => ({
      name: `${folder.replace(/\W+/g, "-").replace(/^-|-$/g, "")}-imports`,
      severity: "error",
      from: { path: `^src/${folder}/`, pathNot: tests },
      to: { path: "^src/", pathNot: `^src/(${open})/`, dependencyTypesNot: ["type-only"] },
    })),
    {
      name: "assembly-is-for-the-entry",
      comment: "only the entry, the gallery of controls and they themselves import app/context and brand",
      severity: "error",
      from: { path: "^src/", pathNot: `^src/(app/context|brand|gallery)/|^src/[^/]+$|${tests}` },
      to: { path: "^src/(app/context|brand)/", dependencyTypesNot: ["type-only"] },
    },
    {
      name: "bill-pay-is-not-mounted",
      comment: "this brand pays on a web page: a browser would fetch every screen that its stacks can reach",
      severity: "error",
      from: { path: "^src/index\\.ts$" },
      to: { path: "^src/navigation/stacks/screens/billPay\\.ts$", reachable: true },
    },
    {
      name: "dashboard-is-fetched-later",
      comment: "members who never open the health dashboard load none of it: reach it by import()",
      severity: "error",
      from: { path: "^src/", pathNot: `^src/(app/engagement|engagement-sdk|(skerl-)?components|gallery)/|${tests}` },
      to: {
        path: "^src/(app/engagement|engagement-sdk|(skerl-)?components)/",
        dependencyTypesNot: ["type-only", "dynamic-import"],
      },
    },
    {
      name: "screens-know-no-samples",
      comment: "a release has no sample answers: take what you need from `samples` of the configuration",
      severity: "error",
      from: { path: "^src/engagement-sdk/", pathNot: `^src/engagement-sdk/mocks/|${tests}` },
      to: { path: "^src/engagement-sdk/mocks/", dependencyTypesNot: ["type-only"] },
    },
    {
      name: "areas-stay-apart",
      comment: "what two areas share belongs in features/common",
      severity: "error",
      from: {
        path: "^src/features/([^/]+)/",
        pathNot: `^src/features/(${Object.keys(areaArrows).join("|")})/|${tests}`,
      },
      to: { path: "^src/features/", pathNot: "^src/features/($1|common)/" },
    },
    ...Object.entries(areaArrows).map(([area, open]) => ({
      name: `${area}-knows-few-areas`,
      comment: "what two areas share belongs in features/common",
      severity: "error",
      from: { path: `^src/features/${area}/`, pathNot: tests },
      to: { path: "^src/features/", pathNot: `^src/features/(${area}|common|${open})/` },
    })),
    {
      name: "views-send-nothing",
      comment: "requests are the controller's",
      severity: "error",
      from: { path: "^src/(features|ui)/.+View\\.tsx$" },
      to: { path: "^src/network/" },
    },
    {
      name: "areas-meet-through-their-index",
      severity: "error",
      from: { path: "^src/features/([^/]+)/", pathNot: tests },
      to: {
        path: "^src/features/[^/]+/.+",
        pathNot: "^src/features/($1|common)/|^src/features/[^/]+/index\\.tsx?$",
        dependencyTypesNot: ["type-only"],
      },
    },
    {
      name: "login-page-takes-its-controls-one-by-one",
      comment: "the index would bring all controls into the file that a browser fetches before the first screen",
      severity: "error",
      from: {
        path: "^src/(app|navigation/(tree|handler)|features/sign-in/(login|shared/MaskableFormField))",
        pathNot: tests,
      },
      to: { path: "^src/ui/index\\.ts$", dependencyTypesNot: ["type-only"] },
    },
    {
      name: "native-packages-behind-platform",
      comment: "react, react-native and the navigation library are free; every other package has one home",
      severity: "error",
      from: { path: "^src/", pathNot: `^src/platform/|${tests}` },
      to: {
        path: "node_modules/",
        pathNot:
          "node_modules/(react|react-native|@types/react|@types/react-native|@react-navigation/[^/]+|react-native-safe-area-context|react-native-screens|expo|fast-deep-equal|microdiff)/",
      },
    },
  ],
  options: {
    parser: "swc",
    doNotFollow: { path: "node_modules" },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {
      extensions: [".ts", ".tsx", ".js", ".json", ".d.ts"],
      exportsFields: ["exports"],
      conditionNames: ["import", "require", "default", "types"],
    },
  },
};

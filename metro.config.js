const { join, sep } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const { loadLazily } = require("./scripts/support/loadLazily.cjs");

const config = getDefaultConfig(__dirname);
loadLazily(config);

// Settings are written into the code. The few modules that read one are never cached, so all builds can share the rest.
config.transformerPath = require.resolve("./scripts/support/markSettings.cjs");
config.cacheStores = config.cacheStores.map((store) => ({
  clear: () => store.clear(),
  get: (key) => store.get(key),
  set: (key, module) => (module.holdsSettings ? undefined : store.set(key, module)),
}));

// Sample answers and the panel that switches them belong to development and test builds: a release build that reaches
// them fails.
const forTests = ["src/mocks", "src/engagement-sdk/mocks", "src/features/admin-panel"].map(
  (folder) => join(__dirname, folder) + sep,
);
const isForTests = (path = "") => forTests.some((folder) => path.startsWith(folder));
const { EXPO_PUBLIC_ADMIN_PANEL, EXPO_PUBLIC_SAMPLE_DATA } = process.env;
const isTestBuild = [EXPO_PUBLIC_ADMIN_PANEL, EXPO_PUBLIC_SAMPLE_DATA].includes("1");
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  const isRelease = !context.dev && !isTestBuild;
  if (isRelease && isForTests(found.filePath) && !isForTests(context.originModulePath)) {
    throw new Error(`A release build must not load ${name}, asked for by ${context.originModulePath}`);
  }
  return found;
};

module.exports = config;

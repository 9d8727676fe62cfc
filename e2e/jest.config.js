process.env.TZ = "America/New_York"; // as on the pages: in UTC the test gateway would date an evening order a day ahead

module.exports = {
  rootDir: "..",
  testMatch: ["**/*.e2e.ts"],
  testEnvironment: "node",
  transform: { "\\.[jt]sx?$": ["babel-jest", { caller: { name: "metro", platform: "web" } }] },
  // The test gateway runs the sample answers, which reach these ES modules.
  transformIgnorePatterns: ["/node_modules/(?!expo/virtual/|react-native-web/)"],
  globalSetup: "<rootDir>/e2e/support/setup.mjs",
  globalTeardown: "<rootDir>/e2e/support/teardown.mjs",
  testTimeout: 180_000,
  testSequencer: "<rootDir>/e2e/support/LongestFirst.js",
  maxWorkers: "75%",
};

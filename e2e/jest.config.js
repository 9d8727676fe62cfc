module.exports = {
  rootDir: "..",
  testMatch: ["<rootDir>/e2e/**/*.e2e.ts"],
  testEnvironment: "node",
  transform: { "\\.[jt]sx?$": ["babel-jest", { caller: { name: "metro", platform: "web" } }] },
  globalSetup: "<rootDir>/e2e/support/setup.mjs",
  globalTeardown: "<rootDir>/e2e/support/teardown.mjs",
  testTimeout: 180_000,
  maxWorkers: 4,
};

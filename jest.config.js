process.env.NODE_ENV = "test"; // jest keeps one that the shell has, and React's production build can't be tested
process.env.EXPO_PUBLIC_USE_RN_FETCH = "1"; // jest does not read .env
process.env.TZ = "America/New_York"; // in UTC no test notices a date that is a day off

module.exports = {
  preset: "jest-expo/android",
  resolver: "./jest.resolver.js",
  setupFilesAfterEnv: ["./jest.setup.ts"],
  testMatch: ["**/*.test.ts?(x)"], // <rootDir> would be read as a pattern too, and brackets in it match nothing
  testTimeout: 120_000, // the first test of a file waits for its modules, which a new checkout has to compile
};

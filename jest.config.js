process.env.EXPO_PUBLIC_USE_RN_FETCH = "1"; // jest does not read .env

module.exports = {
  preset: "jest-expo/android",
  // our *.web.ts(x) files stand in for native modules
  moduleFileExtensions: ["web.ts", "web.tsx", "ts", "tsx", "js", "jsx", "json", "node"],
  setupFiles: ["react-native-gesture-handler/jestSetup", "./jest.setup.ts"],
  testMatch: ["<rootDir>/src/**/*.test.ts?(x)"],
  fakeTimers: { enableGlobally: false },
};

jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);
jest.mock("expo-crypto", () => {
  const { randomUUID, webcrypto } = require("node:crypto");
  return { randomUUID, getRandomValues: (values: Uint32Array) => webcrypto.getRandomValues(values) };
});
jest.mock("./src/platform/fonts", () => ({ loadFonts: async () => {} }));

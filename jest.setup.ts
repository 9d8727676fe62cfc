import { configure } from "@testing-library/react-native";

// Several answers in a row outlast the default second, and `npm test` keeps the machine busy.
configure({ asyncUtilTimeout: process.env.CI ? 30_000 : 3000 });

jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);
// The browser files ask it for the language and the name of the browser.
Object.assign(globalThis, { navigator: { language: "en-US", userAgent: "Test" } });
jest.mock("./src/platform/fonts", () => ({ loadFonts: async () => {} }));
// Debug lines are noise here, and one that a timer writes after the last test would fail the run.
console.debug = () => {};

// A handler's failure ends in the log. Where it is a bug, it fails the test in which it happens.
const bugs: unknown[] = [];
const { error } = console;
console.error = (message, ...details) => {
  if (message === "a handler failed") bugs.push(details[0]);
  else error(message, ...details);
};
afterEach(() => {
  if (bugs.length) throw bugs.splice(0)[0];
});

/*
 * Sends values through the storage helpers and back, and checks what their errors reveal.
 */
import { storage } from "../../platform/storage";
import { getFromStorage, multiRemoveFromStorage, saveToStorage } from "./storage";

afterEach(() => jest.restoreAllMocks());

test("gives flags back as flags, and nothing for what was never stored", async () => {
  await saveToStorage("flag", false);
  // Only the exact lower-case words come back as flags, so this one stays a text.
  await saveToStorage("text", "FALSE");
  expect(await Promise.all(["flag", "text", "never"].map(getFromStorage))).toEqual([false, "FALSE", null]);
});

test("a failure names the keys and not the store's own error", async () => {
  jest.spyOn(storage, "remove").mockRejectedValue(new Error("disk: value=secret"));
  // Anchored at both ends, so a store message added anywhere fails.
  await expect(multiRemoveFromStorage(["a", "b"])).rejects.toThrow(/^Unable to remove a,b from local storage\.$/);
});

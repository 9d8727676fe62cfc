/*
 * Checks the order in which `findSameMethod` tries its matches: the very same object, then the id,
 * then name with expiry, then the name alone.
 */
import { findSameMethod } from "./paymentMethods";

const old = { accountName: "VISA-1111", expirationDate: "05/2026" };
const reissued = { accountName: "VISA-1111", expirationDate: "06/2030" };
/**
 * Equal in content but another object, so only the identity check can tell it from `reissued`.
 */
const twin = { ...reissued };
const [first, second] = [old, reissued].map((card, index) => ({ ...card, accountID: String(index) }));

// In the first row the id outweighs an expiry that fits the other card. "6/30" matches "06/2030"
// because both are compared as "06/30".
test.each([
  ["by its id", [first, second], { accountID: "1", accountName: "VISA-1111", expirationDate: "05/2026" }, second],
  ["by name and expiry", [old, reissued], { ...reissued }, reissued],
  ["by an expiry that is written another way", [old, reissued], { ...reissued, expirationDate: "6/30" }, reissued],
  ["by name and expiry when its id is new", [first, second], { ...reissued, accountID: "9" }, second],
  ["by its name when it was renewed", [reissued], old, reissued],
  ["itself, beside one that looks the same", [reissued, twin], twin, twin],
  ["not at all", [old], { accountID: "", accountName: "VISA-2222", expirationDate: "05/2026" }, undefined],
  ["not without a name", [{ expirationDate: "05/2026" }], { expirationDate: "05/2026" }, undefined],
  ["not when nothing is chosen", [old], null, undefined],
])("a method is found in the list %s", (_how, methods, method, found) => {
  // `toBe` asks for the list's own record, not an equal copy.
  expect(findSameMethod(methods, method)).toBe(found);
});

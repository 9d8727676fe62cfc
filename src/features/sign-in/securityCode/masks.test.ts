/*
 * Pins both masks down by a table, including a short number, a second at sign, no at sign and no
 * value.
 */
import { maskEmail, maskPhone } from "./masks";

test.each([
  [maskPhone, "5155550117", "(•••) •••-0117"],
  [maskPhone, "15155550117", "• (•••) •••-0117"],
  [maskPhone, "55501", "•5501"],
  [maskEmail, "maria.w@example.com", "m••••••@example.com"],
  [maskEmail, "a@b@example.com", "a@•@example.com"],
  [maskEmail, "maria", "maria"],
  [maskEmail, undefined, ""],
] as const)("%p hides the middle of %s", (mask, contact, masked) => {
  expect(mask(contact)).toBe(masked);
});

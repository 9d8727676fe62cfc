/*
 * Follows the keyboard focus through a specialty checkout in which the pressed button disappears
 * each time. After each change hasFocus waits for the element that should hold the focus next.
 */
import { openApp } from "./support/app";
import { fillCart, orderable } from "./support/cart";
import { visit } from "./support/visit";

test("when the pressed control goes, the focus goes to what took its place, or comes next", async () => {
  const page = await openApp();
  const { press } = visit(page);
  // Both locators must fit the same element, so a matching button without the focus doesn't count.
  // Waiting allows for focus that moves after the page has been redrawn.
  const hasFocus = (role: "button" | "heading", name: string | RegExp) =>
    page.locator(":focus").and(page.getByRole(role, { name })).waitFor();
  await fillCart(page, [orderable.specialtyRefill, orderable.specialtyRenewal]);
  await press("Checkout");
  await page.getByRole("radio", { name: "Ship to Address" }).click();
  await press("Add/Select Shipping Address");
  await page.getByRole("radio", { name: /77 Juniper Court/ }).click();
  await press("Save"); // the page behind has drawn a new card
  await hasFocus("button", "Edit Shipping Address");
  // Tab shows that the focus has a real place in the page, with the delivery date next in order.
  await page.keyboard.press("Tab");
  await hasFocus("button", /^Date selected/);

  await press("Tap to remove tylenol");
  await press("Yes, Remove");
  await hasFocus("heading", /refill/i);
  await press("Dismiss alert message");
  await hasFocus("heading", "Review Order");
});

/*
 * Takes a member from the pharmacy page to a filled cart and on to checkout, and tries the ways in
 * which a hand or a keyboard can go wrong there: double taps, a held key, a drawer closed without
 * a drag. The counts on screen are the proof, as a tap that worked twice would change them. The
 * tests on the cart alone fill it with a helper, from the same table of drugs that can be ordered.
 */
import { openApp } from "./support/app";
import { fillCart, openPharmacy, orderable } from "./support/cart";
import { visit } from "./support/visit";

test("a member fills the cart in two taps, finds prescriptions and reaches checkout", async () => {
  const page = await openApp();
  const { isAt, press } = visit(page);
  const see = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
  const rows = page.getByRole("button", { name: /^View prescription details/ });

  await openPharmacy(page);
  await isAt("5 prescriptions ready for refill");
  // Accepts 1 or 12 active orders, but not 0.
  await see(/You have [1-9]\d* active orders/);
  await press("View Refills");
  await page.locator(":focus", { hasText: "Quick refill" }).waitFor();
  // The second tap of the double click must neither add anything twice nor take the member
  // elsewhere: five are selected and the panel stays.
  await page.getByRole("button", { name: "Add all to cart" }).dblclick();
  await see("5 Selected");
  await isAt("Quick refill");

  // Drags the panel down by its handle. The pointer has to be on the handle before the button goes
  // down, and the move is split into three so that the page sees a drag and not one jump.
  await page.getByRole("button", { name: /^Close/ }).hover();
  await page.mouse.down();
  await page.mouse.move(195, 600, { steps: 3 });
  await page.mouse.up();
  await press(/^All Prescriptions/);
  await isAt("Your prescriptions");
  await see("3 prescriptions are ready for refill");
  await see("2 prescriptions are ready for renewal");
  await see("7 total in the last 6 months.");

  await press("Filter");
  await page.getByRole("radio", { name: "Last 30 Days" }).click();
  await press("Apply");
  await see("4 total in the last 30 days.");
  await press("Sort");
  await page.getByRole("radio", { name: "Medication Name" }).click();
  await press("Apply");
  await page.getByRole("searchbox").pressSequentially("cele");
  await see("1 total in the last 30 days.");
  // The locator is looked up now, not where it was defined, and a click fails on several matches,
  // so this also shows that the search left one row.
  await rows.click();
  await see("83716604");
  await isAt("Prescription Details");

  await press(/^Other,/, "tab");
  await isAt("5 prescriptions in the last 6 months");
  // The space key has to switch tabs just as a click does.
  await page.getByRole("tab", { name: /^CorvantixRx,/ }).press(" ");
  await press("View Cart");
  await isAt("Your cart");
  // A double click again: of the five in the cart one may go, which leaves four. A second removal
  // would leave three.
  await page.getByRole("button", { name: "Remove zetia from cart" }).dblclick();
  await see("You have 4 prescriptions in your cart.");
  await see("Total Estimated Copay: $45.00");
  await press("Checkout");
  await page
    .getByRole("heading", { name: /Review/ })
    .first()
    .waitFor();
});

test("the cart can be filled in Spanish", async () => {
  const page = await openApp({ locale: "es-US" });
  await fillCart(page, Object.values(orderable));
  await page.getByText("Tiene 4 recetas en su carrito.").waitFor();
  await visit(page).isAt("Su carrito");
});

test("in the cart a held Enter removes one prescription, and the focus goes on to the next", async () => {
  const page = await openApp();
  const bin = (drug: string) => page.getByRole("button", { name: `Remove ${drug} from cart` });
  const { homeDeliveryRefill, homeDeliveryRenewal, specialtyRefill } = orderable;
  await fillCart(page, [specialtyRefill, homeDeliveryRefill, homeDeliveryRenewal]);
  await bin(specialtyRefill).focus();
  // Repeated key downs without a key up are what a held key sends, here for at least 1.2 seconds.
  // The focus moves to the next Remove button meanwhile, so a repeat that counted would empty the
  // cart one by one; two of three must remain.
  for (let repeats = 0; repeats < 40; repeats++) {
    await page.keyboard.down("Enter");
    await page.waitForTimeout(30);
  }
  await page.keyboard.up("Enter");
  await page.getByText("You have 2 prescriptions in your cart.").waitFor();
  await page.locator(":focus").and(bin(homeDeliveryRefill)).waitFor();
  // The key was let go in between, so this is a new press and removes the next one.
  await page.keyboard.press("Enter");
  await page.locator(":focus").and(bin(homeDeliveryRenewal)).waitFor();
});

test("the open quick refill closes without a drag, by the Escape key or a tap", async () => {
  const page = await openApp();
  const { isAt, press } = visit(page);
  await openPharmacy(page);
  await press("View Refills");
  await page.locator(":focus", { hasText: "Quick refill" }).waitFor();
  // A click on a text, which can't have the focus, must not take it from the panel.
  await page.getByText("2 pharmacy and 3 specialty prescriptions.", { exact: true }).click();
  await page.keyboard.press("Escape");
  // The focus goes back to the page's own text once the panel is closed.
  await page.locator(":focus", { hasText: "5 prescriptions ready for refill" }).waitFor();

  await press("View Refills");
  await isAt("Quick refill");
  await press("Close bottom drawer");
  await press("View Refills");
  await isAt("Quick refill");
  await page.getByRole("button", { name: "Close bottom drawer" }).press("Enter");
  // Waits until the panel is gone, so that the next key press meets the page beneath it.
  await page.getByRole("heading", { name: "Quick refill" }).waitFor({ state: "detached" });
  await page.getByRole("tab", { name: /^Home,/ }).press(" ");
  await press(/^Pharmacy,/, "tab");
  await isAt("5 prescriptions ready for refill");
  await press(/^All Prescriptions/);
  await isAt("Your prescriptions");
});

/*
 * Adds, edits and picks payment methods, first from the profile for both pharmacies and then at
 * checkout. Both tests get their steps from one set of helpers tied to a page, in which adding a
 * card is built from the smaller ones for typing, choosing and saving. A save counts as done when
 * its button has gone, and the message or the new entry is looked for after that.
 */
import type { Page } from "playwright-core";
import { openApp, screenshot } from "./support/app";
import { fillCart, openPharmacy } from "./support/cart";
import { visit } from "./support/visit";

/**
 * Three years ahead, so the card is valid whenever the tests run: in 2030 it is 2033, and the
 * edited card then reads "Expires 11/33".
 */
const YEAR = new Date().getFullYear() + 3;

function member(page: Page) {
  const { isAt, press } = visit(page);
  const type = (name: string, text: string) => page.getByRole("textbox", { exact: true, name }).fill(text);
  const see = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();

  // Opens the list, then picks the option whose label starts with the value, a full stop and a
  // space. The full stop keeps a value from matching a longer one: "1" doesn't pick "11. ".
  async function choose(list: string, option: string | number) {
    await press(new RegExp(`^${list}`));
    await press(new RegExp(`^${option}\\. `));
  }

  async function save(button: string) {
    await press(button);
    // The form closes when the save is through; going on earlier could press something on the
    // closing form.
    await page.getByRole("button", { name: button }).waitFor({ state: "detached" });
  }

  async function addCard(number: string) {
    await press("Add a Debit or Credit Card");
    // The field's error comes and goes with the next press, which counts all the same.
    await type("Enter Credit Card Number", "4111111111111112");
    await choose("Month", "05");
    // Replaces the number above, whose last digit breaks the card checksum: its sum is 31, and a
    // valid sum is a multiple of 10.
    await type("Enter Credit Card Number", number);
    await choose("Year", YEAR);
    await isAt("Add a debit or credit card");
    await save("Add Card");
    await see("You added a credit card to your account.");
  }

  return { addCard, choose, isAt, press, save, see, type };
}

test("from the profile a member adds and edits the payment methods of both pharmacies", async () => {
  const page = await openApp();
  const { addCard, choose, isAt, press, save, see, type } = member(page);
  await openPharmacy(page);
  await press(/^More,/, "tab");
  await press(/Profile/);
  await press(/^Payment Information/);
  await isAt("Payment information");

  await press(/^View Pharmacy Payment Methods/);
  await addCard("4111 1111 1111 1111");
  await press("Edit payment method, Visa 1111");
  await choose("Month", "11");
  await isAt("Edit Visa 1111");
  await save("Update Card");
  await see(`Expires 11/${YEAR % 100}`);
  // After the save the focus is back on the button that opened the form.
  await page.locator(":focus[aria-label='Edit payment method, Visa 1111']").waitFor();

  await press("Add an Electronic Check");
  await type("First Name", "Marisol");
  // A name has been typed, so Escape asks before it drops the form. Cancel returns to the form
  // with the first name kept, which is why it isn't typed again.
  await page.keyboard.press("Escape");
  await see("Changes not saved");
  await press("Cancel");
  await type("Last Name", "Whitaker");
  await type("Bank Routing Number", "051099847");
  await type("Account Number", "99002468");
  await isAt("Add an electronic check");
  await save("Add Account");
  await isAt("Account Ending in 2468");
  await screenshot(page, "payment-methods");

  await page.goBack();
  await press(/^View Specialty Payment Methods/);
  await addCard("4012888888881881");
  await isAt("Visa 1881");
});

test("at checkout a member adds a card and pays with it", async () => {
  const page = await openApp();
  const { addCard, isAt, press, see } = member(page);
  await fillCart(page);
  await press("Checkout");
  await press("Edit Payment Method");
  await page.getByRole("radio", { checked: true, name: /^Discover 4418/ }).waitFor();
  await addCard("4111111111111111");
  // The new card is selected without a click, in place of the one that was checked before.
  await page.getByRole("radio", { checked: true, name: /^Visa 1111/ }).waitFor();
  await isAt("Select a payment method");
  await press("Apply");
  // The sheet shows 1111 as well, so it must be gone before the text can prove anything about the
  // checkout page.
  await page.getByRole("button", { name: "Apply" }).waitFor({ state: "detached" });
  await see(/1111/);
});

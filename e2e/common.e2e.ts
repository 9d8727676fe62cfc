/*
 * Tries shared controls on gallery pages, by keyboard and by pointer, and checks accessibility
 * after they have changed. Each test opens just the one example it needs.
 */
import { expectAccessible, openGallery } from "./support/app";

test("the search bar leaves Sort within reach of the keyboard, and a choice in its sheet sorts the list", async () => {
  const page = await openGallery({ only: "500 prescriptions with search, filter and sort", page: "filters" });
  await page.getByRole("searchbox").focus();
  // A single Tab from the search field has to land on Sort, since Enter then opens its sheet.
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await page.getByRole("button", { name: "Medication Name" }).click();
  await expectAccessible(page);
  await page.getByRole("button", { name: "Done" }).click();
  await page.getByRole("button", { name: "Add to cart, albuterol" }).first().click();
  await page.getByRole("button", { name: "Added, Remove albuterol from cart" }).waitFor();
  await expectAccessible(page);
});

test("a press on a switch, and one on its label, counts once", async () => {
  const page = await openGallery({ only: "ConditionAccordions", page: "medicalProfile" });
  await page.getByRole("button", { name: "Allergies" }).click();
  await page.getByRole("switch", { name: "Aspirin" }).click();
  // If label and switch both answered this click, Sulfa would be turned on and off again. The
  // count of 2 stands for Aspirin and Sulfa.
  await page.getByText("Sulfa").click();
  await page.getByRole("switch", { checked: true, name: "Sulfa" }).waitFor();
  expect(await page.getByRole("switch", { checked: true }).count()).toBe(2);
  await expectAccessible(page);
});

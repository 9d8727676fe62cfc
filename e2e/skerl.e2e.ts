/*
 * Checks the design system's example pages in the gallery. Forms and toggles are opened in Spanish
 * at large text on a narrow screen, to find accessibility faults and broken words. The pickers are
 * worked by wheel and keyboard.
 */
import { Languages } from "../src/types";
import { expectAccessible, LARGE_TEXT, openGallery } from "./support/app";
import { findBrokenWords } from "./support/findBrokenWords";

test.each(["forms", "toggles"])("the design system's %s are accessible at large text", async (name) => {
  const page = await openGallery({ language: Languages.ES, page: `skerl/${name}` }, LARGE_TEXT);
  await page.getByRole("link", { name: "English" }).waitFor();
  await expectAccessible(page);
  expect(await findBrokenWords(page)).toEqual([]);
});

test("wheels are turned by scrolling and by the arrow keys, and a select gets its focus back", async () => {
  const page = await openGallery({ page: "skerl/pickers" });
  // Wheel events go to whatever is under the mouse, so the pointer must rest on the minutes first.
  await page.getByRole("spinbutton", { name: "minutes" }).hover();
  await page.mouse.wheel(0, 100);
  await page.getByText("9:33 AM").waitFor();
  await page.getByRole("spinbutton", { name: "hours" }).press("ArrowUp");
  // ArrowUp goes back one hour, from 9 to 8, and leaves the 33 minutes alone.
  await page.getByText("8:33 AM").waitFor();

  await page.getByRole("button", { name: "Time of day" }).press("Enter");
  await page.getByRole("spinbutton", { name: "Time of day" }).press("ArrowDown");
  await expectAccessible(page);
  await page.getByRole("button", { name: "Done" }).press("Enter");
  // `and` asks for one element that is both the renamed button and the focused one.
  await page.getByRole("button", { name: "Time of day, Morning" }).and(page.locator(":focus")).waitFor();
});

/*
 * Tries the dashboard's widgets in a gallery that shows one page of them at a time, without the
 * rest of the app around them. The tests work them as a member does, by swipe, tap and drag, and
 * check accessibility in the states this leads to, not just on opening.
 */
import { Languages } from "../src/types";
import { expectAccessible, openGallery } from "./support/app";

test.each(["pieces", "pictureCards"])("the dashboard's %s are accessible", async (name) => {
  const page = await openGallery({ language: Languages.ES, page: `widgets/${name}` });
  // The Spanish page offers English, so this link shows that the language has taken effect and
  // that there is something to check.
  await page.getByRole("link", { name: "English" }).waitFor();
  await expectAccessible(page);
});

test("tabs follow a swipe, and the pages follow a tap", async () => {
  const page = await openGallery({ page: "widgets/charts" });
  await page.getByRole("tabpanel", { name: "For You" }).hover();
  // The wheel acts on what lies under the pointer, hence the hover before it.
  await page.mouse.wheel(300, 0);
  await page.getByRole("tab", { name: "Saved", selected: true }).waitFor();
  await page.getByRole("tabpanel").getByText("Saved: Ten minutes").waitFor();
  await expectAccessible(page);

  await page.getByRole("tab", { name: "For You" }).click();
  // The tab could be marked before its page has moved, so the scroll position is checked by
  // itself.
  await page.waitForFunction(() => document.querySelector("[data-testid=tabPages]")?.scrollLeft === 0);
  await page.getByRole("tab", { name: "For You", selected: true }).waitFor();
});

test("a date is picked and a slider dragged beyond its end", async () => {
  const page = await openGallery({ page: "widgets/controls" });
  await page.getByRole("button", { name: "Calendar, choose a date" }).click();
  await page.getByRole("button", { name: "MARCH 14," }).click();
  await expectAccessible(page);
  await page.getByRole("button", { exact: true, name: "Select" }).click();
  expect(await page.getByRole("textbox", { name: "Date of visit" }).inputValue()).toBe("03/14/2024");

  await page.getByTestId("sliderThumb").hover();
  await page.mouse.down();
  // Goes in four moves, as a drag does, and ends past the track. The value must stop at the
  // slider's end, 10.
  await page.mouse.move(389, 400, { steps: 4 });
  await page.mouse.up();
  expect(await page.getByRole("slider").getAttribute("aria-valuenow")).toBe("10");
  await expectAccessible(page);
});

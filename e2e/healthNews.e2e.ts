/*
 * Goes through the health news in one long visit: saving, a video, the list of saved articles,
 * interests and the search. Later steps need earlier ones, since the article saved at the start is
 * the one removed from the Saved tab. Presses are followed by waits for a visible effect, such as
 * a pressed button or a running video.
 */
import { expectAccessible } from "./support/app";
import { openDashboard } from "./support/dashboard";
import { visit } from "./support/visit";

test("a member saves an article, watches a video, chooses interests and searches the news", async () => {
  const page = await openDashboard();
  const { isAt, press } = visit(page);
  const walk = "Ten Minutes Is a Real Walk";

  await press(walk);
  await isAt(walk);
  await press("save");
  await press("Back");
  // The mark has to show in the list too, not just on the article where it was set.
  await page.getByRole("button", { name: `save, ${walk}`, pressed: true }).waitFor();

  await press("Breathe Along With Us");
  await press("Play");
  // A time above 0 means that the video is really playing. With no video in the page the value is
  // 0 and the wait goes on.
  await page.waitForFunction(() => (document.querySelector<HTMLVideoElement>("video[controls]")?.currentTime ?? 0) > 0);
  await expectAccessible(page);
  await press("close Icon");
  await press("Back");

  await press("More News", "link");
  await isAt("Recommended for You");
  await press("Saved", "tab");
  await press(`save, ${walk}`);
  await press("Yes");
  // Looks inside the Saved panel alone, because the same title can stand elsewhere on the page.
  await page.getByRole("tabpanel", { name: "Saved" }).getByText(walk).waitFor({ state: "detached" });
  await expectAccessible(page);

  await press("For You", "tab");
  await press("Update your interests");
  // Waits until the section has scrolled into reach: in a window 800 high a top of 1200 keeps
  // waiting and 500 passes. A missing section gives undefined and waits as well.
  await page.waitForFunction(() => {
    const top = document.querySelector("[aria-label='Add your interests']")?.getBoundingClientRect().top;
    return top && top < window.innerHeight;
  });
  await press("Add your interests");
  await press(/Sleep Better/);
  await press("Save");
  await page.getByRole("button", { name: "Edit interests" }).waitFor();

  await press("More News", "link");
  await press("Search");
  await isAt("Explore by Category");
  await press(/^Trending/);
  await press("Load More");
  await isAt("Trending");
  await press("Search");
  await page.getByRole("textbox").last().fill("lentil");
  await page.keyboard.press("Enter");
  await page.getByText("1 Result").waitFor();
  await press(/Lentil/);
  await press("Nutrition Information");
  await isAt("Ingredients");
});

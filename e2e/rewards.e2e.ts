/*
 * Checks the rewards pages in two kinds of plan: one with badges and reward dollars, in Spanish,
 * and one with points, in English. Each test starts on a dashboard and goes down and back up by
 * the app's own buttons. Texts that come with the data serve as the sign that a page has loaded,
 * so accessibility is not judged on a bare header.
 */
import type { Page } from "playwright-core";
import { expectAccessible } from "./support/app";
import { openDashboard, openFullDashboard } from "./support/dashboard";
import { visit } from "./support/visit";

/**
 * Hidden copies of a text are passed over, and `first` keeps the wait from failing when several
 * are visible.
 */
const sees = (page: Page, text: string | RegExp) => page.getByText(text).locator("visible=true").first().waitFor();

/** The header shows at once, so the page is checked only when `text` shows that it has loaded. */
async function isLoaded(page: Page, text: string | RegExp) {
  await sees(page, text);
  await expectAccessible(page);
}

test("a member looks at their badges and their reward dollars", async () => {
  const page = await openDashboard({ language: "ES" });
  const { press } = visit(page);

  await press(/^INSIGNIAS/);
  await isLoaded(page, /^31\/\d+ visitas a la app$/);
  await press(/^Participar/);
  await isLoaded(page, "Visite la app 1 vez");
  await press("Atrás");
  // Waits for the badge list to be back, so that the next press does not hit the button of the
  // page being left.
  await sees(page, /^31\//);
  await press("Atrás");

  await press(/^SUS RECOMPENSAS/);
  await isLoaded(page, "$45 /$170");
  await press(/^Coma bien/);
  await sees(page, "$15 - Tome una clase de cocina");
  await press("Ver la actividad");
  await isLoaded(page, /^Hágase la prueba de A1c/);
});

test("a member follows their points, and reports an activity that then counts", async () => {
  const page = await openFullDashboard({ without: ["SMART_REWARDS"] });
  const { press } = visit(page);

  await press(/^REDEEM REWARDS/);
  await sees(page, "The host's page for REEDEM_REWARDS");
  await press("Navigates to previous screen");

  await press(/^COLLECT REWARDS POINTS/);
  await isLoaded(page, "Locked:");
  await press(/^View Activity: Second Milestone/);
  await isLoaded(page, "Read an article");
  await press("Back");
  await press("How to Earn Points", "link");
  await isLoaded(page, /^Up to \d+/);
  await press("Back");
  await sees(page, "Locked:");
  await press("Back");

  await press(/^MY REWARDS/);
  await isLoaded(page, "$45 /$170");
  await press("Log Hours: Track Your Sleep");
  await press("Submit");
  // The first submit has no date on purpose, to bring up this error; the second one goes through.
  await isLoaded(page, "Choose a date.");
  await press("Calendar, choose a date");
  // The last enabled day is taken, so the test does not depend on today's date.
  await page.getByRole("dialog").getByRole("button", { disabled: false, name: /\d{4}/ }).last().click();
  await press("Select Date");
  await page.getByRole("textbox", { name: "Hours of sleep" }).fill("8");
  await press("Submit");
  // The reported activity adds $5 to the $45 seen above.
  await sees(page, "$50 /$170");
});

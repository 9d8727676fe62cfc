/*
 * Opens the health dashboard from the app's home page, in Spanish, and from the gallery, and
 * checks that it loads late, recovers and leads back. The first test watches the network: it looks
 * for the dashboard's script before it is needed, then makes its first request fail. openRoute
 * jumps to inner pages, so that the way back from them can be tried too.
 */
import { openGallery } from "./support/app";
import { openDashboard, openFullDashboard, openHome, openRoute } from "./support/dashboard";
import { visit } from "./support/visit";

/**
 * Fits a built script with anything between the prefix and the ending. One test uses it both to
 * look for the file and to block it.
 */
const DASHBOARD_FILE = /startEngagement-.*\.js/;

test("the health dashboard is fetched when it is first opened, and once more after a lost connection", async () => {
  const page = await openHome();
  const { isAt, press } = visit(page);
  const fetched = await page.evaluate(() => performance.getEntriesByType("resource").map(({ name }) => name));
  // Comparing with an empty list, and not a count with 0, makes a failure print the names of the
  // files that came too early.
  expect(fetched.filter((name) => DASHBOARD_FILE.test(name) || name.includes("/Icons."))).toEqual([]);

  // The route lapses after one request, so the first press fails and the second can load the
  // script.
  await page.route(DASHBOARD_FILE, (route) => route.abort(), { times: 1 });
  await press(/^My Health Dashboard/);
  await page.getByRole("dialog", { name: "We can't reach our service" }).waitFor();
  await press("OK");
  await press("My Health Dashboard");
  await page.getByTestId("dashboardHeader").waitFor();
  await isAt("My Health Dashboard");

  await openRoute(page, "engagement/healthNewsFeedScreen");
  await isAt("My Health News");
  await page.getByRole("banner").getByRole("button", { name: "Search" }).click();
  await isAt("Search");
  await press("Back");
  await isAt("My Health News");
  // The browser's way back and the page's own Back button are both used, as each has to lead one
  // page up.
  await page.goBack();
  await isAt("My Health Dashboard");
  await press("Back");
  await page.getByRole("button", { name: "Log Out" }).waitFor();
});

test("the dashboard speaks Spanish", async () => {
  const page = await openDashboard({ language: "ES" });
  const { isAt, press } = visit(page);
  await openRoute(page, "engagement/badgesScreen");
  await isAt("Insignias");
  await press("Atrás");
  await isAt("Mi panel de salud");
});

test("the gallery opens the dashboard with all features but the chosen ones", async () => {
  const page = await openFullDashboard({ without: ["PROGRAMS_USE_DCS_TITLE"] });
  await visit(page).press("Back");
  // The chosen feature is off as asked, and the two others are off without being named. Since
  // toEqual compares the order too, a new feature that starts switched off has to be added in its
  // place.
  expect(await page.getByRole("switch", { checked: false }).allInnerTexts()).toEqual([
    "ACTIONPLAN INAPP MODAL",
    "PROGRAMS USE DCS TITLE",
    "PROGRAMS V2",
  ]);
});

test("the gallery's demo page leads into the dashboard's routes", async () => {
  const page = await openGallery({ flow: "engagement" });
  const { isAt, press } = visit(page);
  await press("Demo", "link");
  await press("Maybe later"); // the in-app message of the page's action-plan card
  await press("Show Pupup");
  await press("Primary");
  await page.getByText("Primary pressed").click();
  await press("Select your plan");
  await isAt("Action Plans");
});

/*
 * Follows one member through linking, choosing and unlinking a tracker on a single page, so each
 * part builds on what the part before it saved. Waits for messages and for the state of switches
 * and radios stand between the steps and show that a change has arrived before the next press.
 */
import { screenshot } from "./support/app";
import { openDashboard } from "./support/dashboard";
import { visit } from "./support/visit";

test("a member links a tracker, chooses what it measures, reads the charts and unlinks it", async () => {
  const page = await openDashboard();
  const { isAt, press } = visit(page);
  // The state is part of the query, so waiting for `garmin(true)` waits until the switch is on.
  const garmin = (checked: boolean) => page.getByRole("switch", { checked, name: /^Garmin Connect/ });
  const radio = (name: string, checked: boolean) => page.getByRole("radio", { checked, name });

  await press("Manage Devices/Apps");
  await garmin(false).click();
  await isAt("Garmin Connect");
  await page.getByRole("switch", { name: "Sleep" }).click();
  await press("Save");
  await page.getByText("You've connected Garmin Connect.").waitFor();
  await garmin(true).waitFor();
  await isAt("Congratulations!");
  await screenshot(page, "trackers-linked");

  await press("Back");
  // The count may vary: `Steps 8,412` fits as well as `Steps 90`.
  await press(/^Steps [\d,]+$/i);
  await radio("Garmin Connect", true).waitFor();
  await isAt("Tracking Preferences");
  await radio("Withings", false).click();
  await press("Update");
  await page.getByText("You've successfully updated your steps tracking preferences.").waitFor();
  await radio("Withings", true).waitFor();

  await press("Year", "tab");
  await press("Previous Date");
  // Worked out from the clock, so the expected year moves along with the one the charts start
  // from.
  await page.getByRole("button", { exact: true, name: String(new Date().getFullYear() - 1) }).waitFor();
  await page.getByRole("img", { name: /^JANUARY \d+ steps.*DECEMBER \d+ steps/ }).waitFor();
  await screenshot(page, "trackers-year");

  await press("Sleep", "tab");
  await radio("Fitbit", true).waitFor();
  await press("Manage your Devices and Apps", "link");
  await garmin(true).click();
  await press("Remove");
  await page.getByText("You've successfully disconnected your Garmin Connect.").waitFor();
  await garmin(false).waitFor();
});

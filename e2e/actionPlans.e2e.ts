/*
 * Plays a member's way through action plans in the dashboard, from choosing a plan to finishing
 * its steps. The first test works through one plan in order, since a later step opens only after
 * the earlier ones. `runForDays` starts an activity that lasts several days and reopens it, and
 * `rate` then closes the step with its rating and reward. The second test enters by the in-app
 * message instead.
 */
import { expectAccessible, screenshot } from "./support/app";
import { openDashboard, openFullDashboard } from "./support/dashboard";
import { visit } from "./support/visit";

test("a member starts a plan, switches to another, and does a challenge, a video and a meal plan", async () => {
  const page = await openDashboard();
  const { isAt, press } = visit(page);

  /** Sample data date a start back, so the activity can be finished when it is opened again. */
  async function runForDays(title: string) {
    await press(new RegExp(title));
    await press("Try This");
    const banner = page.getByText(`You are now on the ${title}.`);
    await banner.waitFor();
    await page.keyboard.press("Escape");
    // The banner has to be gone before the accessibility check, which would otherwise look at a
    // page that is about to change.
    await banner.waitFor({ state: "detached" });
    await expectAccessible(page);
    await press("Try Something Else");
    await press(/In Progress/);
  }

  async function rate() {
    await press("Next Step");
    await page.getByRole("radio", { name: "Yes" }).click();
    await isAt("You're on a roll!");
    await press("Next Step");
    await page.getByText("Reward Points Earned").waitFor();
    await press("close button");
    // Waits for the dialog to go, so that the next press lands on the plan beneath it.
    await page.getByText("You're on a roll!").waitFor({ state: "detached" });
  }

  await press("View All (Action Plans)");
  await isAt("Pick Your Plan");
  await press(/Reduce Stress/);
  await press("Start Now");
  await isAt("Complete your plan");
  await press("Back");
  await press(/Eat Healthy/);
  await page.locator("h1:focus", { hasText: "Eat Healthy" }).waitFor(); // its name comes with the answer
  await press("Start Now");
  // The question appears because Reduce Stress was started above and is still the current plan.
  await isAt("Switch plans?");
  await press("Switch Now");

  await press(/Step 1:/);
  await isAt("Your pick! Complete a challenge to nail this step.");
  await runForDays("More Vegetables Challenge");
  await rate();

  await press(/Step 2:/);
  await press(/Read a Food Label/);
  await rate();

  await press(/Step 3:/);
  await runForDays("Five-Day Simple Meals Plan");
  await rate();
  await page.getByRole("button", { disabled: false, name: /Step 4:/ }).waitFor();
  // `isDisabled` reads the state once without waiting. Step 4 is therefore awaited as enabled
  // first, which shows that the plan has been updated.
  expect(await page.getByRole("button", { name: /Step 5:/ }).isDisabled()).toBe(true);

  await page.goBack();
  await page.getByRole("button", { name: /Tips to help you succeed/ }).waitFor();
});

test("the in-app message leads a member without a plan to the plans", async () => {
  const page = await openFullDashboard({ language: "ES", withPlanMessage: true });
  const { isAt, press } = visit(page);
  await isAt("¿Quiere hacer un cambio?");
  await screenshot(page, "planMessage");
  await press("Sí");
  await isAt("Elija su plan");
});

/*
 * Follows a signed-in member from the renewal notice to the page that tells how to renew, and
 * reads that page's advice for six states. The notice is switched on in the admin panel before
 * signing in. One visit serves all states, because the member context is rewritten on the open
 * page.
 */
import { expectAccessible, openApp, screenshot } from "./support/app";
import { visit } from "./support/visit";

test("a member whose renewal is due learns how to renew, in each state", async () => {
  const page = await openApp();
  const { isAt, press, signIn } = visit(page);

  await press("More information");
  await press("Admin Panel");
  await page.getByRole("switch", { name: "Renewal is due" }).click();
  await page.goBack();
  await page.goBack();
  await signIn();
  await press("Close onboarding");

  await press(/renew/i);
  await page.getByText(/^Renewal Due \d\d\/\d\d\/\d{4}$/).waitFor();
  await page.getByText(/^DHS will mail you/).waitFor();
  await expectAccessible(page);
  await screenshot(page, "renewal");

  // WA must stay last: the link pressed after the loop belongs to its text.
  for (const [stateLob, classId, text] of [
    ["DC", "", "DHS service center"],
    ["DC", "DCIA", "DC Healthcare Alliance"],
    ["GA", "", "Georgia Gateway website"],
    ["MD", "", "Enroll MHC"],
    ["NJ", "", "County Social Service Agency"],
    ["TX", "", "update it in your account"],
    ["WA", "", "wahealthplanfinder.org"],
  ]) {
    // `classId` is set in every round, so DCIA from the second row cannot linger into GA.
    await page.evaluate(
      (changes) => {
        const { appStateActions, state } = __bench.context;
        return appStateActions.memberContext.setMemberContext({ ...state.memberContext, ...(changes as object) });
      },
      { classId, stateLob },
    );
    await page.getByText(text).waitFor();
  }
  await expectAccessible(page);

  // The wait for the popup starts before the press, or a window that opens quickly would be
  // missed.
  const [website] = await Promise.all([page.waitForEvent("popup"), press("wahealthplanfinder.org", "link")]);
  await website.getByText("wa.renew.example").waitFor();
  await isAt("How to renew");
});

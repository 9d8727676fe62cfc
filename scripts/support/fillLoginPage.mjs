/** Opens a build with sample data for a member who has seen the notices and introductions. Enter then leads to Home. */
export async function fillLoginPage(page, url) {
  await page.addInitScript(() => {
    const seen = { NOT_NOW_PRESSED: "OPT_OUT", SHOW_ONBOARD: "false", SHOW_PHARMACY_ONBOARDING: "false" };
    for (const [key, value] of Object.entries(seen)) localStorage.setItem(key, value);
  });
  await page.goto(url);
  const fields = page.getByRole("form").getByRole("textbox");
  await fields.first().fill("member");
  await fields.last().fill("secret");
}

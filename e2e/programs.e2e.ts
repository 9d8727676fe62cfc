/*
 * Visits the programs that the dashboard offers: the first test walks through a coach, the
 * guidelines, the cancer page and a partner's framed page, going back in between. The second opens
 * one program directly by its route, with the dashboard in Spanish, and dismisses the notice that
 * comes before a video visit.
 */
import { expectAccessible } from "./support/app";
import { openDashboard, openFullDashboard, openRoute } from "./support/dashboard";
import { visit } from "./support/visit";

test("a member meets the coach, reads the guidelines and the cancer page, and leaves for a partner", async () => {
  const page = await openDashboard();
  const { isAt, press } = visit(page);

  await press(/^Well-Being Coach/i);
  await isAt("Call a coach");
  await press("See how coaching works");
  await page.locator("video").waitFor();
  await press("close Icon");
  await press("Back");

  await press("View All Featured Programs");
  await isAt("Additional Programs");
  await press(/^Preventive Health Guidelines/i);
  await isAt("Gender");
  await page.getByRole("radio", { exact: true, name: "Male" }).click();
  await page.getByRole("combobox").selectOption("50-65");
  await press("View Results");
  await isAt("Results");
  await page.getByRole("link").last().click();
  await isAt("Program Detail");
  await press("Back");
  // The dot stands for whatever character the link has between the two ages.
  await press(/50.65/, "link");
  await isAt("Gender");
  // The form starts afresh: the range is the first one again, not the 50-65 chosen before.
  expect(await page.getByRole("combobox").inputValue()).toBe("0-2");
  await press("Back");

  await press(/^Cancer Resources/i);
  await isAt("What is cancer?");
  await press("Back");

  await press(/^Steady Steps/i);
  await isAt("You are about to leave the app");
  await press("Continue");
  await page.locator("iframe").waitFor();
});

test("a student gets the notice before a video visit, in Spanish", async () => {
  const page = await openFullDashboard({ language: "ES" });
  const { press } = visit(page);
  await openRoute(page, "engagement/programDetail", { programId: "MVK_LC" });
  await press("Pedir una consulta");
  // One locator serves twice, as it is looked up at each wait: first for the notice to show, then
  // for it to go.
  const notice = page.getByText("¿Ya consultó a la clínica de su campus?");
  await notice.waitFor();
  await expectAccessible(page);
  await press("Cancelar");
  await notice.waitFor({ state: "detached" });
});

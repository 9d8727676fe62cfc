/*
 * Follows two tasks of the care dashboard to their end: finishing a goal, and booking, moving and
 * canceling a call. Each test opens its own dashboard and reads the outcome from the place where
 * the task began.
 */
import { expectAccessible } from "./support/app";
import { openFullDashboard } from "./support/dashboard";
import { visit } from "./support/visit";

test("a member reads a goal's article and marks the goal as done", async () => {
  const page = await openFullDashboard();
  const { isAt, press } = visit(page);

  await press("View Plan for your recovery");
  await isAt("Recovery at Home");
  await press("Book your follow-up visit", "link");
  await isAt("What to bring");
  await press("warning signs", "link");
  await isAt("When to get help");
  await press("close button");
  await press("Done");
  await isAt("Great Job!");

  await press("Manage My Health");
  await press("View Plan for your recovery");
  // The link's name now ends in "Completed", so the goal's new state is also told to a screen
  // reader after the plan is reopened.
  await page.getByRole("link", { name: "Book your follow-up visit, Completed" }).waitFor();
});

test("a member books a call, moves it and cancels it, in Spanish", async () => {
  const page = await openFullDashboard({ language: "ES" });
  const { isAt, press } = visit(page);

  await press(/^Programar una llamada/);
  await isAt("Pedir una llamada");
  await press("9:00 - 9:30 AM");
  await press("Programar la cita");
  await isAt("Entre 9:00 AM y 9:30 AM");
  await press("Hecho");

  await press("Ver la cita");
  await press("Reprogramar");
  await isAt("Un especialista de farmacia le llamará en este horario:");
  // The afternoon time is looked for only after the calendar has been opened to the whole month.
  await press("Mostrar todo el mes");
  await press("3:00 - 3:30 PM");
  await expectAccessible(page);
  await press("Reprogramar");
  await isAt("Entre 3:00 PM y 3:30 PM");

  await press("Cancelar la cita");
  await press("Sí");
  await page.getByText("Su cita está cancelada").waitFor();
  await press("Hecho");
  // With the appointment gone, the dashboard shows its invitation to a call again.
  await page.getByText("Queremos comunicarnos con usted").waitFor();
});

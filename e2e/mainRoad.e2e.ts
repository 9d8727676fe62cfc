import type { Page } from "playwright-core";
import { expectAccessible, openApp } from "./support/app";

type Role = "button" | "link" | "tab";

/** What a member does and sees on one page of the browser. */
const visit = (page: Page) => ({
  press: (name: string | RegExp, role: Role = "button") => page.getByRole(role, { exact: true, name }).last().click(),

  /** Waits for the screen with this heading, and checks it. */
  async isAt(heading: string) {
    await page.getByRole("heading", { exact: true, name: heading }).last().waitFor();
    await expectAccessible(page);
  },

  async signIn(username: string, password: string) {
    const fields = page.getByRole("form").getByRole("textbox");
    await page.getByRole("checkbox").click();
    await fields.first().fill(username);
    await fields.last().fill(password);
    await fields.last().press("Enter");
  },
});

test("a member signs in, looks around, changes the language and logs out", async () => {
  const page = await openApp();
  const { isAt, press, signIn } = visit(page);
  const seeWebPage = (address: string) => page.frameLocator("iframe").getByRole("heading", { name: address }).waitFor();

  await signIn("member", "secret");
  await page.getByRole("dialog", { name: "Fingerprint login isn't available" }).waitFor();
  await press("OK");
  await isAt("Welcome to our app!");
  for (const link of ["Next", "Next", "Next", "Close"]) await press(link);

  await isAt("Welcome Marisol,");
  await press(/^ID Card/);
  await isAt("ID Card");
  await press("Front of your ID card");
  await page.getByRole("dialog", { name: "ID Card" }).locator("img").waitFor();
  await expectAccessible(page);
  await press("Close");

  await press(/^Find Care,/, "tab");
  await isAt("What kind of care do you need?");
  await press(/^Find Doctors/, "link");
  await seeWebPage("https://directory.example/?brand=ZLB&alphaprefix=ZKA&plan=HAWK_I&zipcode=94077&provtype=P");
  await expectAccessible(page);
  await press("Back to app");

  await press(/^Home,/, "tab");
  await press(/^Medical Benefits/);
  await isAt("What you get with Zelbrona");

  await press(/^More,/, "tab");
  await press("About Our App");
  await press("Privacy Policy");
  await press("We Take Your Privacy Seriously");
  await press("Iowa");
  await isAt("Notice of Privacy Practices: Iowa");
  await press("Read the whole notice on our website", "link");
  await seeWebPage("https://www.zelbrona.example/privacy");
  await press("Back to app");

  await press(/^More,/, "tab");
  await press("About Our App");
  await press("App Language");
  await page.getByRole("radio", { name: "Spanish" }).click();
  await isAt("Idioma de la aplicación");

  await page.reload();
  await signIn("miembro", "secreto");
  await isAt("Le damos la bienvenida, Marisol:");
  await press(/^Asistencia,/, "tab");
  await isAt("¿Qué tipo de atención necesita?");
  await press(/^Más,/, "tab");
  await press("Cerrar sesión");
  await page.getByRole("button", { name: "Iniciar sesión" }).waitFor();
  await page.waitForFunction(() => document.querySelector("input")?.value === "miembro");
});

test("an associate's link opens a member's account without a password", async () => {
  const page = await openApp();
  await page.goto(`${page.url()}?smsession=session&varnelUsername=AG1&username=member`);
  const { isAt, press } = visit(page);
  await press("Close onboarding");
  await isAt("Welcome Marisol,");
  await press(/^More,/, "tab");
  await press("Log Out");
  await page.getByRole("button", { name: "Log In" }).waitFor();
});

import { expectAccessible, openApp } from "./support/app";

test("before signing in: another language, the questions, a legal page and a web page", async () => {
  const page = await openApp();
  const press = (role: "button" | "link", name: string) => page.getByRole(role, { name, exact: true }).last().click();
  const isAt = (name: string) => page.getByRole("heading", { name, exact: true }).last().waitFor();

  await press("button", "More information");
  await isAt("SUPPORT");
  await expectAccessible(page);

  await press("button", "App Language");
  await page.getByRole("radio", { name: "Spanish" }).click();
  await isAt("Idioma de la aplicación");
  await expectAccessible(page);
  await page.reload();
  await page.getByRole("button", { name: "Iniciar sesión" }).waitFor();

  await press("button", "Más información");
  await press("button", "Preguntas frecuentes");
  await isAt("Preguntas frecuentes");
  await expectAccessible(page);
  await page.goBack();

  await press("button", "Política de privacidad");
  await press("button", "Tomamos en serio su privacidad");
  await press("button", "Iowa");
  await isAt("Aviso de prácticas de privacidad: Iowa");
  await expectAccessible(page);
  for (let step = 0; step < 3; step++) await page.goBack();

  await press("link", "Desperdicio, fraude y abuso");
  await page.frameLocator("iframe").getByRole("heading", { name: "https://www.zelbrona.example/fraud" }).waitFor();
  await press("button", "Volver a la aplicación");
  await press("button", "Idioma de la aplicación");
});

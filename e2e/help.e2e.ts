/*
 * Visits the help pages without signing in, switches to Spanish on the way and ends in an embedded
 * web page. From the switch on the names are Spanish, so a lost language would stop the test.
 */
import { openApp } from "./support/app";
import { visit } from "./support/visit";

test("before signing in: another language, the questions, a legal page and a web page", async () => {
  const page = await openApp();
  const { isAt, press } = visit(page);

  await press("More information");
  await isAt("SUPPORT");

  await press("App Language");
  await page.getByRole("radio", { name: "Spanish" }).click();
  await isAt("Idioma de la aplicación");
  // Loading the page anew shows that the language was stored and not just held in memory.
  await page.reload();
  await page.getByRole("button", { name: "Iniciar sesión" }).waitFor();

  await press("Más información");
  await press("Preguntas frecuentes");
  await isAt("Preguntas frecuentes");
  await page.goBack();

  await press("Política de privacidad");
  await press("Tomamos en serio su privacidad");
  await press("Iowa");
  await isAt("Aviso de prácticas de privacidad: Iowa");
  // Three steps undo the three presses on the policy, its section and the state.
  for (let step = 0; step < 3; step++) await page.goBack();

  await press("Desperdicio, fraude y abuso", "link");
  await page.frameLocator("iframe").getByText("https://www.zelbrona.example/fraud").waitFor();
  // Not awaited here, so that the rejection can be checked below. Index 0 is the app's own frame
  // and 1 the embedded one.
  const replaceApp = page.frames()[1].evaluate(() => {
    if (window.top) window.top.location.href = "about:blank";
  });
  // The browser refuses to let the frame replace the app, and the next presses show that the app
  // is still there.
  await expect(replaceApp).rejects.toThrow(/permission to navigate/);
  await press("Regresar a la aplicación");
  await press("Idioma de la aplicación");
});

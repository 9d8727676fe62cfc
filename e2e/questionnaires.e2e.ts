/*
 * Fills in a health assessment in Spanish and compares what is submitted with the answers that
 * still apply. The page's fetch function is wrapped before the first question, so request bodies
 * land in an array on the test's side while the sample answers go on as before. On the way an
 * answer is changed back and forth, which brings a follow-up question and takes it away.
 */
import type { Page } from "playwright-core";
import type { EngagementSDK } from "../src/engagement-sdk";
import type { Languages } from "../src/types";
import { openGallery } from "./support/app";
import { visit } from "./support/visit";

declare const __engagement: EngagementSDK;

/** Sample answers never reach the network, so the bodies are taken from the dashboard's fetch function. */
async function recordSubmits(page: Page) {
  const bodies: unknown[] = [];
  // Puts a function on the page that runs out here, which is how a body gets from the page into
  // this array.
  await page.exposeFunction("record", (body: string) => bodies.push(JSON.parse(body)));
  await page.evaluate(() => {
    // The current function is kept before the update, since the new one has to pass the request on
    // to it; reading it from the config later would make the wrapper call itself.
    const { swaggerFetchAPI: send } = __engagement.config;
    __engagement.updateConfig({
      swaggerFetchAPI: (url, request) => {
        // Wrapping the global object in Object gives back the same object with a loose type, so
        // the exposed function can be called without being declared.
        if (request?.body && url.includes("/questionnaires/")) Object(globalThis).record(request.body);
        return send(url, request);
      },
    });
  });
  // The array is still empty here and fills as the page sends, so read it after the submit.
  return bodies;
}

/**
 * The concept code is one below the link id: 5010 goes with "5009".
 */
const record = (linkId: number, text: string) => ({
  extension: [{ url: "conceptCode", valueString: String(linkId - 1) }],
  linkId: String(linkId),
  text,
});

test("a member answers the health assessment, changes an answer, and submits what applies", async () => {
  const page = await openGallery({ flow: "engagement", language: "ES" as Languages });
  const { isAt, press } = visit(page);
  const type = (name: string, text: string) => page.getByRole("textbox", { name }).fill(text);
  const next = async (heading: string) => {
    await press("Siguiente");
    await isAt(heading);
  };

  // Waits for the app to be up, as its configuration is wrapped next.
  await page.getByRole("link", { name: "Health assessment" }).waitFor();
  const bodies = await recordSubmits(page);
  await press("Health assessment", "link");
  await press(/^Empezar ahora/);
  await press("Acepto");

  await isAt("¿Cómo es su salud en general?");
  await page.getByRole("combobox").selectOption("Mala");
  await next("¿Qué le causa molestias?");
  await page.getByRole("checkbox", { name: /El sueño/ }).click();
  await press("Anterior");
  // With this answer the question about the causes is skipped. The third answer brings it back,
  // and the box ticked earlier must be clear by then.
  await page.getByRole("combobox").selectOption("Buena");
  await next("¿Estuvo en el hospital en el último año?");
  await press("Anterior");
  await page.getByRole("combobox").selectOption("Regular");
  await next("¿Qué le causa molestias?");
  expect(await page.getByRole("checkbox", { checked: true }).count()).toBe(0);
  // Ticked in the reverse of the order in which they are submitted: the body lists them as 2011
  // and 2014, whatever came first.
  await page.getByRole("checkbox", { name: /El ánimo/ }).click();
  await page.getByRole("checkbox", { name: /El dolor/ }).click();

  await next("¿Estuvo en el hospital en el último año?");
  await page.getByRole("radio", { name: /Sí$/ }).click();
  await next("¿Qué día salió del hospital?");
  // Asked of the page, so that its own clock and time zone count. This locale writes the year
  // first, so seven characters give a month such as "2030-04", and the 15th picked below becomes
  // "2030-04-15".
  const month = await page.evaluate(() => new Date().toLocaleDateString("en-CA").slice(0, 7));
  await press(/fecha/);
  await press(/, 15 de /);
  await press("Hecho");

  await next("¿Qué le gustaría cambiar de su salud?");
  await type("¿Qué le gustaría cambiar de su salud?", "Dormir más");
  await next("¿Cómo podemos contactarle?");
  await type("Número de teléfono", "5555550123");
  await type("Correo electrónico", "ana");
  await page.getByRole("alert").getByText("Escriba una respuesta válida para: correo electrónico").waitFor();
  // The address isn't valid yet, so this press must send nothing; the field is still there to be
  // corrected.
  await press("Enviar");
  await type("Correo electrónico", "ana@example.org");
  await press("Enviar");
  await page.getByTestId("dashboardHeader").waitFor();

  const chose = (concept: number, display: string) => ({ valueCoding: { code: `ans_${concept}`, display } });
  // Exactly one body is expected, which shows that the refused press sent none. The phone number
  // arrives with hyphens though it was typed without, and the two contact fields are nested in
  // their group's item.
  expect(bodies).toEqual([
    {
      item: [
        { ...record(5010, "¿Cómo es su salud en general?"), answer: [chose(2003, "Regular")] },
        { ...record(5020, "¿Qué le causa molestias?"), answer: [chose(2011, "El dolor"), chose(2014, "El ánimo")] },
        { ...record(5030, "¿Estuvo en el hospital en el último año?"), answer: [chose(18, "Sí")] },
        { ...record(5040, "¿Qué día salió del hospital?"), answer: [{ valueDate: `${month}-15` }] },
        { ...record(5050, "¿Qué le gustaría cambiar de su salud?"), answer: [{ valueString: "Dormir más" }] },
        {
          ...record(5060, "¿Cómo podemos contactarle?"),
          item: [
            { ...record(5061, "Número de teléfono"), answer: [{ valueString: "555-555-0123" }] },
            { ...record(5062, "Correo electrónico"), answer: [{ valueString: "ana@example.org" }] },
          ],
        },
      ],
    },
  ]);
});

/*
 * Goes through several Spanish pages with large text on a narrow phone and has each measured for
 * broken words. The local read does both parts, waiting and measuring.
 */
import { LARGE_TEXT, openApp } from "./support/app";
import { findBrokenWords } from "./support/findBrokenWords";
import { visit } from "./support/visit";

test("at 200 % text on a narrow phone no Spanish word is broken or cut off", async () => {
  const page = await openApp({ ...LARGE_TEXT, locale: "es-US" });
  const { press, signIn } = visit(page);
  async function read(name: string) {
    // Measuring before the heading is there would judge the page before it. last() picks the
    // newest where earlier pages still hold the same heading.
    await page.getByRole("heading", { name }).last().waitFor();
    expect(await findBrokenWords(page)).toEqual([]);
  }

  await page.getByRole("button", { name: "Iniciar sesión" }).waitFor();
  await signIn();
  await read("¡Le damos la bienvenida a nuestra aplicación!");
  await press(/^Cerrar/);
  await read("Le damos la bienvenida, Marisol:");
  await press(/^Más,/, "tab");
  await read("Menú Más");
  await press("Acerca de nuestra aplicación");
  await read("Acerca de nuestra aplicación");
});

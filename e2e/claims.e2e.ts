/*
 * Reads claims in two settings: in the whole app in English, and in the gallery's claims flow in
 * Spanish. The first test sorts the pharmacy claims and filters the medical ones, using the number
 * in the heading to see that the list has changed. The second goes from the yearly total to a
 * claim and its billing terms.
 */
import { Languages } from "../src/types";
import { openApp, openGallery } from "./support/app";
import { openPharmacy } from "./support/cart";
import { visit } from "./support/visit";

test("a member reads a pharmacy claim, then filters the medical claims and reads one", async () => {
  const page = await openApp();
  const { isAt, press } = visit(page);
  const see = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();

  await openPharmacy(page);
  await press(/^Pharmacy Claims/);
  await isAt("7 pharmacy claims");
  await press("Sort");
  await page.getByRole("radio", { name: "Oldest" }).click();
  await press("Apply");
  await press(/^ZOD Pharmacy/);
  await isAt("ASPRIN 15MG");
  await see("Claim number: 202006500452");

  await press(/^More,/, "tab");
  await press(/^Claims/);
  await isAt("What type of claim?");
  await press("Medical Claims");
  await isAt("5 medical claims");
  await press("Filter");
  await press(/^Status/);
  // The list shrinks from five to two and a denied claim is still in it, so this click takes the
  // approved claims out and doesn't pick them.
  await page.getByRole("switch", { name: "Approved" }).click();
  await press("Apply");
  await isAt("2 medical claims");
  await press(/^Desmond Okafor.*Denied/);
  await isAt("What does denied mean?");
  await see("Claim number: 202001400659");
});

test("a member of a household sees this year's total, a claim and the billing terms, in Spanish", async () => {
  const page = await openGallery({ flow: "claims", language: Languages.ES });
  const { isAt, press } = visit(page);

  // The pattern wants three digits right after the dollar sign: $412 fits, $0.00 doesn't.
  await press(/Total de reclamaciones cubiertas.*\$\d{3}/);
  await isAt("Total de reclamaciones cubiertas");
  await page.goBack();
  await press(/SYNTHROID/);
  await press("Detalles de facturación");
  await isAt("Detalles de facturación");
  await press("Ver los términos", "link");
  await isAt("Términos de facturación");
});

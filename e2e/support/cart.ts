import type { Page } from "playwright-core";
import { visit } from "./visit";

/** What the sample member can order. */
export const orderable = {
  homeDeliveryRefill: "celebrex",
  homeDeliveryRenewal: "prozac",
  /** Ships with a cold pack. */
  specialtyRefill: "zetia",
  specialtyRenewal: "tylenol",
};

/** From the login page of `openApp`, in either language, to the Pharmacy tab. */
export async function openPharmacy(page: Page) {
  const { press, signIn } = visit(page);
  await page.evaluate(() => {
    for (const key of ["SHOW_ONBOARD", "SHOW_PHARMACY_ONBOARDING"]) localStorage.setItem(key, "false");
  });
  await signIn();
  await press(/^(Pharmacy|Farmacia),/, "tab");
}

/** From the login page to the cart page, with these drugs in the cart. Its Checkout button is the next step. */
export async function fillCart(page: Page, drugs = [orderable.homeDeliveryRefill]) {
  const { press } = visit(page);
  await openPharmacy(page);
  await press(/^(All Prescriptions|Todas las recetas)/);
  for (const drug of drugs) await press(new RegExp(`^(Add|Agregar|Request|Pedir) .*${drug}`));
  await press(/^(View Cart|Ver el carrito)$/);
  await page.getByRole("heading", { name: /^(Your cart|Su carrito)$/ }).waitFor();
}

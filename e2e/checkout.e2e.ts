/*
 * Orders home-delivery prescriptions in the browser and checks what the member reads at each step,
 * from the cart to the list of orders. Each test opens its own app with openApp, puts
 * prescriptions in the cart with fillCart and takes its helpers from shop, so no test leans on
 * another. Within a test the order of steps is fixed, as a press needs the page that the step
 * before it has opened. Besides the plain road, the tests cover a partly failed order, an address
 * corrected midway and an order that gets no answer.
 */
import type { Page } from "playwright-core";
import { openApp } from "./support/app";
import { fillCart, orderable } from "./support/cart";
import { visit } from "./support/visit";

const { homeDeliveryRefill, homeDeliveryRenewal } = orderable;

/**
 * Spreads the helpers of visit and adds two that are bound to the same page, so a test can take
 * them all out of one object.
 */
const shop = (page: Page) => ({
  ...visit(page),
  choose: (name: RegExp) => page.getByRole("radio", { name }).click(),
  see: async (...texts: (string | RegExp)[]) => {
    // In Playwright's strict mode waitFor throws when several elements match, hence first(). The
    // filter comes before it, or a hidden match could be the one waited for.
    for (const text of texts) await page.getByText(text).filter({ visible: true }).first().waitFor();
  },
});

test("a home-delivery refill goes from the cart to the list of orders, and the profile is asked for once", async () => {
  const page = await openApp();
  const { choose, isAt, press, see } = shop(page);
  await fillCart(page, [homeDeliveryRefill]);
  await press("Checkout");
  await see("You can do this in Step 2.", "240 Millstone Road", "Regular Shipping ($0.00)", "Discover ****4418");
  await isAt("Review your pharmacy order");

  // Address, delivery and card are each changed away from what the review page showed at first, so
  // the texts expected after ordering prove that the edits were used and not the defaults.
  await press("Edit Shipping Address");
  await choose(/77 Juniper Court/);
  await press("Save");
  await press("Edit Delivery Date");
  await choose(/Two.Day/);
  await press("Apply");
  await press("Edit Payment Method");
  await choose(/Amex 6012/);
  await press("Apply");
  await press("Next");

  await press(/^Allergies/);
  await page.getByRole("switch", { name: "Penicillin" }).click();
  await isAt("Medical profile");
  await press("Next");
  await see("You have 1 Pharmacy prescription in your order.", "$32.00");
  await isAt("Submit your order");
  // Two clicks in quick succession have to make one order, which the count in Order Status checks
  // further down.
  await page.getByRole("button", { name: "Submit Order" }).dblclick();

  await isAt("Thank you for your order");
  await see("77 Juniper Court", "Two-Day Shipping ($17.00)", "Amex ****6012", "Celebrex");
  // Going back from the thank-you page must not reopen the finished checkout, so another heading
  // is expected here.
  await page.goBack();
  await isAt("What can we help you with today Marisol?");
  await press(/^Order Status/);
  // The numbers of orders placed with sample data; the double click has made one.
  const placedOrder = /204824\d\d/;
  // count() doesn't wait, so this line first waits until an order number is there. The pattern
  // fits 20482400 to 20482499.
  await see(placedOrder);
  expect(await page.getByText(placedOrder).count()).toBe(1);
  await page.goBack();

  await press(/^Home,/, "tab");
  await see("You have 1 pharmacy and 3 specialty prescriptions ready for refill.");
  await press(/^Pharmacy, 4 /, "tab");
  await press(/^All Prescriptions/);
  await press(new RegExp(`^(Add|Request) .*${homeDeliveryRenewal}`));
  await press("View Cart");
  await press("Checkout");
  // The first checkout went through review, medical profile and submit. Now submitting is step 2
  // of 2, so the profile given with the first order isn't asked for again.
  await page.getByRole("listitem", { name: "Step 2 of 2: Submit" }).waitFor();
});

test("in Spanish, what failed is back in the cart and can be ordered again", async () => {
  const page = await openApp({ locale: "es-US" });
  const { choose, isAt, press, see } = shop(page);
  await fillCart(page, [homeDeliveryRefill, homeDeliveryRenewal]);
  await press(/^Finalizar/);
  await press("Editar Fecha de entrega");
  await choose(/un día/);
  await press("Aplicar");
  await press("Siguiente");
  await press(/^Alergias/);
  await page.getByRole("switch", { name: "Ninguna" }).click();
  await press("Siguiente");
  await press("Enviar el pedido");
  // Of the two prescriptions Celebrex is ordered. The steps below show that Prozac is the one that
  // went back to the cart.
  await see("No recibimos parte de su pedido", "Celebrex");
  await isAt("Gracias por su pedido");

  await press(/carrito/i);
  await see("Tiene 1 receta en su carrito.");
  await page.getByRole("tab", { name: /^Farmacia, 4 / }).waitFor();
  await page.goBack();
  await isAt("Sus recetas");
  // Waiting for the Prozac button makes sure that the list is drawn. Without it the count of 0 for
  // Celebrex below could pass on an empty page.
  await page.getByRole("button", { name: /^Agregada, .*prozac/ }).waitFor();
  expect(await page.getByRole("button", { name: /^(Agregar|Pedir) .*celebrex/ }).count()).toBe(0);
  await press("Ver el carrito");
  await press(/^Finalizar/);
  await see("Prozac 99mg Pill", "No tiene que pagar por este pedido");
  await press("Siguiente");
  await press("Enviar el pedido");
  await isAt("Renovaciones solicitadas");
  // The second order went through whole, so the notice about the first one must not show up again.
  expect(await page.getByText("No recibimos parte de su pedido").count()).toBe(0);
});

test("an order goes to the address that the member has corrected since checkout was opened", async () => {
  const page = await openApp();
  const { isAt, press, see } = shop(page);
  await fillCart(page, [homeDeliveryRefill]);
  await press("Checkout");
  await see("240 Millstone Road");

  // Checkout is left through another tab with the old address on show, which is what could make it
  // keep a stale copy.
  await press(/^More,/, "tab");
  await press("Profile");
  await press("Contact Information");
  await press("Physical Addresses");
  await press(/^240 Millstone Road/);
  await page.getByRole("textbox", { name: "Street address" }).fill("5 Harbor Walk");
  await press("Save");
  // The message confirms the save. Going back to the cart before it could read the old address.
  await see("You updated your pharmacy home delivery address.");

  await press(/^Pharmacy,/, "tab");
  await press(/cart/i);
  await press("Checkout");
  // Both the reopened review and the page after ordering must show the new street, so the
  // correction reaches the order and not just the profile.
  await see("5 Harbor Walk");
  await press("Next");
  await press(/^Allergies/);
  await page.getByRole("switch", { name: "Penicillin" }).click();
  await press("Next");
  await press("Submit Order");
  await isAt("Thank you for your order");
  await see("5 Harbor Walk");
});

test("a double tap on the message about an unanswered order doesn't send it again", async () => {
  const page = await openApp();
  const { isAt, press } = shop(page);
  await fillCart(page, [homeDeliveryRefill]);
  await press("Checkout");
  await press("Next");
  await press(/^Allergies/);
  await page.getByRole("switch", { name: "Penicillin" }).click();
  await press("Next");
  // Returns a handle and not a value: evaluate would copy the array now, while it is empty, but
  // through the handle the test can read later what was pushed into it.
  const orders = await page.evaluateHandle(() => {
    const bodies: string[] = [];
    const service = __bench.context.sampleAnswers?.service;
    if (!service) throw new Error("This build has no sample data");
    // Bound, because the original is called below as a plain function and would otherwise lose its
    // this.
    const callService = service.callService.bind(service);
    service.callService = async (endpoint, body = "", responseType) => {
      // Other requests go through as before. An order is noted and then rejected like a fetch
      // without a connection, so the app can't tell whether it was placed.
      if (endpoint.name !== "PLACE_ORDER") return callService(endpoint, body, responseType);
      bodies.push(body);
      throw new TypeError("Failed to fetch");
    };
    return bodies;
  });
  await press("Submit Order");

  const ok = page.getByRole("button", { name: "OK" });
  // Has to be measured while the dialog is open, as the button goes with it.
  const place = await ok.boundingBox();
  // With large text on a small phone it lies there by itself.
  await page.getByTestId("Submit-Order").evaluate((submit, { x, y }) => {
    // Shifts the submit button until its top left corner lies on that of OK. With OK at 120, 500
    // and the button at 20, 700 the shift is 100px and -200px.
    const { left, top } = submit.getBoundingClientRect();
    submit.style.transform = `translate(${x - left}px, ${y - top}px)`;
  }, place ?? { x: 0, y: 0 });
  // The first click closes the dialog, and the second then falls on whatever lies beneath, here
  // the submit button.
  await ok.dblclick();
  await press("Back");
  await isAt("Medical profile");
  // One body comes from the press on Submit Order. A second would mean that the double click had
  // sent the order again.
  expect(await orders.jsonValue()).toHaveLength(1);
});

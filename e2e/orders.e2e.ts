/*
 * Follows a member through the order pages: the first test narrows the list by filter, sorting and
 * search, opens an order and its tracking page, then goes back to look up another order and its
 * store. The second starts in the gallery's order flow, in Spanish, and answers the two questions
 * that an order can ask.
 */
import { Languages } from "../src/types";
import { openApp, openGallery } from "./support/app";
import { openPharmacy } from "./support/cart";
import { visit } from "./support/visit";

test("a member finds an order, tracks it and sees the store of another", async () => {
  const page = await openApp();
  const { isAt, press } = visit(page);
  // Text may be in the document more than once or be hidden, so this takes the first match that
  // can be seen.
  const see = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();

  await openPharmacy(page);
  await press(/^Order Status/);
  await isAt("6 orders");
  await press("Filter");
  await page.getByRole("radio", { name: "Last 90 Days" }).click();
  await press("Apply");
  await see("in the last 90 days");
  await press("Sort");
  await page.getByRole("radio", { name: "Oldest to Newest" }).click();
  await press("Apply");
  // Types letter by letter, so the list has to keep up with a growing search text.
  await page.getByRole("searchbox").pressSequentially("cele");
  await isAt('2 results for "cele"');

  // Two results are left, so the name may match both buttons; a click needs exactly one.
  await page
    .getByRole("button", { name: /Prescription: CELEBREX/ })
    .first()
    .click();
  await isAt("Review order detail");
  await see("$32.00");
  await press("Track Shipment");
  await page.frameLocator("iframe").getByText("https://tracking.example/shipments/4102937").waitFor();
  await page.goBack();
  await see("SHIPPING DETAILS");
  await page.goBack();

  // Replaces the earlier search text as a whole, so the number isn't added to it.
  await page.getByRole("searchbox").fill("20482047");
  await press(/Order Number: 20482047/);
  await press("View Store Details");
  await isAt("PHARMACY FEATURES");
  await see("3120 Larkspur Lane");
  await page.goBack();
  await press("Return to Pharmacy");
  await see(/^You have \d+ active orders/);
});

test("a member of a household consents to a shipment and removes a scheduled refill, in Spanish", async () => {
  const page = await openGallery({ flow: "orders", language: Languages.ES });
  const { isAt, press } = visit(page);

  await press(/20482291/);
  await isAt("Resumen del pedido");
  await press("Sí, envíen este pedido");
  await page.getByText(/^Pronto empezaremos/).waitFor();
  await press(/^Quitar la receta/);
  await press("Sí, quitar y cancelar la inscripción");
  await page.getByText(/^Se canceló la receta/).waitFor();
  await page.getByText("En proceso").waitFor();
});

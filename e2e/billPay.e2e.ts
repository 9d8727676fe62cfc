/*
 * Tests bill payment in the gallery, where a named flow supplies the household and its balances.
 * `open` starts the flow, enters the payments in the chosen language and returns the helpers that
 * a test needs. The tests then pay, enroll in automatic payments or pick a payment method, and
 * read the result from the screens. Within a test the steps build on each other, because later
 * totals and histories depend on the payments made before.
 */
import { Languages } from "../src/types";
import { openGallery } from "./support/app";
import { visit } from "./support/visit";

async function open(flow: string, language = Languages.EN) {
  const page = await openGallery({ flow, language });
  const { isAt, press } = visit(page);
  // Screens further down in the stack may hold the same text, so hidden matches are dropped before
  // the first is taken.
  const see = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
  const pick = (name: RegExp) => page.getByRole("radio", { name }).last().click();
  const type = (name: string, text: string) => page.getByRole("textbox", { exact: true, name }).last().fill(text);
  await press(language === Languages.EN ? "View payments" : "Ver los pagos");
  return { isAt, page, pick, press, see, type };
}

test("a household pays both pharmacies, finds the payments in its history and removes a refill there", async () => {
  const { isAt, page, pick, press, see, type } = await open("billPay");

  await isAt("Account balance");
  await press(/^Pay Pharmacy Account Balance/);
  await see("DISC ****4418");
  await isAt("Pay pharmacy account");
  await press("Submit Payment");
  await isAt("Thank you for your payment!");

  await press("Pay Specialty Account Balance");
  await isAt("WALTER PELL");
  await press("Pay Now, THEO WHITAKER");
  // Theo's account can't be paid, so the test goes back and continues with Walter's. Both are
  // reached from the same list.
  await see("A payment can’t be made at this time.");
  await isAt("Current balance");
  await page.goBack();
  await press("Pay Now, WALTER PELL");
  await page.setViewportSize({ height: 1500, width: 390 }); // no scrolling makes up for a jump
  await pick(/^Other Amount/);
  await page.getByRole("textbox", { name: "Other Amount" }).last().focus();
  await press("Change Payment Method"); // counts though it leaves an empty field, whose hint gives way to an error
  await isAt("Specialty pharmacy payments");
  await page.goBack();
  await type("Other Amount", "150");
  await isAt("Select a Payment Amount");
  await press("Submit Payment");
  await isAt("Current Balances");
  // Walter owed $293.00, and the $150 just typed leaves $143.00.
  await see("WALTER PELL: $143.00");

  await page.goBack();
  await isAt("Account balance");
  await see("Total: $0.00");
  // The household's specialty accounts stood at $332.00, the total that the Spanish test reads at
  // its start. Less the payment of $150.00 they come to $182.00. The line before is the pharmacy
  // account, which was paid in full.
  await see("Total: $182.00");
  await press("Payment History");
  await see("$225.00");
  await see("$150.00");
  await isAt("Payment & Activity History");

  await press("View Order 20482291");
  await isAt("Order Details");
  await see("Order total: $15.00");
  await press(/^Remove Prescription/);
  await press("Yes, Remove and Unenroll");
  await see(/^Prescription canceled and unenrolled/);
  await page.goBack();
  // Opens the order again to prove that the cancellation is kept and wasn't just a message on the
  // earlier screen.
  await press("View Order 20482291");
  await see("Canceled");
});

test("a household enrolls one member on a day of its choice and unenrolls another, in Spanish", async () => {
  const { isAt, pick, press, see, type } = await open("billPay", Languages.ES);

  await see("Total: $332.00");
  await press(/^Pagar el saldo de la cuenta de especialidad/);
  await press("Configurar, Pagos automáticos, MARISOL WHITAKER");
  await press("Cambiar el método de pago");
  await pick(/1290/);
  await isAt("Pagos de farmacia de especialidad");
  await press("Guardar");
  await type("Límite de pago", "80");
  await pick(/^Cada mes/);
  await press(/^Selector de fecha/);
  await press(/^El 15 de cada mes/);
  await press("Hecho");
  await isAt("Monto del pago");
  await press("Aceptar e inscribirse");
  // The sentence brings the choices together: the limit of 80 typed above, the monthly rhythm and
  // the 15th from the date picker.
  await see("Cobrarme el saldo total hasta $80.00 cada mes, el 15");
  await isAt("¡Listo!");

  await press("Configurar pagos automáticos para otros miembros");
  // Walter is enrolled from the start, so his button offers to view the settings, where Marisol's
  // offered to set them up.
  await press("Ver la configuración, Pagos automáticos, WALTER PELL");
  await isAt("Configuración de pagos automáticos");
  await press("Cancelar la inscripción");
  await press("Sí, cancelar la inscripción");
  await isAt("Canceló su inscripción en los pagos automáticos.");
  await press("Configurar");
  await see("Estado: No inscrito");
  await isAt("Fecha de pago");
});

test("a single member pays with a new specialty card, then the pharmacy from a checking account", async () => {
  const { isAt, page, pick, press, see, type } = await open("billPayOneMember");

  await isAt("Most Recent Payment");
  await press(/^Pay Specialty Account Balance/);
  await press("Change Payment Method");
  await press("Add New Payment Method");
  await type("Card number", "4111111111111111");
  // The card must not have expired whenever the test runs, so it gets December of the next year in
  // two digits: a year that ends in 30 gives 12/31.
  await page.getByRole("textbox", { name: /^Expiration/ }).fill(`12/${(new Date().getFullYear() + 1) % 100}`);
  await type("Address", "1 Elm St");
  await type("City", "Fernbridge");
  await page.getByRole("combobox").last().selectOption("VA");
  await type("ZIP code", "23220");
  await press("Save");
  // The first Save stores the card and returns to the list. It must show up there as the checked
  // one before the second Save takes it for the payment.
  await page.getByRole("radio", { checked: true, name: /1111/ }).waitFor();
  await press("Save");
  await see("VISA ****1111");
  await isAt("Automatic Payments");
  await press("Submit Payment");
  await isAt("Pharmacy Account Balance:");

  await press("Make a Payment for This Account");
  await press(/^Change Payment Method/);
  await pick(/7730/);
  await press("Save");
  await see("**7730");
  await press("Submit Payment");
  await isAt("Thank you for your payment!");
  await page.goBack();
  await see(/^\$225\.00 paid on/);
});

test("a method is picked for an order, and one for another member's specialty account", async () => {
  const page = await openGallery({ flow: "pickerVariants" });
  const { isAt, press } = visit(page);
  // The page has two such buttons, reached by `first` and `last`. The locator is evaluated anew at
  // each use, and the pattern allows for a button that says Add before a method is picked and
  // Change afterwards.
  const change = page.getByRole("button", { name: /^(Add|Change|Select).*Payment/i });

  await change.first().click();
  await page.getByRole("radio", { name: /7730/ }).click();
  await press(/^Save/);
  await page.getByText("**7730").first().waitFor();

  await change.last().click();
  await page.getByRole("combobox").selectOption({ label: "WALTER PELL" });
  await page.getByRole("radio", { name: /2764/ }).click();
  await isAt("Specialty pharmacy payments");
  await press("Save");
  // The list names the account too. Only when its radio buttons are gone does the number below
  // have to come from the page itself.
  await page.getByRole("radio").first().waitFor({ state: "hidden" });
  await page.getByText("**2764").waitFor();
});

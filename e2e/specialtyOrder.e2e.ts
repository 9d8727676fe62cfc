/*
 * Orders specialty drugs from cart to confirmation, and compares what the member chose with the
 * order that leaves for the sample gateway. `startCheckout` fills the cart, hooks into the gateway
 * on the page, opens the checkout and returns the steps bound to that page and language. The tests
 * settle the address or store and the date, then the doses, then the remaining questions. They end
 * in `submit`, which reads the recorded order, and the answers are compared in the order of the
 * questions.
 */
import type { Page } from "playwright-core";
import type { PrescriptionCart, SpecialtyPrescriptionQuestion } from "../src/types";
import { openApp } from "./support/app";
import { fillCart, orderable } from "./support/cart";
import { visit } from "./support/visit";

const { homeDeliveryRefill, specialtyRefill, specialtyRenewal } = orderable;

const english = {
  addAddress: "Add/Select Shipping Address",
  allergies: "allergies",
  checkout: "Checkout",
  editAddress: "Edit Shipping Address",
  fever: "Fever",
  locale: "en-US",
  next: "Next",
  poBox: "Please change your address",
  questions: "Specialty questions",
  review: "Review your specialty order",
  save: "Save",
  ship: "Ship to Address",
  submit: "Submit Order",
  thanks: "Thank you for your order",
  yes: "Yes",
};

/**
 * The type makes a label that is missing here, or not known in English, a compile error.
 */
const spanish: typeof english = {
  addAddress: "Agregar o seleccionar dirección de envío",
  allergies: "alergia",
  checkout: "Finalizar pedido",
  editAddress: "Editar Dirección de envío",
  fever: "Fiebre",
  locale: "es-US",
  next: "Siguiente",
  poBox: "Cambie su dirección",
  questions: "Preguntas de especialidad",
  review: "Revise su pedido de especialidad",
  save: "Guardar",
  ship: "Enviar a una dirección",
  submit: "Enviar el pedido",
  thanks: "Gracias por su pedido",
  yes: "Sí",
};

/** Keeps the body of every order that reaches the sample gateway. */
const recordOrders = (page: Page) =>
  page.evaluateHandle(() => {
    // This array lives in the page. The test holds a handle to it, so orders that are pushed later
    // are seen when the handle is read in `submit`.
    const bodies: string[] = [];
    const service = __bench.context.sampleAnswers?.service;
    if (!service) throw new Error("This build has no sample data");
    // Binding keeps `this` intact for the original method, which is then replaced on the same
    // object.
    const callService = service.callService.bind(service);
    service.callService = (endpoint, body = "", ...options) => {
      // The body is noted before the call goes on, so an order counts even if the gateway then
      // refuses it.
      if (endpoint.name === "PLACE_ORDER") bodies.push(body);
      return callService(endpoint, body, ...options);
    };
    return bodies;
  });

/** The typed answers and chosen options, depth first. */
const listAnswers = (questions: SpecialtyPrescriptionQuestion[] = []): unknown[] =>
  questions.flatMap(({ answerOptions = [], answersSelected = [], answerText }) => [
    ...(answerText ? [answerText] : []),
    ...answerOptions.filter(({ id }) => id && answersSelected.includes(id)).map(({ responseText }) => responseText),
    ...answerOptions.flatMap((option) => listAnswers(option.questions)),
  ]);

/**
 * The answers after the doses, in page order: the allergy and its detail, three times No, the
 * symptom and a last No. The Yes and the symptom follow the language, while the detail is typed
 * the same in both.
 */
const getOtherAnswers = ({ fever, yes } = english) => [yes, "Latex", "No", "No", "No", fever, "No"];

async function startCheckout(drugs: string[], texts = english) {
  const page = await openApp({ locale: texts.locale });
  const { isAt, press } = visit(page);
  const choose = (name: string | RegExp) => page.getByRole("radio", { name }).click();
  // Found by the date in its name, so the same locator works before and after another day is
  // picked.
  const dateField = page.getByRole("button", { name: /\d\d\/\d\d\/\d{4}/ });
  await fillCart(page, drugs);
  // Must come before the checkout, or an order could leave unrecorded.
  const orders = await recordOrders(page);
  await press(texts.checkout);

  return {
    choose,
    isAt,
    page,
    press,
    see: (text: string) => page.getByText(text).filter({ visible: true }).first().waitFor(),

    async chooseAddress(link: string, street: RegExp) {
      await press(link);
      await choose(street);
      await press(texts.save);
    },

    /** Picks the last day that the calendar's month offers, and returns it as the gateway must get it. */
    async pickDate() {
      await dateField.click();
      // Filtering for digits alone leaves out the dialog's other buttons, such as those that turn
      // the month.
      const day = page.getByRole("dialog").getByRole("button", { disabled: false }).filter({ hasText: /^\d+$/ }).last();
      // The calendar shows a day such as 7 without a zero, but the button shows 07.
      const picked = (await day.innerText()).padStart(2, "0");
      await day.click();
      // Looks for the picked day between slashes, which waits until the button has taken over the
      // new date.
      const shown = await dateField.getByText(`/${picked}/`).innerText();
      // Moves the year to the front: MM/DD/YYYY becomes YYYY/MM/DD.
      return shown.replace(/(.+)\/(\d{4})/, "$2/$1");
    },

    // Opens the drug's section, then fills its first box with the count and its last with the
    // date. Without a date the last box is left empty.
    async answerDoses(drug: string, count: string, date = "") {
      await press(new RegExp(`^${drug}`, "i"));
      const fields = page.getByRole("textbox", { name: drug });
      await fields.first().fill(count);
      await fields.last().fill(date);
    },

    /** Gives `getOtherAnswers`. The last field keeps the focus. */
    async answerTheRest() {
      await page.getByRole("radiogroup", { name: texts.allergies }).getByRole("radio", { name: texts.yes }).click();
      const details = page.getByRole("textbox", { name: texts.allergies });
      // The first No is left out, so that the allergy question keeps its Yes. `exact` matters
      // because a name would otherwise match any label that contains these letters.
      const [, next, ...others] = await page.getByRole("radio", { exact: true, name: "No" }).all();
      // The empty box must have the focus, since it is losing it that brings up the error.
      await details.focus();
      // The mouse works in coordinates of the viewport, so the answer has to be in view before it
      // is measured.
      await next.scrollIntoViewIfNeeded();
      const { height = 0, width = 0, x = 0, y = 0 } = (await next.boundingBox()) ?? {};
      // Both halves of a double tap hit this answer, though they leave an empty field, whose error appears.
      for (const _tap of ["first", "second"]) {
        // Taps the bare point measured above. A click on the locator would find the answer again
        // after a shift of the page, and so hide a second tap that lands elsewhere.
        await page.mouse.click(x + width / 2, y + height / 2);
        await page.getByRole("alert").last().waitFor();
      }
      for (const no of others) await no.click();
      await page.getByRole("checkbox", { name: texts.fever }).click();
      // Filled last: the error that the taps brought up is thereby answered while the focus is in
      // the box.
      await details.fill("Latex");
      // Still on the questions page, so nothing before the press has led on.
      await isAt(texts.questions);
      await press(texts.next);
    },

    /** Submits, and returns the cart of the one order that left. */
    async submit() {
      await press(texts.submit);
      await isAt(texts.thanks);
      const bodies = await orders.jsonValue();
      // More than one body would mean that a single press ordered twice. The confirmation is
      // awaited first, so the order has left by now.
      expect(bodies).toHaveLength(1);
      // The cart is wrapped twice in the request, and its two halves are returned apart.
      const { pharmacy, specialty }: PrescriptionCart = JSON.parse(bodies[0]).cartCheckout.cart;
      const answers = specialty.specialtyQuestions.flatMap((record) => listAnswers(record.prescriptionQuestions));
      return { answers, pharmacy, specialty };
    },
  };
}

/**
 * The cart carries names in capitals. `toMatchObject` compares just the fields given here.
 */
const drug = (name: string) => ({ drugInfo: { name: name.toUpperCase() } });
const juniperCourt = { city: "Fernbridge", state: "VA", streetAddress1: "77 Juniper Court", zipCode: "23218" };

test.each([english, spanish])("a cold pack is delivered to a street, not to a box ($locale)", async (texts) => {
  const member = await startCheckout([specialtyRefill], texts);
  await member.choose(texts.ship);
  await member.chooseAddress(texts.addAddress, /P\.O\. Box/);
  await member.see(texts.poBox);
  // The box is refused with a message, and the member stays on the review to choose anew.
  await member.isAt(texts.review);
  await member.chooseAddress(texts.editAddress, /77 Juniper Court/);
  // Kept as the gateway's form of the date, to be compared with the order below.
  const selectedShippingDate = await member.pickDate();
  await member.press(texts.next);
  await member.answerDoses(specialtyRefill, "0");
  await member.answerTheRest();

  const { answers, specialty } = await member.submit();
  await member.see("77 Juniper Court");
  // The text "0" is not empty, so `listAnswers` keeps it, while the date left blank adds nothing
  // to the list.
  expect(answers).toEqual(["0", ...getOtherAnswers(texts)]);
  // The nulls matter: an order for delivery must not carry a store.
  expect(specialty).toMatchObject({
    deliveryAddress: juniperCourt,
    isOrderForDelivery: true,
    pickupAddress: null,
    prescriptionRefills: [drug(specialtyRefill)],
    selectedShippingDate,
    storeId: null,
  });
});

test("a refill is picked up at a store found by place search, though a box was chosen first", async () => {
  const member = await startCheckout([specialtyRefill]);
  await member.choose("Ship to Address");
  await member.chooseAddress(english.addAddress, /P\.O\. Box/);
  await member.see(english.poBox);
  // Changes from delivery to pickup after the box was refused; `deliveryAddress` must be null in
  // the order, so nothing of the box may remain.
  await member.choose("Store Pickup");
  await member.press("Select a Store");
  await member.page.getByRole("textbox").last().fill("Fern");
  await member.press(/^Fernbridge, VA/);
  await member.press("Search");
  await member.choose(/#01466/);
  await member.press("Apply");
  // After the store page closes, the focus must be on the button that now edits the choice, so
  // that keyboard users keep their place.
  await member.page
    .locator(":focus")
    .and(member.page.getByRole("button", { name: "Edit Store Location" }))
    .waitFor();
  await member.isAt("Pickup Date");
  const selectedShippingDate = await member.pickDate();
  await member.press("Next");
  await member.answerDoses(specialtyRefill, "2", "03/01/2099");
  await member.answerTheRest();

  const { answers, specialty } = await member.submit();
  await member.see("88 Tannery Square");
  expect(answers).toEqual(["2", "2099/03/01", ...getOtherAnswers()]);
  // The store is listed as #01466, but its id in the order has no leading zero.
  expect(specialty).toMatchObject({
    deliveryAddress: null,
    isOrderForDelivery: false,
    pickupAddress: { storeName: "ZOD PHARMACY 01466", streetAddress1: "88 Tannery Square", zipCode: "23230" },
    prescriptionRefills: [drug(specialtyRefill)],
    selectedShippingDate,
    storeId: "1466",
  });
});

test("a mixed order takes each half to its own address as it is now, with the doses of two specialty drugs", async () => {
  // One home delivery drug and two specialty drugs, so that both halves of the cart are filled.
  const member = await startCheckout([homeDeliveryRefill, specialtyRefill, specialtyRenewal]);
  await member.press("Next");
  await member.choose("Ship to Address");
  await member.see("may require a signature");
  await member.press(english.addAddress);
  await member.press("Edit Pharmacy Home Delivery Address");
  // Edits the pharmacy half's address from within the specialty half. The two must not be mixed up
  // afterwards.
  await member.page.getByRole("textbox", { name: "Street address" }).fill("5 Harbor Walk");
  await member.press("Save");
  await member.see("You updated your pharmacy home delivery address.");
  await member.choose(/77 Juniper Court/);
  await member.press("Save");
  // The member is sent back to the pharmacy review, which has to show the edited street before the
  // order can go on.
  await member.see("Your shipping address has changed.");
  await member.isAt("Review your pharmacy order");
  await member.see("5 Harbor Walk");
  await member.press("Next");
  // The specialty half keeps the address chosen for it, whatever happened to the other.
  await member.see("77 Juniper Court");
  await member.press("Next");
  // Month 1 and day 5 are typed without zeros; the order must have them as 01 and 05.
  await member.answerDoses(specialtyRefill, "3", "1/5/2099");
  await member.answerDoses(specialtyRenewal, "12", "12/24/2099");
  await member.answerTheRest();
  await member.press(/^Allergies/);
  await member.page.getByRole("switch", { name: "Penicillin" }).click();
  await member.press("Next");
  await member.see("You have 2 Specialty and 1 Pharmacy prescriptions in your order.");

  const { answers, pharmacy, specialty } = await member.submit();
  // Count and date of the first drug come before those of the second, and the shared questions
  // follow once for both.
  expect(answers).toEqual(["3", "2099/01/05", "12", "2099/12/24", ...getOtherAnswers()]);
  expect(pharmacy).toMatchObject({
    deliveryAddress: { streetAddress1: "5 Harbor Walk" },
    prescriptionRefills: [drug(homeDeliveryRefill)],
  });
  // The refill and the renewal go into separate lists of the same half.
  expect(specialty).toMatchObject({
    deliveryAddress: juniperCourt,
    prescriptionRefills: [drug(specialtyRefill)],
    prescriptionRenewals: [drug(specialtyRenewal)],
  });
});

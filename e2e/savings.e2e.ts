/*
 * Walks the prescription pages of the gallery: automatic refills and renewals, and offers to move
 * a prescription to home delivery or to a store. `start` opens the flow in one language and
 * returns the steps that the tests share, bound to that page and its labels. An offer test opens
 * an offer, fills in what the chosen way needs, reads the confirmation and goes back to the list.
 * There the count of offers shows whether the switch or the refusal was kept.
 */
import { buildLabelTree } from "../src/labels";
import { Languages } from "../src/types";
import { openGallery } from "./support/app";
import { visit } from "./support/visit";

async function start(language: Languages) {
  const page = await openGallery({ flow: "prescriptions", language });
  // Labels come from the app's own tree, so the same steps work in English and Spanish. The
  // pharmacy texts are split off because nearly all steps use them.
  const { pharmacy: texts, ...labels } = buildLabelTree(language);
  const { isAt, press } = visit(page);
  // Takes the last visible match, as an earlier page may still be in the document with the same
  // text.
  const see = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last().waitFor();
  const type = (name: string, text: string) => page.getByRole("textbox", { name }).last().fill(text);
  // A locator is looked up anew at each use, so `offers.count()` tells the number at that moment,
  // not at the start.
  const offers = page.getByRole("button", {
    name: texts.nonActionablePrescriptionItem.savingOpportunityButton.buttonTitle,
  });
  return {
    isAt,
    labels,
    offers,
    page,
    press,
    see,
    texts,

    // The button that saves the profile has another label in the home delivery flow, which passes
    // its own.
    async completeProfile(save = texts.medicalConditionsList.bottomControls.primaryButtonTitle) {
      const { conditions, listContent } = texts.medicalConditionsList;
      await press(new RegExp(conditions.allergies.title));
      // Answering that there are no allergies is enough here for the profile to be saved.
      await page.getByRole("radio", { name: `${listContent.allergies}, ${listContent.none}` }).click();
      await press(save);
    },

    async openOffer(drug: string) {
      await page.getByRole("tab").last().click();
      // Climbs two elements from the drug's heading to the row that also holds its button. A
      // change in that nesting breaks this step, and so does a second button in the row, since a
      // click needs a single match.
      const row = page.getByRole("heading", { name: drug }).last().locator("../..");
      await row.getByRole("button").click();
    },

    // Picks a store by a pattern on its number. The place must be chosen from the suggestions for
    // the typed letters before the search is pressed.
    async chooseStore(store: RegExp) {
      await type(texts.pharmacySearchInitialScreen.searchInputLabel, "Fern");
      await press(/^Fernbridge, VA/);
      await press(texts.pharmacySearchInitialScreen.search);
      await page.getByRole("radio", { name: store }).click();
      await press(/^(Apply|Aplicar)$/);
    },

    async choosePrescriber() {
      const { fieldCityStateZip, fieldLastName, searchButton, title } = texts.prescriberSearch;
      await type(fieldLastName.label, "Alder");
      // The first digits of a zip code are enough to bring up the suggestion pressed below.
      await type(fieldCityStateZip.label, "232");
      // Still on the search page: typing alone must not lead on to the results.
      await isAt(title);
      await press(/^Fernbridge, VA/);
      await press(searchButton);
      await isAt(texts.prescriberResults.title);
      await press(/Benjamin Alder/);
    },

    /** The list has been read again, and has one offer fewer. */
    async returnToList() {
      await press(texts.homeDeliveryConfirmation.primaryButton);
      await see(texts.nonActionablePrescriptionItem.savingOpportunityButton.successMessage);
      // `count` does not wait, so the success message above has to come first. Four offers at the
      // start become three.
      expect(await offers.count()).toBe(3);
    },
  };
}

test("a prescription is enrolled with an order and without one, and taken out again", async () => {
  const { completeProfile, isAt, page, press, see, texts } = await start(Languages.EN);
  const row = texts.manageAutoPrescriptionItem;
  // One button has two labels, depending on whether the enrollment can be completed yet. `next` is
  // the label for when something is still to be filled in.
  const { canCompleteEnrollment, cannotCompleteEnrollment: next } = texts.abstractManageAuto.primaryButtonText;
  // The switch's name starts with the service and has the drug further on, so the pattern ties
  // both together and leaves the other switches of the same drug alone.
  const toggle = (service: string, drug: string) =>
    page.getByRole("switch", { name: new RegExp(`^${service} .*${drug}`) }).click();
  await press(texts.actionablePrescriptionItem.autoEnrollmentContainer.enrollInAutoRefill);
  await isAt(texts.manageAutoView.shippingAndPaymentTitle);
  await press(/^Change.*payment/i);
  await page.getByRole("radio", { name: /7730/ }).click();
  await press(texts.changeManageAutoPaymentMethod.saveButtonText);
  await isAt(texts.manageAutoView.shippingAndPaymentTitle);
  // The card chosen by its last digits must show on the page after the return, not just be
  // accepted by the form.
  await see(/7730/);

  await toggle(row.refillSwitch, "CELEBREX");
  await isAt(texts.autoRefill.autoRefillTitle);
  // The same button is pressed twice: first it leads to the medical profile, and once that is
  // saved, to the terms.
  await press(next);
  await completeProfile();
  await isAt(texts.autoRefill.autoRefillTitle);
  await press(next);
  await isAt(texts.manageAutoTerms.title);
  await press(texts.manageAutoTerms.agree);
  await press(canCompleteEnrollment);
  await see(row.enrollRefillSuccessMessage);
  // This enrollment also places an order, so two messages are due, one for each.
  await see(row.placeOrderSuccessMessage);

  // The second drug needs neither profile nor terms: after one choice the enrollment can be
  // completed at once.
  await toggle(row.renewSwitch, "PROZAC");
  await page.getByRole("radio").last().click();
  await press(canCompleteEnrollment);
  await see(row.enrollRenewSuccessMessage);

  // The same switch pressed again takes the drug out, but only after the dialog is confirmed.
  await toggle(row.renewSwitch, "PROZAC");
  await isAt(row.renderUnenrollConfirmRenewModal.header);
  await press(row.renderUnenrollConfirmRenewModal.confirmUnenroll);
  await see(row.unenrollSuccessMessage.unenrollRenewSuccessMessage);

  await page.goBack();
  // Reads the labels of all buttons in the drug's row, in the order of the page.
  const links = (drug: string) =>
    page.getByRole("heading", { name: drug }).first().locator("../..").getByRole("button").allInnerTexts();
  const { enrollInAutoRefill, enrollInAutoRenew, manageAutoRefill } =
    texts.actionablePrescriptionItem.autoEnrollmentContainer;
  // `allInnerTexts` returns an empty list when nothing is there yet, so the list page must have
  // come first.
  await page.getByRole("tab").first().waitFor();
  // The first drug keeps its refill enrollment and so offers to manage it. The second was enrolled
  // and taken out again, and must offer both services as if new.
  expect(await links("CELEBREX")).toEqual([manageAutoRefill, enrollInAutoRenew]);
  expect(await links("PROZAC")).toEqual([enrollInAutoRefill, enrollInAutoRenew]);
});

test("a prescription is switched to home delivery, with another address, prescriber and phone number", async () => {
  const member = await start(Languages.ES);
  const { isAt, labels, page, press, see, texts } = member;
  await member.openOffer("SPICE MELANGE");
  await isAt(texts.savingOpportunity.title);
  await press(texts.savingOpportunity.homeDelivery.buttonLabel);
  await see("m.whitaker@example.org");
  await isAt(texts.homeDelivery.prescription);

  // Either language is accepted for the word after the label, and the case is ignored.
  await press(new RegExp(`^${labels.shippingCard.shippingCardFooter.change}.*(direcci|address)`, "i"));
  await page.getByRole("radio", { name: /77 Juniper/ }).click();
  await press(/^(Save|Guardar)/);
  await press(`${labels.prescriberCard.change} ${labels.prescriberCard.title}`);
  await member.choosePrescriber();
  await press(`${texts.homeDelivery.phone.edit}, ${texts.homeDelivery.phone.text}`);
  await page.getByRole("textbox").fill("8045550199");
  await press(labels.contactInfoVoiceNumbers.addPharmacyVoiceNumberView.buttonRow.submit);
  // Without a medical profile the main button has its own label and leads to the profile; saving
  // that sends the order, and the confirmation comes next.
  await press(texts.homeDelivery.primaryButtonNoMedicalProfile);
  await member.completeProfile(texts.homeDelivery.medicalProfile.submitButtonlabel);

  await isAt(texts.homeDeliveryConfirmation.title);
  // Each text proves one change made above. The phone number was typed as ten bare digits and is
  // shown with brackets and a dash.
  for (const text of ["77 Juniper Court", "Benjamin Alder", "(804) 555-0199", /4418/]) await see(text);
  await member.returnToList();
});

test("a prescription is switched to a store in three steps", async () => {
  const member = await start(Languages.EN);
  const { isAt, page, press, see, texts } = member;
  await member.openOffer("SPICE MELANGE");
  await press(texts.savingOpportunity.retailPickup.buttonLabel);
  await see(texts.retailSearch.subTitle);
  await member.chooseStore(/#01466/);
  await see(texts.prescriberSearch.subTitle);
  await member.choosePrescriber();
  await isAt(texts.retailPickup.pickupDateDropDown.header);
  // The first box is chosen by place, the third option, and the last by its text; the confirmation
  // is checked for the hour.
  await page.getByRole("combobox").first().selectOption({ index: 2 });
  await page.getByRole("combobox").last().selectOption("3 PM");
  await press(texts.retailPickup.primaryButtonText);

  await isAt(texts.homeDeliveryConfirmation.title);
  // The street belongs to the store chosen above by its number, so it shows that the choice
  // reached the confirmation.
  for (const text of ["88 Tannery Square", "Benjamin Alder", "3 PM"]) await see(text);
  await member.returnToList();
});

test("the review of a transfer lets the member change the store and the e-mail address", async () => {
  const member = await start(Languages.ES);
  const { isAt, labels, page, press, see, texts } = member;
  const { title, transferPharmacyFooter } = labels.transferPharmacyCard;
  await member.openOffer("ASPIRIN");
  await press(texts.savingOpportunity.retailPickup.rxm90ButtonLabel);
  await member.chooseStore(/#04218/);
  await member.choosePrescriber();
  await press(texts.retailReviewOrder.primaryButtonNoMedicalProfile);
  await member.completeProfile();
  // Changes the store from the review. The prescriber chosen before is not asked for again.
  await press(`${transferPharmacyFooter.change} ${title.to}`);
  await member.chooseStore(/#01466/);
  await press(`${texts.retailReviewOrder.email.edit}, ${texts.retailReviewOrder.email.text}`);
  // Both boxes get the same address. `nth` is needed because `fill` fails when a locator matches
  // two boxes.
  for (const index of [0, 1]) await page.getByRole("textbox").nth(index).fill("new@example.org");
  await press(labels.contactInformation.emailAddress.editEmailAddress.save);
  await see("new@example.org");
  await isAt(texts.retailReviewOrder.prescription);
  await page.getByRole("combobox").selectOption("10 PM");
  await press(texts.retailReviewOrder.primaryButton);

  await isAt(texts.homeDeliveryConfirmation.title);
  // The street is that of the second store, so the first choice must have been replaced.
  for (const text of ["88 Tannery Square", "10 PM"]) await see(text);
  // Leaves by the browser's way back instead of the button that `returnToList` presses; the
  // message must show all the same.
  await page.goBack();
  await see(texts.nonActionablePrescriptionItem.savingOpportunityButton.successMessage);
});

test("a member declines the switch", async () => {
  const { isAt, offers, openOffer, page, press, texts } = await start(Languages.EN);
  await openOffer("SPICE MELANGE");
  await press(texts.savingOpportunity.optOutContainer.optOutLink);
  await isAt(texts.optOut.title);
  await press(texts.optOut.primaryButtonText);
  // The alert marks the end of the refusal. Counting before it could still find four offers.
  await page.getByRole("alert").waitFor();
  expect(await offers.count()).toBe(3);
});

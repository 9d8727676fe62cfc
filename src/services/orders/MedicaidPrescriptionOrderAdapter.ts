import { isOptionChosen } from "../../app/shared/isOptionChosen";
import { deepClone } from "../../app/shared/merge";
import { dayjs } from "../../platform/dates";
import {
  AnswerType,
  type PlaceOrderDetails,
  PrescriptionCartCheckout,
  type PrescriptionInfo,
  type SpecialtyPrescriptionQuestion,
} from "../../types";
import { pick } from "../pick";
import { ShippingOptionsAdapter } from "../shipping/ShippingOptionsAdapter";

export interface PrescriptionOrderRequest extends PlaceOrderDetails {
  selectedPharmacyPrescriptions: PrescriptionInfo[];
  selectedSpecialtyPrescriptions: PrescriptionInfo[];
}

/** "MM/DD/YYYY" as "YYYY/MM/DD"; month and day may have one digit. What is no such date stays as it is. */
function toServerDate(text: string): string {
  const date = dayjs(text.replaceAll("-", "/").replace(/\b\d\b/g, "0$&"), "MM/DD/YYYY", true);
  return date.isValid() ? date.format("YYYY/MM/DD") : text;
}

export const MedicaidPrescriptionOrderAdapter = {
  toDTO(order: PrescriptionOrderRequest): PrescriptionOrderRequest {
    return {
      ...pick(order, "accountBalance", "memberContext", "pbmAccountBalances"),
      ...pick(order, "selectedPharmacyPrescriptions", "selectedSpecialtyPrescriptions"),
      cartCheckout: cartToDto(order.cartCheckout),
    };
  },
};

/**
 * Works on a copy: the member's cart must survive an order that fails. A half without prescriptions leaves its shipping
 * option or its answers out, which are of prescriptions that the member has removed.
 */
function cartToDto({ cart }: PrescriptionCartCheckout): PrescriptionCartCheckout {
  const checkout = new PrescriptionCartCheckout(deepClone(cart));
  const { pharmacy, specialty } = checkout.cart;
  if (!checkout.selectedPharmacyPrescriptions.length) pharmacy.selectedShippingOption = null;
  else if (!checkout.pharmacyAmountDue) pharmacy.paymentMethod = null;
  if (pharmacy.selectedShippingOption && checkout.pbmShipsWithColdPack) {
    pharmacy.selectedShippingOption = ShippingOptionsAdapter.toDtoWithColdPack(pharmacy.selectedShippingOption);
  }

  if (!checkout.selectedSpecialtyPrescriptions.length) specialty.specialtyQuestions = [];
  if (specialty.selectedShippingDate) specialty.selectedShippingDate = toServerDate(specialty.selectedShippingDate);
  for (const record of specialty.specialtyQuestions) prepareAnswers(record.prescriptionQuestions, true);
  return checkout;
}

/**
 * Converts the dates, at any depth. The cart keeps what was answered under a choice that the member then took back, in
 * case they return to it; the pharmacist must not read that as their answer.
 */
function prepareAnswers(questions: SpecialtyPrescriptionQuestion[], areAsked: boolean) {
  for (const question of questions) {
    const { answerOptions = [], answerText, answerType } = question;
    // Nobody answers this one or chooses an option of it: all that stands under it is asked.
    const isGroup = answerType === AnswerType.DOSE_LEFT_QUESTIONS;
    if (!areAsked && !isGroup) clearAnswer(question);
    else if (answerType === AnswerType.DATE && answerText) question.answerText = toServerDate(answerText);
    for (const option of answerOptions) {
      prepareAnswers(option.questions ?? [], areAsked && (isGroup || isOptionChosen(option, question)));
    }
  }
}

function clearAnswer(question: SpecialtyPrescriptionQuestion) {
  question.answerId &&= 0;
  question.answersSelected &&= [];
  question.answerText &&= "";
  for (const option of question.answerOptions ?? []) option.selected &&= undefined;
}

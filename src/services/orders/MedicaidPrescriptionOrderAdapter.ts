import { deepClone } from "../../app/shared/merge";
import { dayjs } from "../../platform/dates";
import {
  AnswerType,
  type PlaceOrderDetails,
  PrescriptionCartCheckout,
  type PrescriptionInfo,
  type SpecialtyQuestion,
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

/** Works on a copy: the member's cart must survive an order that fails. */
function cartToDto({ cart }: PrescriptionCartCheckout): PrescriptionCartCheckout {
  const checkout = new PrescriptionCartCheckout(deepClone(cart));
  const { pharmacy, specialty } = checkout.cart;
  if (pharmacy.selectedShippingOption && checkout.pbmShipsWithColdPack) {
    pharmacy.selectedShippingOption = ShippingOptionsAdapter.toDtoWithColdPack(pharmacy.selectedShippingOption);
  }
  const amountDue = checkout.totalPharmacyCost + (Number(pharmacy.selectedShippingOption?.cost) || 0);
  if (checkout.selectedPharmacyPrescriptions.length && !amountDue) pharmacy.paymentMethod = null;

  if (specialty.selectedShippingDate) specialty.selectedShippingDate = toServerDate(specialty.selectedShippingDate);
  specialty.specialtyQuestions.forEach(convertNextDoses);
  return checkout;
}

/** "Yes" to doses left opens two questions for each drug: how many, and the date of the next one. */
function convertNextDoses({ prescriptionQuestions }: SpecialtyQuestion) {
  for (const { answerOptions, answerType } of prescriptionQuestions) {
    if (answerType !== AnswerType.DOSE_LEFT_QUESTIONS) continue;
    for (const drug of answerOptions?.[0]?.questions ?? []) {
      const nextDose = drug.answerOptions?.[0]?.questions?.[1];
      if (nextDose?.answerText) nextDose.answerText = toServerDate(nextDose.answerText);
    }
  }
}

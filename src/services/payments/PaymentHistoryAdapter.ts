/*
 * Turns one server record of a payment into the app's type, keeping six named texts and a line of
 * business checked against PharmacyLob.
 */
import { type PaymentHistory, PharmacyLob, type ServerRecord } from "../../types";
import { asOneOf, pickTexts } from "../readers";

export const PaymentHistoryAdapter = {
  fromDTO(dto: ServerRecord): PaymentHistory {
    return {
      ...pickTexts(dto, "activity", "adjustmentAmount", "itemName", "orderNumber"),
      ...pickTexts(dto, "transactionAmount", "transactionDate"),
      lineOfBusiness: asOneOf(PharmacyLob, dto.lineOfBusiness),
    };
  },
};

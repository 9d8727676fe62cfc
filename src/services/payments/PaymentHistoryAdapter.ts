import { type PaymentHistory, PharmacyLob } from "../../types";
import { pick } from "../pick";

export interface PaymentHistoryDto extends Omit<PaymentHistory, "lineOfBusiness"> {
  lineOfBusiness?: string;
}

export const PaymentHistoryAdapter = {
  fromDTO(dto: PaymentHistoryDto): PaymentHistory {
    return {
      ...pick(dto, "activity", "adjustmentAmount", "itemName", "orderNumber", "transactionAmount", "transactionDate"),
      lineOfBusiness: Object.values(PharmacyLob).find((line) => line === dto.lineOfBusiness),
    };
  },
};

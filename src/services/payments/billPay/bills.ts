import {
  AccountTypes,
  type BillPaySummary,
  type PaymentMethod,
  type PayNowAction,
  type ServerRecord,
} from "../../../types";
import type { MiddlewareTypes } from "../../../types/middleware";
import { pick } from "../../pick";
import { asNumber, asText, ifRecord, pickTexts } from "../../readers";
import { paymentMethodFromDto, paymentMethodToDto } from "./paymentMethods";

/** A payment of one bill, now or every month. */
export interface BillPayment {
  payment: { bill: BillPaySummary; paymentMethod: PaymentMethod };
  paymentAmount?: string;
  paymentDate?: string;
}

export function billFromDto(dto: ServerRecord): BillPaySummary {
  return {
    ...pickTexts(dto, "accountNumber", "brand", "dueDate", "hcid", "memberName", "memberSequenceNumber", "minDue"),
    ...pickTexts(dto, "paidToDate", "paymentAmount", "paymentProcess", "paymentStatus", "paymentTrackingNumber"),
    ...pickTexts(dto, "planId", "planName", "productId", "recurringPaymentIndicator", "summaryBillNo"),
    amountDue: asNumber(dto.amountDue),
    overDue: typeof dto.overdue === "boolean" ? dto.overdue : asText(dto.overdue),
    pendingPayment: ifRecord(dto.pendingPayment, paymentMethodFromDto) ?? null,
  };
}

export function paymentToDto({ payment, paymentAmount, paymentDate }: BillPayment): MiddlewareTypes.MakePayment {
  const { bill, paymentMethod } = payment;
  return {
    bill: {
      ...pick(bill, "accountNumber", "amountDue", "brand", "hcid", "memberName", "memberSequenceNumber", "minDue"),
      ...pick(bill, "paymentStatus", "paymentTrackingNumber", "planId", "planName", "productId", "summaryBillNo"),
      dueDate: paymentDate,
      overdue: bill.overDue,
      paidToDate: bill.paidToDate ? paymentDate : null,
      paymentAmount,
    },
    paymentMethod: paymentMethodToDto(paymentMethod),
  };
}

/** Automatic payments are made on the fifth of the month. */
export function autopayToDto(recurType: PayNowAction, { payment }: BillPayment): MiddlewareTypes.UpdateAutopayRequest {
  const { bill, paymentMethod } = payment;
  return {
    payDate: "05",
    paymentType: paymentMethod.accountType === AccountTypes.BANK ? "BANKACCOUNT" : "CREDITCARD",
    planID: bill.planId,
    productID: bill.productId,
    recurType,
    tokenId: paymentMethod.tokenId,
  };
}

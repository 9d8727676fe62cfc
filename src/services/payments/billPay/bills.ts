import { AccountTypes, type BillPaySummary, type PaymentMethod, type PayNowAction } from "../../../types";
import type { MiddlewareTypes } from "../../../types/middleware";
import { pick } from "../../pick";
import { paymentMethodFromDto, paymentMethodToDto } from "./paymentMethods";

/** A payment of one bill, now or every month. */
export interface BillPayment {
  payment: { bill: BillPaySummary; paymentMethod: PaymentMethod };
  paymentAmount?: string;
  paymentDate?: string;
}

export function billFromDto(bill?: MiddlewareTypes.BillSummary | null): BillPaySummary {
  const dto = bill ?? {};
  return {
    ...pick(dto, "accountNumber", "brand", "dueDate", "hcid", "memberName", "memberSequenceNumber", "minDue"),
    ...pick(dto, "paymentProcess", "paymentStatus", "paymentTrackingNumber", "planId", "planName", "productId"),
    ...pick(dto, "recurringPaymentIndicator", "summaryBillNo"),
    amountDue: Number(dto.amountDue),
    overDue: dto.overdue,
    paidToDate: dto.paidToDate ?? undefined,
    paymentAmount: dto.paymentAmount?.toString(),
    pendingPayment: dto.pendingPayment ? paymentMethodFromDto(dto.pendingPayment) : null,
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

/*
 * Turns a gateway record of a paid order into the app's typed form. `readOrderDetail` copies the
 * order's texts and hands each prescription to `readProduct`. Both build nested parts with the
 * shared address, drug and person readers and spread further texts over the result, so on a name
 * clash the later fields win.
 */
import { type OrderDetailResponse, type ProductOrder, type ServerRecord, StatusReasonCode } from "../../types";
import { readAddress } from "../addresses/readAddress";
import { readPerson } from "../member/readPerson";
import { readDrug } from "../prescriptions/readDrug";
import { asOneOf, ifRecord, ifRecords, pickTexts } from "../readers";

/** One order of the payment history. It comes with the app's own field names. */
export const readOrderDetail = (dto: ServerRecord): OrderDetailResponse => ({
  ...pickTexts(dto, "orderDate", "payAmount", "paymentAccount", "shippingCost", "shippingMethod"),
  ...pickTexts(dto, "totalCost", "totalDrugCost"),
  prescriptions: ifRecords(dto.prescriptions, readProduct),
  shippingAddress: ifRecord(dto.shippingAddress, (address) => ({
    ...readAddress(address),
    ...pickTexts(address, "firstName", "lastName"),
  })),
});

/**
 * `readOrderDetail` can refer to this constant although it is defined further down, because it
 * looks it up only when called, after the module has loaded.
 */
const readProduct = (dto: ServerRecord): ProductOrder => ({
  ...pickTexts(dto, "futureFillDate", "payAmount", "rxNumber", "uniqueRxId"),
  drugInfo: ifRecord(dto.drugInfo, (drug) => ({ ...readDrug(drug), ...pickTexts(drug, "orderType") })),
  prescribedTo: ifRecord(dto.prescribedTo, readPerson),
  statusDetails: ifRecord(dto.statusDetails, (status) => ({
    ...pickTexts(status, "orderStatus", "statusDescription"),
    statusReasonCode: asOneOf(StatusReasonCode, status.statusReasonCode),
  })),
});

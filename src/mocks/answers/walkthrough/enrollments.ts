/*
 * Saves the member's consent, automatic refill choices and answers to savings offers by changing
 * the shared prescriptions in place, where the next read finds them. Declining only closes the
 * offer; ordering closes it and puts the prescription on order.
 */
import type { MailOrderRequest, RetailOrderRequest } from "../../../types";
import type { JsonRecord } from "../MockData";
import { prescriptions, putOnOrder } from "./prescriptions";

export const termsOfUse = { consentStatus: false };

export function acceptTerms(): void {
  termsOfUse.consentStatus = true;
}

export function saveEnrollment(body: string): void {
  // What remains besides the id replaces the old preferences whole, so a setting that the request
  // leaves out is gone.
  const { uniqueRxId, ...preferences }: JsonRecord = JSON.parse(body);
  for (const item of prescriptions.actionablePrescriptions as JsonRecord[]) {
    if (item.uniqueRxId === uniqueRxId) item.autoPrescriptionPreferences = preferences;
  }
}

/** A saving that was taken or declined is not offered again. */
function closeOpportunity(uniqueRxId?: string) {
  for (const item of prescriptions.nonActionablePrescriptions) {
    // Without an id nothing matches, as these prescriptions all have a string for one.
    if (item.uniqueRxId === uniqueRxId) item.opportunity = null;
  }
}

export const optOut = (body: string) => closeOpportunity(JSON.parse(body).uniqueRxId);

function takeOpportunity(uniqueRxId?: string) {
  closeOpportunity(uniqueRxId);
  putOnOrder(uniqueRxId);
}

export function placeMailOrder(body: string): void {
  const { orders }: { orders: MailOrderRequest[] } = JSON.parse(body);
  takeOpportunity(orders[0].prescription.uniqueRxId);
}

export function placeRetailOrder(body: string): void {
  const { orderDetails }: RetailOrderRequest = JSON.parse(body);
  takeOpportunity(orderDetails?.[0].prescriptions?.[0].uniqueRxId);
}

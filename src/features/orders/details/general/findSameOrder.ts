import type { OrderInfo } from "../../../../types";

/** The fresh copy of an order. Order numbers repeat, so among several of one number its prescriptions decide. */
export function findSameOrder(orders: OrderInfo[], shown: OrderInfo) {
  const numbered = orders.filter(({ orderNumber }) => orderNumber === shown.orderNumber);
  if (numbered.length === 1) return numbered[0];
  const rxNumbers = shown.prescriptions.map(({ rxNumber }) => rxNumber);
  return numbered.find(({ prescriptions }) => prescriptions.some(({ rxNumber }) => rxNumbers.includes(rxNumber)));
}

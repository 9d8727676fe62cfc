import type { OrderInfo, PrescriptionInfo } from "../../../types";

const hasName = (name: string | undefined, text: string) => Boolean(name?.toUpperCase().includes(text.toUpperCase()));

/** The first prescription with the text in its drug's name or its number. */
export const prescriptionSearch = ({ prescriptions }: OrderInfo, text: string): PrescriptionInfo | undefined =>
  prescriptions.find(({ drugInfo, rxNumber }) => hasName(drugInfo.name, text) || rxNumber?.includes(text));

/** Names match in any case, numbers as they were typed. */
export const matchesOrder = (order: OrderInfo, text: string) =>
  Boolean(order.orderNumber?.includes(text) || prescriptionSearch(order, text)) ||
  order.prescriptions.some(
    ({ prescribedTo }) => hasName(prescribedTo.firstName, text) || hasName(prescribedTo.lastName, text),
  );

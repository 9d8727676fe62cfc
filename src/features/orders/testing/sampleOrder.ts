import { OrdersAdapter } from "../../../services/orders/OrdersAdapter";

type Fields = Record<string, unknown>;

/** A prescription of an order as the gateway sends it. */
export const orderedDto = (name: string, statusDescription: string, changes: Fields = {}, statusReasonCode = "") => ({
  drugInfo: { dosage: "10mg", form: "Tab", name },
  prescribedTo: { dateOfBirth: "1984-06-12", firstName: "ANA", lastName: "RUIZ" },
  prescriber: { firstName: "Ada", lastName: "Obi" },
  rxNumber: `RX-${name}`,
  statusDetails: { statusDescription, statusReasonCode },
  uniqueRxId: `id-${name}`,
  ...changes,
});

/** An order as the gateway sends it. */
export const orderDto = (orderNumber: string, changes: Fields = {}) => ({
  lineOfBusiness: "PBM",
  orderDate: "2026-12-01",
  orderNumber,
  prescriptions: [orderedDto("Zetia", "In Process")],
  shippingAddress: { city: "Macon", state: "GA", streetAddress1: "1 Elm St", zipCode: "31201" },
  ...changes,
});

/** The same as the screens get it. */
export function sampleOrder(changes: Fields = {}) {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  return OrdersAdapter.fromDTO(orderDto("100", changes));
}

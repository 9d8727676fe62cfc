/*
 * Translates pharmacy orders between the gateway's records and the app's `OrderInfo`. Plain fields
 * are copied by name; prescriptions, address and shipping option go through adapters of their own.
 * An order type or line of business that isn't recognized doesn't stop the translation in either
 * direction.
 */
import { LineOfBusinessType, type OrderInfo, OrderType, type ServerRecord } from "../../types";
import { AddressAdapter } from "../addresses/AddressAdapter";
import { pick } from "../pick";
import { PrescriptionAdapter } from "../prescriptions/PrescriptionAdapter";
import { asOneOf, asRecord, asRecords, asText, pickTexts } from "../readers";
import { ShippingOptionsAdapter } from "../shipping/ShippingOptionsAdapter";

/**
 * Serves both directions: `fromDTO` looks up the key, `toDTO` searches for the value. Each type
 * should stand here once, as the search takes the first match.
 */
const orderTypes: ReadonlyMap<unknown, OrderType> = new Map([
  ["NEW", OrderType.NEW],
  ["REFILL", OrderType.REFILL_ONLY],
]);

export const OrdersAdapter = {
  fromDTO(dto: ServerRecord): OrderInfo {
    return {
      ...pickTexts(dto, "orderDate", "orderNumber", "orderStatus", "patientName", "payAmount"),
      ...pickTexts(dto, "pickupDate", "pickupTime", "shippedToStoreNumber", "shippingCost"),
      lineOfBusiness: checkLineOfBusiness(asText(dto.lineOfBusiness)),
      orderType: orderTypes.get(dto.orderType) ?? OrderType.UNKNOWN_TYPE,
      prescriptions: asRecords(dto.prescriptions).map(PrescriptionAdapter.fromDTO),
      // An order that is picked up may lack both.
      shippingAddress: AddressAdapter.fromDTO(asRecord(dto.shippingAddress)),
      shippingOption: ShippingOptionsAdapter.fromDTO(asRecord(dto.shippingOption)),
      trackingInfo: pickTexts(dto, "trackingNumber", "trackingUrl"),
    };
  },

  toDTO(order: OrderInfo) {
    // REFILL_ONLY finds "REFILL". UNKNOWN_TYPE has no entry, so the empty list leaves `orderType`
    // undefined, and the order is translated without a type after a warning.
    const [orderType] = [...orderTypes].find(([, type]) => type === order.orderType) ?? [];
    const lineOfBusiness = checkLineOfBusiness(order.lineOfBusiness);
    if (!orderType) console.warn(`Order type ${order.orderType} not found`);
    // The tracking texts return to the top level, where `fromDTO` found them.
    return {
      ...pick(order, "orderDate", "orderNumber", "orderStatus", "patientName", "payAmount", "pickupDate"),
      ...pick(order, "shippedToStoreNumber", "shippingCost"),
      ...order.trackingInfo,
      lineOfBusiness,
      orderType,
      prescriptions: order.prescriptions.map(PrescriptionAdapter.toDTO),
      shippingAddress: AddressAdapter.toDTO(order.shippingAddress ?? {}),
      shippingOption: ShippingOptionsAdapter.toDTO(order.shippingOption ?? {}),
    };
  },
};

/**
 * A missing text is warned about like an unknown one, and both give undefined.
 */
function checkLineOfBusiness(text?: string) {
  const line = asOneOf(LineOfBusinessType, text);
  if (!line) console.warn(`Line of business ${text} not found`);
  return line;
}

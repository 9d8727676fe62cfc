import type { ServerRecord } from "../../types";
import { LineOfBusinessType, type OrderInfo, OrderType } from "../../types";
import { AddressAdapter } from "../addresses/AddressAdapter";
import { PrescriptionAdapter } from "../prescriptions/PrescriptionAdapter";
import { asOneOf, asRecord, asRecords, asText, pickTexts } from "../readers";
import { ShippingOptionsAdapter } from "../shipping/ShippingOptionsAdapter";

const orderTypes: ReadonlyMap<unknown, OrderType> = new Map([
  ["NEW", OrderType.NEW],
  ["REFILL", OrderType.REFILL_ONLY],
]);

export const OrdersAdapter = {
  fromDTO(dto: ServerRecord): OrderInfo {
    return {
      ...pickTexts(dto, "orderDate", "orderNumber", "orderStatus", "patientName", "payAmount"),
      ...pickTexts(dto, "pickupDate", "pickupTime", "shippedToStoreNumber", "shippingCost"),
      lineOfBusiness: readLineOfBusiness(asText(dto.lineOfBusiness)),
      orderType: orderTypes.get(dto.orderType) ?? OrderType.UNKNOWN_TYPE,
      prescriptions: asRecords(dto.prescriptions).map(PrescriptionAdapter.fromDTO),
      // An order that is picked up may lack both.
      shippingAddress: AddressAdapter.fromDTO(asRecord(dto.shippingAddress)),
      shippingOption: ShippingOptionsAdapter.fromDTO(asRecord(dto.shippingOption)),
      trackingInfo: pickTexts(dto, "trackingNumber", "trackingUrl"),
    };
  },
};

function readLineOfBusiness(text?: string) {
  const line = asOneOf(LineOfBusinessType, text);
  if (!line) console.warn(`Line of business ${text} not found`);
  return line;
}

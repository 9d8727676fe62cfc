import { LineOfBusinessType, type OrderInfo, OrderType } from "../../types";
import { AddressAdapter, type AddressDto } from "../addresses/AddressAdapter";
import { pick } from "../pick";
import { PrescriptionAdapter, type PrescriptionDto } from "../prescriptions/PrescriptionAdapter";
import { type ShippingOptionDto, ShippingOptionsAdapter } from "../shipping/ShippingOptionsAdapter";

type Copied =
  | "orderDate"
  | "orderNumber"
  | "orderStatus"
  | "patientName"
  | "payAmount"
  | "pickupDate"
  | "pickupTime"
  | "shippedToStoreNumber"
  | "shippingCost";

/** The gateway's record, as far as the app reads it. */
export interface OrderDto extends Pick<OrderInfo, Copied> {
  lineOfBusiness?: string;
  orderType?: string | null;
  prescriptions: PrescriptionDto[];
  /** An order that is picked up may lack both. */
  shippingAddress?: AddressDto | null;
  shippingOption?: ShippingOptionDto | null;
  trackingNumber?: string;
  trackingUrl?: string;
}

const linesOfBusiness: ReadonlyMap<unknown, LineOfBusinessType> = new Map(
  Object.values(LineOfBusinessType).map((line) => [line, line]),
);

const orderTypes: ReadonlyMap<unknown, OrderType> = new Map([
  ["NEW", OrderType.NEW],
  ["REFILL", OrderType.REFILL_ONLY],
]);

export const OrdersAdapter = {
  fromDTO(dto: OrderDto): OrderInfo {
    return {
      ...pick(dto, "orderDate", "orderNumber", "orderStatus", "patientName", "payAmount", "pickupDate", "pickupTime"),
      ...pick(dto, "shippedToStoreNumber", "shippingCost"),
      lineOfBusiness: readLineOfBusiness(dto.lineOfBusiness),
      orderType: orderTypes.get(dto.orderType) ?? OrderType.UNKNOWN_TYPE,
      prescriptions: dto.prescriptions.map((prescription) => PrescriptionAdapter.fromDTO(prescription)),
      shippingAddress: AddressAdapter.fromDTO(dto.shippingAddress ?? {}),
      shippingOption: ShippingOptionsAdapter.fromDTO(dto.shippingOption ?? {}),
      trackingInfo: pick(dto, "trackingNumber", "trackingUrl"),
    };
  },
};

function readLineOfBusiness(text?: string) {
  const line = linesOfBusiness.get(text);
  if (!line) console.warn(`Line of business ${text} not found`);
  return line;
}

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

export class OrdersAdapter {
  private readonly addressAdapter = new AddressAdapter();
  private readonly prescriptionAdapter = new PrescriptionAdapter();
  private readonly shippingOptionsAdapter = new ShippingOptionsAdapter();

  fromDTO(dto: OrderDto): OrderInfo {
    return {
      ...pick(dto, "orderDate", "orderNumber", "orderStatus", "patientName", "payAmount", "pickupDate", "pickupTime"),
      ...pick(dto, "shippedToStoreNumber", "shippingCost"),
      lineOfBusiness: this.readLineOfBusiness(dto.lineOfBusiness),
      orderType: orderTypes.get(dto.orderType) ?? OrderType.UNKNOWN_TYPE,
      prescriptions: dto.prescriptions.map((prescription) => this.prescriptionAdapter.fromDTO(prescription)),
      shippingAddress: this.addressAdapter.fromDTO(dto.shippingAddress ?? {}),
      shippingOption: this.shippingOptionsAdapter.fromDTO(dto.shippingOption ?? {}),
      trackingInfo: pick(dto, "trackingNumber", "trackingUrl"),
    };
  }

  private readLineOfBusiness(text?: string) {
    const line = linesOfBusiness.get(text);
    if (!line) console.warn(`Line of business ${text} not found`);
    return line;
  }
}

import { errorCodeOf } from "../../app/shared/errorCodeOf";
import { GET_ORDERS, PLACE_ORDER } from "../../network/endpoints";
import type { MiddlewareService, ServiceAnswer } from "../../network/MiddlewareService";
import { type Dayjs, dayjs, readDay } from "../../platform/dates";
import {
  createServiceError,
  ORDER_STATUS,
  ORDER_UNCONFIRMED,
  type OrderInfo,
  type PlaceOrderResponse,
  type PrescriptionInfo,
} from "../../types";
import { AbstractService } from "../AbstractService";
import { asRecord } from "../readers";
import { type EventBus, ServiceActions } from "../ServiceActions";
import { MedicaidPrescriptionOrderAdapter, type PrescriptionOrderRequest } from "./MedicaidPrescriptionOrderAdapter";
import { OrdersAdapter } from "./OrdersAdapter";

const ALREADY_RECEIVED = "order.alreadyReceived";
/** How far the pharmacy's clock may be behind the member's. */
const TIME_ZONE_HOURS = 6;
const endedStatuses: unknown[] = [ORDER_STATUS.CANCELED, ORDER_STATUS.CANNOT_FILL];
const outcomeLists = [
  "failedPharmacyOrders",
  "failedSpecialtyOrders",
  "successfulPharmacyOrders",
  "successfulSpecialtyOrders",
] satisfies (keyof PlaceOrderResponse)[];

/** The last try to order a prescription, where nobody knows what became of it. */
interface Attempt {
  body: string;
  sentAt: Dayjs;
}

const hasEnded = (status?: string) => endedStatuses.includes(status?.toLowerCase());

/** Some orders list a prescription by its number only. */
const isSame = (listed: PrescriptionInfo, { rxNumber, uniqueRxId }: PrescriptionInfo) =>
  listed.uniqueRxId === uniqueRxId || Boolean(rxNumber && listed.rxNumber === rxNumber);

/** Whether the order may stem from the attempt, and is going to bring the prescription. */
const delivers = (order: OrderInfo, prescription: PrescriptionInfo, { sentAt }: Attempt) =>
  readDay(order.orderDate)?.isBefore(sentAt.subtract(TIME_ZONE_HOURS, "hour"), "day") === false &&
  !hasEnded(order.orderStatus) &&
  order.prescriptions.some(
    (listed) => isSame(listed, prescription) && !hasEnded(listed.statusDetails.statusDescription),
  );

/**
 * Orders what the prescription cart holds.
 *
 * An order whose response got lost may have arrived all the same, and the request has no key by which the gateway could
 * tell a repeat. So before such prescriptions are sent again, the list of orders is asked whether it has them.
 */
export class PlacePrescriptionOrderService extends AbstractService {
  /** By `uniqueRxId`. */
  private readonly inDoubt = new Map<string | undefined, Attempt>();

  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  /** The answer's body text tells which prescriptions were ordered and which failed; one that doesn't is a failure. */
  async placePrescriptionOrder(order: PrescriptionOrderRequest): Promise<ServiceAnswer> {
    const dto = MedicaidPrescriptionOrderAdapter.toDTO(order);
    const arrived = await this.findArrived(dto.cartCheckout.selectedPrescriptions);
    if (!arrived.length) return this.sendOrder(dto);
    this.eventBus.next({ action: ServiceActions.PLACE_ORDER_COMPLETE });
    return this.confirm(dto, arrived);
  }

  private async sendOrder(dto: PrescriptionOrderRequest) {
    const ids = dto.cartCheckout.selectedPrescriptions.map(({ uniqueRxId }) => uniqueRxId);
    const attempt = { body: this.stringify(dto), sentAt: dayjs() };
    const sending = this.middlewareService.callService(PLACE_ORDER, this.requireOutcome, attempt.body);
    const announce = () => this.eventBus.next({ action: ServiceActions.PLACE_ORDER_COMPLETE });
    try {
      const answer = await this.write(sending, announce, ORDER_UNCONFIRMED);
      for (const id of ids) this.inDoubt.delete(id);
      return answer;
    } catch (failure) {
      if (errorCodeOf(failure) === ORDER_UNCONFIRMED) for (const id of ids) this.inDoubt.set(id, attempt);
      throw failure;
    }
  }

  private requireOutcome = (answer: ServiceAnswer) => {
    const response = asRecord(this.parseResponse(answer));
    if (outcomeLists.some((name) => Array.isArray(response[name]))) return answer;
    throw new Error("The answer doesn't tell what was ordered");
  };

  /** Those of the prescriptions that an unanswered order got through. */
  private async findArrived(prescriptions: PrescriptionInfo[]) {
    if (!prescriptions.some(({ uniqueRxId }) => this.inDoubt.has(uniqueRxId))) return [];
    const orders = await this.askOrders();
    return prescriptions.filter((prescription) => {
      const attempt = this.inDoubt.get(prescription.uniqueRxId);
      return attempt && orders.some((order) => delivers(order, prescription, attempt));
    });
  }

  /** Without the list, the earlier order is as doubtful as before. */
  private async askOrders() {
    try {
      return (await this.askList(GET_ORDERS)).map((order) => OrdersAdapter.fromDTO(order));
    } catch {
      throw createServiceError(ORDER_UNCONFIRMED);
    }
  }

  /**
   * Stands in for the lost response, but only to the very order that was sent: the confirmation must not show an address
   * or a card that the pharmacy never got. What the list still lacks may only be late, so it must not be called failed.
   */
  private confirm(order: PrescriptionOrderRequest, arrived: PrescriptionInfo[]): ServiceAnswer {
    const body = this.stringify(order);
    const isUnchanged = arrived.every(({ uniqueRxId }) => this.inDoubt.get(uniqueRxId)?.body === body);
    if (!isUnchanged) throw createServiceError(ALREADY_RECEIVED);
    if (arrived.length < order.cartCheckout.selectedPrescriptions.length) throw createServiceError(ORDER_UNCONFIRMED);
    for (const { uniqueRxId } of arrived) this.inDoubt.delete(uniqueRxId);
    const idsOf = (isSpecialty: boolean) =>
      arrived.filter((one) => one.isSpecialty === isSpecialty).map(({ uniqueRxId }) => ({ uniqueRxId }));
    const response: PlaceOrderResponse = {
      successfulPharmacyOrders: idsOf(false),
      successfulSpecialtyOrders: idsOf(true),
    };
    return { bodyString: this.stringify(response) };
  }
}

import { errorCodeOf } from "../../app/shared/errorCodeOf";
import { GET_ORDERS, PLACE_ORDER } from "../../network/endpoints";
import type { MiddlewareService, ServiceAnswer } from "../../network/MiddlewareService";
import { dayjs, readDay } from "../../platform/dates";
import { ORDER_STATUS, type PlaceOrderResponse, type PrescriptionInfo } from "../../types";
import { AbstractService } from "../AbstractService";
import { type EventBus, ServiceActions } from "../ServiceActions";
import { MedicaidPrescriptionOrderAdapter, type PrescriptionOrderRequest } from "./MedicaidPrescriptionOrderAdapter";
import { OrdersAdapter } from "./OrdersAdapter";

const NO_CONNECTION = "1";

/** Some orders list a prescription by its number only. */
const isSame = (one: PrescriptionInfo, other: PrescriptionInfo) =>
  one.uniqueRxId === other.uniqueRxId || Boolean(one.rxNumber && one.rxNumber === other.rxNumber);

/**
 * Orders what the prescription cart holds.
 *
 * An order whose response got lost may have arrived all the same, and the request has no key by which the gateway could
 * tell a repeat. So before such prescriptions are sent again, the list of orders is asked whether it has them.
 */
export class PlacePrescriptionOrderService extends AbstractService {
  private unanswered: PrescriptionInfo[] = [];

  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  /** The answer's body text tells which prescriptions were ordered and which failed. */
  async placePrescriptionOrder(order: PrescriptionOrderRequest): Promise<ServiceAnswer> {
    const prescriptions = order.cartCheckout.selectedPrescriptions;
    const answer = (await this.findArrived(prescriptions)) ?? (await this.sendOrder(order, prescriptions));
    this.unanswered = this.unanswered.filter((one) => !prescriptions.some((other) => isSame(one, other)));
    this.eventBus.next({ action: ServiceActions.PLACE_ORDER_COMPLETE });
    return answer;
  }

  private async sendOrder(order: PrescriptionOrderRequest, prescriptions: PrescriptionInfo[]) {
    try {
      return await this.send(PLACE_ORDER, MedicaidPrescriptionOrderAdapter.toDTO(order));
    } catch (failure) {
      // A failure without a code is not the gateway's own, such as the time-out page of a proxy.
      if ((errorCodeOf(failure) ?? NO_CONNECTION) === NO_CONNECTION) {
        this.unanswered.push(...prescriptions);
        this.eventBus.next({ action: ServiceActions.PLACE_ORDER_UNANSWERED });
      }
      throw failure;
    }
  }

  /** An answer that confirms those of the prescriptions that an unanswered order got through, if there are any. */
  private async findArrived(prescriptions: PrescriptionInfo[]): Promise<ServiceAnswer | undefined> {
    const inDoubt = prescriptions.filter((one) => this.unanswered.some((other) => isSame(one, other)));
    if (!inDoubt.length) return undefined;
    const ordered = await this.getJustOrdered();
    const arrived = inDoubt.filter((one) => ordered.some((other) => isSame(one, other)));
    if (!arrived.length) return undefined;
    const idsOf = (isSpecialty: boolean) =>
      arrived.filter((one) => one.isSpecialty === isSpecialty).map(({ uniqueRxId }) => ({ uniqueRxId }));
    const response: PlaceOrderResponse = {
      successfulPharmacyOrders: idsOf(false),
      successfulSpecialtyOrders: idsOf(true),
    };
    return { bodyString: this.stringify(response) };
  }

  /** Yesterday counts too: the pharmacy's calendar may be that of another time zone. */
  private async getJustOrdered() {
    const yesterday = dayjs().subtract(1, "day").startOf("day");
    return (await this.askList(GET_ORDERS))
      .map((order) => OrdersAdapter.fromDTO(order))
      .filter(({ orderDate }) => readDay(orderDate)?.isBefore(yesterday) === false)
      .flatMap(({ prescriptions }) => prescriptions)
      .filter(({ statusDetails }) => statusDetails.statusDescription?.toLowerCase() !== ORDER_STATUS.CANCELED);
  }
}

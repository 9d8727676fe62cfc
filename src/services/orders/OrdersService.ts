/*
 * Lists, shows and cancels the member's pharmacy orders, and places mail and retail orders. Only
 * the list is kept, and events on the bus help decide when it is stale, so a cancellation or order
 * announced by another service on that bus counts too. The writes hand `write` a callback that
 * sends the event or marks the list.
 */
import {
  CANCEL_ORDER,
  GET_ORDER_DETAIL,
  GET_ORDERS,
  PLACE_MAIL_ORDER,
  PLACE_RETAIL_ORDER,
  type ServiceEndpoint,
  SUBMIT_SHIP_CONSENT,
} from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import {
  type CancelOrder,
  type GetOrdersResponse,
  type MailOrderRequest,
  ORDER_UNCONFIRMED,
  type OrderDetailRequest,
  type OrderDetailResponse,
  type RetailOrderRequest,
  type ShipConsentRequest,
} from "../../types";
import { AbstractService } from "../AbstractService";
import { pick } from "../pick";
import { ReadCache } from "../ReadCache";
import { type EventBus, listen, ServiceActions } from "../ServiceActions";
import { OrdersAdapter } from "./OrdersAdapter";
import { readOrderDetail } from "./readOrderDetail";

/** The member's pharmacy orders, and the two that leave without the cart. */
export class OrdersService extends AbstractService {
  private readonly orders = new ReadCache<GetOrdersResponse>();
  /**
   * Never goes back to false, so it holds for the life of the service.
   */
  private hasOrdered = false;

  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
    const { CANCEL_ORDER_COMPLETE, PLACE_ORDER_COMPLETE } = ServiceActions;
    // A cancellation makes the list stale once, and the next answer is kept again. A placed order
    // sets a flag instead, which affects every later read.
    listen(eventBus, [CANCEL_ORDER_COMPLETE], () => this.orders.markStale());
    listen(eventBus, [PLACE_ORDER_COMPLETE], () => {
      this.hasOrdered = true;
    });
  }

  /** From the first order on, nothing is kept: the gateway may list one late, and the member looks for it here. */
  getOrders(): Promise<GetOrdersResponse> {
    // Marking the list only at the event would cover just the first read after it; an answer that
    // still lacks the order would then be kept.
    if (this.hasOrdered) this.orders.markStale();
    return this.orders.read(async () => {
      const orders = await this.askList(GET_ORDERS);
      return { ordersInfo: orders.map((order) => OrdersAdapter.fromDTO(order)) };
    });
  }

  async getOrderDetail(request: OrderDetailRequest): Promise<OrderDetailResponse> {
    // Details aren't kept, so each call asks. `memberUid` fills the endpoint's parameter and also
    // goes along in `request`.
    return readOrderDetail(await this.ask(GET_ORDER_DETAIL.applyParams([["memberUid", request.memberUid]]), request));
  }

  async cancelOrder(order: CancelOrder) {
    // The order number fills the endpoint's parameter and is in the body as well.
    const canceling = this.send(
      CANCEL_ORDER.applyParams([["orderNumber", order.orderNumber]]),
      pick(order, "orderNumber", "previouslyEnrolledInAutoRefill", "previouslyEnrolledInAutoRenewal", "rxNumber"),
    );
    // The listener in the constructor marks the list, so the event is enough here and reaches
    // others on the bus too.
    await this.write(canceling, () => this.eventBus.next({ action: ServiceActions.CANCEL_ORDER_COMPLETE }));
    return true;
  }

  async submitShipConsent(consent: ShipConsentRequest) {
    // Consent has no event of its own here, so the list is marked directly.
    await this.write(this.send(SUBMIT_SHIP_CONSENT, consent), () => this.orders.markStale());
    return { statusCode: 200 };
  }

  placeMailOrder(order: { orders: MailOrderRequest[] }) {
    return this.placeOrder(PLACE_MAIL_ORDER, order);
  }

  placeRetailOrder(order: RetailOrderRequest) {
    return this.placeOrder(PLACE_RETAIL_ORDER, order);
  }

  /** The list of orders goes stale through the event, as that of the prescriptions does. */
  private async placeOrder(endpoint: ServiceEndpoint, order: object) {
    const announce = () => this.eventBus.next({ action: ServiceActions.PLACE_ORDER_COMPLETE });
    // `PlacePrescriptionOrderService` treats this same code as the sign that nobody knows whether
    // an order arrived. If `write` rejects, the fixed 201 below isn't reached.
    await this.write(this.send(endpoint, order), announce, ORDER_UNCONFIRMED);
    return { statusCode: 201 };
  }
}

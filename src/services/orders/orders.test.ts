/*
 * Runs the order requests through the started services, with prepared answers in place of the
 * gateway. `answer` lines up the responses, `execute` uses them up in that order, and `sent` and
 * `events` record what left and what was announced. The tests cover how the list is read, what
 * each write sends, and when a kept list must be fetched again.
 */
import {
  CANCEL_ORDER,
  GET_ORDER_DETAIL,
  GET_ORDERS,
  PLACE_MAIL_ORDER,
  PLACE_RETAIL_ORDER,
  SUBMIT_SHIP_CONSENT,
} from "../../network/endpoints";
import { ServiceActions } from "../ServiceActions";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

/**
 * The space in the order number is deliberate: it shows that the number is escaped when it becomes
 * part of a path, as in `orders/A%201/cancel`.
 */
const order = {
  lineOfBusiness: "PBM",
  orderNumber: "A 1",
  orderType: "REFILL",
  prescriptions: [{ prescriber: {}, uniqueRxId: "RX1" }],
  shippingAddress: { city: "Macon" },
  shippingOption: { placeOrderAddresses: [], shippingCode: "D" },
  trackingNumber: "1234590",
};

test("orders are read with their prescriptions, address, shipping and tracking", async () => {
  const { answer, execute } = startServices();
  // The second record has a line of business that isn't known and nulls where the first has
  // values.
  answer([order, { ...order, lineOfBusiness: "MAIL", orderType: null, shippingAddress: null, shippingOption: null }]);
  const { ordersInfo } = await execute(GET_ORDERS);
  expect(ordersInfo).toMatchObject([
    {
      lineOfBusiness: "PBM",
      orderNumber: "A 1",
      orderType: "REFILL_ONLY",
      prescriptions: [{ uniqueRxId: "RX1" }],
      shippingAddress: { city: "Macon" },
      shippingOption: { shippingType: "NEXT_DAY_DELIVERY" },
      trackingInfo: { trackingNumber: "1234590" },
    },
    { lineOfBusiness: undefined, orderType: "UNKNOWN_TYPE" },
  ]);
  // Just the unknown line of business is logged; the null order type becomes `UNKNOWN_TYPE`
  // without a warning.
  expect(jest.mocked(console.warn).mock.calls).toEqual([["Line of business MAIL not found"]]);
});

const cancel = {
  orderNumber: "A 1",
  previouslyEnrolledInAutoRefill: true,
  previouslyEnrolledInAutoRenewal: false,
  rxNumber: "RX1",
};
const detail = { contractUid: "", memberUid: "M1", orderNumber: "A 1" };

/**
 * The placeholders are filled from the payload, yet the body still carries the whole payload.
 * Endpoints without an entry here appear under their own names in `sends`.
 */
const paths = { CANCEL_ORDER: "orders/{orderNumber}/cancel", GET_ORDER_DETAIL: "orders/{memberUid}" };

testExchanges(
  [
    { execute: CANCEL_ORDER, payload: cancel, sends: "POST orders/A%201/cancel", body: cancel, gives: true },
    {
      execute: GET_ORDER_DETAIL,
      payload: detail,
      sends: "POST orders/M1",
      body: detail,
      answer: { totalCost: "12" },
      gives: { totalCost: "12" },
    },
    {
      execute: SUBMIT_SHIP_CONSENT,
      payload: { uniqueRxIds: ["RX1"] },
      sends: "POST SUBMIT_SHIP_CONSENT",
      body: { uniqueRxIds: ["RX1"] },
      gives: { statusCode: 200 },
    },
    {
      execute: PLACE_MAIL_ORDER,
      payload: { orders: [{ opportunityId: "7" }] },
      sends: "POST PLACE_MAIL_ORDER",
      body: { orders: [{ opportunityId: "7" }] },
      gives: { statusCode: 201 },
    },
    {
      execute: PLACE_RETAIL_ORDER,
      payload: { orderDetails: [{ pickupTime: "8 PM" }] },
      sends: "POST PLACE_RETAIL_ORDER",
      body: { orderDetails: [{ pickupTime: "8 PM" }] },
      gives: { statusCode: 201 },
    },
  ],
  { paths },
);

// The second column lists the actions announced after a success. A consent announces none but
// makes the list stale all the same.
test.each([
  [CANCEL_ORDER, [ServiceActions.CANCEL_ORDER_COMPLETE]],
  [SUBMIT_SHIP_CONSENT, []],
  [PLACE_MAIL_ORDER, [ServiceActions.PLACE_ORDER_COMPLETE]],
  [PLACE_RETAIL_ORDER, [ServiceActions.PLACE_ORDER_COMPLETE]],
])("$name makes the list of orders stale, unless it fails", async (write, published) => {
  const { answer, events, execute, sent } = startServices();
  answer([], new Failure());
  // The list has to be read first, or nothing would be kept that the write could make stale.
  await execute(GET_ORDERS);
  await execute(write, {}).catch(() => {});
  await execute(GET_ORDERS);
  // Two requests are the first read and the failed write; the second read was served from the kept
  // list.
  expect([sent.length, events.length]).toEqual([2, 0]);

  answer({}, []);
  await execute(write, {});
  await execute(GET_ORDERS);
  // The successful write and the fresh read that it forces bring the two requests to four.
  expect(sent).toHaveLength(4);
  expect(events.map(({ action }) => action)).toEqual(published);
});

test("an order that the gateway lists late is found by a later look", async () => {
  const { answer, execute } = startServices();
  // The write takes the first answer and the two looks take the others, so the empty list read
  // right after an order must not be kept.
  answer({}, [], [order]);
  await execute(PLACE_RETAIL_ORDER, {});
  expect((await execute(GET_ORDERS)).ordersInfo).toHaveLength(0);
  expect((await execute(GET_ORDERS)).ordersInfo).toHaveLength(1);
});

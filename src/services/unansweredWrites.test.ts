/*
 * Checks that a write answered with status 500 makes the services forget the reads it may have
 * changed, since the write may have taken effect all the same. Each row of `writes` names a write,
 * its payload and those reads. The test reads, lets the write fail and reads again, then counts
 * the requests. It also checks the error code, which for payments and orders differs from the
 * gateway's.
 */
import { errorCodeOf } from "../app/shared/errorCodeOf";
import * as requests from "../network/endpoints";
import { initialCart, PrescriptionCartCheckout } from "../types";
import { Failure, startServices } from "./testing/startServices";

/**
 * The cart is an instance of the class, not a plain record like the other payloads.
 */
const order = { cartCheckout: new PrescriptionCartCheckout(initialCart) };
/**
 * Empty parts are enough here, because the test looks at the failure and not at what was sent.
 */
const payment = { payment: { bill: {}, paymentMethod: {} } };
/** What the reads come back with, where an empty record won't do. */
const replies: Record<string, unknown> = {
  GET_ADDRESSES: [],
  GET_ORDERS: [],
  GET_PRESCRIPTIONS: { actionablePrescriptions: [] },
  MESSAGE_DETAILS: { thread: [] },
};

/** The failures of writes that must not be repeated unchecked. Others keep their own. */
const codes: Record<string, string> = {
  BILL_PAY_MAKE_PAYMENT: "payment.unanswered",
  MAKE_PBM_PAYMENT: "payment.unanswered",
  MAKE_SPECIALTY_PAYMENT: "payment.unanswered",
  PLACE_MAIL_ORDER: "order.unconfirmed",
  PLACE_ORDER: "order.unconfirmed",
  PLACE_RETAIL_ORDER: "order.unconfirmed",
};

/** A write, what is sent, and the reads that it touches. */
const writes: [requests.ServiceEndpoint, unknown, ...requests.ServiceEndpoint[]][] = [
  [requests.BILL_PAY_CANCEL_PAYMENT, { bill: {} }, requests.BILL_PAY_GET_BILLS],
  [requests.BILL_PAY_MAKE_PAYMENT, payment, requests.BILL_PAY_GET_BILLS],
  [requests.BILL_PAY_START_AUTOPAY, payment, requests.BILL_PAY_GET_AUTOPAY],
  [requests.CANCEL_ORDER, { orderNumber: "1" }, requests.GET_ORDERS, requests.GET_PRESCRIPTIONS],
  [requests.DRUG_OPT_OUT, { uniqueRxId: "1" }, requests.GET_PRESCRIPTIONS],
  [requests.MAKE_PBM_PAYMENT, { paymentMethod: { accountID: "1" } }, requests.GET_ACCOUNT_BALANCE],
  [requests.MAKE_SPECIALTY_PAYMENT, { recurringPaymentMethod: { accountID: "1" } }, requests.GET_ACCOUNT_BALANCE],
  [requests.NEW_REPLY, { uid: "1" }, requests.MESSAGE_DETAILS],
  [requests.PLACE_MAIL_ORDER, {}, requests.GET_ORDERS, requests.GET_PRESCRIPTIONS],
  [requests.PLACE_ORDER, order, requests.GET_ORDERS, requests.GET_PRESCRIPTIONS],
  [requests.PLACE_RETAIL_ORDER, {}, requests.GET_ORDERS, requests.GET_PRESCRIPTIONS],
  [requests.SET_DEFAULT_PHARMACY, {}, requests.GET_DEFAULT_PHARMACY],
  [requests.START_CHAT, {}, requests.GET_MEMBER_PROFILE],
  [requests.SUBMIT_SHIP_CONSENT, {}, requests.GET_ORDERS],
  [requests.UPDATE_AUTO_PREFERENCES, {}, requests.GET_PRESCRIPTIONS],
  [requests.UPDATE_EMAIL, {}, requests.GET_MEMBER_PROFILE],
  [requests.UPDATE_FAMILY_ACCESS_RIGHTS, {}, requests.GET_FAMILY_ACCESS_RIGHTS, requests.MY_ACCESS_RIGHTS],
  [requests.UPDATE_MEDICAID_ADDRESS, { addressType: "HOME" }, requests.GET_ADDRESSES, requests.GET_MEMBER_PROFILE],
  [requests.UPDATE_MEMBER_PREFERENCES, {}, requests.GET_MEMBER_PROFILE],
  [requests.UPDATE_MESSAGE, { uids: ["1"] }, requests.MESSAGE_CENTER_STATUS, requests.MESSAGE_DETAILS],
  [requests.UPDATE_SECURITY_QUESTIONS, [], requests.GET_SECURITY_QUESTIONS_PROFILE],
  [requests.UPDATE_WRITTEN_LANGUAGE, {}, requests.GET_WRITTEN_LANGUAGE],
];

// The name is put in front of each row only for the title, so the callback gets it first and
// ignores it.
test.each(writes.map((row) => [row[0].name, ...row] as const))(
  "what %s touches is read anew after a status of 500",
  async (_name, write, record, ...reads) => {
    const { answer, execute, sent } = startServices();
    const readAll = async () => {
      // Answers are taken from a queue, so they must be added in the order of the reads.
      answer(...reads.map(({ name }) => replies[name] ?? {}));
      // The reads run one after another, which keeps each paired with its own answer. All get "1"
      // as payload.
      for (const read of reads) await execute(read, "1");
    };
    // Fills what the services keep; without it the second round would prove nothing.
    await readAll();
    answer(new Failure({ errorCode: "500", status: "error" }, 500));
    // The catch turns the rejection into a value. If the write succeeded, its result would have no
    // expected code and the next check would fail.
    const failure = await execute(write, record).catch((error) => error);
    // Writes without an entry in `codes` must keep the "500" of the queued answer.
    expect(errorCodeOf(failure)).toBe(codes[write.name] ?? "500");
    await readAll();
    // Two rounds of reads and one write: `CANCEL_ORDER` with two reads makes 2 + 1 + 2 = 5. A read
    // answered from memory in the second round would make it 4.
    expect(sent).toHaveLength(2 * reads.length + 1);
  },
);

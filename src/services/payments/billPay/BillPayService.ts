/*
 * Reads the bills, payment methods, automatic payment and payment history of the health plan, and
 * sends the changes to them. Each read fills its own cache with converted records. Each write
 * passes write the running request and a function that marks the affected caches stale, so the
 * next reads of those fetch again. The private helpers bundle the writes that differ merely in
 * endpoint and action. Conversion of bodies is left to the two neighbouring modules.
 */
import {
  BILL_PAY_CANCEL_AUTOPAY,
  BILL_PAY_CANCEL_PAYMENT,
  BILL_PAY_CREATE_PAYMENT_METHOD,
  BILL_PAY_DELETE_PAYMENT_METHOD,
  BILL_PAY_GET_AUTOPAY,
  BILL_PAY_GET_BILLS,
  BILL_PAY_GET_PAYMENT_HISTORY,
  BILL_PAY_GET_PAYMENT_METHODS,
  BILL_PAY_MAKE_PAYMENT,
  BILL_PAY_START_AUTOPAY,
  BILL_PAY_UPDATE_AUTOPAY,
  type ServiceEndpoint,
} from "../../../network/endpoints";
import {
  type BillPaySummary,
  type CompletedBillPayment,
  PAYMENT_UNANSWERED,
  type PaymentMethod,
  PayNowAction,
  type RecurringPaymentMethod,
} from "../../../types";
import { MiddlewareTypes } from "../../../types/middleware";
import { AbstractService } from "../../AbstractService";
import { ReadCache } from "../../ReadCache";
import { asNumber, asRecord, asRecords, asText, ifList, pickTexts, requireRecord } from "../../readers";
import { MethodAdditions } from "../MethodAdditions";
import { autopayToDto, type BillPayment, billFromDto, paymentToDto } from "./bills";
import { listedMethodFromDto, paymentMethodFromDto, paymentMethodToDto } from "./paymentMethods";

/**
 * This brings in the value of the enum only; as a type it still needs its qualified name, as in
 * changeMethods.
 */
const { UpdatePaymentAction } = MiddlewareTypes;

/** A payment method that answers its deletion with this failure is gone all the same. */
const FUNDING_CANCELLED = "pmb.400.9316";

/** The bills of the health plan. */
export class BillPayService extends AbstractService {
  /**
   * These caches depend on each other: a change of methods or of the automatic payment also
   * outdates the bills. The history is made stale by makePayment alone.
   */
  private readonly bills = new ReadCache<BillPaySummary>();
  private readonly methods = new ReadCache<{ paymentMethods: PaymentMethod[]; recurringPaymentTokenIds?: string[] }>();
  private readonly autopay = new ReadCache<RecurringPaymentMethod>();
  private readonly history = new ReadCache<{ completedPayments: CompletedBillPayment[] }>();
  /**
   * Stays below methods, which it receives while the fields are being initialised. The last
   * function is needed because this cache holds a record around the list.
   */
  private readonly additions = new MethodAdditions(
    this.methods,
    () => this.getPaymentMethods(),
    ({ paymentMethods }) => paymentMethods,
  );

  getBills() {
    return this.bills.read(async () => billFromDto(await this.ask(BILL_PAY_GET_BILLS)));
  }

  getPaymentMethods() {
    return this.methods.read(async () => {
      const answer = await this.ask(BILL_PAY_GET_PAYMENT_METHODS);
      return {
        paymentMethods: asRecords(answer.paymentMethods).map(listedMethodFromDto),
        recurringPaymentTokenIds: ifList(answer.recurringPaymentTokenIds, asText),
      };
    });
  }

  /** An empty record for a member who has set up none. */
  getAutopay() {
    return this.autopay.read(async () => {
      // Uses send because the status is needed, not just the body. The 204 has to be handled
      // before parsing, as an empty body would make the parsing fail. The empty record is returned
      // from inside the loader, like any other result.
      const answer = await this.send(BILL_PAY_GET_AUTOPAY);
      if (answer.status === 204) return {};
      const { payDate, payment } = requireRecord(this.parseResponse(answer));
      const { bill, paymentMethod } = asRecord(payment);
      return {
        payment: { bill: billFromDto(asRecord(bill)), paymentMethod: paymentMethodFromDto(asRecord(paymentMethod)) },
        paymentDate: asText(payDate),
      };
    });
  }

  /**
   * The number of months goes into the path and also to the cache beside the loader, so that a
   * read of 12 months can be told apart from one of 24.
   */
  getPaymentHistory(numberOfMonths = "24") {
    return this.history.read(async () => {
      const { completedPayments } = await this.ask(
        BILL_PAY_GET_PAYMENT_HISTORY.applyParams([["numberOfMonths", numberOfMonths]]),
      );
      return {
        completedPayments: asRecords(completedPayments).map((payment) => ({
          ...pickTexts(payment, "accountNumber", "datePaid", "memberName", "paymentMode", "planName"),
          amountPaid: asNumber(payment.amountPaid),
        })),
      };
    }, numberOfMonths);
  }

  /** Gives the confirmation. */
  async makePayment(payment: BillPayment) {
    // Sent with askValue since the confirmation in the answer is needed; the other writes here use
    // send and return nothing from the answer.
    const paying = this.askValue(BILL_PAY_MAKE_PAYMENT, paymentToDto(payment));
    const answer = await this.write(paying, () => this.markStale(this.bills, this.history), PAYMENT_UNANSWERED);
    const { confirmation, emailAddress } = asRecord(answer);
    return {
      ...pickTexts(confirmation, "confirmationNumber", "contractCode", "message", "paymentAmount"),
      emailAddress: asText(emailAddress),
    };
  }

  /**
   * The tracking number of the bill is what the server expects as paymentConfirmationNo.
   */
  async cancelPayment({ bill }: { bill: BillPaySummary }) {
    const canceling = this.send(BILL_PAY_CANCEL_PAYMENT, { paymentConfirmationNo: bill.paymentTrackingNumber });
    await this.write(canceling, () => this.markStale(this.bills, this.methods));
  }

  createPaymentMethod(method: PaymentMethod) {
    return this.additions.add(method, () =>
      this.changeMethods(BILL_PAY_CREATE_PAYMENT_METHOD, UpdatePaymentAction.CREATE, method),
    );
  }

  /**
   * Resolves when the method is gone, even if the server reported a cancelled funding; other
   * failures reach the caller unchanged.
   */
  async deletePaymentMethods(method: PaymentMethod) {
    try {
      await this.changeMethods(BILL_PAY_DELETE_PAYMENT_METHOD, UpdatePaymentAction.DELETE, method);
    } catch (failure) {
      // Object turns null or undefined into an empty record, so the destructuring cannot throw. An
      // errorCode takes precedence over a code.
      const { code, errorCode } = Object(failure);
      if ((errorCode ?? code) !== FUNDING_CANCELLED) throw failure;
      // A refused write does not run its marking function, so the list has to be made stale here
      // or it would still show the deleted method.
      this.methods.markStale();
    }
  }

  startAutopay(change: BillPayment) {
    return this.changeAutopay(BILL_PAY_START_AUTOPAY, PayNowAction.ADD, change);
  }

  updateAutopay(change: BillPayment) {
    return this.changeAutopay(BILL_PAY_UPDATE_AUTOPAY, PayNowAction.UPDATE, change);
  }

  cancelAutopay(change: BillPayment) {
    return this.changeAutopay(BILL_PAY_CANCEL_AUTOPAY, PayNowAction.DELETE, change);
  }

  /**
   * The endpoint and the action are chosen together by the three callers and have to match, since
   * the action is also written into the body.
   */
  private async changeAutopay(endpoint: ServiceEndpoint, action: PayNowAction, change: BillPayment) {
    const changing = this.send(endpoint, autopayToDto(action, change));
    await this.write(changing, () => this.markStale(this.autopay, this.bills, this.methods));
  }

  private async changeMethods(
    endpoint: ServiceEndpoint,
    action: MiddlewareTypes.UpdatePaymentAction,
    method: PaymentMethod,
  ) {
    const sending = this.send(endpoint, { action, paymentMethod: paymentMethodToDto(method) });
    await this.write(sending, () => this.markStale(this.methods, this.autopay, this.bills));
  }

  /**
   * Asks for no more than markStale, so caches holding different types of value fit into one list.
   */
  private markStale(...caches: Pick<ReadCache<unknown>, "markStale">[]) {
    for (const cache of caches) cache.markStale();
  }
}

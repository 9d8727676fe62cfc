/*
 * Reads balances, accounts and payment history, and sends payments and changes to payment methods.
 * Each of the four reads goes through its own `ReadCache`, and an adapter converts the answer
 * where the app has its own form for it. Writes go through the inherited `write`, together with a
 * callback that marks the affected caches stale, so that later reads see the change. New payment
 * methods take a detour through `MethodAdditions`, which may find that nothing has to be sent.
 */
import { errorCodeOf } from "../../app/shared/errorCodeOf";
import {
  ADD_MEDICAID_SPECIALTY_ACCOUNT,
  GET_ACCOUNT_BALANCE,
  GET_ACCOUNTS,
  GET_PAYMENT_HISTORY,
  GET_SPECIALTY_ACCOUNTS,
  MAKE_PBM_PAYMENT,
  MAKE_SPECIALTY_PAYMENT,
  type ServiceEndpoint,
  UPDATE_MEDICAID_SPECIALTY_ACCOUNT,
  UPDATE_SPECIALTY_ACCOUNT,
} from "../../network/endpoints";
import type { ServiceAnswer } from "../../network/MiddlewareService";
import {
  type AccountBalance,
  type AccountInfo,
  type AddUpdateSpecialtyAccountRequest,
  createServiceError,
  PAYMENT_UNANSWERED,
  PaymentFrequency,
  type PaymentHistory,
  type PaymentMethod,
  type ServerRecord,
  TransactionMode,
} from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { requireRecords } from "../readers";
import { AccountBalanceAdapter } from "./AccountBalanceAdapter";
import { MethodAdditions } from "./MethodAdditions";
import { PaymentAdapter, type PaymentRequest } from "./PaymentAdapter";
import { PaymentHistoryAdapter } from "./PaymentHistoryAdapter";
import { SpecialtyAccountsAdapter } from "./SpecialtyAccountsAdapter";

/** What the member owes the pharmacies, and the payments. */
export class MedicaidAccountService extends AbstractService {
  private readonly accountBalance = new ReadCache<AccountBalance>();
  private readonly accounts = new ReadCache<ServerRecord[]>();
  private readonly specialtyAccounts = new ReadCache<AccountInfo[]>();
  private readonly paymentHistory = new ReadCache<PaymentHistory[]>();
  /**
   * Field initializers run from top to bottom and this one passes on `specialtyAccounts` at once,
   * so it has to stay below that field. Sharing the cache lets the additions compare against the
   * list last read and force a new read.
   */
  private readonly additions = new MethodAdditions(
    this.specialtyAccounts,
    () => this.getSpecialtyAccounts(),
    // A request that names no member is about the first account.
    (accounts, memberUid = accounts[0]?.memberUid) =>
      accounts.find((account) => account.memberUid === memberUid)?.paymentMethods,
  );

  getAccountBalance(): Promise<AccountBalance> {
    return this.accountBalance.read(async () => AccountBalanceAdapter.fromDTO(await this.ask(GET_ACCOUNT_BALANCE)));
  }

  getAccountInfo(): Promise<ServerRecord[]> {
    return this.accounts.read(() => this.askList(GET_ACCOUNTS));
  }

  getSpecialtyAccounts(): Promise<AccountInfo[]> {
    return this.specialtyAccounts.read(async () => {
      // Only a null or undefined answer is taken as an empty list; any other value has to get
      // through `requireRecords`.
      const accounts = requireRecords((await this.askValue(GET_SPECIALTY_ACCOUNTS)) ?? []);
      return accounts.map((account) => SpecialtyAccountsAdapter.fromDTO(account));
    });
  }

  getPaymentHistory(): Promise<PaymentHistory[]> {
    return this.paymentHistory.read(async () => {
      const payments = requireRecords((await this.askValue(GET_PAYMENT_HISTORY)) ?? []);
      return payments.map((payment) => PaymentHistoryAdapter.fromDTO(payment));
    });
  }

  makePbmPayment(payment: PaymentRequest) {
    return this.makePayment(MAKE_PBM_PAYMENT, payment);
  }

  makeSpecialtyPayment(payment: PaymentRequest) {
    return this.makePayment(MAKE_SPECIALTY_PAYMENT, payment);
  }

  /** Resolves with nothing when the method was added by an earlier try. */
  updateSpecialtyAccount(record: AddUpdateSpecialtyAccountRequest): Promise<ServiceAnswer | undefined> {
    const { memberUid, paymentMethod, transactionMode } = record;
    // Wrapped in a function so that nothing is sent until `additions` has decided that it is
    // necessary.
    const update = () => this.writeToSpecialtyAccount(UPDATE_SPECIALTY_ACCOUNT, record);
    return transactionMode === TransactionMode.ADD ? this.additions.add(paymentMethod, update, memberUid) : update();
  }

  addSpecialtyAccount(method: PaymentMethod) {
    // No member is passed, so earlier copies of the method are looked for in the first account.
    return this.additions.add(method, () => this.saveSpecialtyMethod(ADD_MEDICAID_SPECIALTY_ACCOUNT, method));
  }

  updateExistingSpecialtyAccount(method: PaymentMethod) {
    return this.saveSpecialtyMethod(UPDATE_MEDICAID_SPECIALTY_ACCOUNT, method);
  }

  /**
   * Converts the payment, refuses it before sending if it lacks a method id, then writes it and
   * rethrows any failure to the caller.
   */
  private async makePayment(endpoint: ServiceEndpoint, payment: PaymentRequest) {
    const dto = PaymentAdapter.toDTO(payment);
    // Without the id nothing says which card or bank account is charged.
    if (!dto.paymentMethodId) throw createServiceError("500");
    // A payment changes what is owed, the history and the specialty accounts, so these three are
    // refreshed together.
    const balances = [this.accountBalance, this.paymentHistory, this.specialtyAccounts];
    const markBalancesStale = () => {
      for (const cache of balances) cache.markStale();
    };
    // An enrollment can be repeated; a payment would be charged twice.
    const isEnrollment = payment.paymentFrequency === PaymentFrequency.RECURRING;
    // A single payment that gets no answer fails with `PAYMENT_UNANSWERED`, and only that code
    // stops the caches from keeping what they read. An enrollment passes no such code and keeps
    // its own failure.
    try {
      await this.write(this.send(endpoint, dto), markBalancesStale, isEnrollment ? undefined : PAYMENT_UNANSWERED);
    } catch (failure) {
      // The gateway may carry it out later.
      if (errorCodeOf(failure) === PAYMENT_UNANSWERED) for (const cache of balances) cache.stopKeeping();
      throw failure;
    }
  }

  /**
   * Converts the method first and resolves with nothing, whereas `updateSpecialtyAccount` sends
   * its record as it is and passes the answer on.
   */
  private async saveSpecialtyMethod(endpoint: ServiceEndpoint, method: PaymentMethod) {
    await this.writeToSpecialtyAccount(endpoint, SpecialtyAccountsAdapter.toDTO(method));
  }

  /**
   * The path shared by all changes to specialty payment methods, so that none of them forgets to
   * mark the list stale.
   */
  private writeToSpecialtyAccount(endpoint: ServiceEndpoint, record: object) {
    return this.write(this.send(endpoint, record), () => this.specialtyAccounts.markStale());
  }
}

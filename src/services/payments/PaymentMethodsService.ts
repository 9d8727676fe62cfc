/*
 * Reads the member's stored payment methods through a cache and sends new or changed ones to the
 * server. The three public writes end in save, which hands the cache's markStale to write so that
 * a later read can fetch the list again. Additions take a detour through MethodAdditions, which
 * shares the same cache.
 */
import {
  CREATE_BANK_ACCOUNT,
  CREATE_CREDIT_CARD,
  GET_PAYMENT_ACCOUNTS,
  type ServiceEndpoint,
  UPDATE_CREDIT_CARD,
} from "../../network/endpoints";
import type { PaymentMethod } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { requireRecords } from "../readers";
import { MethodAdditions } from "./MethodAdditions";
import { PaymentMethodAdapter } from "./PaymentMethodAdapter";

/** With what the member pays the home-delivery pharmacy. */
export class PaymentMethodsService extends AbstractService {
  private readonly paymentMethods = new ReadCache<PaymentMethod[]>();
  /**
   * Has to stay below paymentMethods, since fields are initialised in order and this one receives
   * the cache at once.
   */
  private readonly additions = new MethodAdditions(
    this.paymentMethods,
    () => this.getPaymentMethods(),
    (methods) => methods,
  );

  getPaymentMethods(): Promise<PaymentMethod[]> {
    return this.paymentMethods.read(async () => {
      // An empty answer counts as no accounts. InstallmentCopay records are dropped before the
      // conversion, because the adapter would take them for bank accounts.
      const accounts = requireRecords((await this.askValue(GET_PAYMENT_ACCOUNTS)) ?? []);
      return accounts
        .filter(({ electronicPaymentType }) => electronicPaymentType !== "InstallmentCopay")
        .map((account) => PaymentMethodAdapter.fromDTO(account));
    });
  }

  /** Sends whatever kind of method it is given, as `addCreditCardPaymentMethod` does. */
  addBankAccountPaymentMethod(method: PaymentMethod) {
    return this.add(CREATE_BANK_ACCOUNT, method);
  }

  addCreditCardPaymentMethod(method: PaymentMethod) {
    return this.add(CREATE_CREDIT_CARD, method);
  }

  updateCreditCard(card: PaymentMethod) {
    return this.save(UPDATE_CREDIT_CARD, PaymentMethodAdapter.cardChangeToDTO(card));
  }

  /**
   * The request is passed as a function, so it does not start until additions calls it.
   */
  private add(endpoint: ServiceEndpoint, method: PaymentMethod) {
    return this.additions.add(method, () => this.save(endpoint, PaymentMethodAdapter.toDTO(method)));
  }

  private async save(endpoint: ServiceEndpoint, record: object) {
    await this.write(this.send(endpoint, record), () => this.paymentMethods.markStale());
  }
}

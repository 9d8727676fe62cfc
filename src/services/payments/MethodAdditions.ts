import { formatExpirationDate } from "../../app/shared/paymentMethods";
import { mayHaveArrived } from "../../platform/http/mayHaveArrived";
import type { PaymentMethod } from "../../types";
import type { ReadCache } from "../ReadCache";

/** Of a card or bank account that was sent, a list shows the last digits and the expiry. */
const isAlike = (listed: PaymentMethod, { accountNumber = "", expirationDate }: PaymentMethod) =>
  [listed.accountName, listed.accountNumber].some((text) => text?.endsWith(accountNumber.slice(-4))) &&
  formatExpirationDate(listed.expirationDate) === formatExpirationDate(expirationDate);

/**
 * Adds each card and bank account once.
 *
 * One whose response got lost may have been stored all the same, and the request has no key by which the gateway could
 * tell a repeat. So before it is sent again, the list is read: when it has gained such a method, nothing is sent.
 */
export class MethodAdditions<T> {
  /** Of each method whose outcome is unknown, how many like it were listed before the first try. */
  private readonly inDoubt = new Map<string, number>();

  constructor(
    private readonly cache: ReadCache<T>,
    private readonly read: () => Promise<T>,
    private readonly getMethods: (answer: T, memberUid?: string) => PaymentMethod[] | undefined,
  ) {}

  /** Resolves with nothing when the method had arrived. */
  async add<R>(method: PaymentMethod, send: () => Promise<R>, memberUid?: string): Promise<R | undefined> {
    const { accountNumber, expirationDate, routingNumber } = method;
    const key = [memberUid, routingNumber, accountNumber, formatExpirationDate(expirationDate)].join();
    const countAlike = (answer?: T) =>
      (answer && this.getMethods(answer, memberUid))?.filter((listed) => isAlike(listed, method)).length ?? 0;

    const before = this.inDoubt.get(key) ?? countAlike(this.cache.latest);
    if (this.inDoubt.has(key)) {
      this.cache.markStale();
      if (countAlike(await this.read()) > before) return void this.inDoubt.delete(key);
    }
    try {
      const answer = await send();
      this.inDoubt.delete(key);
      return answer;
    } catch (failure) {
      if (mayHaveArrived(failure)) this.inDoubt.set(key, before);
      throw failure;
    }
  }
}

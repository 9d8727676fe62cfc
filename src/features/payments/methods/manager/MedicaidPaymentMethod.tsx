/*
 * Connects a wallet to the manager that lists its methods. The wallet decides which title and
 * subtitle appear, and every list that the manager loads goes on to `selectPreferredMethod`.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { PaymentMethod } from "../../../../types";
import { pharmacyWallet, selectPreferredMethod, type Wallet } from "../wallets";
import { PaymentMethodManager } from "./PaymentMethodManager";

/** The screen on which the member manages the payment methods of a pharmacy: home delivery, unless given. */
export class MedicaidPaymentMethod extends BaseComponent<{ wallet?: Wallet }> {
  private get wallet() {
    return this.props.wallet ?? pharmacyWallet;
  }

  /**
   * The manager also passes the method that was just saved; it is dropped here, so only the list
   * is handed on.
   */
  private onLoad = (methods: PaymentMethod[]) => selectPreferredMethod(this, this.wallet, methods);

  render() {
    const { wallet } = this;
    const texts = this.labels.pharmacy.changePaymentMethods;
    return (
      <PaymentMethodManager
        onLoad={this.onLoad}
        subtitle={wallet.isSpecialty ? texts.subtitleSpecialty : texts.subtitle}
        title={wallet.isSpecialty ? texts.titleSpecialty : texts.title}
        wallet={wallet}
      />
    );
  }
}

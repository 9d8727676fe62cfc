/*
 * Fetches addresses and payment accounts, picks one of each and writes the picks to the app state,
 * from where `render` reads them for the view. The two requests run side by side with a handler
 * each, so neither handler may count on the other having finished. The consent status is requested
 * apart from them, once per mount. The component's own state holds just the two flags that the
 * cards need.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { findSameMethod, getDefaultPaymentMethod } from "../../../../app/shared/paymentMethods";
import { ManageAutoActions } from "../../../../navigation/actions";
import { GET_ADDRESSES, GET_PAYMENT_ACCOUNTS, GET_TOU_ACCEPTANCE } from "../../../../network/endpoints";
import type { Address, PaymentMethod } from "../../../../types";
import { getDefaultAddress, getHomeAddress } from "../../../common/addresses";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { isEligibleForAutoRefillOrAutoRenew } from "../../../common/prescriptions";
import { isColdPackToPOBox, updateShippingOption } from "../cartShipping";
import { ManageAutoView } from "./ManageAutoView";

interface State {
  arePaymentsPresent: boolean;
  hasPOBoxWarning: boolean;
}

/** Lists what may be refilled or renewed automatically, and keeps address and payment of `manageAutoCart` up to date. */
export class ManageAuto extends NavigableComponent<object, State> {
  /**
   * Payments count as present until the accounts have come in, so that the view isn't told too
   * early that there are none.
   */
  state: State = { arePaymentsPresent: true, hasPOBoxWarning: false };

  /**
   * Filtered anew at each read, so a changed list or preference shows at the next render.
   */
  private get prescriptions() {
    return this.appState.actionablePrescriptions.filter(isEligibleForAutoRefillOrAutoRenew);
  }

  /** The request names no member, so its response counts for all of them. */
  componentDidMount() {
    // The set drops repeats: two prescriptions of one member and one of another lead to two
    // updates from a single response.
    const members = new Set(this.prescriptions.map(({ memberUid = "" }) => memberUid));
    if (!members.size) return;
    this.executeService(GET_TOU_ACCEPTANCE, ({ consentStatus }) => {
      for (const member of members) this.appStateActions.memberProfile.setMemberTOUConsentStatus(member, consentStatus);
    });
  }

  /**
   * The joint promise rejects as soon as one chain fails, but the other chain still runs on.
   * Addresses are stored even if the payment accounts can't be loaded.
   */
  private load = () =>
    Promise.all([
      this.execute(GET_ADDRESSES).then(this.selectAddress),
      this.execute(GET_PAYMENT_ACCOUNTS).then(this.selectPaymentMethod),
    ]);

  private selectAddress = (addresses: Address[]) => {
    const { address, manageAutoCart } = this.appStateActions;
    const defaultAddress = getDefaultAddress(addresses);
    // The default address wins over the home address. With neither, the cart is still given the
    // empty result, while the selected address stays as it was.
    const chosen = defaultAddress ?? getHomeAddress(addresses);
    address.setMemberAddresses(addresses);
    address.setDefaultAddress(defaultAddress);
    if (chosen) address.setSelectedAddress(chosen);
    // This has to come before the two calls below. They are handed no address, so they depend on
    // what the app state holds by then.
    manageAutoCart.setDeliveryAddress(chosen);
    updateShippingOption(this);
    this.checkForPOBox();
  };

  private selectPaymentMethod = (methods: PaymentMethod[]) => {
    const { manageAutoCart, payments } = this.appStateActions;
    const { manageAutoBankAccount: bankAccount } = this.getNavigationParams<ManageAutoActions.SAVE_PRESSED>();
    // The parameter stays when the member goes on to pick a card.
    const isStillPicked =
      bankAccount?.accountName && bankAccount.accountName === this.appState.selectedPaymentMethod?.accountName;
    // The bank account from the parameter is taken as the fresh list holds it, and just as long as
    // its name is that of the selected method. With "Savings" in the parameter and "Visa"
    // selected, the names differ and the default method is used, as it is when the list has no
    // match.
    const method = (isStillPicked && findSameMethod(methods, bankAccount)) || getDefaultPaymentMethod(methods);
    // The cart is given the result even when there is no method, while the selected method is then
    // left alone.
    manageAutoCart.setPaymentMethod(method);
    if (method) payments.setSelectedPaymentMethod(method);
    this.setState({ arePaymentsPresent: methods.length > 0 });
  };

  /**
   * Serves two callers: a new address just needs the warning refreshed, while a switch waits for
   * the returned value to know whether it may go on.
   */
  private checkForPOBox = async () => {
    const hasPOBoxWarning = await isColdPackToPOBox(this, "ManageAuto");
    this.setState({ hasPOBoxWarning });
    return hasPOBoxWarning;
  };

  private onPressChangeAddress = () => this.navigate(ManageAutoActions.CHANGE_ADDRESS_PRESSED);

  private onPressChangePayment = () => this.navigate(ManageAutoActions.CHANGE_PRESSED);

  render() {
    const { deliveryAddress, paymentMethod } = this.appState.manageAutoCart.pharmacy;
    return (
      <LoadOnFocus load={this.load} message={this.labels.loadFailure.shippingAndPayment}>
        {() => (
          <ManageAutoView
            {...this.state}
            checkForPoBox={this.checkForPOBox}
            deliveryAddress={deliveryAddress}
            onPressChangeAddress={this.onPressChangeAddress}
            onPressChangePayment={this.onPressChangePayment}
            paymentMethod={paymentMethod}
            prescriptions={this.prescriptions}
          />
        )}
      </LoadOnFocus>
    );
  }
}

/*
 * Gathers what a mail order needs, lets the member correct it on other pages, and sends it. `load`
 * fills the app's state with default selections, `inputs` reads them back on each render, and
 * `toMailOrder` turns them into an order or into undefined if something is missing. Editors return
 * through `comeBack`, whose parameters `contact` prefers over the loaded details. A new address
 * starts a new request for shipping, and only the answer for the latest address reaches the cart.
 */
import equal from "fast-deep-equal";
import { getDefaultPaymentMethod } from "../../../../app/shared/paymentMethods";
import { PaymentActions, PrescriptionsActions, SavingOpportunityActions } from "../../../../navigation/actions";
import { GET_ADDRESSES, GET_PAYMENT_ACCOUNTS, PLACE_MAIL_ORDER } from "../../../../network/endpoints";
import type { Address, PaymentMethod } from "../../../../types";
import { getDefaultAddress, getHomeAddress } from "../../../common/addresses";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { refreshPrescriptions } from "../../../common/prescriptions";
import { loadStandardShipping } from "../../loadStandardShipping";
import { NoPrescriptionSelected } from "../../NoPrescriptionSelected";
import { SwitchReview, type SwitchReviewState } from "../review/SwitchReview";
import { HomeDeliveryView } from "./HomeDeliveryView";
import { canStillEnroll, isAddressValid, type MailOrderInputs, toMailOrder } from "./mailOrder";

/**
 * Selected when the accounts include no default. Its null type fails the check in `toMailOrder`,
 * so Submit stays disabled until a method is chosen.
 */
const noPaymentMethod: PaymentMethod = { accountName: "", isDefaultMethod: false, paymentType: null };

interface State extends SwitchReviewState {
  /**
   * True as soon as there is one account, even if none is the default or the card has expired.
   */
  arePaymentsPresent: boolean;
}

/** Reviews and orders the switch of `savingOpportunityPrescription` to home delivery. */
export class HomeDelivery extends SwitchReview<object, State> {
  state: State = { arePaymentsPresent: false };
  /** The address whose shipping option the cart has, or is about to get. */
  private shippingAddress?: Address;
  /**
   * Stays false if one of the three first requests fails, so the next `load` repeats them all.
   */
  private hasDefaults = false;

  componentWillUnmount() {
    this.appStateActions.prescribers.setApprovingPrescriber(null);
  }

  /**
   * Undefined only without a prescription. Otherwise the parts may still be incomplete, which
   * `toMailOrder` judges.
   */
  private get inputs(): MailOrderInputs | undefined {
    const { prescription } = this;
    const { prescriptionCart, selectedAddress: address, selectedPaymentMethod } = this.appState;
    const paymentMethod = selectedPaymentMethod ?? {};
    const shippingOption = prescriptionCart.pharmacy.selectedShippingOption;
    return prescription ? { address, paymentMethod, prescription, shippingOption } : undefined;
  }

  /** The editors hand back what they have saved as parameters. */
  private get contact() {
    const saved = this.getNavigationParams<PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED>();
    return {
      emailAddress: saved.emailAddress || this.state.emailAddress,
      phoneNumber: saved.phoneNumber || this.state.phoneNumber,
    };
  }

  /** Once the defaults are here, the member may choose another address and method on pages of their own. */
  private load = async () => {
    // Without this check, coming back from the address or payment page would replace the member's
    // choice with the default again.
    if (!this.hasDefaults) {
      await Promise.all([
        this.execute(GET_PAYMENT_ACCOUNTS).then(this.selectPaymentMethod),
        this.execute(GET_ADDRESSES).then(this.selectAddress),
        this.loadMemberDetails(),
      ]);
      this.hasDefaults = true;
    }
    // Picks up an address that was chosen on another page. After the first load this is normally a
    // repeat of the call in `selectAddress`, and ends at the comparison of addresses.
    this.validateShippingOption();
  };

  private selectPaymentMethod = (methods: PaymentMethod[]) => {
    this.appStateActions.payments.setSelectedPaymentMethod(getDefaultPaymentMethod(methods) ?? noPaymentMethod);
    this.setState({ arePaymentsPresent: methods.length > 0 });
  };

  private selectAddress = (addresses: Address[]) => {
    const found = getDefaultAddress(addresses) ?? getHomeAddress(addresses);
    this.appStateActions.address.setMemberAddresses(addresses);
    // With neither a default nor a home address the selection isn't touched, and no shipping is
    // requested.
    if (!found) return;
    this.appStateActions.address.setSelectedAddress(found);
    this.validateShippingOption();
  };

  private validateShippingOption = () => {
    const { cart } = this.appStateActions;
    const address = this.appState.selectedAddress;
    // The addresses are compared by content, so an equal copy doesn't cause another request.
    // Noting the address before the request starts also stops a second call while the first is
    // still running.
    if (!isAddressValid(address) || equal(address, this.shippingAddress)) return;
    this.shippingAddress = address;
    cart.setDeliveryAddress(address);
    const request = {
      address,
      includeSpecialtyDates: Boolean(this.prescription?.isSpecialty),
      shipsWithColdPack: false,
    };
    loadStandardShipping(this, request, (option) => {
      // Here identity counts. If the member moves from address A to B while A's request is
      // running, A's late answer no longer matches and is dropped; otherwise B would be ordered
      // with A's dates.
      if (address === this.shippingAddress) cart.updateSelectedShippingOption(option);
    });
  };

  private comeBack = (saved?: SwitchReviewState) =>
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED, { ...saved });

  /** Also called by the medical profile's page, which a failure closes. */
  private postMailOrder = this.guarded(async (onFailure?: () => void) => {
    // The order is built at the moment of the press, from the current selections. An incomplete
    // one, or one that was already placed, ends here without a message.
    const order = this.inputs && toMailOrder(this.inputs);
    if (!order || this.isOrdered) return;
    try {
      const errorConfig = { onPressLinkAction: this.onPressContactUsLink };
      await this.execute(PLACE_MAIL_ORDER, { errorConfig, payload: { orders: [order] } });
    } catch (failure) {
      // The failure goes no further than this. Nothing is marked as processed, and the member
      // stays on the page unless `onFailure` leads elsewhere.
      this.logger.warn("Could not post mail order from home delivery: ", failure as object);
      return onFailure?.();
    }
    this.appStateActions.savingOpportunity.setProcessedPrescription(order.prescription);
    // Not awaited, so the confirmation opens without waiting for the refreshed list.
    refreshPrescriptions(this);
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_CONFIRMATION_PRESSED, this.contact);
  });

  private onPressUpdateMedicalProfile = () => {
    const { profile } = this;
    this.navigate(SavingOpportunityActions.UPDATE_MEDICAL_PROFILE_PRESSED, {
      isMemberDropDownVisible: false,
      renderPageTitle: true,
      saveButtonDisclaimer: " ",
      selectedMedicalProfile: profile,
      ...(!profile?.isCompleted && {
        onSubmitMedicalProfile: () => this.postMailOrder(this.comeBack),
        primaryButtonText: this.labels.pharmacy.homeDelivery.medicalProfile.submitButtonlabel,
      }),
    });
  };

  private onPressCancel = () => this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_CANCEL_PRESSED);

  private onPressShippingAddressCard = () => this.navigate(PrescriptionsActions.CHANGE_ADDRESS_PRESSED);

  private onPressChangePaymentMethod = () =>
    this.navigate(PaymentActions.CHANGE_PHARMACY_PAYMENT_METHOD_PRESSED, { isFromHomeDeliveryScreen: true });

  private onPressPrescriberCard = () =>
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESCRIBER_SELECT_PRESSED);

  private onPressEmailTextLink = () =>
    this.navigate(SavingOpportunityActions.UPDATE_EMAIL_ADDRESS_PRESSED, {
      emailAddress: this.contact.emailAddress,
      // Returns with the action that opened this page, now carrying the saved value for `contact`
      // to find.
      onPressSaveNavigation: (emailAddress: string) => this.comeBack({ emailAddress }),
    });

  private onPressPhoneTextLink = () =>
    this.navigate(SavingOpportunityActions.UPDATE_TEXT_NUMBER_PRESSED, {
      onPressSaveNavigation: (phoneNumber: string) => this.comeBack({ phoneNumber }),
      voiceNumber: this.contact.phoneNumber,
    });

  render() {
    const { contact, inputs } = this;
    // Submit needs both contact details and a complete order, and `toMailOrder` is the same test
    // that `postMailOrder` applies. The view is built in a function so that `LoadOnFocus` decides
    // when it appears: a failed load must not look like missing details.
    if (!inputs) return <NoPrescriptionSelected />;
    return (
      <LoadOnFocus load={this.load} message={this.labels.loadFailure.profile}>
        {() => (
          <HomeDeliveryView
            {...this.sharedViewProps}
            {...contact}
            {...inputs}
            arePaymentsPresent={this.state.arePaymentsPresent}
            isPrimaryButtonDisabled={!(contact.emailAddress && contact.phoneNumber && toMailOrder(inputs))}
            isRefillRenewEligible={canStillEnroll(inputs.prescription.autoPrescriptionPreferences)}
            onPressCancel={this.onPressCancel}
            onPressChangePaymentMethod={this.onPressChangePaymentMethod}
            onPressEmailTextLink={this.onPressEmailTextLink}
            onPressPhoneTextLink={this.onPressPhoneTextLink}
            onPressPrescriberCard={this.onPressPrescriberCard}
            onPressShippingAddressCard={this.onPressShippingAddressCard}
            onPressSubmit={this.postMailOrder}
            onPressUpdateMedicalProfile={this.onPressUpdateMedicalProfile}
          />
        )}
      </LoadOnFocus>
    );
  }
}

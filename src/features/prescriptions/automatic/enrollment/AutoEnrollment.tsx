/*
 * Runs the page that enrolls one prescription in automatic refill or renewal and, if the member
 * wishes, orders it at once. Whenever the page gains focus it refreshes the address in
 * `manageAutoCart`, then the delivery option and the P.O. box check that depend on it. The main
 * button leads to the medical profile or the terms until both are settled, and then saves the
 * enrollment, places the order, empties the cart, goes back to the list and reports. The cart
 * lives in the app state and is shared with the list, so each way out through the buttons or the
 * back press clears it.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ManageToggleType } from "../../../../app/state/reducers/ManageAutoCartReducers";
import { LandingPageActions, ManageAutoActions } from "../../../../navigation/actions";
import { GET_ACCOUNT_BALANCE, GET_ADDRESSES, GET_MEDICAL_PROFILES, PLACE_ORDER } from "../../../../network/endpoints";
import {
  type AccountInfo,
  ORDER_UNCONFIRMED,
  PrescriptionCartCheckout,
  type PrescriptionInfo,
} from "../../../../types";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { PlaceOrder, readOrderOutcome, refreshPrescriptions } from "../../../common/prescriptions";
import { findMedicalProfile } from "../../findMedicalProfile";
import { NoPrescriptionSelected } from "../../NoPrescriptionSelected";
import { type AutoType, RadioType } from "../autoServices";
import { isColdPackToPOBox, updateShippingOption } from "../cartShipping";
import { saveEnrollment } from "../saveEnrollment";
import { AutoRefillView } from "./AutoRefillView";

interface State {
  /**
   * True when a cold pack would go to a P.O. box. It stays false until the check has answered.
   */
  cannotShip: boolean;
  selectedRefillRadioOption: RadioType;
}

/**
 * Enrolls the prescription in `manageAutoCart`, with or without an order, and reports to the parameter
 * `manageAutoCallback`. The pages for the medical profile and the terms of use come back here.
 */
class AutoEnrollment extends NavigableComponent<{ type: AutoType }, State> {
  state: State = { cannotShip: false, selectedRefillRadioOption: RadioType.REFILL_AND_ENROLL };
  /** Kept, since the cart is emptied while this page still shows. */
  private readonly prescription: PrescriptionInfo | undefined = this.checkout.selectedPharmacyPrescriptions[0];
  /**
   * Empty until the balance request answers, and an order placed before then goes out with the
   * empty list.
   */
  private pbmAccounts: AccountInfo[] = [];

  /**
   * Built anew on each use, because the cart in the app state changes while the page is open.
   */
  private get checkout() {
    return new PrescriptionCartCheckout(this.appState.manageAutoCart);
  }

  private get profile() {
    return findMedicalProfile(this.appState.medicalProfiles, this.prescription);
  }

  private get memberUid() {
    return this.prescription?.memberUid ?? "";
  }

  /**
   * Needs both the consent and a completed profile. A member without an entry in
   * `membersTOUStatus` counts as not having agreed.
   */
  private get canComplete() {
    const status = this.appState.membersTOUStatus.find(({ memberUid }) => memberUid === this.memberUid);
    return Boolean(status?.consentStatus && this.profile?.isCompleted);
  }

  componentDidMount() {
    this.setNavigationParams({ onPressBack: this.onPressBack });
    this.executeService(GET_ACCOUNT_BALANCE, ({ pbmAccounts }) => {
      this.pbmAccounts = pbmAccounts;
    });
  }

  /**
   * Runs on each focus, so it also picks up what the profile and terms pages changed. The address
   * is awaited first, because the delivery option and the P.O. box check both read it from the
   * cart.
   */
  private load = async () => {
    this.executeService(GET_MEDICAL_PROFILES, this.appStateActions.medicalProfiles.setMedicalProfiles);
    // The member may have corrected the address on another screen. Without the list the cart keeps what it has.
    await this.execute(GET_ADDRESSES).then(this.appStateActions.address.refreshInCarts, () => {});
    // A cold pack has options of its own.
    updateShippingOption(this);
    this.setState({ cannotShip: await isColdPackToPOBox(this, "abstractManageAuto") });
  };

  private onChangeRefillAndEnroll = (selectedRefillRadioOption: RadioType) =>
    this.setState({ selectedRefillRadioOption });

  private onPressPrimaryButton = this.guarded(async () => {
    const { memberUid, prescription, profile } = this;
    // The cart is empty once an enrollment has finished, while `prescription` is still kept. This
    // check stops a late press from enrolling and ordering again.
    if (!prescription || !this.checkout.selectedPharmacyPrescriptions.length) return;
    if (this.canComplete) return this.enroll(prescription);
    // With the profile completed, the consent must be what `canComplete` lacks, so this leads to
    // the terms.
    if (profile?.isCompleted) return this.navigate(ManageAutoActions.MEDICAL_PROFILE_SAVE_PRESSED, { memberUid });
    this.navigate(ManageAutoActions.MEDICAL_PROFILE_SETUP_PRESSED, { selectedMedicalProfile: profile });
  });

  /** The order is sent also when the enrollment failed: the member is running low. */
  private async enroll(prescription: PrescriptionInfo) {
    // The choice and the callback are read before the first await, so a radio button pressed
    // meanwhile can't change what is ordered or reported.
    const choice = this.state.selectedRefillRadioOption;
    const { manageAutoCallback: report } = this.getNavigationParams<ManageAutoActions.AUTO_REFILL_TOGGLE_SWITCHED>();
    const isEnrolled = await saveEnrollment(this, prescription, this.props.type, true);
    // Enrolling alone stops at the comparison and gives false without sending an order.
    const isOrdered = choice === RadioType.REFILL_AND_ENROLL && (await this.placeOrder(prescription));
    this.appStateActions.manageAutoCart.clearPrescriptions();
    this.navigate(LandingPageActions.MANAGE_AUTO_PRESSED);
    // Comes last, when the cart is clear and the list has been asked for, so the row that shows
    // the outcome is on its way back.
    report?.(isEnrolled, isOrdered, choice);
  }

  /**
   * Gives true for a placed order, false for a failed one and undefined when the outcome is
   * unknown.
   */
  private async placeOrder({ uniqueRxId }: PrescriptionInfo) {
    const { memberContext, pbmAccountBalance } = this.appState;
    const payload = new PlaceOrder(
      this.checkout,
      memberContext,
      pbmAccountBalance,
      this.pbmAccounts,
    ).consolidateOrder();
    try {
      // The request can succeed while the prescription itself is refused, so the answer's list of
      // failed ids decides.
      return !readOrderOutcome(await this.execute(PLACE_ORDER, { payload })).failedIds.includes(uniqueRxId);
    } catch (failure) {
      this.logger.warn("Failed to submit prescription order: ", failure as object);
      // After a lost connection the order may exist, and false would invite the member to order a
      // second time.
      return this.errorCodeOf(failure) === ORDER_UNCONFIRMED ? undefined : false;
    } finally {
      // Runs after failures too, since an unconfirmed order may have changed what can be ordered.
      refreshPrescriptions(this);
    }
  }

  private onPressCancel = this.guarded(async () => {
    this.appStateActions.manageAutoCart.clearPrescriptions();
    this.navigate(LandingPageActions.MANAGE_AUTO_PRESSED, { selectedAutoType: ManageToggleType.NONE });
  });

  private onPressBack = this.guarded(async () => {
    this.appStateActions.manageAutoCart.clearPrescriptions();
    this.navigateBack();
  });

  render() {
    // Uses the kept prescription and not the cart, so the page doesn't switch to the notice when
    // the cart is emptied on leaving.
    if (!this.prescription) return <NoPrescriptionSelected />;
    return (
      <>
        <ScreenFocus onFocus={this.load} />
        <AutoRefillView
          {...this.state}
          canComplete={this.canComplete}
          onChangeRefillAndEnroll={this.onChangeRefillAndEnroll}
          onPressCancel={this.onPressCancel}
          onPressPrimaryButton={this.onPressPrimaryButton}
          prescription={this.prescription}
          type={this.props.type}
        />
      </>
    );
  }
}

export const AutoRefill = () => <AutoEnrollment type={ManageToggleType.REFILL} />;

export const AutoRenew = () => <AutoEnrollment type={ManageToggleType.RENEW} />;

/*
 * Lets the member check a store transfer, change its details and send the order. Pharmacy and
 * prescriber come in as props, the pickup choice lives in the state, and contact details and
 * profile handling are shared through `SwitchReview`. Each new pharmacy starts a fresh load of
 * pickup days. Edits happen on other pages, and a saved email address or phone number returns
 * through `comeBack`. A successful order marks the prescription as processed before the
 * confirmation opens.
 */
import { PrescriptionsActions, SavingOpportunityActions } from "../../../../navigation/actions";
import { PLACE_RETAIL_ORDER } from "../../../../network/endpoints";
import { OpportunityType, type PharmacyInfo, type PrescriberInfo } from "../../../../types";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { isEligibleForAutoRefillOrAutoRenew, refreshPrescriptions } from "../../../common/prescriptions";
import { NoPrescriptionSelected } from "../../NoPrescriptionSelected";
import { SwitchReview, type SwitchReviewState } from "../review/SwitchReview";
import { describeChoice, findDay, loadPickupDays, type PickupChoice, startChoice } from "./pickupChoice";
import { RetailReviewOrderView } from "./RetailReviewOrderView";

interface Props {
  /**
   * May be missing when the page opens; the order button stays disabled until one is chosen.
   */
  prescriber?: PrescriberInfo;
  selectedToPharmacy: PharmacyInfo;
}

interface State extends SwitchReviewState {
  /** The member has acknowledged a failed order, which is not sent again from this page. */
  hasOrderFailed: boolean;
  /**
   * Nested, unlike in `RetailPickup`, so `setState` doesn't merge its fields and each update has
   * to copy the others.
   */
  pickup: PickupChoice;
}

/** Reviews and orders the transfer of `savingOpportunityPrescription` to a store. */
export class RetailReviewOrder extends SwitchReview<Props, State> {
  state: State = { hasOrderFailed: false, pickup: {} };

  componentDidMount() {
    this.loadPickup();
  }

  /**
   * The days belong to one store, so the old choice is emptied before the new load starts. The
   * comparison is by reference: a new object for the same store also reloads.
   */
  componentDidUpdate({ selectedToPharmacy }: Props) {
    if (selectedToPharmacy !== this.props.selectedToPharmacy) this.setState({ pickup: {} }, this.loadPickup);
  }

  private loadPickup = () => {
    const { selectedToPharmacy } = this.props;
    loadPickupDays(this, selectedToPharmacy.id, (days) => {
      // Drops the answer for a store that was replaced while its days were loading.
      if (selectedToPharmacy !== this.props.selectedToPharmacy) return;
      // Holidays are removed before the choice starts, so they can neither be preselected nor
      // picked.
      this.setState({ pickup: startChoice(days.filter(({ isHoliday }) => !isHoliday)) });
    });
  };

  private onChangeDate = (date: string) => {
    const { pickup } = this.state;
    const day = findDay(pickup, date);
    // An unknown date leaves the choice as it was. A known one selects the first hour of that day,
    // so the order button needs no further pick; a day without hours leaves the time undefined and
    // the button disabled.
    if (day) this.setState({ pickup: { ...pickup, day, time: day.times[0] } });
  };

  /**
   * The updater form works on the latest pickup, even if another update is still waiting.
   */
  private onChangeTime = (time: string) => this.setState(({ pickup }) => ({ pickup: { ...pickup, time } }));

  private postRetailOrder = this.guarded(async () => {
    const { prescription } = this;
    // Missing contact details, prescriber or hour aren't checked here; the disabled button in
    // `render` holds the order back.
    if (!prescription || this.isOrdered) return;
    const { prescriber, selectedToPharmacy } = this.props;
    const { emailAddress, phoneNumber, pickup } = this.state;
    // Read once before the request, so the confirmation shows the same day and hour that were
    // sent, even if the choice changes meanwhile.
    const [pickupDate, pickupTime] = [pickup.day?.date, pickup.time];
    const orderDetails = [{ pickupDate, pickupTime, prescriptions: [prescription] }];
    try {
      await this.execute(PLACE_RETAIL_ORDER, {
        errorConfig: {
          onPressLinkAction: this.onPressContactUsLink,
          // Disables the order button for as long as this page stays mounted, since nothing here
          // sets the flag back.
          primaryButtonAction: () => this.setState({ hasOrderFailed: true }),
        },
        payload: { orderDetails, pharmacyInfo: selectedToPharmacy, prescriber },
      });
    } catch (failure) {
      // Returning here keeps a failed order from being marked as processed and from reaching the
      // confirmation.
      return this.logger.warn("error placing retail order request", failure as object);
    }
    // Has to follow the request, because the mark stands for an order that went through.
    this.appStateActions.savingOpportunity.setProcessedPrescription(prescription);
    refreshPrescriptions(this);
    this.navigate(SavingOpportunityActions.RETAIL_ORDER_PICKUP_CONFIRMATION_PRESSED, {
      emailAddress,
      phoneNumber,
      pickupDate,
      pickUpTime: pickupTime,
      prescriber,
      prescription,
      transferFromPharmacy: prescription.opportunity.pharmacy ?? {},
      transferToPharmacy: selectedToPharmacy,
    });
  });

  private onPressCancel = () => this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_CANCEL_PRESSED);

  private onPressChangePharmacy = () =>
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_CHANGE_PHARMACY_PRESSED, {
      isRXM90: this.prescription?.opportunity.opportunityType === OpportunityType.RXM90,
    });

  /**
   * Only the value that was edited is passed along, so an update of the email address says nothing
   * about the phone number.
   */
  private comeBack = (saved: SwitchReviewState) =>
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_SELECT_PRESSED, { ...saved });

  private onPressEmailTextLink = () =>
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_UPDATE_EMAIL_ADDRESS_PRESSED, {
      emailAddress: this.state.emailAddress,
      // The edit page receives this callback and calls it with the new address, which brings the
      // member back here.
      onPressSaveNavigation: (emailAddress: string) => this.comeBack({ emailAddress }),
    });

  private onPressPhoneTextLink = () =>
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_UPDATE_PHONE_NUMBER_PRESSED, {
      onPressSaveNavigation: (phoneNumber: string) => this.comeBack({ phoneNumber }),
      voiceNumber: this.state.phoneNumber,
    });

  private onPressPrescriberCard = () =>
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_PRESCRIBER_SEARCH_PRESSED);

  /**
   * Without a profile of its own, the page offers the first one in the app state.
   */
  private onPressUpdateMedicalProfile = () =>
    this.navigate(SavingOpportunityActions.RETAIL_UPDATE_MEDICAL_PROFILE_PRESSED, {
      selectedMedicalProfile: this.profile ?? this.appState.medicalProfiles[0],
    });

  render() {
    // Everything below relies on a prescription, so a page opened without one shows a notice
    // instead and loads no member details.
    const { prescription } = this;
    if (!prescription) return <NoPrescriptionSelected />;
    const { prescriber, selectedToPharmacy } = this.props;
    // Ordering takes an email address, a phone number, a prescriber and an hour, and no
    // acknowledged failure. With all but the hour in place, the button stays disabled.
    const { emailAddress, hasOrderFailed, phoneNumber, pickup } = this.state;
    return (
      <LoadOnFocus load={this.loadMemberDetails} message={this.labels.loadFailure.profile}>
        {() => (
          <RetailReviewOrderView
            {...this.sharedViewProps}
            emailAddress={emailAddress}
            isPrimaryButtonDisabled={hasOrderFailed || !(emailAddress && phoneNumber && prescriber && pickup.time)}
            isRefillRenewEligible={isEligibleForAutoRefillOrAutoRenew(prescription)}
            onPressCancel={this.onPressCancel}
            onPressChangePharmacy={this.onPressChangePharmacy}
            onPressEmailTextLink={this.onPressEmailTextLink}
            onPressPhoneTextLink={this.onPressPhoneTextLink}
            onPressPrescriberCard={this.onPressPrescriberCard}
            onPressSubmit={this.postRetailOrder}
            onPressUpdateMedicalProfile={this.onPressUpdateMedicalProfile}
            phoneNumber={phoneNumber}
            pickup={{ ...describeChoice(pickup), onChangeDate: this.onChangeDate, onChangeTime: this.onChangeTime }}
            prescriber={prescriber}
            prescription={prescription}
            selectedToPharmacy={selectedToPharmacy}
          />
        )}
      </LoadOnFocus>
    );
  }
}

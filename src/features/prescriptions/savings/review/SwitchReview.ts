/*
 * Holds the state, the loading and the links that the reviews of a switch have in common. A
 * subclass calls `loadMemberDetails` to fill the contact details and the medical profiles, and
 * passes `sharedViewProps` on to its view. The prescription, its profile and whether it was
 * ordered are read from the app's state on each access, so they follow changes there.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { LandingPageActions, SavingOpportunityActions } from "../../../../navigation/actions";
import { GET_MEDICAL_PROFILES, GET_MEMBER_INFO, GET_MEMBER_PREFERENCES } from "../../../../network/endpoints";
import { getPharmacyHelpNumber, loadPbmPhoneNumber } from "../../../common/prescriptions";
import { silent } from "../../../common/silent";
import { findMedicalProfile } from "../../findMedicalProfile";

export interface SwitchReviewState {
  emailAddress?: string;
  pbmPhoneNumber?: string;
  phoneNumber?: string;
}

/** What the reviews of a switch to home delivery and to a store share. */
export abstract class SwitchReview<P, S extends SwitchReviewState> extends NavigableComponent<P, S> {
  protected get prescription() {
    return this.appState.savingOpportunityPrescription;
  }

  /**
   * May find nothing, for instance before the profiles are loaded; `sharedViewProps` then reports
   * the profile as not completed.
   */
  protected get profile() {
    return findMedicalProfile(this.appState.medicalProfiles, this.prescription);
  }

  /** One order for each prescription, also while the confirmation slides in. */
  protected get isOrdered() {
    // Compares objects, not ids: a copy of the same prescription counts as not yet ordered.
    return this.appState.processedPrescription === this.prescription;
  }

  protected get sharedViewProps() {
    return {
      isProfileCompleted: Boolean(this.profile?.isCompleted),
      memberServicesNumber: getPharmacyHelpNumber(this, this.state.pbmPhoneNumber),
      onPressDisclaimerLink: this.onPressDisclaimerLink,
    };
  }

  /**
   * The promise covers the preferences and the profiles only. The help number and the Medicare
   * status load beside it, so a caller that waits can't count on them.
   */
  protected loadMemberDetails = () => {
    loadPbmPhoneNumber(this, (pbmPhoneNumber) => this.setState({ pbmPhoneNumber }));
    this.loadMedicareStatus();
    return Promise.all([
      this.execute(GET_MEMBER_PREFERENCES).then(({ commercialSettings: { emailAddress, phoneNumber } }) =>
        this.setState({ emailAddress, phoneNumber }),
      ),
      this.execute(GET_MEDICAL_PROFILES).then(this.appStateActions.medicalProfiles.setMedicalProfiles),
    ]);
  };

  /** Sign-in doesn't tell it. Only the small print depends on it, so neither the wait nor a failure is shown. */
  private loadMedicareStatus() {
    this.executeService(
      GET_MEMBER_INFO,
      ({ isMedicare }) => {
        // Read when the answer arrives, not when the request starts, so the spread below keeps
        // what has been stored meanwhile.
        const { memberInfo } = this.appState.memberContext;
        // Anything but `true` leaves the state as it was, so a missing value never overwrites a
        // known one.
        if (isMedicare === true) this.appStateActions.memberContext.setMemberInfo({ ...memberInfo, isMedicare });
      },
      silent,
    );
  }

  protected onPressContactUsLink = () => this.navigate(SavingOpportunityActions.CONTACT_US_LINK_PRESSED);

  /**
   * An arrow function, because `sharedViewProps` hands it on without its object and it still needs
   * `this`.
   */
  private onPressDisclaimerLink = () => this.navigate(LandingPageActions.MANAGE_AUTO_PRESSED);
}

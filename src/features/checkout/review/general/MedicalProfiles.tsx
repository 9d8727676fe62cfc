/*
 * Matches the members of the selected home-delivery prescriptions with the medical profiles in app
 * state and lists the profiles found. After mounting and after each update it reports whether one
 * of them is still incomplete, which holds Continue back. Choosing a profile navigates to it.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { createIndexFromPersonInfo } from "../../../../app/shared/memberContext";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { type MedicalProfile, PrescriptionCartCheckout } from "../../../../types";
import { BodyCopy, InlineAlert } from "../../../../ui";
import type { StepProps } from "../../steps/StepProps";
import { StepTitle } from "../../steps/StepTitle";
import { MedicalProfileList } from "./MedicalProfileList";

/** The medical-profile step for an order of several members: each of their profiles must be complete. */
export class MedicalProfiles extends NavigableComponent<Pick<StepProps, "onDisabledContinue">> {
  componentDidMount() {
    this.report();
  }

  componentDidUpdate() {
    this.report();
  }

  private get prescriptions() {
    return new PrescriptionCartCheckout(this.appState.prescriptionCart).selectedPharmacyPrescriptions;
  }

  /**
   * Prescriptions and profiles share no key here, so both sides are reduced to an index made from
   * the person's details. Two prescriptions for the same member give the same index twice, yet the
   * profile is listed once, because it is the profiles that are filtered. Their order is that of
   * app state.
   */
  private get profilesInOrder() {
    const persons = this.prescriptions.map(({ prescribedTo = {} }) => createIndexFromPersonInfo(prescribedTo));
    return this.appState.medicalProfiles.filter(({ memberDetails = {} }) =>
      persons.includes(createIndexFromPersonInfo(memberDetails)),
    );
  }

  /**
   * For an empty list some() gives false, so the step doesn't block the member once the
   * prescriptions have been removed; the info alert in render covers that case.
   */
  private report() {
    this.props.onDisabledContinue(this.profilesInOrder.some(({ isCompleted }) => !isCompleted));
  }

  private onMedicalProfileSelected = (selectedMedicalProfile: MedicalProfile) =>
    this.navigate(ReviewOrderActions.REVIEW_ORDER_VIEW_MEDICAL_PROFILE_PRESSED, { selectedMedicalProfile });

  render() {
    const { alerts, listDisclaimerText, title } = this.labels.pharmacy.medicalProfileList.medicalProfileListHeader;
    return (
      <>
        <StepTitle title={title}>
          {this.prescriptions.length ? (
            <BodyCopy>{listDisclaimerText}</BodyCopy>
          ) : (
            <InlineAlert alertType="info">{alerts.allPrescriptionsRemoved}</InlineAlert>
          )}
        </StepTitle>
        <MedicalProfileList onSelect={this.onMedicalProfileSelected} profiles={this.profilesInOrder} />
      </>
    );
  }
}

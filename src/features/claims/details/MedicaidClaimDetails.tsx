/*
 * Loads the details of the claim that navigation passed in and chooses what to show. Mounting
 * starts `load`, whose outcome goes into the state, and `render` turns that into nothing, the
 * number to call, or the full view. The list's claim is handed on beside the loaded details, as
 * the view needs both.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { describeFailure } from "../../../app/shared/describeFailure";
import type { MyClaimsActions } from "../../../navigation/actions";
import { GET_CLAIM_DETAILS } from "../../../network/endpoints";
import { type Address, type ClaimDetails, ClaimType } from "../../../types";
import { medicaidOpenAddress } from "../../common/addresses";
import { LoadFailure } from "../../common/LoadFailure";
import { HaveQuestionsSection } from "../HaveQuestionsSection";
import { MedicaidClaimDetailsView } from "./MedicaidClaimDetailsView";

interface State {
  details?: ClaimDetails;
  hasLoadFailed?: boolean;
  isLoading: boolean;
}

/** One claim. Its parameters `claim` and `patientDetails` come from the list, the rest is loaded. */
export class MedicaidClaimDetails extends NavigableComponent<object, State> {
  /**
   * Without a claim number nothing will be requested, so loading starts as false; otherwise the
   * page would stay blank for good.
   */
  state: State = { isLoading: Boolean(this.claim?.claimNumber) };

  private get claim() {
    return this.getNavigationParams<MyClaimsActions.CLAIM_DETAILS>().claim;
  }

  componentDidMount() {
    this.load();
  }

  /**
   * An arrow function, as `LoadFailure` calls it for a retry without its `this`. A retry leaves
   * `isLoading` false, so the failure message stays until the answer comes.
   */
  private load = () => {
    const payload = this.claim?.claimNumber;
    if (!payload) return this.logger.warn("no claim was passed into claim details view");
    // An empty list makes `details` undefined without counting as a failure, so the number to call
    // shows with no retry.
    this.execute(GET_CLAIM_DETAILS, { payload }).then(
      ({ claimDetails }) => this.setState({ details: claimDetails[0], hasLoadFailed: false, isLoading: false }),
      () => this.setState({ hasLoadFailed: true, isLoading: false }),
    );
  };

  /**
   * Drops each "#" from a copy for the map: "1 Elm St #4" is opened as "1 Elm St 4", while the
   * page still shows the sign.
   */
  private onPressAddress = (address: Address) =>
    medicaidOpenAddress({ ...address, streetAddress1: address.streetAddress1?.replaceAll("#", "") }, (failure) =>
      this.logger.warn("error opening maps, ", describeFailure(failure)),
    );

  render() {
    const { claim } = this;
    const { details, hasLoadFailed, isLoading } = this.state;
    const isPharmacy = claim?.type === ClaimType.PHARMACY;
    if (isLoading) return null;
    if (!claim || !details) {
      return (
        <>
          {hasLoadFailed && <LoadFailure message={this.labels.loadFailure.claim} onPressRetry={this.load} />}
          <HaveQuestionsSection isPharmacy={isPharmacy} />
        </>
      );
    }
    return (
      <MedicaidClaimDetailsView
        claim={claim}
        details={details}
        isPharmacy={isPharmacy}
        onPressAddress={this.onPressAddress}
        patient={this.getNavigationParams<MyClaimsActions.CLAIM_DETAILS>().patientDetails?.patient}
      />
    );
  }
}

import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { describeFailure } from "../../../app/shared/describeFailure";
import { GET_CLAIM_DETAILS } from "../../../network/endpoints";
import { type Address, type ClaimDetails, ClaimType, type ClientClaim, type ClientMemberClaim } from "../../../types";
import { medicaidOpenAddress } from "../../common/addresses";
import { HaveQuestionsSection } from "../HaveQuestionsSection";
import { MedicaidClaimDetailsView } from "./MedicaidClaimDetailsView";

interface State {
  details?: ClaimDetails;
  isLoading: boolean;
}

/** One claim. Its parameters `claim` and `patientDetails` come from the list, the rest is loaded. */
export class MedicaidClaimDetails extends NavigableComponent<object, State> {
  state: State = { isLoading: Boolean(this.claim?.claimNumber) };

  private get claim() {
    return this.getNavigationParams<ClientMemberClaim>("claim");
  }

  componentDidMount() {
    const payload = this.claim?.claimNumber;
    if (!payload) return this.logger.warn("no claim was passed into claim details view");
    this.execute(GET_CLAIM_DETAILS, { payload }).then(
      ({ claimDetails }) => this.setState({ details: claimDetails[0], isLoading: false }),
      () => this.setState({ isLoading: false }),
    );
  }

  private onPressAddress = (address: Address) =>
    medicaidOpenAddress({ ...address, streetAddress1: address.streetAddress1?.replaceAll("#", "") }, (failure) =>
      this.logger.warn("error opening maps, ", describeFailure(failure)),
    );

  render() {
    const { claim } = this;
    const { details, isLoading } = this.state;
    const isPharmacy = claim?.type === ClaimType.PHARMACY;
    if (isLoading) return null;
    if (!claim || !details) return <HaveQuestionsSection isPharmacy={isPharmacy} />;
    return (
      <MedicaidClaimDetailsView
        claim={claim}
        details={details}
        isPharmacy={isPharmacy}
        onPressAddress={this.onPressAddress}
        patient={this.getNavigationParams<ClientClaim>("patientDetails")?.patient}
      />
    );
  }
}

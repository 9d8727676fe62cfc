import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { MyClaimsActions } from "../../../../navigation/actions";
import { GET_CLAIMS } from "../../../../network/endpoints";
import { FilteredList, remember } from "../../../common/lists";
import { totalClaimsDetails } from "../../totals/totalClaimsDetails";
import { type ListedClaim, toListedClaims } from "../ListedClaim";
import { generalClaimRules } from "./generalClaimRules";
import { MyClaimsView } from "./MyClaimsView";

interface State {
  claims: ListedClaim[];
  isLoading: boolean;
}

/** A household's pharmacy claims, with their amounts and this year's total. */
export class MyClaims extends NavigableComponent<object, State> {
  state: State = { claims: [], isLoading: true };

  private getTotals = remember(totalClaimsDetails);

  componentDidMount() {
    this.execute(GET_CLAIMS).then(
      ({ claims }) => this.setState({ claims: toListedClaims(claims), isLoading: false }),
      () => {
        this.logger.warn("unable to get service response for GET_CLAIMS");
        this.setState({ isLoading: false });
      },
    );
  }

  private onPressClaim = ({ claim, patientDetails }: ListedClaim) =>
    this.navigate(MyClaimsActions.CLAIM_DETAILS, { claim, patientDetails });

  private onPressTotalClaims = () =>
    this.navigate(MyClaimsActions.TOTAL_CLAIMS_COVERED, this.getTotals(this.state.claims));

  render() {
    // The page would tell of no claims and a total of zero.
    if (this.state.isLoading) return null;
    return (
      <FilteredList items={this.state.claims} rules={generalClaimRules}>
        {(claims, controls) => (
          <MyClaimsView
            claims={claims}
            controls={controls}
            onPressClaim={this.onPressClaim}
            onPressTotalClaims={this.onPressTotalClaims}
            totalClaimValue={this.getTotals(this.state.claims).totalClaimValue}
          />
        )}
      </FilteredList>
    );
  }
}

/*
 * Loads a household's claims on mount and shows them through FilteredList, with a total. The state
 * starts without claims and then holds either claims or a failure, from which a retry runs the
 * same load again. The filtered claims feed the list, while the totals are worked out from the
 * loaded ones, so a search or filter leaves them unchanged.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { MyClaimsActions } from "../../../../navigation/actions";
import { GET_CLAIMS } from "../../../../network/endpoints";
import { LoadFailure } from "../../../common/LoadFailure";
import { FilteredList, remember } from "../../../common/lists";
import { totalClaimsDetails } from "../../totals/totalClaimsDetails";
import { type ListedClaim, toListedClaims } from "../ListedClaim";
import { generalClaimRules } from "./generalClaimRules";
import { MyClaimsView } from "./MyClaimsView";

interface State {
  /** Absent until they have been loaded. */
  claims?: ListedClaim[];
  hasLoadFailed: boolean;
}

/** A household's pharmacy claims, with their amounts and this year's total. */
export class MyClaims extends NavigableComponent<object, State> {
  state: State = { hasLoadFailed: false };

  /**
   * Wrapped in remember because render asks for the totals on every pass and the press asks again,
   * with the same array from the state.
   */
  private getTotals = remember(totalClaimsDetails);

  componentDidMount() {
    this.load();
  }

  private load = () => {
    // The failure handler is the second argument of then, so it answers a failed request and not
    // an error thrown while the claims are being set.
    this.execute(GET_CLAIMS).then(
      ({ claims }) => this.setState({ claims: toListedClaims(claims), hasLoadFailed: false }),
      () => {
        this.logger.warn("unable to get service response for GET_CLAIMS");
        this.setState({ hasLoadFailed: true });
      },
    );
  };

  private onPressClaim = ({ claim, patientDetails }: ListedClaim) =>
    this.navigate(MyClaimsActions.CLAIM_DETAILS, { claim, patientDetails });

  /**
   * Sends the totals along as the action's parameters. They cover the loaded claims, whatever the
   * list is narrowed to.
   */
  private onPressTotalClaims = () =>
    this.navigate(MyClaimsActions.TOTAL_CLAIMS_COVERED, this.getTotals(this.state.claims ?? []));

  render() {
    const { claims: listed, hasLoadFailed } = this.state;
    if (hasLoadFailed) return <LoadFailure message={this.labels.loadFailure.claims} onPressRetry={this.load} />;
    // The page would tell of no claims and a total of zero.
    if (!listed) return null;
    return (
      <FilteredList items={listed} rules={generalClaimRules}>
        {(claims, controls) => (
          <MyClaimsView
            claims={claims}
            controls={controls}
            onPressClaim={this.onPressClaim}
            onPressTotalClaims={this.onPressTotalClaims}
            totalClaimValue={this.getTotals(listed).totalClaimValue}
          />
        )}
      </FilteredList>
    );
  }
}

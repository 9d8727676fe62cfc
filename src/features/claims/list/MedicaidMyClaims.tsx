/*
 * Loads the member's claims for the two years up to today and lists those of one type. On mount
 * the component sends the request, keeps the matching claims in its state and hands them to
 * FilteredList, which passes claims and controls on to the view. The medical and pharmacy pages
 * differ in the claimType they set, which picks both the claims and the rules. A failed load
 * replaces the list with a retry.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { MyClaimsActions } from "../../../navigation/actions";
import { GET_CLAIMS_SUMMARY } from "../../../network/endpoints";
import { dayjs } from "../../../platform/dates";
import { ClaimType } from "../../../types";
import { LoadFailure } from "../../common/LoadFailure";
import { FilteredList } from "../../common/lists";
import { type ListedClaim, toListedClaims } from "./ListedClaim";
import { MedicaidMyClaimsView } from "./MedicaidMyClaimsView";
import { medicalClaimRules, pharmacyClaimRules } from "./medicaidClaimRules";

interface State {
  claims: ListedClaim[];
  hasLoadFailed: boolean;
  isLoading: boolean;
}

const DAY = "YYYY-MM-DD";

/** The member's claims of one type from the last two years. */
class MedicaidMyClaims extends NavigableComponent<{ claimType: ClaimType }, State> {
  state: State = { claims: [], hasLoadFailed: false, isLoading: true };

  componentDidMount() {
    this.load();
  }

  private load = () => {
    // One reading of the clock serves both ends of the range. On 29 February 2028 the start is
    // 2026-02-28, because dayjs falls back to the month's last day.
    const today = dayjs();
    const payload = { endDate: today.format(DAY), startDate: today.subtract(2, "years").format(DAY) };
    this.execute(GET_CLAIMS_SUMMARY, { payload }).then(
      ({ claims }) => {
        // The request carries no type, so the answer is narrowed here.
        const ofType = claims.filter(({ type }) => type === this.props.claimType);
        // The failure is cleared together with setting the claims, so during a retry the failure
        // page stays up until there is something to show.
        this.setState({ claims: toListedClaims(ofType), hasLoadFailed: false, isLoading: false });
      },
      () => this.setState({ hasLoadFailed: true }),
    );
  };

  private onPressClaim = ({ claim, patientDetails }: ListedClaim) =>
    this.navigate(MyClaimsActions.CLAIM_DETAILS, { claim, patientDetails });

  render() {
    if (this.state.hasLoadFailed)
      return <LoadFailure message={this.labels.loadFailure.claims} onPressRetry={this.load} />;
    const isPharmacy = this.props.claimType === ClaimType.PHARMACY;
    return (
      <FilteredList items={this.state.claims} rules={isPharmacy ? pharmacyClaimRules : medicalClaimRules}>
        {(claims, { dateRange, onPressFilter, onPressSort }) => (
          <MedicaidMyClaimsView
            claims={claims}
            dateRange={dateRange}
            isLoading={this.state.isLoading}
            isPharmacy={isPharmacy}
            onPressClaim={this.onPressClaim}
            onPressFilter={onPressFilter}
            onPressSort={onPressSort}
          />
        )}
      </FilteredList>
    );
  }
}

export const MedicaidMyMedicalClaims = () => <MedicaidMyClaims claimType={ClaimType.MEDICAL} />;

export const MedicaidMyPharmacyClaims = () => <MedicaidMyClaims claimType={ClaimType.PHARMACY} />;

/*
 * Draws one row of the claims list: provider, patient with birthday, date and status. The
 * provider, birthday and date are left out when there is nothing to show. A press hands the whole
 * item back to the parent, which so gets the claim and its patient together.
 */
import { Text } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { getRowTextStyle, PressableRow, type RowTextStyle } from "../../common/lists";
import { formatDate, getFullName } from "../../common/prescriptions";
import { ClaimStatus } from "../ClaimStatus";
import type { ListedClaim } from "./ListedClaim";

interface Props {
  isPharmacy: boolean;
  item: ListedClaim;
  onPress: (item: ListedClaim) => void;
}

/** A claim in the list, under the name of its doctor or pharmacy. */
export class MedicaidMyClaimsMenuItem extends StyledComponent<Props, RowTextStyle> {
  name = "MedicaidMyClaimsMenuItem";
  defaultStyle = getRowTextStyle;

  /**
   * A field rather than a closure in render, so PressableRow gets the same function each time.
   */
  private onPress = () => this.props.onPress(this.props.item);

  render() {
    const { claim, patientDetails } = this.props.item;
    const { claimStatusItem, medicaidClaimDetails } = this.labels.claims;
    const { line, title, value } = this.style;
    // Medical claims go by the doctor and pharmacy claims by the pharmacy, which may be absent. An
    // empty name counts as none, and null is rendered in its place.
    const provider = this.props.isPharmacy ? claim.pharmacy?.name : claim.doctorName;
    const [birthday, date] = [patientDetails.patient.dob, claim.fillDate].map(formatDate);
    return (
      <PressableRow accessibilityHint={claimStatusItem.iconContainer.accessibilityLabel} onPress={this.onPress}>
        {provider ? <Text style={title}>{provider}</Text> : null}
        <Text style={line}>
          {getFullName(patientDetails.patient)}
          {birthday ? <Text style={value}>{` (${birthday})`}</Text> : null}
        </Text>
        {date ? (
          <Text style={line}>
            {medicaidClaimDetails.on}
            <Text style={value}>{date}</Text>
          </Text>
        ) : null}
        <ClaimStatus status={claim.status} />
      </PressableRow>
    );
  }
}

/*
 * Wraps a claim summary in a pressable row that hands the listed claim back to the parent when
 * pressed.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { PressableRow } from "../../../common/lists";
import { ClaimSummary } from "../../ClaimSummary";
import type { ListedClaim } from "../ListedClaim";

interface Props {
  item: ListedClaim;
  onPress: (item: ListedClaim) => void;
}

/** A claim in a household's list. */
export class ClaimStatusItemView extends BaseComponent<Props> {
  render() {
    const { item, onPress } = this.props;
    // The label stored under for is also passed as forName, because for is a reserved word and
    // cannot name a variable.
    const { contentContainer, iconContainer } = this.labels.claims.claimStatusItem;
    return (
      <PressableRow accessibilityHint={iconContainer.accessibilityLabel} onPress={() => onPress(item)}>
        <ClaimSummary
          claim={item.claim}
          patient={item.patientDetails.patient}
          texts={{ ...contentContainer, forName: contentContainer.for }}
        />
      </PressableRow>
    );
  }
}

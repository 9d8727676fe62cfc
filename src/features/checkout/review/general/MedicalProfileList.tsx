/*
 * Turns medical profiles into a column of cards and hands the chosen profile back through
 * onSelect. It neither filters nor navigates; both are left to the parent.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { createIndexFromPersonInfo } from "../../../../app/shared/memberContext";
import type { MedicalProfile } from "../../../../types";
import { IconNames } from "../../../../ui/theme";
import { MedicaidCard } from "../../../common/orderCards";
import { getFullName } from "../../../common/prescriptions";
import { SummaryCards } from "../summary";

interface Props {
  /**
   * Receives the same profile object that came in through the profiles prop.
   */
  onSelect: (profile: MedicalProfile) => void;
  profiles: MedicalProfile[];
}

/** Members with the status of their medical profile, and a way to open it. */
export class MedicalProfileList extends BaseComponent<Props> {
  render() {
    const { completionLink, completionStatus, navigationAccessibilityLabel } =
      this.labels.pharmacy.medicalProfileList.listElement;
    return (
      <SummaryCards>
        {this.props.profiles.map((profile) => {
          // The empty default lets a profile without member details reach the name and index
          // helpers as an object instead of failing on undefined.
          const { isCompleted, memberDetails = {} } = profile;
          // One key picks both the status line and the link text, so the two can't contradict each
          // other. A profile whose isCompleted is undefined counts as incomplete.
          const status = isCompleted ? "completed" : "incomplete";
          return (
            <MedicaidCard
              actionAccessibilityLabel={formatText(navigationAccessibilityLabel, memberDetails.firstName)}
              content={[completionStatus[status]]}
              footerText={completionLink[status]}
              key={createIndexFromPersonInfo(memberDetails)}
              onActionPress={() => this.props.onSelect(profile)}
              rightIconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
              title={getFullName(memberDetails)}
            />
          );
        })}
      </SummaryCards>
    );
  }
}

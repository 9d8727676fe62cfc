/*
 * Shows facts about a claim's prescription as rows, followed by a link that navigates to the
 * prescriptions. The component keeps no state and passes the values on as they come. With no claim
 * at all the rows keep their titles and their values are undefined.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ReviewOrderActions } from "../../../../navigation/actions";
import type { ClientMemberClaim } from "../../../../types";
import { IconTextLink, StripesFlatList } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";

/** The prescription behind a claim, with a link to the member's prescriptions. */
export class PrescriptionDetailsExpanded extends NavigableComponent<{ claim?: ClientMemberClaim }> {
  private onPressManage = () => this.navigate(ReviewOrderActions.VIEW_PRESCRIPTIONS_PRESSED);

  render() {
    // Two fallbacks make the reads below work: an empty object for an absent claim and another for
    // a claim without a prescription. The default stands in for undefined and not for null.
    const { prescriber, prescription = {} } = this.props.claim ?? {};
    const texts = this.labels.claims.prescription;
    return (
      <>
        <StripesFlatList
          data={[
            { title: texts.medicine, value: prescription.drugInfo?.name },
            { title: texts.rxNumber, value: prescription.rxNumber },
            { title: texts.prescribedBy, value: prescriber?.fullName },
            { title: texts.refillLeft, value: prescription.remainingRefills },
            { title: texts.daySupply, value: prescription.supply?.quantity },
            { title: texts.quantity, value: prescription.dispensedQuantity },
          ]}
        />
        <IconTextLink
          accessibilityLabel={texts.accessibilityLabel}
          iconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
          isIconRight
          onPress={this.onPressManage}
        >
          {texts.manageRefill}
        </IconTextLink>
      </>
    );
  }
}

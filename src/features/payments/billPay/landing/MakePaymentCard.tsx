/*
 * Builds a single card with one line for the home-delivery balance and, if there are specialty
 * accounts, two more for their balance and enrollment. Pressing it calls onActionPress, and the
 * parent decides where that leads.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatCurrency } from "../../../../app/shared/texts";
import { Card, H2 } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { getEnrollmentStatus } from "../../automatic/getEnrollmentStatus";

/** The balances that the app state holds, for a screen that has loaded them and leads to paying them. */
export class MakePaymentCard extends BaseComponent<{ onActionPress: () => void }> {
  render() {
    // Accounts that are still undefined count as an empty list, which leaves the specialty lines
    // out.
    const { pbmAccountBalance, specialtyAccountBalance, specialtyAccounts = [] } = this.appState;
    const { content, footer, title } = this.labels.pharmacy.makePayment.makePaymentCard;
    const specialtyLines = [
      `${content.specialtyText} ${formatCurrency(specialtyAccountBalance)}`,
      `${content.automaticPaymentText} ${getEnrollmentStatus(this.labels, specialtyAccounts).text}`,
    ];
    // A negative pharmacy balance is shown as zero: -5 gives 0. A missing one is turned into 0
    // first, since Math.max would make NaN of undefined.
    return (
      <View style={{ rowGap: 12 }}>
        <H2>{title}</H2>
        <Card
          content={[
            `${content.pharmacyText} ${formatCurrency(Math.max(pbmAccountBalance || 0, 0))}`,
            ...(specialtyAccounts.length ? specialtyLines : []),
          ]}
          footerAccessibilityLabel={footer.footerAccessibilityLabel}
          footerIconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
          footerText={footer.text}
          leftIconName={IconNames.SHIPPING_DETAILS_ICON}
          onActionPress={this.props.onActionPress}
        />
      </View>
    );
  }
}

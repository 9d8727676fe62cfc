/*
 * Draws the payment menu with a total under each of the two balances and a help line with a phone
 * link. The totals are read from the app state, while the parent says through props whether they
 * can be shown and handles each press.
 */
import type { ReactNode } from "react";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { contextSpecificLabels } from "../../../../app/shared/memberContext";
import { formatCurrency } from "../../../../app/shared/texts";
import { type NavigationActionName, PaymentActions } from "../../../../navigation/actions";
import { PhoneLink } from "../../../../ui";
import { TitledMenu } from "../../../common/TitledMenu";

interface Props {
  /**
   * False until a balance answer has arrived in the parent; until then the app state's totals say
   * nothing about this member's debt.
   */
  areTotalsKnown: boolean;
  /** Stand under the menu. */
  children?: ReactNode;
  onMenuItemPress: (action?: NavigationActionName) => void;
}

export class MedicaidMakePaymentView extends BaseComponent<Props> {
  render() {
    const { memberContext, pbmAccountBalance, specialtyAccountBalance } = this.appState;
    const { menuSection, pharmacyAccountBalance, screenTitle, subheading } = this.labels.pharmacy.makePayment;
    // Returns undefined rather than a zero amount, so an entry without a known balance simply has
    // no subtext. Once known, 12.75 reads "Total: $12.75".
    const total = (amount: number) =>
      this.props.areTotalsKnown ? `${menuSection.total} ${formatCurrency(amount)}` : undefined;
    const phoneLink = (
      <PhoneLink isUnderlined key="phone">
        {subheading.phoneNumber}
      </PhoneLink>
    );
    return (
      <TitledMenu
        footer={this.props.children}
        menuItems={[
          {
            action: PaymentActions.PAY_NOW_PHARMACY_PRESSED,
            subtext: total(pbmAccountBalance),
            text: pharmacyAccountBalance.pbmTitle,
          },
          {
            action: PaymentActions.SPECIALTY_PAY_NOW_PRESSED,
            subtext: total(specialtyAccountBalance),
            text: pharmacyAccountBalance.specialtyTitle,
          },
          { action: PaymentActions.PAYMENT_HISTORY_PRESSED, text: menuSection.paymentHistory },
        ]}
        onMenuItemPress={this.props.onMenuItemPress}
        subtitle={this.formatLabel(contextSpecificLabels(subheading, memberContext), phoneLink)}
        title={screenTitle}
      />
    );
  }
}

/*
 * Combines two independent blocks: the enrollment status of the specialty accounts, with a link to
 * manage it, and the latest payment. The first needs at least one specialty account, the second a
 * history that has arrived. Both are worked out from the props at each render.
 */
import { StyleSheet, View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatCurrency } from "../../../../app/shared/texts";
import type { AccountInfo, PaymentHistory } from "../../../../types";
import { H3 } from "../../../../ui";
import { DateLine } from "../../../common/DateLine";
import { Line } from "../../../common/Line";
import { getEnrollmentStatus } from "../../automatic/getEnrollmentStatus";
import { sortNewestFirst } from "../history/historyRules";
import { LineWithLink } from "../shared/LineWithLink";

interface Props {
  onPressManageAutoSpecialty: () => void;
  /** Undefined until it has arrived. */
  paymentHistory?: PaymentHistory[];
  specialtyAccounts: AccountInfo[];
}

/** The state of automatic payments, and the most recent payment. */
export class BalanceOverview extends BaseComponent<Props> {
  /**
   * No payment means that the history has arrived empty, and a text says so. A history still on
   * its way doesn't get here, so nothing is claimed too early.
   */
  private renderRecentPayment(payment?: PaymentHistory) {
    const { noRecentPayments, paidOn, title } = this.labels.pharmacy.makePayment.mostRecentPayments;
    if (!payment) return <Line>{noRecentPayments}</Line>;
    return (
      <View style={styles.block}>
        <H3>{title}</H3>
        <DateLine date={payment.transactionDate} label={`${formatCurrency(payment.transactionAmount)} ${paidOn} %1`} />
      </View>
    );
  }

  render() {
    // The history may come in any order. Sorting it puts the latest payment first without
    // reordering the array in the props, and an empty list yields undefined.
    const { onPressManageAutoSpecialty, paymentHistory, specialtyAccounts } = this.props;
    const { title } = this.labels.pharmacy.makePayment.automaticPaymentSection;
    return (
      <View style={styles.overview}>
        {specialtyAccounts.length > 0 && (
          <View style={styles.block}>
            <H3>{title}</H3>
            <LineWithLink
              {...getEnrollmentStatus(this.labels, specialtyAccounts)}
              onPress={onPressManageAutoSpecialty}
              subject={title}
            />
          </View>
        )}
        {paymentHistory && this.renderRecentPayment(sortNewestFirst(paymentHistory).at(0))}
      </View>
    );
  }
}

/**
 * Declared after the class that uses it, which works because the styles are read only when
 * rendering.
 */
const styles = StyleSheet.create({ block: { rowGap: 6 }, overview: { padding: 20, rowGap: 20 } });

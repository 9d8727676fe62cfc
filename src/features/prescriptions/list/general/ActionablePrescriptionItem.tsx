/*
 * Adds to the common prescription row what a member can do with a prescription that may be
 * ordered. The row keeps no state: whether the box is checked is read from the cart in the app
 * state, and a press toggles the prescription there. The links to automatic refills and renewals
 * share one callback from the parent, which does the navigating.
 */
import { View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../../types";
import { CheckBox, InlineAlert, P, TextLink } from "../../../../ui";
import {
  getPrescriptionName,
  getPrescriptionRefillRenewStatus,
  isEligibleForRefillOrRenew,
  PrescriptionItem,
  prescriptionInCart,
} from "../../../common/prescriptions";

interface ActionablePrescriptionItemStyle {
  autoEnrollmentLink: ViewStyle;
  checkBox: ViewStyle;
  selectActionContainer: ViewStyle;
}

/**
 * The automatic left margin holds the check box at the right edge when there is no status text;
 * with `space-between` alone, a single child would sit at the left.
 */
const defaultStyle: StyleFunction<ActionablePrescriptionItemStyle> = () => ({
  autoEnrollmentLink: { alignItems: "flex-start", paddingVertical: 10 },
  checkBox: { alignItems: "center", flex: 0, flexBasis: 44, marginLeft: "auto", justifyContent: "flex-end" },
  selectActionContainer: { alignItems: "center", flexDirection: "row", justifyContent: "space-between", marginTop: 4 },
});

interface Props {
  onPressManageAuto: () => void;
  prescription: PrescriptionInfo;
}

/** A row with the prescription's status, a check box for the cart and links to the automatic refills. */
export class ActionablePrescriptionItem extends StyledComponent<Props, ActionablePrescriptionItemStyle> {
  name = "ActionablePrescriptionItem";
  defaultStyle = defaultStyle;

  private onPressCheckBox = () => this.appStateActions.cart.togglePrescription(this.props.prescription);

  /**
   * Gives at most one text for refills and one for renewals, those for managing first. Enrolment
   * outweighs eligibility: someone enrolled gets the manage text even if no longer eligible. For
   * example, enrolled in refills and merely eligible for renewals gives `manageAutoRefill`, then
   * `enrollInAutoRenew`. Conditions that don't hold leave a false or undefined entry, which the
   * filter drops. The texts serve as React keys in `render`, so they must differ.
   */
  private get autoEnrollmentLinks() {
    const texts = this.labels.pharmacy.actionablePrescriptionItem.autoEnrollmentContainer;
    const { isAutoRefillEligible, isAutoRefillEnrolled, isAutoRenewEligible, isAutoRenewEnrolled } =
      this.props.prescription.autoPrescriptionPreferences;
    return [
      isAutoRefillEnrolled && texts.manageAutoRefill,
      isAutoRenewEnrolled && texts.manageAutoRenew,
      isAutoRefillEligible && !isAutoRefillEnrolled && texts.enrollInAutoRefill,
      isAutoRenewEligible && !isAutoRenewEnrolled && texts.enrollInAutoRenew,
    ].filter((text) => typeof text === "string");
  }

  render() {
    const { onPressManageAuto, prescription } = this.props;
    const {
      isSensitiveAlert,
      selectActionContainer: texts,
      statuses,
    } = this.labels.pharmacy.actionablePrescriptionItem;
    const { autoEnrollmentLink, checkBox, selectActionContainer } = this.style;
    const status = getPrescriptionRefillRenewStatus(prescription);
    // Being in the cart is enough to show the check box, whatever the eligibility; otherwise a
    // prescription that stopped being eligible after it was added couldn't be unchecked here. A
    // status without an entry in `statuses` is shown as it is.
    const isInCart = prescriptionInCart(this.appState.prescriptionCart, prescription);
    return (
      <PrescriptionItem prescription={prescription}>
        {this.autoEnrollmentLinks.map((text) => (
          <View key={text} style={autoEnrollmentLink}>
            <TextLink isUnderlined onPress={onPressManageAuto}>
              {text}
            </TextLink>
          </View>
        ))}
        <View style={selectActionContainer}>
          {status ? <P>{statuses[status] ?? status}</P> : null}
          {(isInCart || isEligibleForRefillOrRenew(prescription)) && (
            <CheckBox
              accessibilityLabel={formatText(texts.accessibilityLabel, getPrescriptionName(prescription))}
              isChecked={isInCart}
              onPress={this.onPressCheckBox}
              style={{ rootContainer: checkBox }}
            />
          )}
        </View>
        {prescription.drugInfo.isSensitive && <InlineAlert alertType="info">{isSensitiveAlert}</InlineAlert>}
      </PrescriptionItem>
    );
  }
}

/*
 * Renders a prescription as a block of texts with one action beside it. `renderAction` chooses
 * between the "not eligible" button, the caller's own view and the cart button. Both buttons
 * receive this row's resolved style, so they follow its layout. The cart's own list shows fewer
 * facts, but adds a note when a renewal is needed.
 */
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { formatCurrency } from "../../../app/shared/texts";
import type { PrescriptionInfo } from "../../../types";
import { CartButton } from "./CartButton";
import { acceptsDigitalRefill, getPrescriptionName, isEligibleForRenewal } from "./eligibility";
import {
  MedicaidPrescriptionItemStyle,
  type MedicaidPrescriptionItemStyleSchema,
} from "./MedicaidPrescriptionItem.style";
import { NotEligibleButton } from "./NotEligibleButton";

interface Props {
  /** In place of the cart button; null for none. The "not eligible" button shows all the same. */
  actionViewOverride?: ReactNode;
  /** The row is in the cart's own list. */
  isCart?: boolean;
  prescription: PrescriptionInfo;
  /** Leaves out the remaining refills. */
  rapidDisplay?: boolean;
}

/** A row of the prescription lists, for home delivery and specialty alike. Only its button follows the cart. */
export class MedicaidPrescriptionItem extends StyledComponent<Props, MedicaidPrescriptionItemStyleSchema> {
  name = "MedicaidPrescriptionItem";
  defaultStyle = MedicaidPrescriptionItemStyle;

  private renderAction() {
    const { actionViewOverride, isCart, prescription } = this.props;
    // Comes before the override, so a caller can't replace this button. Rows in the cart skip the
    // check and keep a way to be removed.
    if (!isCart && !acceptsDigitalRefill(prescription)) return <NotEligibleButton rowStyle={this.style} />;
    // Compared with undefined rather than tested for truth, because null is a valid override that
    // leaves the place empty.
    if (actionViewOverride !== undefined) return actionViewOverride;
    return <CartButton isCart={isCart} prescription={prescription} rowStyle={this.style} />;
  }

  render() {
    // The remaining refills need both flags unset: `isCart` alone hides them, and so does
    // `rapidDisplay`.
    const { isCart, prescription, rapidDisplay } = this.props;
    const { estimatedCopay, prescriptionItem: texts, refillsRemaining } = this.labels.pharmacy.rapidRefill.details;
    const { style } = this;
    // Only the texts are grouped for screen readers; the action sits outside the group so that it
    // stays a separate element to focus and press.
    return (
      <View style={style.rootContainer}>
        <View accessible style={style.texts}>
          <Text style={style.title}>{getPrescriptionName(prescription)}</Text>
          <Text style={style.line}>
            {estimatedCopay}
            <Text style={style.copay}>{formatCurrency(prescription.estimatedCopay)}</Text>
          </Text>
          {!isCart && !rapidDisplay && (
            <Text style={style.line}>{refillsRemaining + prescription.remainingRefills}</Text>
          )}
          {prescription.isSpecialty && (
            <Text style={[style.line, style.specialtyIndicator]}>{texts.specialtyDrug}</Text>
          )}
          {isCart && isEligibleForRenewal(prescription) && (
            <Text style={[style.line, style.requiresRenewalText]}>{texts.requiresRenewalNote}</Text>
          )}
        </View>
        {this.renderAction()}
      </View>
    );
  }
}

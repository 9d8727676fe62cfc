import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatText } from "../../../app/base/formatLabel";
import { DOUBLE_TAP_TIME } from "../../../platform/interaction/ignoreSecondTap";
import type { PrescriptionInfo } from "../../../types";
import { IconNames } from "../../../ui/theme";
import {
  getPrescriptionName,
  isEligibleForRefillOrRenew,
  isEligibleForRenewal,
  prescriptionInCart,
} from "./eligibility";
import type { MedicaidPrescriptionItemStyleSchema } from "./MedicaidPrescriptionItem.style";
import { RowButton } from "./RowButton";

interface Props {
  isCart?: boolean;
  prescription: PrescriptionInfo;
  rowStyle: MedicaidPrescriptionItemStyleSchema;
}

interface Look {
  icon: IconNames;
  /** What a screen reader says after the text. */
  spoken: string;
  text?: string;
}

/** When the cart's own list last lost a row. */
let removedAt = Number.NEGATIVE_INFINITY;

/** Puts a prescription into the cart or takes it out. Renders nothing for one that can't be ordered. */
export class CartButton extends BaseComponent<Props> {
  private onPress = async () => {
    const { isCart, prescription } = this.props;
    if (isCart) {
      // The rows below have moved up: the second half of a double tap would remove one of them too.
      if (performance.now() - removedAt < DOUBLE_TAP_TIME) return;
      removedAt = performance.now();
    }
    await this.appStateActions.cart.togglePrescription(prescription);
    if (isCart) removedAt = performance.now(); // a slow phone takes its time to redraw
  };

  private get look(): Look | undefined {
    const { isCart, prescription } = this.props;
    const texts = this.labels.pharmacy.rapidRefill.details.prescriptionItem;
    const drug = getPrescriptionName(prescription).toLowerCase();
    const remove = formatText(texts.accessibilityLabels.removeFromCart, drug);
    if (isCart) return { icon: IconNames.DELETE_ICON, spoken: remove };
    if (prescriptionInCart(this.appState.prescriptionCart, prescription)) {
      return { icon: IconNames.RAPID_REFILLS_PRESCRIPTION_SELECTED, spoken: remove, text: texts.added };
    }
    if (!isEligibleForRefillOrRenew(prescription)) return undefined;
    const icon = IconNames.RAPID_REFILLS_ADD_PRESCRIPTION_TO_CART;
    if (!isEligibleForRenewal(prescription)) return { icon, spoken: drug, text: texts.addToCart };
    return { icon, spoken: formatText(texts.accessibilityLabels.addToCart, drug), text: texts.requiresRenewal };
  }

  render() {
    const { look } = this;
    if (!look) return null;
    const { icon, spoken, text } = look;
    const label = text ? `${text}, ${spoken}` : spoken;
    return <RowButton icon={icon} label={label} onPress={this.onPress} rowStyle={this.props.rowStyle} text={text} />;
  }
}

import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatText } from "../../../app/base/formatLabel";
import { accessibility } from "../../../platform/accessibility";
import { createTapGuard } from "../../../platform/interaction/createTapGuard";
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
  /** What a screen reader says. */
  label: string;
  text?: string;
}

/** One for the whole cart: when a row has gone, the rows below have moved up under the finger. */
const guardTapInCart = createTapGuard();

/** Puts a prescription into the cart or takes it out. Renders nothing for one that can't be ordered. */
export class CartButton extends BaseComponent<Props> {
  private guardTap = createTapGuard();

  private toggle = async () => {
    await this.appStateActions.cart.togglePrescription(this.props.prescription);
    // In the cart the row has gone, and the focus moves on.
    if (!this.props.isCart && this.look) accessibility.announce(this.look.label);
  };

  private onPress = () => (this.props.isCart ? guardTapInCart : this.guardTap)(this.toggle);

  private get look(): Look | undefined {
    const { isCart, prescription } = this.props;
    const texts = this.labels.pharmacy.rapidRefill.details.prescriptionItem;
    const drug = getPrescriptionName(prescription).toLowerCase();
    const remove = formatText(texts.accessibilityLabels.removeFromCart, drug);
    if (isCart) return { icon: IconNames.DELETE_ICON, label: remove };
    if (prescriptionInCart(this.appState.prescriptionCart, prescription)) {
      const icon = IconNames.RAPID_REFILLS_PRESCRIPTION_SELECTED;
      return { icon, label: `${texts.added}, ${remove}`, text: texts.added };
    }
    if (!isEligibleForRefillOrRenew(prescription)) return undefined;
    const icon = IconNames.RAPID_REFILLS_ADD_PRESCRIPTION_TO_CART;
    if (!isEligibleForRenewal(prescription)) {
      return { icon, label: `${texts.addToCart}, ${drug}`, text: texts.addToCart };
    }
    const add = formatText(texts.accessibilityLabels.addToCart, drug);
    return { icon, label: `${texts.requiresRenewal}, ${add}`, text: texts.requiresRenewal };
  }

  render() {
    const { look } = this;
    if (!look) return null;
    return <RowButton {...look} onPress={this.onPress} rowStyle={this.props.rowStyle} />;
  }
}

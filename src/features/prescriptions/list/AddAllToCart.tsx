/*
 * Renders one link that puts the orderable prescriptions of a list into the cart, or takes them
 * out again. Nothing is stored here: label and action are both worked out from the list and the
 * cart, so changes made elsewhere count too. The cart offers a toggle, so the code must pick
 * carefully what it hands over.
 */
import { StyleSheet, View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatText } from "../../../app/base/formatLabel";
import { accessibility } from "../../../platform/accessibility";
import { createTapGuard } from "../../../platform/interaction/createTapGuard";
import { PrescriptionCartCheckout, type PrescriptionInfo } from "../../../types";
import { TextLink } from "../../../ui";
import { isEligibleForRefillOrRenew, prescriptionsCount } from "../../common/prescriptions";
import { getCartCount } from "./countTexts";

interface Props {
  addText: string;
  prescriptions: PrescriptionInfo[];
  removeText: string;
}

/** Adds the listed prescriptions that can be ordered to the cart. When all of them are in it, it removes them. */
export class AddAllToCart extends BaseComponent<Props> {
  /** Each `uniqueRxId` once: toggled twice, it would stay where it is. */
  private get orderable() {
    const eligible = this.props.prescriptions.filter(isEligibleForRefillOrRenew);
    return [...new Map(eligible.map((item) => [item.uniqueRxId, item])).values()];
  }

  /**
   * Orderable prescriptions not yet in the cart. Empty means that the next press removes.
   */
  private get missing() {
    const { selectedPrescriptions } = new PrescriptionCartCheckout(this.appState.prescriptionCart);
    const inCart = new Set(selectedPrescriptions.map(({ uniqueRxId }) => uniqueRxId));
    return this.orderable.filter(({ uniqueRxId }) => !inCart.has(uniqueRxId));
  }

  private get label() {
    return this.missing.length ? this.props.addText : this.props.removeText;
  }

  private guardTap = createTapGuard();

  private onPress = () =>
    this.guardTap(async () => {
      // Only the missing ones are toggled, as the rest would drop out. With A and B listed and A
      // in the cart, the first press sends B; the next finds none missing and sends both, which
      // removes them.
      const { missing } = this;
      await this.appStateActions.cart.togglePrescriptions(missing.length ? missing : this.orderable);
      // Read after the wait, so that the number announced is the new one. It covers the whole
      // cart, unlisted prescriptions included.
      const count = prescriptionsCount(this.appState.prescriptionCart);
      accessibility.announce(formatText(getCartCount(this.labels.cartPage.subheading, count), count));
    });

  render() {
    // Without an orderable prescription none would be missing either, and the link would offer to
    // remove what isn't there.
    if (!this.props.prescriptions.some(isEligibleForRefillOrRenew)) return null;
    return (
      <View style={styles.addAllToCartContainer}>
        <TextLink isUnderlined onPress={this.onPress} smallText>
          {this.label}
        </TextLink>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  addAllToCartContainer: { alignItems: "flex-end", paddingHorizontal: 20, paddingVertical: 10 },
});

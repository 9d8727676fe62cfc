/*
 * Renders the bar under the opened quick refill with the number selected, their total copay and
 * the checkout button. The figures come from the cart in the app state at each render, so they
 * need no props and no state of their own.
 */
import { StyleSheet, View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatText } from "../../../app/base/formatLabel";
import { formatCurrency } from "../../../app/shared/texts";
import { PrescriptionCartCheckout } from "../../../types";
import { PrimaryButton } from "../../../ui";
import { HelperText } from "../../../ui/typography/HelperText";
import { LabelledValue } from "../../common/orderCards";
import { BottomBar } from "../list/BottomBar";

/** Counts and totals the whole cart, also what the quick refill doesn't list: checkout orders all of it. */
export class RapidRefillsTotal extends BaseComponent<{ onPressCheckout: () => void }> {
  render() {
    const { selectedPrescriptions, totalCost } = new PrescriptionCartCheckout(this.appState.prescriptionCart);
    const texts = this.labels.pharmacy.rapidRefill.details;
    // Zero also disables checkout, so an empty cart can't be taken there.
    const count = selectedPrescriptions.length;
    return (
      <BottomBar>
        <View accessibilityLiveRegion="polite" style={styles.figures}>
          <HelperText>
            {formatText(count === 1 ? texts.prescriptionSelected : texts.prescriptionsSelected, count)}
          </HelperText>
          <LabelledValue label={texts.totalCopay} value={formatCurrency(totalCost)} />
        </View>
        <PrimaryButton isDisabled={!count} onPress={this.props.onPressCheckout} title={texts.checkout} />
      </BottomBar>
    );
  }
}

/**
 * Count and total sit at opposite ends of one line, and wrap onto two when they don't fit.
 */
const styles = StyleSheet.create({
  figures: {
    alignItems: "baseline",
    columnGap: 12,
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
  },
});

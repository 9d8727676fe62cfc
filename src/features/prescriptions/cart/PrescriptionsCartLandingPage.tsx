/*
 * Takes the prescriptions and the total from the checkout of the cart, puts the prescriptions in
 * the order of the pharmacy's list and hands both to the view. Removing an item changes the app
 * state, and the page follows from there.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { CartLandingPageActions } from "../../../navigation/actions";
import { PrescriptionCartCheckout, type PrescriptionInfo } from "../../../types";
import { PrescriptionsCartLandingPageView } from "./PrescriptionsCartLandingPageView";

/** What `list` doesn't hold comes last. */
function inOrderOf(list: PrescriptionInfo[], prescriptions: PrescriptionInfo[]) {
  // Keyed by id, so a prescription that occurs twice is kept once.
  const left = new Map(prescriptions.map((item) => [item.uniqueRxId, item]));
  const listed = list.flatMap(({ uniqueRxId }) => {
    const item = left.get(uniqueRxId);
    // Deleting what has been placed keeps an item that `list` holds twice from showing twice, and
    // leaves the unlisted ones for the end. A list of A, B, C, A and a cart of D, C, A give A, C,
    // D.
    left.delete(uniqueRxId);
    return item ?? [];
  });
  return [...listed, ...left.values()];
}

/** Shows all that checkout would order, also what the latest list of prescriptions no longer holds. */
export class PrescriptionsCartLandingPage extends NavigableComponent {
  private onPressCheckout = () => this.navigate(CartLandingPageActions.CHECKOUT_PRESSED);

  private onPressPharmacy = () => this.navigate(CartLandingPageActions.GO_BACK_TO_PHARMACY_PRESSED);

  render() {
    const { actionablePrescriptions, prescriptionCart } = this.appState;
    const { selectedPrescriptions, totalCost } = new PrescriptionCartCheckout(prescriptionCart);
    return (
      <PrescriptionsCartLandingPageView
        onPressCheckout={this.onPressCheckout}
        onPressPharmacy={this.onPressPharmacy}
        prescriptions={inOrderOf(actionablePrescriptions, selectedPrescriptions)}
        totalCopay={totalCost}
      />
    );
  }
}

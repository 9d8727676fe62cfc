/*
 * Joins the list to the cart: rows toggle prescriptions in the app state's cart, and the bar below
 * shows the number and cost that follow from it. Navigation for both the rows and the bar is
 * handled here, so the rows just call back.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ActionablePrescriptionsActions, LandingPageActions } from "../../../../navigation/actions";
import { PrescriptionCartCheckout, type PrescriptionInfo } from "../../../../types";
import { CheckoutSection } from "../../../common/orderCards";
import { Prescriptions } from "../Prescriptions";
import { ActionablePrescriptionItem } from "./ActionablePrescriptionItem";
import { generalListRules } from "./generalListRules";
import { PrescriptionsView } from "./PrescriptionsView";

/** The prescriptions of the plan's own pharmacy, with check boxes and a bar that leads straight to checkout. */
export class ActionablePrescriptions extends NavigableComponent {
  private onPressCheckout = () => this.navigate(ActionablePrescriptionsActions.CHECKOUT_PRESSED);

  private onPressManageAuto = () => this.navigate(LandingPageActions.MANAGE_AUTO_PRESSED);

  private renderItem = (prescription: PrescriptionInfo) => (
    <ActionablePrescriptionItem onPressManageAuto={this.onPressManageAuto} prescription={prescription} />
  );

  render() {
    // Worked out from the whole cart on each render, not from the rows on view. If 3 prescriptions
    // are selected and a search leaves 1 row, the bar still counts 3. A search that leaves no rows
    // hides the bar, but the cart stays as it was.
    const { selectedPrescriptions, totalCost } = new PrescriptionCartCheckout(this.appState.prescriptionCart);
    return (
      <Prescriptions rules={generalListRules}>
        {(list) => (
          <>
            <PrescriptionsView {...list} renderItem={this.renderItem} />
            {list.prescriptions.length > 0 && (
              <CheckoutSection
                cartItemCount={selectedPrescriptions.length}
                isDisabled={!selectedPrescriptions.length}
                onPressCheckout={this.onPressCheckout}
                subtotal={totalCost}
              />
            )}
          </>
        )}
      </Prescriptions>
    );
  }
}

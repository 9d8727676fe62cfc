import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { CartLandingPageActions } from "../../../navigation/actions";
import { PrimaryButton } from "../../../ui";
import { prescriptionsCount } from "../../common/prescriptions";
import { BottomBar } from "./BottomBar";

/** Leads to the cart once it holds something. It follows the cart by itself, so that the list above needn't. */
export class ViewCartBar extends NavigableComponent {
  private onPress = () => this.navigate(CartLandingPageActions.VIEW_CART_PRESSED);

  render() {
    if (!prescriptionsCount(this.appState.prescriptionCart)) return null;
    return (
      <BottomBar>
        <PrimaryButton onPress={this.onPress} title={this.labels.pharmacy.prescriptions.viewCart} />
      </BottomBar>
    );
  }
}

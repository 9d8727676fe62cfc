/*
 * Shows either a notice that a signature is required or a checkbox for requesting one. The
 * specialty questions in the cart decide between the two. The member's choice is kept in the cart
 * as well, so the component has no state of its own.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { CheckBox, DisclaimerCopy, InlineAlert } from "../../../../ui";
import { isSignatureRequiredForDelivery } from "./specialtyReviewRules";

/** Lets the member ask for a signature at delivery, unless the pharmacy demands one anyway. This brand doesn't offer it. */
export class SignatureChoice extends BaseComponent {
  /**
   * Negates the value that the cart holds at the time of the press, not one remembered from a
   * render.
   */
  private onPressSignatureRequired = () =>
    this.appStateActions.cart.setSignatureRequiredForDelivery(
      !this.appState.prescriptionCart.specialty.isSignatureRequiredForDelivery,
    );

  render() {
    const { specialty } = this.appState.prescriptionCart;
    const { alerts, disclaimer, requireASignature } = this.labels.pharmacy.specialtyReview.title;
    // A single record that requires a signature is enough. The member's own choice in the cart is
    // left unchanged.
    if (isSignatureRequiredForDelivery(specialty.specialtyQuestions)) {
      return <InlineAlert alertType="info">{alerts.signatureIsRequired}</InlineAlert>;
    }
    return (
      <>
        <CheckBox
          isChecked={specialty.isSignatureRequiredForDelivery}
          label={requireASignature}
          onPress={this.onPressSignatureRequired}
        />
        <DisclaimerCopy>{disclaimer}</DisclaimerCopy>
      </>
    );
  }
}

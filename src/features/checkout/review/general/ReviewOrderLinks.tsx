/*
 * Offers the links below the review: to the medical profile, to cancelling the order and back to
 * the prescriptions. Cancelling asks first in a global dialog and then empties the cart, whereas
 * going back doesn't clear it and resets the specialty selections. Both change app state before
 * they navigate.
 */
import type { ViewStyle } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { GlobalModalHandler } from "../../../../app/shared/handlers/GlobalModalHandler";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { DisclaimerCopy, H4, HorizontalRule, P, TextLink } from "../../../../ui";
import { StepSection } from "../../steps/StepSection";
import { resetSpecialtyReviewSelections } from "../resetSpecialtyReviewSelections";

const column: ViewStyle = { alignItems: "flex-start", marginVertical: 20, rowGap: 16 };

interface Props {
  /** For a checkout that has no step for the medical profile. */
  isUpdateMedicalProfileVisible?: boolean;
}

/** Further ways out of the review, and the small print on prices. */
export class ReviewOrderLinks extends NavigableComponent<Props> {
  /**
   * Takes the first profile in app state, with no choice between members. A checkout with several
   * members has MedicalProfiles for that, which passes on the profile that was picked.
   */
  private onPressUpdateMedicalProfile = () =>
    this.navigate(ReviewOrderActions.REVIEW_ORDER_VIEW_MEDICAL_PROFILE_PRESSED, {
      selectedMedicalProfile: this.appState.medicalProfiles[0],
    });

  /**
   * Nothing is cancelled yet: this just opens the dialog, and the work is done by the handler of
   * its primary button.
   */
  private onPressCancelOrder = () => {
    const texts = this.labels.pharmacy.reviewOrder.cancelOrderModal;
    GlobalModalHandler.show({
      bodyText: texts.subtext,
      // The empty handler means that a press on the backdrop does nothing on this component's
      // side; the order is touched by the primary button alone.
      onPressBackdrop: () => {},
      onPressPrimaryButton: this.onPressConfirmCancelOrder,
      primaryButtonTitle: texts.primaryText,
      secondaryButtonTitle: texts.secondaryText,
      title: texts.header,
    });
  };

  /**
   * The dialog isn't part of this component's own output, so it is closed through the handler that
   * opened it. The cart is emptied before navigating, so the next screen doesn't start from the
   * cancelled order.
   */
  private onPressConfirmCancelOrder = () => {
    GlobalModalHandler.hide();
    this.appStateActions.cart.clearCart();
    this.navigate(ReviewOrderActions.CANCEL_ORDER_PRESSED);
  };

  private onPressViewPrescriptions = () => {
    // Reset on the way out, because the member may come back with a different set of
    // prescriptions.
    resetSpecialtyReviewSelections(this.appStateActions);
    this.navigate(ReviewOrderActions.VIEW_PRESCRIPTIONS_PRESSED);
  };

  render() {
    const { cancelOrder, disclaimer, financialAssistanceDisclaimer, headerInfo, needChanges } =
      this.labels.pharmacy.reviewOrder;
    return (
      <StepSection style={column}>
        {this.props.isUpdateMedicalProfileVisible && (
          <TextLink isUnderlined onPress={this.onPressUpdateMedicalProfile}>
            {headerInfo.updateMedicalProfile}
          </TextLink>
        )}
        <TextLink alternateColor isUnderlined onPress={this.onPressCancelOrder}>
          {cancelOrder}
        </TextLink>
        <HorizontalRule />
        <H4 isBold>{needChanges.header}</H4>
        <P>{needChanges.text}</P>
        <TextLink isUnderlined onPress={this.onPressViewPrescriptions}>
          {needChanges.viewPrescriptions}
        </TextLink>
        <HorizontalRule />
        <DisclaimerCopy>{disclaimer}</DisclaimerCopy>
        <DisclaimerCopy>{financialAssistanceDisclaimer}</DisclaimerCopy>
      </StepSection>
    );
  }
}

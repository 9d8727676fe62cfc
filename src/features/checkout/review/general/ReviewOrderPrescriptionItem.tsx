/*
 * Renders one prescription with its member, cost and pharmacy, adds the notes that apply to it,
 * and lets the member remove it. The link doesn't remove at once: it sets isAsking, which opens a
 * dialog, and the dialog's buttons lead to remove or keep. The removal goes to the cart in app
 * state, so the list above has to follow the cart for the item to vanish.
 */
import { View, type ViewStyle } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { formatCurrency } from "../../../../app/shared/texts";
import type { PrescriptionInfo } from "../../../../types";
import { DialogModal, DisclaimerCopy, InlineAlert, TextLink } from "../../../../ui";
import { getFullName, getPrescriptionName, PrescriptionItem } from "../../../common/prescriptions";

const notes: ViewStyle = { alignItems: "flex-start", marginTop: 8, rowGap: 12 };

interface Props {
  /**
   * Set by the list from the group the item is in; the item doesn't work it out from the
   * prescription.
   */
  isRenewal?: boolean;
  prescription: PrescriptionInfo;
}

/** A prescription of the cart that names whom it is for, with a link that removes it. */
export class ReviewOrderPrescriptionItem extends BaseComponent<Props, { isAsking: boolean }> {
  /**
   * Kept per item, so opening the dialog for one prescription leaves the others closed.
   */
  state = { isAsking: false };

  private ask = () => this.setState({ isAsking: true });

  private keep = () => this.setState({ isAsking: false });

  /**
   * Uses the cart's toggle, so it relies on the prescription being selected when the item is
   * shown. isAsking is left as it is: the dialog is a child of this item and goes when the item is
   * unmounted.
   */
  private remove = () => this.appStateActions.cart.togglePrescription(this.props.prescription);

  render() {
    const { isRenewal, prescription } = this.props;
    // The default for fulfilledBy keeps the word "undefined" out of the third line, which is built
    // as a template string.
    const { estimatedCopay, fulfilledBy = "", isOriginalFill, isSpecialty, prescribedTo } = prescription;
    const { content, originalFillAlert, removePrescription, removePrescriptionModal, requiresRenewal } =
      this.labels.pharmacy.reviewOrderPrescriptionItem;
    // Goes into the link's accessibility label as well as the dialog's text. Several items show
    // the same link text, and the name tells a screen reader which one is meant.
    const name = getPrescriptionName(prescription);
    const lines = [
      `${content.for} ${getFullName(prescribedTo)}`,
      `${content.estimatedCost} ${formatCurrency(estimatedCopay)}`,
      `${content.fulfilledBy} ${fulfilledBy}`,
    ];
    // The alert about an original fill needs both flags, so a first fill outside specialty shows
    // none. The renewal note is independent of it, and both can appear together.
    return (
      <PrescriptionItem prescription={prescription} subText={lines}>
        <View style={notes}>
          {isRenewal && <DisclaimerCopy>{requiresRenewal}</DisclaimerCopy>}
          {isSpecialty && isOriginalFill && (
            <InlineAlert alertType="info" style={{ container: { alignSelf: "stretch" } }}>
              {originalFillAlert.inlineAlert.text}
            </InlineAlert>
          )}
          <TextLink
            accessibilityLabel={formatText(removePrescription.accessibilityLabel, name)}
            isUnderlined
            onPress={this.ask}
          >
            {removePrescription.removePrescription}
          </TextLink>
        </View>
        <DialogModal
          bodyText={formatText(removePrescriptionModal.subTitle, name)}
          isVisible={this.state.isAsking}
          onPressPrimaryButton={this.remove}
          onPressSecondaryButton={this.keep}
          primaryButtonTitle={removePrescriptionModal.primaryText}
          secondaryButtonTitle={removePrescriptionModal.secondaryText}
          title={removePrescriptionModal.title}
        />
      </PrescriptionItem>
    );
  }
}

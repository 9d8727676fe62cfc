/*
 * Shows a dialog with one button and two phone numbers that can be pressed. The parent owns its
 * visibility: closing only reports back through onClose, and the dialog stays until isVisible
 * changes.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import { DialogModal, PhoneLink } from "../../../ui";

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** A failed second factor, with the numbers to call. This brand shows the error catalogue's message instead. */
export class TwoFactorAuthenticationErrorModal extends BaseComponent<Props> {
  /**
   * Serves the button and the dialog's own way of closing, so both are tracked under the button's
   * name.
   */
  private onClose = () => {
    this.trackEvent({ name: "SecurityCode" }, "Sorry Modal Ok Button");
    this.props.onClose();
  };

  render() {
    const { body, header, primaryButton } = this.labels.twoFactorAuthentication.errorModal;
    // The numbers go into the label as elements rather than text, which keeps them pressable
    // inside the sentence; being siblings in a list, they need keys.
    return (
      <DialogModal
        bodyText={this.formatLabel(
          body.content,
          <PhoneLink key="one">{formatPhoneNumber(body.phoneOne)}</PhoneLink>,
          <PhoneLink key="two">{formatPhoneNumber(body.phoneTwo)}</PhoneLink>,
        )}
        isSingleButton
        isVisible={this.props.isVisible}
        onClose={this.onClose}
        onPressPrimaryButton={this.onClose}
        primaryButtonTitle={primaryButton}
        title={header}
      />
    );
  }
}

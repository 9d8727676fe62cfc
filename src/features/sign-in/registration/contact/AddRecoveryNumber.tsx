/*
 * Takes a phone number and its type from RecoveryNumberStep, saves it and moves on to sending the
 * one-time code. A TEXT number first needs a yes in a modal, while another type goes straight to
 * sendCode. That method writes the number to the second-factor state as well as to the
 * registration state.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { GlobalModalHandler } from "../../../../app/shared/handlers/GlobalModalHandler";
import { RegistrationActions } from "../../../../navigation/actions";
import { MiddlewareTypes } from "../../../../types/middleware";
import { RecoveryNumberStep } from "./RecoveryNumberStep";

const { ContactInfoSubType, ContactInfoType } = MiddlewareTypes;

/** A new number for the one-time code of a registration. It becomes the account's recovery number too. */
export class AddRecoveryNumber extends NavigableComponent {
  private onSubmit = (phoneNumber: string, phoneType: string) => {
    if (phoneType !== ContactInfoSubType.TEXT) return this.sendCode(phoneNumber, phoneType);
    const { body, cancelButton, confirmButton, title } = this.labels.twoFactorAuthentication.otpConfirmationModal;
    GlobalModalHandler.show({
      bodyText: body.text,
      onPressBackdrop: () => GlobalModalHandler.hide(),
      onPressPrimaryButton: () => {
        GlobalModalHandler.hide();
        this.sendCode(phoneNumber, phoneType);
      },
      primaryButtonTitle: confirmButton,
      secondaryButtonTitle: cancelButton,
      title: title.text,
    });
  };

  private sendCode(contact: string, phoneType: string) {
    const { registration, twoFactorAuthenticationData } = this.appStateActions;
    // Both writes come before the navigation, so the next screen finds the contact selected.
    twoFactorAuthenticationData.setSelectedContactInfo({ contact, contactType: ContactInfoType.PHONE, phoneType });
    // The true marks the number as given early, which lets EmailAddress skip the later recovery
    // number step.
    registration.setAccountRecoveryNumber(contact, phoneType, true);
    this.navigate(RegistrationActions.REGISTRATION_FIND_MY_INFO_2FA_SEND_CODE_PRESSED);
  }

  render() {
    return <RecoveryNumberStep onSubmit={this.onSubmit} />;
  }
}

/*
 * Sends the old and the new password to the gateway, then brings the two local copies up to date:
 * the one in the app state and the one kept for biometric sign-in. The notice of success comes
 * last, and the screen is left from its button.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { ProfileActions } from "../../../navigation/actions";
import { UPDATE_PASSWORD } from "../../../network/endpoints";
import { showNotice } from "../../common/forms";
import { BiometryHandler } from "../biometrics/BiometryHandler";
import { declineNotAuthorized } from "../credentials/declineNotAuthorized";
import { ReplacePasswordForm } from "../credentials/ReplacePasswordForm";

/** A signed-in member changes the password. */
export class UpdatePassword extends NavigableComponent {
  private onPressSubmit = this.guarded(async (oldPassword: string, newPassword: string) => {
    // Has to come first: a refusal throws here, so neither local copy takes a password the gateway
    // didn't accept.
    await this.execute(UPDATE_PASSWORD, {
      errorConfig: { showModal: declineNotAuthorized(this.labels) },
      payload: { newPassword, oldPassword },
    });
    // LoginSecurity compares typed passwords with this value, so a stale one would make it refuse
    // the new password.
    this.appStateActions.userData.setPassword(newPassword);
    // Awaited before the notice, so the member isn't told of success while the stored credentials
    // are still changing.
    await BiometryHandler.updateCredentials(this.appState.userData.userName, newPassword);
    const { successModal } = this.labels.profile.updatePassword;
    showNotice({ ...successModal, bodyCopy: successModal.content }, () =>
      this.navigate(ProfileActions.UPDATE_PASSWORD_MODAL_OK_PRESSED),
    );
  });

  private onPressCancel = () => this.navigate(ProfileActions.UPDATE_PASSWORD_CANCEL_PRESSED);

  render() {
    const texts = this.labels.profile.updatePassword;
    return (
      <ReplacePasswordForm
        confirmationTexts={texts.confirmedPassword}
        oldPasswordLabel={texts.currentPassword.label}
        onPressCancel={this.onPressCancel}
        onPressSubmit={this.onPressSubmit}
        passwordTexts={texts.password}
        primaryButtonTitle={texts.saveButtonText}
        secondaryButtonTitle={this.labels.registration.usernamePassword.buttonGroup.secondaryButtonTitle}
        subHeading={texts.subHeading}
        title={texts.userGreeting}
        username={this.appState.userData.userName}
      />
    );
  }
}

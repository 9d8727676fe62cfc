import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { TemporaryPasswordActions } from "../../../navigation/actions";
import { FUP_RESET_TEMP_PASSWORD } from "../../../network/endpoints";
import { showNotice } from "../../common/forms";
import { ReplacePasswordForm } from "../credentials/ReplacePasswordForm";
import type { Rule } from "../credentials/Rule";

const WRONG_TEMP_PASSWORD = "fup.401.07";

/** A member who signed in with a temporary password replaces it, and then signs in again. */
export class TempPassword extends NavigableComponent<{ newPasswordValidators?: Rule[] }> {
  private onPressSubmit = this.guarded(async (tempPassword: string, newPassword: string) => {
    await this.execute(FUP_RESET_TEMP_PASSWORD, {
      errorConfig: { primaryButtonAction: this.onPressErrorModal },
      payload: { newPassword, tempPassword, username: this.appState.userData.userName },
    });
    showNotice(this.labels.tempPassword.successModal, this.onPressSuccessModal, () => {});
  });

  private onPressErrorModal = (code: string) => {
    if (code === WRONG_TEMP_PASSWORD)
      this.navigate(TemporaryPasswordActions.TEMPORARY_PASSWORD_ERROR_MODAL_BUTTON_PRESSED);
  };

  private onPressSuccessModal = () => this.navigate(TemporaryPasswordActions.TEMPORARY_PASSWORD_CONTINUE_PRESSED);

  private onPressCancel = () => this.navigate(TemporaryPasswordActions.TEMPORARY_PASSWORD_CANCELED);

  render() {
    const texts = this.labels.tempPassword;
    return (
      <ReplacePasswordForm
        {...texts.buttonContainer}
        confirmationTexts={texts.confirmNewPassword}
        oldPasswordLabel={texts.enterTempPassword.label}
        onPressCancel={this.onPressCancel}
        onPressSubmit={this.onPressSubmit}
        passwordTexts={texts.enterNewPassword}
        subHeading={texts.subHeading}
        title={texts.screenTitle}
        username={this.appState.userData.userName}
        validators={this.props.newPasswordValidators}
      />
    );
  }
}

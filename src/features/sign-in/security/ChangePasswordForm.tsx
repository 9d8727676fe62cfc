import { View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { PrimaryButton } from "../../../ui";
import {
  isNewPasswordValid,
  type NewPassword,
  noPassword,
  passwordValidatorsWithLabels,
} from "../credentials/credentialRules";
import { NewPasswordFields } from "../credentials/NewPasswordFields";
import type { Rule } from "../credentials/Rule";

interface Props {
  confirmedPasswordLabel?: string;
  /** Typed in the owner's own field. The fields here wait for it, and the new password must differ from it. */
  currentPassword: string;
  /** The text under a password that is invalid or was skipped. */
  getPasswordErrorMessage?: (isSkipped: boolean, password: string) => string;
  onPressSave: (password: string) => void;
  passwordLabel?: string;
  passwordValidators?: Rule[];
}

/** For a brand that changes the password inside another page: the rules always in sight, and Save the only button. */
export class ChangePasswordForm extends BaseComponent<Props, NewPassword> {
  state = noPassword;

  render() {
    const {
      confirmedPassword,
      password: passwordTexts,
      userInputsContainer,
    } = this.labels.registration.usernamePassword;
    const {
      confirmedPasswordLabel = userInputsContainer.confirmPassword,
      currentPassword,
      getPasswordErrorMessage = () => passwordTexts.errorMessage,
      onPressSave,
      passwordLabel = userInputsContainer.password,
      passwordValidators = passwordValidatorsWithLabels(this.labels),
    } = this.props;
    const { password } = this.state;
    const { userName } = this.appState.userData;
    const canSave =
      currentPassword !== "" &&
      password !== currentPassword &&
      isNewPasswordValid(this.state, userName, passwordValidators);
    return (
      <>
        <NewPasswordFields
          confirmationTexts={{ label: confirmedPasswordLabel, skippedMessage: confirmedPassword.skippedErrorMessage }}
          isChecklistAlwaysShown
          isDisabled={!currentPassword}
          onChange={(newPassword) => this.setState(newPassword)}
          passwordTexts={{
            errorMessage: getPasswordErrorMessage(false, password),
            label: passwordLabel,
            skippedMessage: getPasswordErrorMessage(true, password),
          }}
          username={userName}
          validators={passwordValidators}
          value={this.state}
        />
        <View style={{ marginTop: 24 }}>
          <PrimaryButton
            isDisabled={!canSave}
            onPress={() => onPressSave(password)}
            title={this.labels.profile.memberInformation.changePassword.save}
          />
        </View>
      </>
    );
  }
}

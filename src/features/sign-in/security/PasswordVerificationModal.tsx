/*
 * Collects a password and lets the owner judge it through isCorrect, a synchronous check. A match
 * calls onVerified and leaves closing to the owner, which unmounts the modal; a mismatch stays
 * here, with a message and an emptied field.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { BodyCopy, FormButtons, Modal } from "../../../ui";
import { CredentialField } from "../credentials/CredentialField";

interface Props {
  isCorrect: (password: string) => boolean;
  onDismiss: () => void;
  onVerified: () => void;
}

interface State {
  /**
   * Set by a failed submit and cleared by the next keystroke, so the message never stands beside a
   * password that hasn't been checked.
   */
  isMismatch: boolean;
  password: string;
}

/** Asks for the password again. It shows while it is mounted, so nothing typed outlives it. */
export class PasswordVerificationModal extends BaseComponent<Props, State> {
  state: State = { isMismatch: false, password: "" };

  /**
   * Serves both the keyboard's submit key and the button. An empty field isn't stopped here:
   * isCorrect has to refuse it.
   */
  private onPressSubmit = () => {
    if (this.props.isCorrect(this.state.password)) this.props.onVerified();
    else this.setState({ isMismatch: true, password: "" });
  };

  render() {
    const { passwordPlaceholder, passwordVerification: texts } = this.labels.loginSecurity;
    const { onDismiss } = this.props;
    return (
      <Modal onClose={onDismiss} title={texts.title}>
        <BodyCopy>{texts.subText}</BodyCopy>
        <CredentialField
          errorMessage={this.state.isMismatch ? texts.passwordMismatchErrorMessage : undefined}
          isMaskable
          label={passwordPlaceholder}
          onChangeText={(password) => this.setState({ isMismatch: false, password })}
          onSubmitEditing={this.onPressSubmit}
          textContentType="password"
          value={this.state.password}
        />
        <FormButtons
          onPrimaryButtonOnPress={this.onPressSubmit}
          onSecondaryButtonOnPress={onDismiss}
          primaryButtonTitle={texts.primaryButton}
          secondaryButtonTitle={texts.secondaryButton}
        />
      </Modal>
    );
  }
}

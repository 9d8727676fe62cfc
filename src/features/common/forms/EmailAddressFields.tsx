import { Platform } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { emailAddressValidator } from "./fieldValidators";
import { ValidatedField } from "./ValidatedField";

export interface EmailAddressFieldsProps {
  confirmEmailAddressLabel?: string;
  emailAddressLabel?: string;
  /** Fills both fields when they mount. */
  emailAddressValue?: string;
  /** Gets the text of the field that changed. When `isValid` is true, that text is the confirmed address. */
  onChangeEmailAddress?: (text: string, isValid: boolean) => void;
  /** Shows errors without waiting for the member to leave the confirmation field. */
  validateConfirmEmailOnMount?: boolean;
}

interface State {
  confirmEmailAddress: string;
  emailAddress: string;
}

const withoutSpaces = (text: string) => text.replace(/\s/g, "");

// A browser doesn't tell where the caret stands in a field of the type "email". By this name, which it takes in any case,
// React Native for Web gives a plain text field the same keyboard.
const keyboard = { inputMode: "EMAIL" as string as "email" };

/** The props of a field for an e-mail address. */
export const emailInput = {
  autoCapitalize: "none",
  autoCorrect: false,
  ...(Platform.OS === "web" ? keyboard : ({ keyboardType: "email-address" } as const)),
  textContentType: "emailAddress",
} as const;

/** An e-mail address and its confirmation. */
export class EmailAddressFields extends BaseComponent<EmailAddressFieldsProps, State> {
  state: State = {
    confirmEmailAddress: this.props.emailAddressValue ?? "",
    emailAddress: this.props.emailAddressValue ?? "",
  };

  private report(field: keyof State) {
    const { confirmEmailAddress, emailAddress } = this.state;
    const isValid = emailAddressValidator(emailAddress) && confirmEmailAddress === emailAddress;
    this.props.onChangeEmailAddress?.(this.state[field], isValid);
  }

  private onChangeEmail = (text: string) =>
    this.setState({ emailAddress: withoutSpaces(text) }, () => this.report("emailAddress"));

  private onChangeConfirmEmail = (text: string) =>
    this.setState({ confirmEmailAddress: withoutSpaces(text) }, () => this.report("confirmEmailAddress"));

  private onBlurEmail = () => this.report("emailAddress");

  render() {
    const { confirmEmailAddressLabel, emailAddressLabel, emailAddressValue, validateConfirmEmailOnMount } = this.props;
    const { confirmEmailAddress, emailAddress } = this.state;
    const texts = this.labels.registration.emailAddress;
    return (
      <>
        <ValidatedField
          {...emailInput}
          errorMessage={texts.emailInput.errorMessage}
          isLeftAtStart={validateConfirmEmailOnMount && Boolean(emailAddressValue)}
          isValid={emailAddressValidator(emailAddress)}
          label={emailAddressLabel ?? texts.emailInput.label}
          onBlur={this.onBlurEmail}
          onChangeText={this.onChangeEmail}
          value={emailAddress}
        />
        <ValidatedField
          {...emailInput}
          errorMessage={texts.confirmEmailInput.errorMessage}
          isLeftAtStart={validateConfirmEmailOnMount}
          isValid={confirmEmailAddress === emailAddress}
          label={confirmEmailAddressLabel ?? texts.confirmEmailInput.label}
          onChangeText={this.onChangeConfirmEmail}
          value={confirmEmailAddress}
        />
      </>
    );
  }
}

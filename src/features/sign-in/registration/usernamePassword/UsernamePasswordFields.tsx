/*
 * Combines the user name field and the new password fields into one controlled input for
 * Credentials. Each change is spread over the current value, so editing one part keeps the other.
 * While the name is marked as taken, an error replaces the checklist of rules.
 */
import type { TextInput } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { CredentialField } from "../../credentials/CredentialField";
import {
  type CredentialRules,
  type Credentials,
  usernameValidatorsWithLabels,
} from "../../credentials/credentialRules";
import { NewPasswordFields } from "../../credentials/NewPasswordFields";
import { passesAll } from "../../credentials/Rule";

interface Props extends CredentialRules {
  fieldLabels: Record<keyof Credentials, string>;
  isUsernameTaken: boolean;
  onChange: (value: Credentials) => void;
  value: Credentials;
}

/** The user name and the password of a new account. */
export class UsernamePasswordFields extends BaseComponent<Props> {
  /**
   * Null before the field is mounted and after it is gone, hence the optional call to focus.
   */
  private usernameField: TextInput | null = null;

  componentDidUpdate({ isUsernameTaken }: Props) {
    // The message may stand above what the window shows of the page.
    if (this.props.isUsernameTaken && !isUsernameTaken) this.usernameField?.focus();
  }

  /**
   * Kept as one function, since React calls a ref that is new on each render with null and then
   * the field again.
   */
  private keepUsernameField = (field: TextInput | null) => {
    this.usernameField = field;
  };

  render() {
    const { fieldLabels, isUsernameTaken, onChange, passwordValidators, value } = this.props;
    const { errors, validatorTitle } = this.labels.registration.usernamePassword.userInput;
    // Rules from the props replace the default ones entirely. The same list feeds the checklist
    // and the invalid message, so the two agree.
    const validators = this.props.usernameValidators ?? usernameValidatorsWithLabels(this.labels);
    return (
      <>
        <CredentialField
          checklist={isUsernameTaken ? undefined : { bulletIcons: true, title: validatorTitle, validators }}
          errorMessage={isUsernameTaken ? errors.usernameUnavailable : undefined}
          invalidMessage={passesAll(validators, value.username) ? undefined : errors.usernameInvalid}
          label={fieldLabels.username}
          onChangeText={(username) => onChange({ ...value, username })}
          provideRef={this.keepUsernameField}
          textContentType="username"
          value={value.username}
        />
        <NewPasswordFields
          confirmationTexts={{ label: fieldLabels.confirmPassword }}
          onChange={(newPassword) => onChange({ ...value, ...newPassword })}
          passwordTexts={{ label: fieldLabels.password }}
          username={value.username}
          validators={passwordValidators}
          value={value}
        />
      </>
    );
  }
}

/*
 * Draws two masked fields, one for a new password with its checklist and one for its confirmation.
 * It holds no state: the parent passes the pair in `value` and gets a complete new pair through
 * `onChange` at each edit.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { CredentialField } from "./CredentialField";
import { MAX_PASSWORD_LENGTH, type NewPassword, passwordValidatorsWithLabels } from "./credentialRules";
import { passesAll, type Rule } from "./Rule";

interface FieldTexts {
  errorMessage?: string;
  label: string;
  /** For a field that was left empty. */
  skippedMessage?: string;
}

interface Props {
  confirmationTexts: FieldTexts;
  isChecklistAlwaysShown?: boolean;
  isDisabled?: boolean;
  /**
   * Gets both parts, the edited one and the other unchanged, so the parent can replace its value
   * as a whole.
   */
  onChange: (value: NewPassword) => void;
  passwordTexts: FieldTexts & { validatorTitle?: string };
  /** The password must not repeat a part of it. */
  username: string;
  /**
   * These rules feed both the checklist and the error message. A parent that also tests the
   * password should use the same list.
   */
  validators?: Rule[];
  value: NewPassword;
}

/** A new password with its rules, and its confirmation. Texts that are not given are those of registration. */
export class NewPasswordFields extends BaseComponent<Props> {
  render() {
    const { isChecklistAlwaysShown, isDisabled, onChange, username } = this.props;
    const { validators = passwordValidatorsWithLabels(this.labels) } = this.props;
    const { confirmPassword, password } = this.props.value;
    const defaults = this.labels.registration.usernamePassword;
    // Given texts are spread last and replace the defaults one by one: with only a `label` passed,
    // the error message of registration stays.
    const first = { ...defaults.password, ...this.props.passwordTexts };
    const second = { ...defaults.confirmedPassword, ...this.props.confirmationTexts };
    // `as const` keeps "newPassword" a literal type, which the field's props require; a plain
    // string wouldn't fit.
    const masked = { editable: !isDisabled, isMaskable: true, textContentType: "newPassword" } as const;
    return (
      <>
        <CredentialField
          {...masked}
          checklist={{ bulletIcons: true, secondaryInput: username, title: first.validatorTitle, validators }}
          invalidMessage={passesAll(validators, password, username) ? undefined : first.errorMessage}
          isChecklistAlwaysShown={isChecklistAlwaysShown}
          label={first.label}
          maxLength={MAX_PASSWORD_LENGTH}
          onChangeText={(text) => onChange({ confirmPassword, password: text })}
          skippedMessage={first.skippedMessage}
          value={password}
        />
        <CredentialField
          {...masked}
          invalidMessage={confirmPassword === password ? undefined : second.errorMessage}
          label={second.label}
          onChangeText={(text) => onChange({ confirmPassword: text, password })}
          skippedMessage={second.skippedMessage}
          value={confirmPassword}
        />
      </>
    );
  }
}

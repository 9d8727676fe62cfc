/*
 * Holds the old password, the new one and its confirmation while the member types, and passes the
 * two passwords to the parent on submit. The fields report edits into the state, and each redraw
 * tests that state again to enable or disable the primary button. Sending the change and leaving
 * the page are up to the parent.
 */
import type { ComponentProps } from "react";
import { Keyboard } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { BodyCopy, FormButtons, H1 } from "../../../ui";
import { FormPage } from "../../common/forms";
import { CredentialField } from "./CredentialField";
import { isNewPasswordValid, type NewPassword, noPassword, passwordValidatorsWithLabels } from "./credentialRules";
import { NewPasswordFields } from "./NewPasswordFields";

type FieldProps = ComponentProps<typeof NewPasswordFields>;

interface Props extends Pick<FieldProps, "confirmationTexts" | "passwordTexts" | "username" | "validators"> {
  oldPasswordLabel: string;
  onPressCancel: () => void;
  /**
   * The confirmation isn't passed on; it serves only within the form.
   */
  onPressSubmit: (oldPassword: string, newPassword: string) => void;
  primaryButtonTitle: string;
  secondaryButtonTitle: string;
  subHeading: string;
  title: string;
}

/**
 * Kept here because `NewPasswordFields` has no state of its own and the button depends on all the
 * values.
 */
interface State {
  newPassword: NewPassword;
  oldPassword: string;
}

/** The page on which a member types the password that they have, and the one that they want. */
export class ReplacePasswordForm extends BaseComponent<Props, State> {
  state: State = { newPassword: noPassword, oldPassword: "" };

  private onPressSubmit = () => {
    Keyboard.dismiss();
    this.props.onPressSubmit(this.state.oldPassword, this.state.newPassword.password);
  };

  render() {
    const { props } = this;
    // Settled once for both uses below, so that the checklist and the primary button go by the
    // same rules. The old password only has to be filled in.
    const { username, validators = passwordValidatorsWithLabels(this.labels) } = props;
    const { newPassword, oldPassword } = this.state;
    return (
      <FormPage>
        <H1>{props.title}</H1>
        <BodyCopy>{props.subHeading}</BodyCopy>
        <CredentialField
          isMaskable
          label={props.oldPasswordLabel}
          onChangeText={(text) => this.setState({ oldPassword: text })}
          textContentType="password"
          value={oldPassword}
        />
        <NewPasswordFields
          confirmationTexts={props.confirmationTexts}
          onChange={(changed) => this.setState({ newPassword: changed })}
          passwordTexts={props.passwordTexts}
          username={username}
          validators={validators}
          value={newPassword}
        />
        <FormButtons
          isPrimaryDisabled={!oldPassword || !isNewPasswordValid(newPassword, username, validators)}
          onPrimaryButtonOnPress={this.onPressSubmit}
          onSecondaryButtonOnPress={props.onPressCancel}
          primaryButtonTitle={props.primaryButtonTitle}
          secondaryButtonTitle={props.secondaryButtonTitle}
        />
      </FormPage>
    );
  }
}

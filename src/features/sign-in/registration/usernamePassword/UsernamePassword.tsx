/*
 * Lets the member choose a user name and password, and stores them once the name is found to be
 * free. Typed values live in the local state and hide the stored ones until they are saved. A
 * refused name is remembered, which makes the fields show an error for as long as that name stands
 * there.
 */
import { Keyboard } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { capitalizeFirstLetter } from "../../../../app/shared/texts";
import { RegistrationActions } from "../../../../navigation/actions";
import { BodyCopy, FormButtons, H1 } from "../../../../ui";
import { FormPage } from "../../../common/forms";
import {
  areCredentialsValid,
  type CredentialRules,
  type Credentials,
  toCredentials,
} from "../../credentials/credentialRules";
import { leaveForLogin } from "../../shared/leaveForLogin";
import { isUsernameTaken } from "./isUsernameTaken";
import { UsernamePasswordFields } from "./UsernamePasswordFields";

interface State {
  /** What is typed and not saved yet. */
  credentials?: Credentials;
  /**
   * Compared with the typed name on each render: after "anna1" is refused, typing "anna12" removes
   * the error, and going back to "anna1" brings it back without a new request.
   */
  takenUsername?: string;
}

/** The step of registration in which the member chooses a user name and a password. */
export class UsernamePassword extends NavigableComponent<CredentialRules, State> {
  state: State = {};

  /** Once saved, they may be changed on the edit step too. */
  private get credentials() {
    return this.state.credentials ?? toCredentials(this.appState.registrationData);
  }

  private onPressContinue = this.guarded(async () => {
    // Taken before the await, so the name that was checked is the one stored, even if typing goes
    // on meanwhile.
    const { password, username } = this.credentials;
    Keyboard.dismiss();
    // Lets isUsernameTaken fall to false, so a second refusal of the same name is again a change
    // that the fields can react to.
    this.setState({ takenUsername: undefined });
    if (await isUsernameTaken(this, username)) return this.setState({ takenUsername: username });
    this.appStateActions.registration.setPassword(password);
    this.appStateActions.registration.setUsername(username);
    // Follows the two store calls, because from here on the getter reads the app state.
    this.setState({ credentials: undefined });
    this.navigate(RegistrationActions.USERNAME_PASSWORD_CONTINUE_PRESSED);
  });

  render() {
    const { buttonGroup, subHeading, userGreeting, userInputsContainer } = this.labels.registration.usernamePassword;
    // Goes into the greeting, where trim removes a space that an empty name may leave at either
    // end.
    const { firstName } = this.appState.registrationData.eligibility;
    const { credentials } = this;
    const { takenUsername } = this.state;
    // The button's check gets the same rules through this.props, so fields and button judge alike.
    const { passwordValidators, usernameValidators } = this.props;
    return (
      <FormPage>
        <H1>{formatText(userGreeting, capitalizeFirstLetter(firstName)).trim()}</H1>
        <BodyCopy>{subHeading}</BodyCopy>
        <UsernamePasswordFields
          fieldLabels={userInputsContainer}
          isUsernameTaken={credentials.username === takenUsername}
          onChange={(changed) => this.setState({ credentials: changed })}
          passwordValidators={passwordValidators}
          usernameValidators={usernameValidators}
          value={credentials}
        />
        <FormButtons
          {...buttonGroup}
          isPrimaryDisabled={!areCredentialsValid(credentials, this.labels, this.props)}
          onPrimaryButtonOnPress={this.onPressContinue}
          onSecondaryButtonOnPress={() => leaveForLogin(this)}
        />
      </FormPage>
    );
  }
}

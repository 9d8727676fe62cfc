/*
 * Lets the member change a whole registration as one local draft, and writes it to the app state
 * only on submit. Every change from the view is merged into the draft, whose validity decides
 * whether saving is possible. Submit first checks the user name, then stores the entries and
 * navigates on; a taken name ends it before anything is stored.
 */
import equal from "fast-deep-equal";
import { Keyboard } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { RegistrationActions } from "../../../../navigation/actions";
import { confirmLeaving } from "../../../common/forms";
import { isUsernameTaken } from "../usernamePassword/isUsernameTaken";
import { EditInformationView } from "./EditInformationView";
import { isDraftValid, type RegistrationDraft, startDraft } from "./RegistrationDraft";

interface State {
  draft: RegistrationDraft;
  takenUsername?: string;
}

/** All entries of a registration on one screen, to change them before they are sent. */
export class EditInformation extends NavigableComponent<object, State> {
  /**
   * Must stand above state, since field initialisers run in order and state starts from this same
   * object.
   */
  private readonly saved = startDraft(this.appState.registrationData);
  state: State = { draft: this.saved };

  componentDidMount() {
    this.setNavigationParams({ onPressBack: this.onPressCancel });
  }

  /**
   * Merges into the latest draft, so two changes in one batch are both kept.
   */
  private onChange = (change: Partial<RegistrationDraft>) =>
    this.setState(({ draft }) => ({ draft: { ...draft, ...change } }));

  /**
   * Compares by value: a letter typed and deleted again counts as no change.
   */
  private onPressCancel = () => confirmLeaving(!equal(this.state.draft, this.saved), () => this.navigateBack());

  private onPressSubmit = this.guarded(async () => {
    const { draft } = this.state;
    const { username } = draft.credentials;
    Keyboard.dismiss();
    this.trackEvent({ name: "Registration - Edit Information" }, "Submit");
    this.setState({ takenUsername: undefined });
    // Keeps the refused name, not a flag, so the message goes as soon as the typed name differs.
    if (await isUsernameTaken(this, username)) return this.setState({ takenUsername: username });
    this.save(draft);
    this.navigate(RegistrationActions.EDIT_YOUR_INFORMATION_SAVE_PRESSED);
  });

  private save({ accountRecovery, credentials, emailAddress, securityQuestions }: RegistrationDraft) {
    const { registration } = this.appStateActions;
    const { phoneNumber, phoneType } = accountRecovery ?? {};
    // Without both number and type, the stored recovery number is left as it is.
    if (phoneNumber && phoneType) registration.setAccountRecoveryNumber(phoneNumber, phoneType);
    registration.setEmail(emailAddress);
    registration.setPassword(credentials.password);
    registration.setSecurityQuestions(securityQuestions);
    registration.setUsername(credentials.username);
  }

  render() {
    const { draft, takenUsername } = this.state;
    return (
      <EditInformationView
        canSave={isDraftValid(draft, this.labels)}
        draft={draft}
        isUsernameTaken={draft.credentials.username === takenUsername}
        onChange={this.onChange}
        onPressCancel={this.onPressCancel}
        onPressSubmit={this.onPressSubmit}
      />
    );
  }
}

/*
 * Edits the recovery number together with its type, text or voice, and saves both in one request.
 * The state holds the value in the form and the value last saved; whether they differ decides if
 * Save is enabled and if there are unsaved changes. Adding and editing are the same form with
 * other texts, exported as two pages at the end.
 */
import equal from "fast-deep-equal";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { toPhoneDigits } from "../../../../app/shared/phoneNumbers";
import { ProfileActions } from "../../../../navigation/actions";
import { UPDATE_ACCOUNT_RECOVERY_NUMBER } from "../../../../network/endpoints";
import type { AccountRecoveryNumber } from "../../../../types";
import { RecoveryNumberForm } from "../../../common/forms";
import { EditPage } from "../../editing/EditPage";

interface Props {
  /** The number on file. */
  defaultAccountRecoveryNumber?: AccountRecoveryNumber;
  /**
   * Chooses the texts and nothing else: the request is the same for adding and editing.
   */
  isEdit?: boolean;
}

interface State {
  isSaved: boolean;
  /**
   * The number on file at first, then what the last successful save sent.
   */
  saved: AccountRecoveryNumber;
  value: AccountRecoveryNumber;
}

function getInitialState({ phoneNumber = "", phoneType }: AccountRecoveryNumber = {}): State {
  // The type on file may be "EMAIL", which the form neither offers nor sends.
  const isOffered = phoneType === "TEXT" || phoneType === "VOICE";
  // `saved` and `value` start as this one object, so an untouched form counts as unchanged
  // whatever the number on file looks like. A number with the type "EMAIL" keeps its digits and
  // starts with no type chosen.
  const value = { phoneNumber: toPhoneDigits(phoneNumber), phoneType: isOffered ? phoneType : undefined };
  return { isSaved: false, saved: value, value };
}

/** The page that adds or edits the recovery number. */
export class AccountRecoveryForm extends NavigableComponent<Props, State> {
  /**
   * Read once, when the form is created: a default that changes later doesn't reach the form.
   */
  state = getInitialState(this.props.defaultAccountRecoveryNumber);

  private getFormTexts() {
    const texts = this.labels.contactInformation.accountRecoveryNumber;
    const { addAccountRecovery: add, editAccountRecovery: edit } = texts;
    if (this.props.isEdit) {
      return {
        numberLabel: edit.formLabel,
        primaryButtonTitle: edit.primaryButtonLabel,
        secondaryButtonTitle: edit.secondaryButtonLabel,
        subHeading: edit.subHeading,
        textOptionLabel: edit.text,
        title: edit.screenTitle,
        voiceOptionLabel: edit.voice,
      };
    }
    // There is no numberLabel among the texts for adding, so RecoveryNumberForm gets none from
    // here.
    return {
      primaryButtonTitle: texts.saveButtonText,
      secondaryButtonTitle: texts.backButtonText,
      subHeading: add.subHeading,
      textOptionLabel: texts.radioOptionText,
      title: add.screenTitle,
      voiceOptionLabel: texts.radioOptionVoice,
    };
  }

  private onChange = (value: AccountRecoveryNumber) => this.setState({ value });

  /**
   * The value is read before the request, and the same one becomes `saved` afterwards. What the
   * member changes in the meantime therefore still counts as unsaved. When the request fails,
   * `saved` stays as it was and Save can be pressed again.
   */
  private onPressSave = this.guarded(async () => {
    const { value } = this.state;
    this.onDismissSuccess();
    await this.execute(UPDATE_ACCOUNT_RECOVERY_NUMBER, { payload: value });
    this.setState({ isSaved: true, saved: value });
  });

  private onDismissSuccess = () => this.setState({ isSaved: false });

  private goBack = () => this.navigate(ProfileActions.ACCOUNT_RECOVERY_NUMBER_PRESSED);

  render() {
    const { isSaved, saved, value } = this.state;
    // Compares by content, so typing the old number again makes the form unchanged. The comparison
    // counts keys as well: a value without phoneType would differ from one where it is undefined.
    const isChanged = !equal(value, saved);
    const texts = this.getFormTexts();
    return (
      <EditPage
        hasUnsavedChanges={isChanged}
        isBackGuarded={false}
        onDismissSuccess={this.onDismissSuccess}
        onLeave={this.goBack}
        successMessage={isSaved ? this.labels.contactInformation.accountRecoveryNumber.successMessage : undefined}
      >
        {(onPressCancel) => (
          <RecoveryNumberForm
            {...texts}
            hasBottomText={false}
            onChange={this.onChange}
            onPressCancel={onPressCancel}
            onPressContinue={this.onPressSave}
            saveEnabled={isChanged}
            value={value}
          />
        )}
      </EditPage>
    );
  }
}

export const ContactInfoAddAccountRecovery = () => <AccountRecoveryForm />;

/**
 * `isEdit` follows the spread, so it holds even when the props say otherwise.
 */
export const ContactInfoEditAccountRecovery = (props: Props) => <AccountRecoveryForm {...props} isEdit />;

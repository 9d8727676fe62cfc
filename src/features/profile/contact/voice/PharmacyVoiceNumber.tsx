/*
 * Edits the pharmacy's voice number, either in the bottom sheet or, when onLeave is given, as a
 * page. The state holds digits, and the formatted text is worked out at render. A save sends the
 * update and then waits for the owner's onSaved, so both steps belong to one guarded action.
 */
import { Keyboard } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { inputPhoneNumberFormatter, toPhoneDigits } from "../../../../app/shared/phoneNumbers";
import { UPDATE_MEMBER_PREFERENCES } from "../../../../network/endpoints";
import { EditSheet } from "../../../common/forms";
import { EditPage } from "../../editing/EditPage";
import { VoiceNumberForm } from "./VoiceNumberForm";

interface Props {
  /** For an owner that shows the form as a page and not in the sheet. */
  onLeave?: () => void;
  /** The owner reloads the number and closes the sheet. */
  onSaved: (phoneNumber: string) => Promise<void>;
  title: string;
  /** The number on file. */
  voiceInput?: string;
}

interface State {
  digits: string;
  /**
   * Turns true with the first change and stays so, even if the old number is typed back.
   */
  isEdited: boolean;
}

/** The form in the bottom sheet that adds or edits the pharmacy's voice number. */
export class PharmacyVoiceNumber extends BaseComponent<Props, State> {
  /**
   * Has to stand above state, because class fields are set in order and state reads it.
   */
  private readonly savedDigits = toPhoneDigits(this.props.voiceInput ?? "");
  state: State = { digits: this.savedDigits, isEdited: false };

  private onChangeVoiceInput = (text: string) => {
    const digits = toPhoneDigits(text);
    // Ten digits make a whole number, so the keyboard gives way to the buttons. "14045551234" also
    // counts as ten, as its leading 1 is dropped.
    if (digits.length === 10) Keyboard.dismiss();
    this.setState({ digits, isEdited: true });
  };

  private onPressSave = this.guarded(async () => {
    const pharmacySettings = { phoneNumber: this.state.digits };
    await this.execute(UPDATE_MEMBER_PREFERENCES, { payload: { pharmacySettings } });
    // Awaited so that a failure in the owner's reload also fails this save.
    await this.props.onSaved(pharmacySettings.phoneNumber);
  });

  render() {
    const { digits, isEdited } = this.state;
    const { buttonRow, inputField, subeading, validNumber } =
      this.labels.contactInfoVoiceNumbers.addPharmacyVoiceNumberView;
    const texts = {
      cancel: buttonRow.cancel,
      error: validNumber,
      label: inputField,
      save: buttonRow.submit,
      subHeading: subeading,
      title: this.props.title,
    };
    // Both frames call this with their own Cancel handler, so the form doesn't know which one
    // surrounds it.
    const renderForm = (onPressCancel: () => void) => (
      <VoiceNumberForm
        onChangeText={this.onChangeVoiceInput}
        onPressCancel={onPressCancel}
        onPressSave={this.onPressSave}
        saveEnabled={isEdited}
        texts={texts}
        value={inputPhoneNumberFormatter(digits)}
      />
    );
    const { onLeave } = this.props;
    // Compares digits with digits. Typing the old number back removes the question before leaving,
    // though Save stays enabled through isEdited.
    const hasUnsavedChanges = digits !== this.savedDigits;
    if (!onLeave) return <EditSheet hasUnsavedChanges={hasUnsavedChanges}>{renderForm}</EditSheet>;
    return (
      <EditPage hasUnsavedChanges={hasUnsavedChanges} onLeave={onLeave}>
        {renderForm}
      </EditPage>
    );
  }
}

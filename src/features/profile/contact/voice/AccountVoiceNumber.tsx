/*
 * Lets the member add or change the account's voice number on a page of its own. The number starts
 * from the member preferences in the app state, is kept as formatted text while it is typed, and
 * is reduced to digits when it is saved. EditPage supplies the Cancel handler and asks before
 * leaving while hasUnsavedChanges is true, so typing, blurring and saving each have to keep that
 * flag right.
 */
import { Keyboard } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { formatTenDigitNumber, onlyNumeric } from "../../../../app/shared/inputFilters";
import { inputPhoneNumberFormatter, isPhoneNumberInvalid } from "../../../../app/shared/phoneNumbers";
import { ProfileActions } from "../../../../navigation/actions";
import { UPDATE_MEMBER_PREFERENCES } from "../../../../network/endpoints";
import { EditPage } from "../../editing/EditPage";
import { getMemberPreferencesVoiceNumber, MemberPreferenceVoiceNumberTypes } from "./getMemberPreferencesVoiceNumber";
import { VoiceNumberForm } from "./VoiceNumberForm";

interface State {
  hasUnsavedChanges: boolean;
  isSaved: boolean;
  /** As the field shows it. */
  voiceNumber: string;
}

/** The page that adds or edits the voice number of the account. */
export class AccountVoiceNumber extends NavigableComponent<{ isEdit?: boolean }, State> {
  /**
   * Read once, when the page is created: later changes to the stored preferences don't overwrite
   * what the member is typing. Without a number on file the field starts from "".
   */
  state: State = {
    hasUnsavedChanges: false,
    isSaved: false,
    voiceNumber: formatTenDigitNumber(
      getMemberPreferencesVoiceNumber(MemberPreferenceVoiceNumberTypes.ACCOUNT, this.appState) ?? "",
    ),
  };

  private onChangeVoiceNumber = (text: string) =>
    this.setState({ hasUnsavedChanges: true, voiceNumber: inputPhoneNumberFormatter(text) });

  /** A number that the member has been told is wrong is not worth the question before leaving. */
  private onBlur = () => {
    // This lowers the flag for the moment only. The next keystroke raises it again, so a corrected
    // number is guarded once more.
    if (isPhoneNumberInvalid(this.state.voiceNumber)) this.setState({ hasUnsavedChanges: false });
  };

  private onPressSave = this.guarded(async () => {
    // The field's "(404) 555-0199" goes out as "4045550199".
    const phoneNumber = onlyNumeric(this.state.voiceNumber);
    this.trackEvent({ name: "ContactInfoEditVoiceNumbers" }, "save");
    // Takes down the banner of an earlier save first, so that it doesn't stand over a save that
    // then fails.
    this.onDismissSuccess();
    Keyboard.dismiss();
    // A failed request throws here and skips the next line, so the edit still counts as unsaved
    // and no success shows. The pharmacy's form leaves optIn out, and its request carries true.
    await this.execute(UPDATE_MEMBER_PREFERENCES, { payload: { optIn: false, zuvSettings: { phoneNumber } } });
    this.setState({ hasUnsavedChanges: false, isSaved: true });
  });

  private onDismissSuccess = () => this.setState({ isSaved: false });

  private goBack = () => this.navigate(ProfileActions.VOICE_NUMBERS_PRESSED);

  render() {
    const { hasUnsavedChanges, isSaved, voiceNumber } = this.state;
    const { addVoiceNumberView, editVoiceNumberView } = this.labels.contactInfoVoiceNumbers;
    // Both views use the same form and the same request; isEdit changes just the wording.
    const texts = this.props.isEdit ? editVoiceNumberView : addVoiceNumberView;
    const error = this.labels.profile.memberInformation.voiceNumber.errorText;
    return (
      <EditPage
        hasUnsavedChanges={hasUnsavedChanges}
        onDismissSuccess={this.onDismissSuccess}
        onLeave={this.goBack}
        successMessage={isSaved ? texts.success : undefined}
      >
        {(onPressCancel) => (
          <VoiceNumberForm
            onBlur={this.onBlur}
            onChangeText={this.onChangeVoiceNumber}
            onPressCancel={onPressCancel}
            onPressSave={this.onPressSave}
            texts={{ ...texts, error, label: texts.accountVoiceNumberInputFieldTitle, title: texts.heading }}
            value={voiceNumber}
          />
        )}
      </EditPage>
    );
  }
}

export const MedicaidContactInfoAddVoiceNumbers = () => <AccountVoiceNumber />;

export const MedicaidContactInfoEditVoiceNumbers = () => <AccountVoiceNumber isEdit />;

/*
 * Edits the contact methods of one pharmacy notice, along with the address and number they use.
 * The state holds the values being edited beside the saved ones, and the difference between the
 * two decides whether Save is enabled, whether leaving counts as losing changes, and which
 * payloads are sent. Payloads go out in order, and the saved copy moves on only after the last has
 * succeeded.
 */
import { Keyboard } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { toPhoneDigits } from "../../../app/shared/phoneNumbers";
import type { ActionWith } from "../../../navigation/actions";
import { UPDATE_MEMBER_PREFERENCES } from "../../../network/endpoints";
import { MemberPreferenceMethods, type MemberPreferenceTypes } from "../../../types";
import { EditPage } from "../editing/EditPage";
import { CommunicationPreferencesPagePharmacyView } from "./CommunicationPreferencesPagePharmacyView";
import { getUpdates, lacksDetail, type PharmacyChoices, withoutHiddenErrors } from "./pharmacyChoices";

type OpeningAction = ActionWith<{ preferences: MemberPreferenceMethods[] }>;

interface Props {
  /** The key of the page's texts. */
  label: "orderStatus" | "paymentNotifications" | "refillsAvailable" | "refillsAvailableReminder";
  memberPreferenceType: MemberPreferenceTypes;
  /**
   * Email and phone when omitted. A method that is not offered gets no switch, and its detail
   * cannot block saving.
   */
  offeredMethods?: MemberPreferenceMethods[];
}

interface State {
  choices: PharmacyChoices;
  isSaved: boolean;
  saved: PharmacyChoices;
}

/** E-mail and phone for one kind of pharmacy notice. It starts from the route's parameters and loads nothing. */
export class CommunicationPreferencesPagePharmacy extends NavigableComponent<Props, State> {
  /**
   * Computed once, while the instance is built, so parameters that change later do not reset the
   * edits.
   */
  state = this.getInitialState();

  private getInitialState(): State {
    // Missing parameters fall back to no methods and empty details.
    const { preferenceSettings = {}, preferences: methods = [] } = this.getNavigationParams<OpeningAction>();
    const { emailAddress = "", phoneNumber = "" } = preferenceSettings;
    // Address and number are normalised before they become the baseline, and the choices start as
    // this same object, so a freshly opened page has no changes. Edits make a copy and leave the
    // baseline alone.
    const saved = { emailAddress: emailAddress.trim(), methods, phoneNumber: toPhoneDigits(phoneNumber) };
    return { choices: saved, isSaved: false, saved };
  }

  /**
   * Used for both the Save button and the submit, so that what enables saving is also what gets
   * sent. A hidden invalid detail is replaced by the saved one first, and so does not count as a
   * change.
   */
  private getChanges() {
    const { saved } = this.state;
    const choices = withoutHiddenErrors(this.state.choices, saved);
    return { choices, updates: getUpdates(choices, saved, this.props.memberPreferenceType) };
  }

  /**
   * Merges into the latest state rather than the last rendered one, so two changes in quick
   * succession are both kept.
   */
  private onChange = (change: Partial<PharmacyChoices>) =>
    this.setState(({ choices }) => ({ choices: { ...choices, ...change } }));

  private onPressSubmit = this.guarded(async () => {
    const { choices, updates } = this.getChanges();
    this.onDismissSuccess();
    // One at a time, because a later payload may depend on a detail that an earlier one puts on
    // file. A failure throws out of the loop: the rest are not sent, the baseline stays, and the
    // next press starts the list again.
    for (const payload of updates) await this.execute(UPDATE_MEMBER_PREFERENCES, { payload });
    Keyboard.dismiss();
    // Stores the cleaned choices in both places. The comparison then finds no changes, and a
    // hidden invalid entry is replaced by the saved value when its switch goes on again.
    this.setState({ choices, isSaved: true, saved: choices });
  });

  private onDismissSuccess = () => this.setState({ isSaved: false });

  private goBack = () => this.navigateBack();

  render() {
    const { label, offeredMethods = [MemberPreferenceMethods.EMAIL, MemberPreferenceMethods.PHONE] } = this.props;
    const { choices, isSaved } = this.state;
    const texts = this.labels.pharmacy.communicationPreferences;
    const isChanged = this.getChanges().updates.length > 0;
    return (
      <EditPage
        hasUnsavedChanges={isChanged}
        isEditScreen
        onDismissSuccess={this.onDismissSuccess}
        onLeave={this.goBack}
        successMessage={isSaved ? texts.successBanner.body : undefined}
        successTitle={texts.successBanner.title}
      >
        {(onPressCancel) => (
          <CommunicationPreferencesPagePharmacyView
            choices={choices}
            header={texts[label].header}
            offeredMethods={offeredMethods}
            onChange={this.onChange}
            onPressCancel={onPressCancel}
            onPressSubmit={this.onPressSubmit}
            saveEnabled={isChanged && !lacksDetail(choices, offeredMethods)}
            subheader={texts[label].subheader}
          />
        )}
      </EditPage>
    );
  }
}

/*
 * Lists the account's voice number and, when the pharmacy features are on, the pharmacy's. Both
 * are read from the member preferences in the app state, which are fetched again through
 * LoadOnFocus. The account's number is edited on another page, so its change arrives with the next
 * load. The pharmacy's is edited in a bottom sheet over this page, so the page has to fetch the
 * preferences itself after a save, close the sheet and show the banner.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { DrawerHandler } from "../../../../app/shared/handlers/DrawerHandler";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import { ProfileActions } from "../../../../navigation/actions";
import { GET_MEMBER_PREFERENCES } from "../../../../network/endpoints";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { ContactInfoField } from "../ContactInfoField";
import { ContactInfoPage } from "../ContactInfoPage";
import { getMemberPreferencesVoiceNumber, MemberPreferenceVoiceNumberTypes } from "./getMemberPreferencesVoiceNumber";
import { PharmacyVoiceNumber } from "./PharmacyVoiceNumber";

const { ACCOUNT, MEDICAID_PHARMACY } = MemberPreferenceVoiceNumberTypes;

interface State {
  successMessage?: string;
}

/** The voice numbers of the account and the pharmacy. The first has a page for its form, the second the sheet. */
export class ContactInfoVoiceNumbers extends NavigableComponent<object, State> {
  state: State = {};

  private load = () =>
    this.execute(GET_MEMBER_PREFERENCES).then(this.appStateActions.memberCommunications.setMemberPreferences);

  /**
   * A number means edit, and undefined or "" means add. That choice sets the title, the success
   * text and the tracked event names together.
   */
  private openPharmacyForm(voiceInput?: string) {
    const { addPharmacyVoiceNumberView, editPharmacyVoiceNumberView } = this.labels.contactInfoVoiceNumbers;
    const { success, title } = voiceInput ? editPharmacyVoiceNumberView : addPharmacyVoiceNumberView;
    const verb = voiceInput ? "Edit" : "Add";
    // PharmacyVoiceNumber awaits this after its update has gone through. The order matters: a
    // failed reload throws before the sheet is closed and the banner is set, so the member stays
    // in the form and can press Save again.
    const onSaved = async () => {
      this.onDismissSuccess();
      // The reload finishes before the state is written, so the list already holds the new number
      // when the sheet goes away.
      this.appStateActions.memberCommunications.setMemberPreferences(await this.execute(GET_MEMBER_PREFERENCES));
      this.trackEvent({ name: `${verb} Pharmacy Bottom Drawer closed` });
      DrawerHandler.hide();
      this.setState({ successMessage: success });
    };
    this.trackEvent({ name: `${verb} a pharmacy number` });
    DrawerHandler.show({
      accessibilityLabel: title,
      content: <PharmacyVoiceNumber onSaved={onSaved} title={title} voiceInput={voiceInput} />,
    });
  }

  /**
   * The text doubles as the switch: without a message the banner is hidden.
   */
  private onDismissSuccess = () => this.setState({ successMessage: undefined });

  render() {
    const texts = this.labels.contactInfoVoiceNumbers;
    // The stored value is formatted for the list but handed to the sheet as it is, since the sheet
    // reduces it to digits itself.
    const pharmacyNumber = getMemberPreferencesVoiceNumber(MEDICAID_PHARMACY, this.appState);
    return (
      <ContactInfoPage
        onDismissSuccess={this.onDismissSuccess}
        subHeading={texts.subHeading}
        successMessage={this.state.successMessage}
        title={texts.screenTitle}
      >
        <LoadOnFocus load={this.load} message={this.labels.loadFailure.profile}>
          {() => (
            <>
              <ContactInfoField
                addText={texts.addAccountVoiceNumber}
                field={formatPhoneNumber(getMemberPreferencesVoiceNumber(ACCOUNT, this.appState))}
                heading={texts.accountVoiceNumber}
                onPressAdd={() => this.navigate(ProfileActions.ADD_VOICE_NUMBERS_PRESSED)}
                onPressEdit={() => this.navigate(ProfileActions.EDIT_VOICE_NUMBERS_PRESSED)}
              />
              {this.features.isRendered([FeatureNames.PHARMACY, FeatureNames.PHARMACY_PBM]) && (
                <ContactInfoField
                  addText={texts.addPharmacyVoiceNumber}
                  field={formatPhoneNumber(pharmacyNumber)}
                  heading={texts.voicePharmacyNumber}
                  onPressAdd={() => this.openPharmacyForm()}
                  onPressEdit={() => this.openPharmacyForm(pharmacyNumber)}
                />
              )}
            </>
          )}
        </LoadOnFocus>
      </ContactInfoPage>
    );
  }
}

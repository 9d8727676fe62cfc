/*
 * Shows the account recovery number held in the app state and leads to the page that adds or edits
 * it. Loading writes the fetched profile to the app state, and render reads from there, so the
 * response itself never reaches the field directly. When a number is on file, it travels to the
 * edit page as a navigation parameter.
 */
import equal from "fast-deep-equal";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { inputPhoneNumberFormatter } from "../../../../app/shared/phoneNumbers";
import { ProfileActions } from "../../../../navigation/actions";
import { GET_MEMBER_PROFILE } from "../../../../network/endpoints";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { ContactInfoField } from "../ContactInfoField";
import { ContactInfoPage } from "../ContactInfoPage";

/** The number that gets security codes. */
export class ContactInfoAccountRecovery extends NavigableComponent {
  private load = () =>
    this.execute(GET_MEMBER_PROFILE).then((profile) => {
      // Compares by content, so a reloaded profile with the same values isn't written to the state
      // again.
      if (!equal(profile, this.appState.memberProfile)) this.appStateActions.memberProfile.setMemberProfile(profile);
    });

  private onPressAdd = () => this.navigate(ProfileActions.ADD_ACCOUNT_RECOVERY_NUMBER_PRESSED);

  private onPressEdit = () => {
    const { accountRecoveryNumber } = this.appState.memberProfile;
    this.navigate(ProfileActions.EDIT_ACCOUNT_RECOVERY_NUMBER_PRESSED, { accountRecoveryNumber });
  };

  render() {
    const texts = this.labels.contactInformation.accountRecoveryNumber;
    // A profile without a recovery number gives "" here, which selects the neutral heading below.
    const { phoneNumber = "", phoneType } = this.appState.memberProfile.accountRecoveryNumber ?? {};
    // Any type but VOICE, an absent one included, gets the text heading.
    const headingByType = phoneType === "VOICE" ? texts.sectionHeaderVoice : texts.sectionHeaderText;
    return (
      <ContactInfoPage subHeading={texts.subHeading} title={texts.screenTitle}>
        <LoadOnFocus load={this.load} message={this.labels.loadFailure.profile}>
          {() => (
            <ContactInfoField
              addText={texts.noNumberFound}
              field={inputPhoneNumberFormatter(phoneNumber)}
              heading={phoneNumber ? headingByType : texts.sectionHeader}
              onPressAdd={this.onPressAdd}
              onPressEdit={this.onPressEdit}
            />
          )}
        </LoadOnFocus>
      </ContactInfoPage>
    );
  }
}

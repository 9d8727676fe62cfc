/*
 * Lists the account and pharmacy addresses and opens the form for either one in the bottom sheet.
 * Both addresses are kept in this component's state, which setAddresses fills from
 * GET_MEMBER_PREFERENCES, on focus through LoadOnFocus and again after a save. The form sends the
 * update itself and then awaits onSaved here, which reloads the list, closes the sheet and sets
 * the banner's message.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { DrawerHandler } from "../../../../app/shared/handlers/DrawerHandler";
import { GET_MEMBER_PREFERENCES } from "../../../../network/endpoints";
import type { MemberPreferences } from "../../../../types";
import { EmailType } from "../../../../types/middleware/member";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { ContactInfoField } from "../ContactInfoField";
import { ContactInfoPage } from "../ContactInfoPage";
import { ContactInfoEmailAddressFields } from "./ContactInfoEmailAddressFields";
import { getEmailFormTexts } from "./getEmailFormTexts";

/**
 * An address that is undefined or empty counts as not on file. A successMessage shows the banner,
 * and undefined takes it away.
 */
interface State {
  accountEmailAddress?: string;
  pharmacyEmailAddress?: string;
  successMessage?: string;
}

const page = { name: "MedicaidContactInfoEmailAddresses" };
/**
 * The words for the event names: the type SECURITY is the address of the account.
 */
const eventNames = { [EmailType.PHARMACY]: "Pharmacy", [EmailType.SECURITY]: "Account" };

/** The e-mail addresses of the account and the pharmacy. Their forms open in the bottom sheet. */
export class MedicaidContactInfoEmailAddresses extends NavigableComponent<object, State> {
  state: State = {};

  /**
   * The account's address is in zuvSettings, the pharmacy's in commercialSettings. Trimming turns
   * an address of blanks into an empty string: "  " becomes "", and the pharmacy address is then
   * offered for adding and not for editing.
   */
  private setAddresses = ({ commercialSettings, zuvSettings }: MemberPreferences) =>
    this.setState({
      accountEmailAddress: zuvSettings.emailAddress?.trim(),
      pharmacyEmailAddress: commercialSettings.emailAddress?.trim(),
    });

  /**
   * Returns the promise, so that LoadOnFocus learns when the load has finished or failed.
   */
  private load = () => this.execute(GET_MEMBER_PREFERENCES).then(this.setAddresses);

  /**
   * Whether there is an address decides between adding and editing, in the event, the sheet's
   * title and the form alike. With PHARMACY and "" the event reads "Add Pharmacy Email Address
   * textlink pressed".
   */
  private openForm(type: EmailType, emailAddress?: string) {
    this.trackEvent(page, `${emailAddress ? "Edit" : "Add"} ${eventNames[type]} Email Address textlink pressed`);
    DrawerHandler.show({
      accessibilityLabel: getEmailFormTexts(this.labels, type, Boolean(emailAddress)).title,
      content: (
        <ContactInfoEmailAddressFields
          emailAddress={emailAddress}
          onSaved={(successMessage) => this.onSaved(type, successMessage)}
          type={type}
        />
      ),
    });
  }

  /**
   * The form awaits this after its update has succeeded. An earlier banner goes first, so it can't
   * be taken for the answer to this save. The reload is awaited before the sheet is hidden, so the
   * list already has the new address when the member sees it again, and the new message comes
   * last.
   */
  private async onSaved(type: EmailType, successMessage: string) {
    this.onDismissSuccess();
    this.setAddresses(await this.execute(GET_MEMBER_PREFERENCES));
    this.trackEvent(page, `Submit ${eventNames[type]} Email Address button Pressed`);
    DrawerHandler.hide();
    this.setState({ successMessage });
  }

  private onDismissSuccess = () => this.setState({ successMessage: undefined });

  render() {
    // The pharmacy address is kept in the state even when PHARMACY is off; only its field is left
    // out below.
    const { accountEmailAddress, pharmacyEmailAddress, successMessage } = this.state;
    const texts = this.labels.contactInformation.emailAddress;
    return (
      <ContactInfoPage
        onDismissSuccess={this.onDismissSuccess}
        subHeading={texts.subHeading}
        successMessage={successMessage}
        title={texts.screenTitle}
      >
        <LoadOnFocus load={this.load} message={this.labels.loadFailure.profile}>
          {() => (
            <>
              <ContactInfoField
                addText={texts.noAccountEmailAddressFound}
                field={accountEmailAddress}
                heading={texts.accountEmailSectionHeader}
                onPressAdd={() => this.openForm(EmailType.SECURITY)}
                onPressEdit={() => this.openForm(EmailType.SECURITY, accountEmailAddress)}
              />
              {this.features.isRendered(FeatureNames.PHARMACY) && (
                <ContactInfoField
                  addText={texts.noPharmacyEmailAddressFound}
                  field={pharmacyEmailAddress}
                  heading={texts.accountPharmacyEmailSectionHeader}
                  onPressAdd={() => this.openForm(EmailType.PHARMACY)}
                  onPressEdit={() => this.openForm(EmailType.PHARMACY, pharmacyEmailAddress)}
                />
              )}
            </>
          )}
        </LoadOnFocus>
      </ContactInfoPage>
    );
  }
}

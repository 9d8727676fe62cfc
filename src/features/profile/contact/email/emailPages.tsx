/*
 * Offers the account's e-mail form as two pages, one to add and one to edit. Neither passes
 * `onSaved`, so the form shows its own banner.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { getMemberPreferencesEmail, MemberPreferenceEmailTypes } from "../../../../app/shared/memberContext";
import { EmailType } from "../../../../types/middleware/member";
import { ContactInfoEmailAddressFields } from "./ContactInfoEmailAddressFields";

export const ContactInfoAddEmailAddress = () => <ContactInfoEmailAddressFields type={EmailType.SECURITY} />;

export class ContactInfoEditEmailAddress extends BaseComponent {
  render() {
    // Taken from the app state without a request. If it is empty, the form shows the texts for
    // adding.
    const emailAddress = getMemberPreferencesEmail(MemberPreferenceEmailTypes.ACCOUNT, this.appState);
    return <ContactInfoEmailAddressFields emailAddress={emailAddress} type={EmailType.SECURITY} />;
  }
}

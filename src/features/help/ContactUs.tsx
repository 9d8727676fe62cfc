/*
 * Lays out the contact details on a `HelpPage`: a sentence with an e-mail and a phone link inside
 * it, then the postal address under its own heading. All texts, the address and the number
 * included, come from the labels.
 */
import { type TextStyle, View } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { formatPhoneNumber } from "../../app/shared/phoneNumbers";
import { BodyCopy, EmailLink, H1, H5, PhoneLink } from "../../ui";
import { HelpPage } from "./HelpPage";

export interface ContactUsStyleSchema {
  mailingAddress: TextStyle;
  sectionHeader: TextStyle;
}

export const defaultStyle: StyleFunction<ContactUsStyleSchema> = () => ({
  mailingAddress: { marginTop: 5 },
  sectionHeader: { fontSize: 16, marginTop: 30 },
});

/** How a member reaches the plan by e-mail, phone and post. */
export class ContactUs extends StyledComponent<object, ContactUsStyleSchema> {
  name = "ContactUs";
  defaultStyle = defaultStyle;

  render() {
    // `emailPhone` is a format whose places are filled in order, the e-mail link first and the
    // phone link second; a translation has to keep to that. The link gets the number as stored,
    // and the reader sees it formatted.
    const { howToReach, title } = this.labels.contactUs;
    const { emailAddress, emailPhone, mailingAddress, phone } = howToReach;
    // Renamed because `mailingAddress` already holds the labels.
    const { mailingAddress: address, sectionHeader } = this.style;
    return (
      <HelpPage>
        <H1>{title}</H1>
        <BodyCopy>
          {this.formatLabel(
            emailPhone,
            <EmailLink emailAddress={emailAddress} key="email">
              {emailAddress}
            </EmailLink>,
            <PhoneLink key="phone" phoneNumber={phone}>
              {formatPhoneNumber(phone)}
            </PhoneLink>,
          )}
        </BodyCopy>
        <View>
          <H5 style={{ h5: sectionHeader }}>{mailingAddress.title}</H5>
          <BodyCopy style={{ bodyCopy: address }}>{mailingAddress.content}</BodyCopy>
        </View>
      </HelpPage>
    );
  }
}

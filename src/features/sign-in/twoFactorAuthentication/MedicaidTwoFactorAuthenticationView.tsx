/*
 * Draws the choice of contacts for the one-time code, grouped by channel, with a link to another
 * way and the two form buttons. It keeps no state of its own: a pressed option goes out through
 * onPressTwoFactorOption, and the choice comes back as selectedContact, which marks the radio
 * button, enables the primary button and picks its title. What the buttons and the link lead to is
 * up to the callbacks.
 */
import { View } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { noLetters } from "../../../app/shared/inputFilters";
import { hideAndFormatPhoneNumber } from "../../../app/shared/phoneNumbers";
import type { TwoFactorAuthenticationContactInfo } from "../../../types";
import { MiddlewareTypes } from "../../../types/middleware";
import { AddTextLink, BodyCopy, FormButtons, H1, H2, H5, HorizontalRule, MenuItem, RadioMenuItem } from "../../../ui";
import { IconNames } from "../../../ui/theme/IconNames";
import { FormPage } from "../../common/forms/FormPage";
import { defaultStyle, type TwoFactorAuthenticationStyleSchema } from "./MedicaidTwoFactorAuthentication.style";

interface Props {
  contacts: TwoFactorAuthenticationContactInfo[];
  firstName?: string;
  /**
   * Picks the look of the link; onPressLink serves both looks, so the owner must keep the flag and
   * the callback in step.
   */
  hasSecurityQuestionLink: boolean;
  onPressCancel: () => void;
  onPressLink: () => void;
  onPressSubmit: () => void;
  onPressTwoFactorOption: (contact: TwoFactorAuthenticationContactInfo) => void;
  /**
   * Matched by contact value and channel, not by object. The same number may stand under text and
   * voice, and the value alone would mark both.
   */
  selectedContact?: TwoFactorAuthenticationContactInfo;
}

const { EMAIL, TEXT, VOICE } = MiddlewareTypes.ContactInfoSubType;

/**
 * The order here is the order on the page, whatever the order of the contacts. The plural and
 * singular entries are keys of the radioButtons labels, and "as const" keeps them literal so that
 * the lookup can be type-checked.
 */
const sections = [
  { channel: TEXT, icon: IconNames.APP_MAIN_NAVIGATE_CONTACT_US_ICON, plural: "textPlural", singular: "textSingular" },
  { channel: VOICE, icon: IconNames.PHONE_ICON, plural: "phonePlural", singular: "phoneSingular" },
  { channel: EMAIL, icon: IconNames.MESSAGE_SENT, plural: "emailPlural", singular: "emailSingular" },
] as const;

/** A phone number shows only its last four digits. */
const nameOf = ({ contact = "", phoneType }: TwoFactorAuthenticationContactInfo) =>
  phoneType === EMAIL ? contact : hideAndFormatPhoneNumber(noLetters(contact).slice(-10));

export class MedicaidTwoFactorAuthenticationView extends StyledComponent<Props, TwoFactorAuthenticationStyleSchema> {
  name = "TwoFactorAuthentication";
  defaultStyle = defaultStyle;

  /**
   * An arrow function, because render hands it to sections.map without its object and it still
   * needs this. Within a section the contact value is the React key, so a value should occur once
   * per channel.
   */
  private renderSection = ({ channel, icon, plural, singular }: (typeof sections)[number]) => {
    const { contacts, onPressTwoFactorOption, selectedContact } = this.props;
    const { radioButtons } = this.labels.twoFactorAuthentication;
    const options = contacts.filter(({ phoneType }) => phoneType === channel);
    // A channel without contacts gets no heading. This also guards options[0] below, which would
    // be undefined for an empty list.
    if (options.length === 0) return null;
    // Text and voice numbers count together: both are the member's phone numbers.
    const alike = contacts.filter(({ contactType }) => contactType === options[0].contactType);
    // With one text and one voice entry of contactType PHONE, alike holds two, so both headings
    // are plural although each section lists one option. A single e-mail address gives one and the
    // singular heading.
    const title = radioButtons[alike.length > 1 ? plural : singular];
    return (
      <View accessibilityLabel={title} accessibilityRole="radiogroup" key={channel}>
        <View style={this.style.sectionTitle}>
          {this.getIcon(icon, { accessible: false, "aria-hidden": true, style: this.style.sectionIcon })}
          <H5>{title}</H5>
        </View>
        {options.map((option) => (
          <RadioMenuItem
            isSelected={option.contact === selectedContact?.contact && channel === selectedContact?.phoneType}
            key={option.contact}
            label={nameOf(option)}
            onPress={() => onPressTwoFactorOption(option)}
            style={{ optionText: this.style.contact }}
          />
        ))}
      </View>
    );
  };

  private renderLink() {
    const { hasSecurityQuestionLink, onPressLink } = this.props;
    const { addRecoveryNumber, securityQuestionLink } = this.labels.twoFactorAuthentication;
    if (!hasSecurityQuestionLink) return <AddTextLink field={addRecoveryNumber} onPressAdd={onPressLink} />;
    return (
      <View>
        <MenuItem
          iconRight={IconNames.LIST_ITEM_NAVIGATE_ICON}
          onPress={onPressLink}
          style={{ rootContainer: this.style.linkContainer, titleContainer: this.style.linkTitleContainer }}
          title={securityQuestionLink}
        />
        <HorizontalRule />
      </View>
    );
  }

  /**
   * The primary button needs a selected contact with a non-empty value; an entry without one can
   * be marked but not submitted. Until a voice contact is selected, the button carries the title
   * for sending a code.
   */
  render() {
    const { firstName, onPressCancel, onPressSubmit, selectedContact } = this.props;
    const texts = this.labels.twoFactorAuthentication;
    return (
      <FormPage>
        <H1>{formatText(texts.headerInfo, firstName).trim()}</H1>
        <BodyCopy>{texts.subHeading}</BodyCopy>
        <View style={this.style.selectionHeading}>
          <H2 isDark>{texts.selectionHeading}</H2>
        </View>
        {sections.map(this.renderSection)}
        {this.renderLink()}
        <FormButtons
          isPrimaryDisabled={!selectedContact?.contact}
          onPrimaryButtonOnPress={onPressSubmit}
          onSecondaryButtonOnPress={onPressCancel}
          primaryButtonTitle={
            selectedContact?.phoneType === VOICE ? texts.primaryButtonPhoneTitle : texts.primaryButtonCodeTitle
          }
          secondaryButtonTitle={texts.textCancelLinkText}
        />
      </FormPage>
    );
  }
}

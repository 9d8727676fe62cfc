/*
 * Exhibits of the text links, alone, inside a paragraph and with icons. The variants differ by
 * boolean props, and no press handler is passed, so what a press does is left to the components.
 */
import { AddTextLink, BodyCopy, EmailLink, IconTextLink, PhoneLink, TextLink } from "../../ui";
import { IconNames } from "../../ui/theme/IconNames";
import type { Exhibits } from "../Exhibit";

export const links: Exhibits = {
  TextLink: () => <TextLink>Forgot username or password?</TextLink>,
  "TextLink, small": () => <TextLink smallText>Forgot username or password?</TextLink>,
  "TextLink, warning": () => <TextLink alternateColor>Cancel</TextLink>,
  "TextLink, disabled": () => <TextLink isDisabled>Forgot username or password?</TextLink>,
  "TextLink in a paragraph": () => (
    <BodyCopy>
      You can read <TextLink>how we use and protect the health information of our members</TextLink> at any time, or
      call <PhoneLink>1-800-555-0100</PhoneLink>.
    </BodyCopy>
  ),
  PhoneLink: () => <PhoneLink>1-800-555-0100 (TTY 711)</PhoneLink>,
  // The address is given twice, once as the prop and once as the visible text, so a change has to
  // be made in both places.
  EmailLink: () => <EmailLink emailAddress="help@plan.example">help@plan.example</EmailLink>,
  // Takes its text through field, where the other links here take children.
  AddTextLink: () => <AddTextLink field="Add another phone number" />,
  IconTextLink: () => <IconTextLink iconName={IconNames.FIND_CURRENT_LOCATION}>Use my current location</IconTextLink>,
  "IconTextLink, icon at the right": () => (
    <IconTextLink iconName={IconNames.EXTERNAL_LINK} isIconRight>
      Visit the website of your state
    </IconTextLink>
  ),
  "IconTextLink, disabled": () => (
    <IconTextLink iconName={IconNames.FIND_CURRENT_LOCATION} isDisabled>
      Use my current location
    </IconTextLink>
  ),
};

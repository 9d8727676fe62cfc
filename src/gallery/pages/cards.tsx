/*
 * Shows the card components with fixed contents and no state. The Card entries cover different
 * sets of optional props: an image with a press action, a footer with a warning, and texts too
 * long for their line. Icons and images are given by name from the theme's enums, not as files.
 */
import { CallUsSection, Card, ContactCard, FlatCardContainer } from "../../ui";
import { IconNames } from "../../ui/theme/IconNames";
import { ImageNames } from "../../ui/theme/ImageNames";
import type { Exhibits } from "../Exhibit";

/**
 * One array item for each line of text. The first card of FlatCardContainer uses it through the
 * shorthand `content`, so renaming it means changing that entry too.
 */
const content = ["100 Peachtree Street", "Atlanta, GA 30303"];

export const cards: Exhibits = {
  Card: () => (
    <Card
      content={["Show your card at the doctor's office."]}
      leftImageName={ImageNames.CARD_ID_CARD}
      onCardPress={() => {}}
      onCardPressLabel="View your ID card"
      rightIconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
      title="ID card"
    />
  ),
  "Card, footer and warning": () => (
    <Card
      alertMessage="This card expires in 10 days."
      alertType="warning"
      content={["Visa ending in 4242"]}
      footerIconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
      footerText="Change"
      leftIconName={IconNames.PAYMENT_CARD_ICON}
      subTitle="Default"
      title="Payment method"
    />
  ),
  "Card, cut texts": () => (
    <Card
      content={["Everything that does not fit into the one line that this text may take is left out."]}
      ellipsizeMode="tail"
      title="A title that is far too long for one line of a card"
    />
  ),
  // Two cards with different numbers of content lines, two and one, to show them side by side in
  // one container.
  FlatCardContainer: () => (
    <FlatCardContainer
      cards={[
        { content, icon: IconNames.MAP_MARKER_ICON, title: "Corner Pharmacy" },
        { content: ["Open until 9 PM"], icon: IconNames.INPUT_DATE_PICKER_ICON, title: "Hours" },
      ]}
    />
  ),
  ContactCard: () => <ContactCard contactName="Dana" department="Member Services" greeting="You are chatting with" />,
  CallUsSection: () => <CallUsSection />,
};

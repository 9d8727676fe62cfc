/*
 * Shows one of two help texts in a dialog, chosen by `topic`. The account text is a fixed label,
 * while the text about shipping addresses is put together from labels, a phone link and a TTY
 * number. Both buttons and the dialog's own closing go through `onClose`, so the parent decides
 * when it disappears.
 */
import { Text } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import { BodyCopy, DialogBox, PhoneLink } from "../../../../ui";

export type HelpTopic = "accountAddress" | "shippingAddresses";

interface Props {
  onClose: () => void;
  phoneNumber: string;
  topic: HelpTopic;
}

/** The dialog that tells how to change an address which the app can't change. */
export class AddressHelp extends BaseComponent<Props> {
  /**
   * Returns an array of strings and elements that React renders in a row. The two elements carry
   * keys because they are array children.
   */
  private renderShippingHelp() {
    const { addNew, easiestWayToMakeChanges, ifNotAnOption, tty } = this.labels.addresses.overlayContent;
    const phoneLink = (
      <PhoneLink isUnderlined key="phone">
        {formatPhoneNumber(this.props.phoneNumber)}
      </PhoneLink>
    );
    const ttyNumber = (
      <Text accessibilityLabel={tty.accessibilityLabel} key="tty">
        {tty.text}
      </Text>
    );
    // The space at the end separates this sentence from the next one, as nothing else is put
    // between array entries.
    return [
      `${formatText(easiestWayToMakeChanges, addNew)} `,
      ...this.formatLabel(ifNotAnOption, phoneLink, ttyNumber),
    ];
  }

  render() {
    const { onClose, topic } = this.props;
    const { changeInfoLink, changeInfoOverlay, needChanges, overlay } = this.labels.addresses;
    const isAboutAccount = topic === "accountAddress";
    return (
      <DialogBox
        accessibilityLabel={isAboutAccount ? changeInfoLink : needChanges.label}
        onClose={onClose}
        primaryMethod={onClose}
        primaryText={overlay.primaryText}
      >
        {({ Buttons }) => (
          <>
            <BodyCopy>{isAboutAccount ? changeInfoOverlay.overlayText : this.renderShippingHelp()}</BodyCopy>
            <Buttons />
          </>
        )}
      </DialogBox>
    );
  }
}

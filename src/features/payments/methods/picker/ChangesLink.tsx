/*
 * Shows a link whose press builds a message and passes it to the global modal handler. The message
 * joins two label templates, with the phone link and the TTY number set into the second.
 */
import { Text } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { GlobalModalHandler } from "../../../../app/shared/handlers/GlobalModalHandler";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import { IconTextLink, PhoneLink } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";

/** Opens the dialog that tells how to change or delete a method. */
export class ChangesLink extends BaseComponent<{ helpNumber: string }> {
  private onPress = () => {
    const { overlay, overlayContent } = this.labels.pharmacy.changePaymentMethods;
    const { addNew, howToMakeChanges, notAnOption, tty } = overlayContent;
    // This element and the next end up in the bodyText array, where React needs a key to tell
    // siblings apart.
    const phoneLink = (
      <PhoneLink isUnderlined key="phone">
        {formatPhoneNumber(this.props.helpNumber)}
      </PhoneLink>
    );
    // Has its own spoken label, as the written form may not read well aloud.
    const ttyText = (
      <Text accessibilityLabel={tty.accessibilityLabel} key="tty">
        {tty.text}
      </Text>
    );
    // formatLabel returns a list of parts, so both results are spread into one flat array with a
    // space between the sentences.
    GlobalModalHandler.show({
      bodyText: [
        ...this.formatLabel(howToMakeChanges, addNew),
        " ",
        ...this.formatLabel(notAnOption, phoneLink, ttyText),
      ],
      primaryButtonTitle: overlay.primaryText,
    });
  };

  render() {
    return (
      <IconTextLink iconName={IconNames.LIST_ITEM_NAVIGATE_ICON} isIconRight onPress={this.onPress}>
        {this.labels.pharmacy.changePaymentMethods.link.label}
      </IconTextLink>
    );
  }
}

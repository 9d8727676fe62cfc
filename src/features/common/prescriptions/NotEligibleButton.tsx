/*
 * Renders a button in the look of the prescription row that opens a popup with the pharmacy's help
 * number. The number and the texts are looked up on each press, so they match the app state of
 * that moment. The popup shows the number as a link inside its text, and offers a call button when
 * the number can be dialled.
 */
import { Pressable, Text } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { GlobalModalHandler } from "../../../app/shared/handlers/GlobalModalHandler";
import { contextSpecificLabels } from "../../../app/shared/memberContext";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import { PhoneLink } from "../../../ui";
import { callPhoneNumber, canDial } from "../../../ui/links/phoneFunctions";
import { IconNames } from "../../../ui/theme";
import type { MedicaidPrescriptionItemStyleSchema } from "./MedicaidPrescriptionItem.style";
import { getPharmacyHelpNumber } from "./pharmacyHelpNumber";

/** Stands for the cart button of a specialty prescription that is refilled by phone only. */
export class NotEligibleButton extends BaseComponent<{ rowStyle: MedicaidPrescriptionItemStyleSchema }> {
  private onPress = () => {
    const texts = this.labels.pharmacy.prescriptions.notEligiblePopUp;
    const number = getPharmacyHelpNumber(this);
    const body = contextSpecificLabels(texts, this.appState.memberContext);
    // `canDial` guards the handler and both button titles together: spreading false adds nothing,
    // so a number that can't be dialled leaves just the title and the text.
    GlobalModalHandler.show({
      bodyText: this.formatLabel(body, <PhoneLink key="number">{formatPhoneNumber(number)}</PhoneLink>),
      title: texts.popUpHeader,
      ...(canDial(number) && {
        onPressPrimaryButton: () => callPhoneNumber(number),
        primaryButtonTitle: texts.primayButtonText,
        secondaryButtonTitle: texts.secondaryButton,
      }),
    });
  };

  render() {
    const { notEligible } = this.labels.pharmacy.rapidRefill.details.prescriptionItem;
    // `notEligibleText` comes last in the style arrays, so whatever it sets wins over the common
    // action styles, for icon and label alike.
    const { actionButton, actionIcon, actionText, notEligibleText } = this.props.rowStyle;
    return (
      <Pressable
        accessibilityLabel={notEligible}
        accessibilityRole="button"
        onPress={this.onPress}
        style={actionButton}
      >
        {this.getIcon(IconNames.ALERT_INFO_ICON, { style: [actionIcon, notEligibleText] })}
        <Text style={[actionText, notEligibleText]}>{notEligible}</Text>
      </Pressable>
    );
  }
}

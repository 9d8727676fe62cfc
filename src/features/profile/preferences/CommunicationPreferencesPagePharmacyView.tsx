/*
 * Renders the switches of a pharmacy notice with their contact fields, and reports each edit as a
 * partial change for the owner to merge. Validity is worked out here for the error messages, while
 * the owner decides separately whether saving is enabled. Nothing is kept locally, so what the
 * fields show follows from the choices passed in.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { inputPhoneNumberFormatter, toPhoneDigits } from "../../../app/shared/phoneNumbers";
import { MemberPreferenceMethods } from "../../../types";
import { BodyCopy, FormButtons, H1, HorizontalRule } from "../../../ui";
import { emailAddressValidator, emailInput, PhoneField, SwitchRow, ValidatedField } from "../../common/forms";
import { isPharmacyNumber, type PharmacyChoices, toggleMethod } from "./pharmacyChoices";

interface Props {
  choices: PharmacyChoices;
  header: string;
  offeredMethods: MemberPreferenceMethods[];
  /**
   * Carries just the fields that changed. A toggle sends methods alone, so the typed address and
   * number remain in the owner's choices.
   */
  onChange: (change: Partial<PharmacyChoices>) => void;
  onPressCancel: () => void;
  onPressSubmit: () => void;
  saveEnabled: boolean;
  subheader: string;
}

const underSwitch = { marginTop: 0 };

export class CommunicationPreferencesPagePharmacyView extends BaseComponent<Props> {
  /** A switch, and under it the field of its contact detail while it is on. */
  private renderOption(method: MemberPreferenceMethods, label: string, field: ReactNode) {
    const { choices, offeredMethods, onChange } = this.props;
    // The field element has been created by the caller at this point, but it is never mounted for
    // a method that is not offered.
    if (!offeredMethods.includes(method)) return null;
    // Switching off removes the field and leaves its text in the choices, so switching on again
    // brings the text back unless a save has replaced it.
    const isOn = choices.methods.includes(method);
    // Passes a whole new list instead of the switch's value. With [EMAIL, PHONE], pressing the
    // email switch sends [PHONE]; with [EMAIL] alone it sends [NONE].
    const onToggle = () => onChange({ methods: toggleMethod(choices.methods, method) });
    return (
      <>
        <SwitchRow label={label} onToggle={onToggle} value={isOn} />
        {isOn && <View style={{ marginBottom: 20 }}>{field}</View>}
        <HorizontalRule />
      </>
    );
  }

  /**
   * The phone number is held as digits and formatted for display only, so typed text must pass
   * through toPhoneDigits on its way back. Typing "(404) 555-123." leaves nine digits, which
   * isPharmacyNumber rejects because it needs ten, the first from 2 to 9.
   */
  render() {
    const { choices, header, onChange, onPressCancel, onPressSubmit, saveEnabled, subheader } = this.props;
    const { email, formButtons, phone } = this.labels.pharmacy.communicationPreferences;
    return (
      <>
        <H1>{header}</H1>
        <BodyCopy style={{ bodyCopy: { marginBottom: 20 } }}>{subheader}</BodyCopy>
        {this.renderOption(
          MemberPreferenceMethods.EMAIL,
          email.label,
          <ValidatedField
            {...emailInput}
            containerStyle={underSwitch}
            errorMessage={email.emailInputError}
            isValid={emailAddressValidator(choices.emailAddress)}
            label={email.subLabel}
            onChangeText={(emailAddress) => onChange({ emailAddress })}
            value={choices.emailAddress}
          />,
        )}
        {this.renderOption(
          MemberPreferenceMethods.PHONE,
          phone.label,
          <PhoneField
            containerStyle={underSwitch}
            errorMessage={phone.phoneInputError}
            isValid={isPharmacyNumber(choices.phoneNumber)}
            label={phone.subLabel}
            onChangeText={(text) => onChange({ phoneNumber: toPhoneDigits(text) })}
            value={inputPhoneNumberFormatter(choices.phoneNumber)}
          />,
        )}
        <FormButtons
          isPrimaryDisabled={!saveEnabled}
          onPrimaryButtonOnPress={onPressSubmit}
          onSecondaryButtonOnPress={onPressCancel}
          primaryButtonTitle={formButtons.primary}
          secondaryButtonTitle={formButtons.secondary}
        />
      </>
    );
  }
}

/*
 * Renders a radio group for the type of a recovery number and a phone field for its digits, and
 * keeps no state of its own. Both inputs go through `change`, which merges the edit into the
 * `value` prop and reports the result to the owner. The new value shows once the owner passes it
 * back.
 */
import { Keyboard, View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { inputPhoneNumberFormatter, isPhoneNumberInvalid } from "../../../app/shared/phoneNumbers";
import type { AccountRecoveryNumber } from "../../../types";
import { H5, RadioMenuItem } from "../../../ui";
import { PhoneField } from "./PhoneField";

const NUMBER_LENGTH = 10;

export interface RecoveryNumberFieldsProps {
  numberLabel?: string;
  /** `isNumberValid` says nothing about the type. */
  onChange: (value: AccountRecoveryNumber, isNumberValid: boolean) => void;
  textOptionLabel?: string;
  typeLabel?: string;
  /** Digits, and the type "TEXT" or "VOICE". The owner keeps it. */
  value: AccountRecoveryNumber;
  voiceOptionLabel?: string;
}

/** The type and the digits of a number that receives security codes. */
export class RecoveryNumberFields extends BaseComponent<RecoveryNumberFieldsProps> {
  /**
   * The reported object is rebuilt from two keys, so anything else in `value` is dropped. A number
   * not yet entered is reported as "", not as undefined.
   */
  private change(change: AccountRecoveryNumber) {
    const { phoneNumber = "", phoneType } = { ...this.props.value, ...change };
    this.props.onChange({ phoneNumber, phoneType }, !isPhoneNumberInvalid(phoneNumber));
  }

  private onChangeNumber = (digits: string) => {
    // Surplus digits are cut from the end: "40455501239" is stored as "4045550123".
    this.change({ phoneNumber: digits.slice(0, NUMBER_LENGTH) });
    // This looks at the length before the cut, so the tenth digit closes the keyboard but an
    // eleventh does not.
    if (digits.length === NUMBER_LENGTH) Keyboard.dismiss();
  };

  render() {
    const texts = this.labels.twoFactorAuthentication.addRecovery;
    const {
      numberLabel = texts.phoneNumberInputTitle,
      textOptionLabel = texts.radioOptionsText,
      typeLabel = texts.radioOptionsHeader,
      value: { phoneNumber = "", phoneType },
      voiceOptionLabel = texts.radioOptionVoice,
    } = this.props;
    return (
      <>
        <H5 style={{ h5: { marginTop: 24 } }}>{typeLabel}</H5>
        <View accessibilityLabel={typeLabel} accessibilityRole="radiogroup">
          {Object.entries({ TEXT: textOptionLabel, VOICE: voiceOptionLabel }).map(([type, label]) => (
            <RadioMenuItem
              isSelected={phoneType === type}
              key={type}
              label={label}
              onPress={() => this.change({ phoneType: type })}
            />
          ))}
        </View>
        <PhoneField
          errorMessage={texts.phoneInputError}
          label={numberLabel}
          onChangeText={this.onChangeNumber}
          value={inputPhoneNumberFormatter(phoneNumber)}
        />
      </>
    );
  }
}

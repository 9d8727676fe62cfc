import type { ComponentProps } from "react";
import type { TextInputKeyPressEvent } from "react-native";
import { onlyNumeric } from "../../../app/shared/inputFilters";
import { editPhoneNumber, isPhoneNumberInvalid } from "../../../app/shared/phoneNumbers";
import { ValidatedField } from "./ValidatedField";

interface Props extends ComponentProps<typeof ValidatedField> {
  /** Gets digits, which the owner hands back as `inputPhoneNumberFormatter` writes them. */
  onChangeText: (digits: string) => void;
  value: string;
}

/** The Delete key of a browser passes a bracket, blank or hyphen and takes the digit behind it. */
function onKeyPress({ nativeEvent, target }: TextInputKeyPressEvent) {
  if (nativeEvent.key !== "Delete") return;
  const input = target as unknown as HTMLInputElement;
  const caret = input.selectionEnd ?? 0;
  const next = input.value.slice(caret).search(/\d/);
  if (input.selectionStart === caret && next > 0) input.setSelectionRange(caret + next, caret + next);
}

/** The field for a phone number. It has no `maxLength`, which would cut a pasted "+1 (404) 555-0100". */
export function PhoneField({ onChangeText, value, ...props }: Props) {
  return (
    <ValidatedField
      autoCorrect={false}
      isValid={!isPhoneNumberInvalid(value)}
      keyboardType="number-pad"
      onKeyPress={onKeyPress}
      textContentType="telephoneNumber"
      {...props}
      onChangeText={(typed) => {
        const digits = editPhoneNumber(value, typed);
        if (digits !== onlyNumeric(value)) onChangeText(digits);
      }}
      value={value}
    />
  );
}

/*
 * Wraps ValidatedField with the name rule and trims the text when the field is left, so the
 * parent's state loses the outer spaces then.
 */
import { ValidatedField } from "../../../common/forms";
import { nameValidator } from "./eligibilityRules";

interface Props {
  errorMessage: string;
  label: string;
  onChangeText: (text: string) => void;
  textContentType: "familyName" | "givenName";
  value: string;
}

/** A name as it stands on the ID card. */
export const NameField = (props: Props) => (
  <ValidatedField
    {...props}
    autoCapitalize="words"
    autoCorrect={false}
    isValid={nameValidator(props.value)}
    onBlur={() => props.onChangeText(props.value.trim())}
  />
);

/*
 * Draws the title, the phone field and the two buttons for a voice number, and keeps no state: the
 * owner holds the value and gets the typed text back through onChangeText. Save depends on both
 * the owner's saveEnabled and the validity of the number shown.
 */
import { isPhoneNumberInvalid } from "../../../../app/shared/phoneNumbers";
import { BodyCopy, FormButtons, H1 } from "../../../../ui";
import { PhoneField } from "../../../common/forms";

interface Props {
  /**
   * The account's page uses this to drop its unsaved flag; the pharmacy's form leaves it out.
   */
  onBlur?: () => void;
  onChangeText: (text: string) => void;
  onPressCancel: () => void;
  onPressSave: () => void;
  /** False keeps Save disabled, also for a valid number. */
  saveEnabled?: boolean;
  texts: Record<"cancel" | "error" | "label" | "save" | "subHeading" | "title", string>;
  /** As the field shows it. */
  value: string;
}

/** What the forms of both voice numbers show. */
export function VoiceNumberForm(props: Props) {
  // With saveEnabled left out, validity alone decides.
  const { onBlur, onChangeText, onPressCancel, onPressSave, saveEnabled = true, texts, value } = props;
  return (
    <>
      <H1>{texts.title}</H1>
      <BodyCopy>{texts.subHeading}</BodyCopy>
      <PhoneField
        errorMessage={texts.error}
        label={texts.label}
        onBlur={onBlur}
        onChangeText={onChangeText}
        value={value}
      />
      <FormButtons
        isPrimaryDisabled={!saveEnabled || isPhoneNumberInvalid(value)}
        onPrimaryButtonOnPress={onPressSave}
        onSecondaryButtonOnPress={onPressCancel}
        primaryButtonTitle={texts.save}
        secondaryButtonTitle={texts.cancel}
      />
    </>
  );
}

import { BaseComponent } from "../../../app/base/BaseComponent";
import { isPhoneNumberInvalid } from "../../../app/shared/phoneNumbers";
import { BodyCopy, FormButtons, H1 } from "../../../ui";
import { RecoveryNumberFields, type RecoveryNumberFieldsProps } from "./RecoveryNumberFields";

interface Props extends RecoveryNumberFieldsProps {
  /** The note on text messaging rates; true unless given. */
  hasBottomText?: boolean;
  onPressCancel: () => void;
  onPressContinue: () => void;
  /** By default it says how the code will come. */
  primaryButtonTitle?: string;
  /** False keeps the primary button disabled, also for a valid number with a type. */
  saveEnabled?: boolean;
  secondaryButtonTitle?: string;
  subHeading?: string;
  title?: string;
}

/** The content of a `FormPage` that asks for a recovery number. Texts that are not given are those of registration. */
export class RecoveryNumberForm extends BaseComponent<Props> {
  private get titleByType() {
    const texts = this.labels.twoFactorAuthentication.addRecovery;
    const { phoneType } = this.props.value;
    if (phoneType === "TEXT") return texts.primaryButtonTitleText;
    return phoneType === "VOICE" ? texts.primaryButtonTitleVoice : texts.primaryButtonTitleDisabled;
  }

  render() {
    const { addRecovery, textCancelLinkText } = this.labels.twoFactorAuthentication;
    const {
      hasBottomText = true,
      onPressCancel,
      onPressContinue,
      primaryButtonTitle = this.titleByType,
      saveEnabled = true,
      secondaryButtonTitle = textCancelLinkText,
      subHeading = addRecovery.subHeading,
      title = addRecovery.headerText,
      ...fields
    } = this.props;
    const { phoneNumber = "", phoneType } = fields.value;
    return (
      <>
        <H1>{title}</H1>
        <BodyCopy>{subHeading}</BodyCopy>
        <RecoveryNumberFields {...fields} />
        {hasBottomText && <BodyCopy>{addRecovery.bottomDescriptionText}</BodyCopy>}
        <FormButtons
          isPrimaryDisabled={!saveEnabled || !phoneType || isPhoneNumberInvalid(phoneNumber)}
          onPrimaryButtonOnPress={onPressContinue}
          onSecondaryButtonOnPress={onPressCancel}
          primaryButtonTitle={primaryButtonTitle}
          secondaryButtonTitle={secondaryButtonTitle}
        />
      </>
    );
  }
}

import { BaseComponent } from "../../../app/base/BaseComponent";
import { BodyCopy, FormButtons, H1 } from "../../../ui";
import { FlexFill } from "../../../ui/headers/FlexFill";
import { EmailAddressFields, type EmailAddressFieldsProps } from "./EmailAddressFields";
import { emailAddressValidator } from "./fieldValidators";

interface Props extends EmailAddressFieldsProps {
  /** Pushes the buttons to the bottom of the page. */
  hasSpacer?: boolean;
  onPressCancel: () => void;
  onPressSubmit: (emailAddress: string) => void;
  primaryButtonTitle?: string;
  /** False keeps the submit button disabled, also for a confirmed address. */
  saveEnabled?: boolean;
  secondaryButtonTitle?: string;
  subHeading?: string;
  title?: string;
}

interface State {
  /** Empty while the fields hold no valid, confirmed address. */
  confirmedAddress: string;
}

const getInitialState = ({ emailAddressValue = "" }: Props): State => ({
  confirmedAddress: emailAddressValidator(emailAddressValue) ? emailAddressValue : "",
});

/** The content of a `FormPage` that asks for an e-mail address. Texts that are not given are those of registration. */
export class EmailAddressForm extends BaseComponent<Props, State> {
  state = getInitialState(this.props);

  private onChangeEmailAddress = (text: string, isValid: boolean) => {
    this.setState({ confirmedAddress: isValid ? text : "" });
    this.props.onChangeEmailAddress?.(text, isValid);
  };

  private onPressSubmit = () => this.props.onPressSubmit(this.state.confirmedAddress);

  render() {
    const texts = this.labels.registration.emailAddress;
    const {
      hasSpacer,
      onPressCancel,
      onPressSubmit: _,
      primaryButtonTitle = texts.buttonContainer.primaryButtonTitle,
      saveEnabled = true,
      secondaryButtonTitle = texts.buttonContainer.secondaryButtonTitle,
      subHeading = texts.subHeading,
      title = texts.screenTitle,
      ...fields
    } = this.props;
    return (
      <>
        <H1>{title}</H1>
        <BodyCopy>{subHeading}</BodyCopy>
        <EmailAddressFields {...fields} onChangeEmailAddress={this.onChangeEmailAddress} />
        {hasSpacer && <FlexFill />}
        <FormButtons
          isPrimaryDisabled={!saveEnabled || !this.state.confirmedAddress}
          onPrimaryButtonOnPress={this.onPressSubmit}
          onSecondaryButtonOnPress={onPressCancel}
          primaryButtonTitle={primaryButtonTitle}
          secondaryButtonTitle={secondaryButtonTitle}
        />
      </>
    );
  }
}

import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ProfileActions } from "../../../../navigation/actions";
import { UPDATE_EMAIL } from "../../../../network/endpoints";
import { EmailType } from "../../../../types/middleware/member";
import { EditSheet, EmailAddressForm } from "../../../common/forms";
import { EditPage } from "../../editing/EditPage";
import { getEmailFormTexts } from "./getEmailFormTexts";

interface Props {
  /** The address on file. With it the form edits, without it the form adds. */
  emailAddress?: string;
  /** With `onSaved`, for an owner that shows the form as a page and not in the sheet. */
  onLeave?: () => void;
  /** Given by the owner of the sheet that holds the form. Without it the form is a page with a banner of its own. */
  onSaved?: (successMessage: string, emailAddress: string) => Promise<void>;
  type: EmailType;
}

interface State {
  hasUnsavedChanges: boolean;
  isSaved: boolean;
  /** The text of the field that changed last. */
  text: string;
}

/** Saves the e-mail address of the account or the pharmacy. */
export class ContactInfoEmailAddressFields extends NavigableComponent<Props, State> {
  state: State = { hasUnsavedChanges: false, isSaved: false, text: this.props.emailAddress ?? "" };

  private get texts() {
    return getEmailFormTexts(this.labels, this.props.type, Boolean(this.props.emailAddress));
  }

  private onChangeEmailAddress = (text: string) => {
    if (text !== this.state.text) this.setState({ hasUnsavedChanges: true, text });
  };

  private onPressSubmit = this.guarded(async (email: string) => {
    const { onSaved, type } = this.props;
    this.trackEvent({ name: "ContactInfoEditEmailAddress" }, "save");
    this.onDismissSuccess();
    await this.execute(UPDATE_EMAIL, { payload: { communicationOptIn: type === EmailType.PHARMACY, email, type } });
    this.setState({ hasUnsavedChanges: false, isSaved: true });
    await onSaved?.(this.texts.successMessage, email);
  });

  private onDismissSuccess = () => this.setState({ isSaved: false });

  private goBack = () => this.navigate(ProfileActions.EMAIL_ADDRESSES_PRESSED);

  render() {
    const { emailAddress, onLeave, onSaved } = this.props;
    const { hasUnsavedChanges, isSaved, text } = this.state;
    const { successMessage, ...texts } = this.texts;
    const { cancel, save } = this.labels.contactInformation.emailAddress.editEmailAddress;
    const renderForm = (onPressCancel: () => void) => (
      <EmailAddressForm
        {...texts}
        emailAddressValue={emailAddress}
        onChangeEmailAddress={this.onChangeEmailAddress}
        onPressCancel={onPressCancel}
        onPressSubmit={this.onPressSubmit}
        primaryButtonTitle={save}
        saveEnabled={hasUnsavedChanges}
        secondaryButtonTitle={cancel}
        validateConfirmEmailOnMount={Boolean(emailAddress)}
      />
    );
    if (onSaved && !onLeave) {
      return <EditSheet hasUnsavedChanges={hasUnsavedChanges && text !== ""}>{renderForm}</EditSheet>;
    }
    return (
      <EditPage
        hasUnsavedChanges={hasUnsavedChanges}
        onDismissSuccess={this.onDismissSuccess}
        onLeave={onLeave ?? this.goBack}
        successMessage={isSaved ? successMessage : undefined}
      >
        {renderForm}
      </EditPage>
    );
  }
}

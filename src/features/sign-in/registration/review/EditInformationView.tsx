/*
 * Draws the edit form from a draft it is given and keeps no state of its own. Each group of fields
 * reports its new value through onChange under its own key of the draft, and the owner hands the
 * result back as props. The fields for the recovery number appear only when the draft holds one.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { BodyCopy, FormButtons, H1 } from "../../../../ui";
import { EmailAddressFields, FormPage, RecoveryNumberFields } from "../../../common/forms";
import { SecurityQuestionFields } from "../../credentials/SecurityQuestionFields";
import { UsernamePasswordFields } from "../usernamePassword/UsernamePasswordFields";
import type { RegistrationDraft } from "./RegistrationDraft";

interface Props {
  canSave: boolean;
  draft: RegistrationDraft;
  isUsernameTaken: boolean;
  /**
   * Takes just the changed part, such as { credentials }, so the owner has to merge it. An email
   * address that is not valid arrives as "", which keeps the draft from being valid.
   */
  onChange: (change: Partial<RegistrationDraft>) => void;
  onPressCancel: () => void;
  onPressSubmit: () => void;
}

export class EditInformationView extends BaseComponent<Props> {
  render() {
    const { canSave, draft, isUsernameTaken, onChange, onPressCancel, onPressSubmit } = this.props;
    const texts = this.labels.registration.editInformation;
    // A phoneType of "TEXT" gets textNumberLabel; any other value, a missing one included, gets
    // voiceNumberLabel.
    const { textNumberLabel, typeLabel, voiceNumberLabel } = texts.accountRecoveryNumber;
    return (
      <FormPage>
        <H1>{texts.title}</H1>
        <BodyCopy>{texts.subtitle}</BodyCopy>
        <UsernamePasswordFields
          fieldLabels={texts.usernamePassword}
          isUsernameTaken={isUsernameTaken}
          onChange={(credentials) => onChange({ credentials })}
          value={draft.credentials}
        />
        {draft.accountRecovery && (
          <RecoveryNumberFields
            numberLabel={draft.accountRecovery.phoneType === "TEXT" ? textNumberLabel : voiceNumberLabel}
            onChange={(accountRecovery) => onChange({ accountRecovery })}
            typeLabel={typeLabel}
            value={draft.accountRecovery}
          />
        )}
        <EmailAddressFields
          emailAddressValue={draft.emailAddress}
          onChangeEmailAddress={(text, isValid) => onChange({ emailAddress: isValid ? text : "" })}
          validateConfirmEmailOnMount
        />
        <SecurityQuestionFields
          onChange={(securityQuestions) => onChange({ securityQuestions })}
          value={draft.securityQuestions}
        />
        <FormButtons
          {...texts.buttonContainer}
          isPrimaryDisabled={!canSave}
          onPrimaryButtonOnPress={onPressSubmit}
          onSecondaryButtonOnPress={onPressCancel}
        />
      </FormPage>
    );
  }
}

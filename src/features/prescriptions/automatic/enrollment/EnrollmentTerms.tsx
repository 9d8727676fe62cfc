/*
 * Shows the text about the terms with a link to them, and two ways out that both go back. Agreeing
 * stores the consent at the server first and in the app state second, while cancelling changes
 * neither.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ManageAutoActions } from "../../../../navigation/actions";
import { UPDATE_TOU_ACCEPTANCE } from "../../../../network/endpoints";
import { BodyCopy, H1, TextLink } from "../../../../ui";
import { FormPage } from "../../../common/forms";
import { PageEnd } from "../../PageEnd";

/** Asks for the consent that an enrollment needs, for the member in the parameter `memberUid`. */
export class EnrollmentTerms extends NavigableComponent {
  /**
   * The order of the steps matters. If the request is rejected, the lines after it don't run: the
   * app state doesn't claim a consent that the server hasn't taken, and the screen stays open
   * instead of going back.
   */
  private onPressAgree = this.guarded(async () => {
    const { memberUid = "" } = this.getNavigationParams<ManageAutoActions.MEDICAL_PROFILE_SAVE_PRESSED>();
    await this.execute(UPDATE_TOU_ACCEPTANCE, { payload: memberUid });
    await this.appStateActions.memberProfile.setMemberTOUConsentStatus(memberUid, true);
    this.navigateBack();
  });

  private onPressTerms = () => this.navigate(ManageAutoActions.TOU_PRESSED);

  private onPressCancel = () => this.navigateBack();

  render() {
    const { autoRefill, manageAutoTerms: texts } = this.labels.pharmacy;
    const link = (
      <TextLink isUnderlined key="terms" onPress={this.onPressTerms}>
        {texts.termsOfUse}
      </TextLink>
    );
    return (
      <FormPage>
        <H1>{texts.title}</H1>
        <BodyCopy>{this.formatLabel(texts.text, link)}</BodyCopy>

        <PageEnd
          onPressPrimaryButton={this.onPressAgree}
          onPressTextLink={this.onPressCancel}
          primaryButtonText={texts.agree}
          textLinkText={autoRefill.textLinkText}
        />
      </FormPage>
    );
  }
}

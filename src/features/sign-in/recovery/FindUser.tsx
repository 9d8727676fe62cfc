import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { ForgotUserNamePasswordActions } from "../../../navigation/actions";
import { FUP_IDENTIFY_MEMBER, FUP_IDENTIFY_MEMBER_2FA } from "../../../network/endpoints";
import type { ErrorConfig } from "../../../network/ServiceExecutor";
import type { EligibilityRequest } from "../../../types";
import { ServiceExceptions } from "../../../types/ServiceExceptions";
import { EligibilityForm } from "../registration/eligibility/EligibilityForm";
import type { MemberIdRules } from "../registration/eligibility/eligibilityRules";

/** The first step for a member who forgot the user name or password. */
export class FindUser extends NavigableComponent<MemberIdRules> {
  private errorConfig: ErrorConfig = {
    primaryButtonAction: (code) => {
      if (code === ServiceExceptions.USER_NOT_REGISTERED)
        this.navigate(ForgotUserNamePasswordActions.REGISTRATION_PRESSED);
      if (code === ServiceExceptions.ACCOUNT_DISABLED) this.navigateBack();
    },
    secondaryButtonAction: (code) => {
      if (code === ServiceExceptions.USER_NOT_REGISTERED) this.navigate(ForgotUserNamePasswordActions.FINDUSER_PRESSED);
    },
  };

  private onSubmit = async (payload: EligibilityRequest) => {
    const hasSecondFactor = this.features.isRendered(FeatureNames.TWO_FACTOR_AUTHENTICATION);
    const { memberContacts, multiFactorRequired, questions, stateLOBEmail } = await this.execute(
      hasSecondFactor ? FUP_IDENTIFY_MEMBER_2FA : FUP_IDENTIFY_MEMBER,
      { errorConfig: this.errorConfig, payload },
    );
    this.appStateActions.fup.setSecurityQuestion(questions[0]);
    if (hasSecondFactor && multiFactorRequired) {
      this.appStateActions.twoFactorAuthenticationData.setContactInfo(memberContacts);
      this.navigate(ForgotUserNamePasswordActions.FORGOT_USERNAME_2FA_PRESSED, { stateLOBEmail });
    } else {
      this.navigate(ForgotUserNamePasswordActions.FINDUSER_FIND_MY_INFO_PRESSED);
    }
  };

  render() {
    const { screenTitle, subHeading } = this.labels.fup.findUser;
    return <EligibilityForm {...this.props} onSubmit={this.onSubmit} subHeading={subHeading} title={screenTitle} />;
  }
}

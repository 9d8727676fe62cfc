/*
 * Checks the entries of EligibilityForm against the server and sends the member to the step that
 * the answer calls for. A success passes through onSubmit, which refreshes the shared registration
 * state, and then through route, which picks the screen. A failure takes one of two ways by its
 * code: a banner above the form or a modal set up by errorConfig. Both the modal and the banner
 * depend on the same list of codes.
 */
import { ScrollView } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { ErrorModalHandler } from "../../../../app/shared/handlers/ErrorModalHandler";
import { EligibilityActions, RegistrationActions } from "../../../../navigation/actions";
import { CHECK_REGISTRATION_ELIGIBILITY } from "../../../../network/endpoints";
import type { ErrorConfig } from "../../../../network/ServiceExecutor";
import type { EligibilityRequest, RegistrationEligibility } from "../../../../types";
import { EligibilityException } from "../../../../types/middleware/exceptions";
import { ScreenLevelAlert } from "../../../../ui";
import { showGenericError } from "../../../common/forms";
import { EligibilityForm } from "./EligibilityForm";
import type { MemberIdRules } from "./eligibilityRules";

/** No member matches exactly. */
const SHOW_BANNER_ERROR_CODES: (string | undefined)[] = [
  "reg.401.01",
  "reg.401.04",
  EligibilityException.INVALID_ELIGIBILITY_INFORMATION,
];

/** Their messages ask to try again, for which the form keeps its entries. */
const TRY_AGAIN_ERROR_CODES = ["1", "500", "reg.401.03"];

/** At large text the message alone would fill a small phone. */
const banner = { flexGrow: 0, flexShrink: 0, maxHeight: "45%" } as const;

interface State {
  errorBannerTriggeredCount: number;
  errorBannerVisible: boolean;
}

/** The first step of registration: is there such a member, and may they register? */
export class Eligibility extends NavigableComponent<MemberIdRules, State> {
  state: State = { errorBannerTriggeredCount: 0, errorBannerVisible: false };
  /** Whom the entries of the later steps belong to. A family may have one member ID. */
  private member?: string;

  /**
   * For a code on the try-again list the press doesn't navigate: "500" keeps the member here,
   * while "reg.401.02" leads to the login page.
   */
  private goToLogin = (code: string) => {
    if (!TRY_AGAIN_ERROR_CODES.includes(code)) this.navigate(EligibilityActions.MODAL_LOGIN_PRESSED);
  };

  private errorConfig: ErrorConfig = {
    footerText: () => this.labels.registration.eligibility.errors.checkEligibilityFooterText,
    onPressBackground: this.goToLogin,
    onPressFooter: () => {
      this.navigate(EligibilityActions.FORGOT_USERNAME_PASSWORD_PRESSED);
      ErrorModalHandler.hide();
    },
    primaryButtonAction: this.goToLogin,
    // The codes kept out of the modal here must be the same that onSubmit turns into the banner,
    // or a failure would show twice or not at all.
    showModal: (code) => !SHOW_BANNER_ERROR_CODES.includes(code),
  };

  private onSubmit = async (payload: EligibilityRequest) => {
    const { clearRegistrationData, setEmail, setRegistrationEligibility } = this.appStateActions.registration;
    try {
      const eligibility = await this.execute(CHECK_REGISTRATION_ELIGIBILITY, {
        errorConfig: this.errorConfig,
        payload,
      });
      const member = `${payload.hcid} ${payload.dateOfBirth}`;
      // The field member is undefined at first, so the first successful check clears whatever
      // entries are there. After that only a different ID or birth date clears them.
      if (member !== this.member) clearRegistrationData();
      this.member = member;
      // Read after the clearing and before the eligibility is stored, because storing it puts the
      // plan's address in place. The same member's changed address is then written back, while a
      // new member has none to restore.
      const { emailAddress } = this.appState.registrationData;
      setRegistrationEligibility(eligibility);
      if (emailAddress) setEmail(emailAddress); // the member may have changed the plan's address
      this.onPressDismissErrorBanner();
      this.route(eligibility);
    } catch (failure) {
      // A failure without a banner goes on to the form, which takes it.
      if (!SHOW_BANNER_ERROR_CODES.includes(this.errorCodeOf(failure))) throw failure;
      this.setState((state) => ({
        errorBannerTriggeredCount: state.errorBannerTriggeredCount + 1,
        errorBannerVisible: true,
      }));
    }
  };

  private route(eligibility: RegistrationEligibility) {
    const { caregiverRequired, firstName, multifactorRequired, stateLobEmail, twoFaContactInfo = [] } = eligibility;
    // This check comes before the one for a caregiver, so a member with both flags goes to the
    // second factor while the feature is on. With the feature off, multifactorRequired has no
    // effect.
    if (multifactorRequired && this.features.isRendered(FeatureNames.TWO_FACTOR_AUTHENTICATION)) {
      this.appStateActions.memberContext.setMemberInfo({ firstName });
      this.appStateActions.twoFactorAuthenticationData.setContactInfo(twoFaContactInfo);
      const action =
        twoFaContactInfo.length > 0
          ? RegistrationActions.ELIGIBILITY_FIND_MY_INFO_PRESSED_2FA
          : RegistrationActions.ADD_ACCOUNT_RECOVERY_NUMBER_PRESSED;
      this.navigate(action, { stateLobEmail });
    } else if (caregiverRequired) {
      showGenericError(this.labels); // the app has no screens for a caregiver
    } else {
      this.navigate(RegistrationActions.ELIGIBILITY_FIND_MY_INFO_PRESSED, { stateLobEmail });
    }
  }

  /**
   * Hides the banner but keeps the count, so the next failure gets the "still" text even after a
   * dismissal or a success in between.
   */
  private onPressDismissErrorBanner = () => this.setState({ errorBannerVisible: false });

  render() {
    const { errorBanner, screenTitle, subHeading } = this.labels.registration.eligibility;
    const { errorBannerTriggeredCount: count, errorBannerVisible } = this.state;
    return (
      <>
        {errorBannerVisible && (
          // The key has a screen reader announce the same text again.
          <ScrollView key={count} persistentScrollbar style={banner}>
            <ScreenLevelAlert alertType="error" onDismissAlert={this.onPressDismissErrorBanner}>
              {count > 1 ? errorBanner.stillCouldntFindExactMatch : errorBanner.couldntFindExactMatch}
            </ScreenLevelAlert>
          </ScrollView>
        )}
        <EligibilityForm {...this.props} onSubmit={this.onSubmit} subHeading={subHeading} title={screenTitle} />
      </>
    );
  }
}

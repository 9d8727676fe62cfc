import { RegistrationActions } from "../../../navigation/actions";
import { MedicaidTwoFactorAuthentication } from "./MedicaidTwoFactorAuthentication";

/** The second factor of a member who registers; a new number is the way round it. */
export class TwoFactorAuthenticationRegistration extends MedicaidTwoFactorAuthentication {
  protected hasSecurityQuestionLink = false;

  protected route() {
    this.navigate(RegistrationActions.REGISTRATION_FIND_MY_INFO_2FA_SEND_CODE_PRESSED);
  }

  protected onPressLinkAction() {
    this.navigate(RegistrationActions.REGISTRATION_FIND_MY_INFO_ADD_NUMBER);
  }

  protected getSenderAddress() {
    return this.getNavigationParams<RegistrationActions.ELIGIBILITY_FIND_MY_INFO_PRESSED_2FA>().stateLobEmail;
  }
}

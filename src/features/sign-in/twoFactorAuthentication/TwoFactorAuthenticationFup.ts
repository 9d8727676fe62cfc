import { ForgotUserNamePasswordActions } from "../../../navigation/actions";
import { MedicaidTwoFactorAuthentication } from "./MedicaidTwoFactorAuthentication";

/** The second factor of a member who forgot the user name or password. */
export class TwoFactorAuthenticationFup extends MedicaidTwoFactorAuthentication {
  protected route() {
    this.navigate(ForgotUserNamePasswordActions.FORGOT_USERNAME_2FA_SEND_CODE_PRESSED);
  }

  protected onPressLinkAction() {
    this.navigate(ForgotUserNamePasswordActions.FINDUSER_FIND_MY_INFO_PRESSED);
  }

  protected getSenderAddress() {
    return this.getNavigationParams<ForgotUserNamePasswordActions.FORGOT_USERNAME_2FA_PRESSED>().stateLOBEmail;
  }
}

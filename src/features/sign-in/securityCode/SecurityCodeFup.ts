/*
 * Ties the shared code screen to the recovery endpoints, then keeps the user name from the answer
 * and moves on to the next step.
 */
import { ForgotUserNamePasswordActions } from "../../../navigation/actions";
import { FUP_OTP, FUP_VALIDATE_OTP } from "../../../network/endpoints";
import { MedicaidSecurityCode } from "./MedicaidSecurityCode";

/** The code of a member who forgot the user name or password. */
export class SecurityCodeFup extends MedicaidSecurityCode<{ username: string }> {
  protected getSendOtpEndpoint() {
    return FUP_OTP;
  }

  protected getValidateOtpEndpoint() {
    return FUP_VALIDATE_OTP;
  }

  protected onValidateOtpSuccess({ username }: { username: string }) {
    // Stored before the navigation, so the next screen can find it in the app state.
    this.appStateActions.fup.setMemberInfo({ username });
    this.navigate(ForgotUserNamePasswordActions.ANSWER_SECURITY_CODE_CONTINUE_PRESSED, { isFromTwoFa: true });
  }
}

/*
 * Gives the contact choice its sign-in routes: to the code screen, or to the security question.
 * The sender address stays the inherited one from the member context.
 */
import { LoginActions } from "../../../navigation/actions";
import { MedicaidTwoFactorAuthentication } from "./MedicaidTwoFactorAuthentication";

/** The second factor of a sign-in. */
export class TwoFactorAuthenticationLogin extends MedicaidTwoFactorAuthentication {
  protected route() {
    this.navigate(LoginActions.TWO_FACTOR_AUTHENTICATION_SECURITY_CODE);
  }

  protected onPressLinkAction() {
    this.navigate(LoginActions.TWO_FACTOR_AUTHENTICATION_SECURITY_QUESTION_PRESSED);
  }
}

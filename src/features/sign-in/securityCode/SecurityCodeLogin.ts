/*
 * Finishes a sign-in with the code: the credentials kept from the step before go out with it, and
 * the answer becomes the member context.
 */
import { OTP_LOGIN, VALIDATE_OTP_LOGIN } from "../../../network/endpoints";
import type { MemberContext } from "../../../types";
import { completeSecondFactor } from "../shared/completeSecondFactor";
import { MedicaidSecurityCode } from "./MedicaidSecurityCode";

/** The code that completes a sign-in. */
export class SecurityCodeLogin extends MedicaidSecurityCode<MemberContext> {
  protected getSendOtpEndpoint() {
    return OTP_LOGIN;
  }

  protected getValidateOtpEndpoint() {
    return VALIDATE_OTP_LOGIN;
  }

  protected getValidateOtpPayload() {
    const { password, username } = this.appState.twoFactorAuthenticationData;
    return { ...super.getValidateOtpPayload(), password, username };
  }

  protected async onValidateOtpSuccess(memberContext: MemberContext) {
    // Awaited first: if storing the context fails, the lines below don't run and the member isn't
    // marked as signed in here.
    await this.appStateActions.memberContext.setMemberContext(memberContext);
    this.appStateActions.login.isLoggedIn(true);
    await completeSecondFactor(this.appContext);
  }
}

import { RegistrationActions } from "../../../navigation/actions";
import { OTP, VALIDATE_OTP } from "../../../network/endpoints";
import { MedicaidSecurityCode } from "./MedicaidSecurityCode";

/** The code of a member who registers. */
export class SecurityCodeRegistration extends MedicaidSecurityCode<unknown> {
  protected getSendOtpEndpoint() {
    return OTP;
  }

  protected getValidateOtpEndpoint() {
    return VALIDATE_OTP;
  }

  protected onValidateOtpSuccess() {
    // The device gets its cookie with the account, at the last step.
    this.appStateActions.registration.setRememberDevice(this.state.isDeviceRemembered);
    this.navigate(RegistrationActions.SECURITY_CODE_VALIDATE_SUCCESS);
  }
}
